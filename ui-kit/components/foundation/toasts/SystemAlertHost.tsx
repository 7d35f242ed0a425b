/*
 * Shows the current alert as a dialog above the screen, and nothing while there is none. The hook
 * supplies the texts, the buttons and `press`, to which both a tapped button and a request to
 * close are passed, so the component keeps no state of its own.
 */
import { Modal, ScrollView } from 'react-native';

import { useSystemAlert } from '@/platform/alert';

import { useReTheme } from '../../../theme';
import { Box, Center, Row } from '../Box';
import { TouchableOpacity } from '../press/TouchableOpacity';
import { Typography } from '../text/Typography';

/** Draws the system's alerts where the system itself has none. It stands once, at the root. */
export function SystemAlertHost() {
  // Both hooks run before the early return, as React needs them in the same order with and without
  // an alert.
  const { SystemAlert, LinkButton } = useReTheme().components;
  const alert = useSystemAlert();
  if (!alert) return null;

  // `id` is the key of the dialog: the next alert mounts a new one and does not inherit the scroll
  // position of the last.
  const { id, title, message, buttons, press } = alert;
  const only = buttons.length === 1 ? buttons[0] : undefined;
  // The cancel button answers for a request to close, such as Android's back button, or else the
  // sole button. With two buttons and no cancel among them the request is ignored, and the
  // customer has to choose.
  const dismissing = buttons.find(({ style }) => style === 'cancel') ?? only;

  // An empty title lets the message name the dialog. The box is no higher than the screen, so a
  // long message scrolls while the buttons below stay in reach.
  return (
    <Modal
      key={id}
      transparent
      aria-label={title || message}
      onRequestClose={() => dismissing && press(dismissing)}
    >
      <Center flex={1} padding={24} backgroundColor={SystemAlert.overlay}>
        <Box
          width="100%"
          maxWidth={400}
          maxHeight="100%"
          borderRadius={16}
          borderWidth={1}
          borderColor={SystemAlert.border}
          backgroundColor={SystemAlert.background}
        >
          <ScrollView contentContainerStyle={{ padding: 24, paddingBottom: 8, gap: 12 }}>
            {title !== '' && (
              <Typography variant="bodyLarge2" accessibilityRole="header">
                {title}
              </Typography>
            )}
            {message !== undefined && <Typography variant="bodyMedium1">{message}</Typography>}
          </ScrollView>
          <Row flexWrap="wrap" justifyContent="flex-end" padding={8} columnGap={8}>
            {buttons.map((button, index) => (
              <TouchableOpacity
                key={index}
                onPress={() => press(button)}
                activeOpacity={0.6}
                style={{ minHeight: 48, minWidth: 48, paddingHorizontal: 16, justifyContent: 'center' }}
              >
                <Typography variant="bodyMedium2" color={LinkButton.color}>
                  {button.text}
                </Typography>
              </TouchableOpacity>
            ))}
          </Row>
        </Box>
      </Center>
    </Modal>
  );
}
