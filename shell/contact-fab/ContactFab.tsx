import { Box, ChatMessageIcon, Row, TouchableOpacity, Typography, useReTheme } from '@/ui-kit';

interface ContactFabProps {
  label: string;
  /** Shows the label beside the sign. */
  expanded: boolean;
  onPress: () => void;
  onExpandChanged?: (expanded: boolean) => void;
}

/** A button that floats over the lower right corner of the box it stands in. */
export function ContactFab({ label, expanded, onPress, onExpandChanged }: ContactFabProps) {
  const { PrimaryButton, ScrollContainer } = useReTheme().components;
  const { background, color } = PrimaryButton;
  return (
    // The rim parts it from a tile of its own colour below.
    <Box
      position="absolute"
      right={14}
      bottom={14}
      zIndex={1}
      borderRadius={18}
      borderWidth={2}
      borderColor={ScrollContainer.background}
      backgroundColor={background}
    >
      <TouchableOpacity
        accessibilityLabel={label}
        onPress={onPress}
        onLongPress={() => onExpandChanged?.(!expanded)}
      >
        <Row alignItems="center" gap={8} padding={12}>
          <ChatMessageIcon size={16} fill={color} style={{ transform: [{ scaleX: -1 }] }} />
          {expanded && (
            <Typography variant="bodyMedium2" color={color}>
              {label}
            </Typography>
          )}
        </Row>
      </TouchableOpacity>
    </Box>
  );
}
