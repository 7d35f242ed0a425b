import type { ColorName } from '../../../theme';
import { Center, TouchableOpacity, Typography } from '../../foundation';

interface AvatarChooserButtonProps {
  label?: string;
  background: ColorName;
  text: ColorName;
  onPress: () => void;
}

export const AvatarChooserButton = ({ label, background, text, onPress }: AvatarChooserButtonProps) => (
  <TouchableOpacity onPress={onPress} style={{ flexGrow: 1, flexBasis: 0 }}>
    <Center minHeight={48} borderRadius={12} backgroundColor={background}>
      <Typography variant="bodySmall2" color={text} textAlign="center">
        {label}
      </Typography>
    </Center>
  </TouchableOpacity>
);
