/*
 * Draws the three kinds of toast: a pill with a cross, a bar with an optional link, and a banner
 * with title, time and body. Each takes isVisible beside its own props, since its drawing can
 * outlast its time on the screen. The flag goes through spoken, which marks a hidden toast's
 * content as not for accessibility, and it also removes or disarms what can be pressed. The bar
 * and the banner take their width from useWidthLess, while the pill grows with its text up to the
 * room it has.
 */
import { useWindowDimensions } from 'react-native';

import { useTranslation } from '@/core/i18n';

import { CloseIcon, LogoNoCopyIcon, NoInternetIcon } from '../../../icons';
import { colorValues, useReTheme } from '../../../theme';
import { Box, Column, Row } from '../Box';
import { LinkButton } from '../press/LinkButton';
import { TouchableOpacity } from '../press/TouchableOpacity';
import { isTextLarge } from '../text/textSize';
import { Typography } from '../text/Typography';
import type { NoInternetToastProps, NotificationToastProps, TarvikToastProps } from './toastTypes';

/**
 * The largest margins for which useWidthLess still gives a width above zero.
 */
const MARGIN = 64;
/** No wider than a screen's content. */
const WIDEST = 720;

/**
 * The window's width less the margins of both sides together, at most 720. With margins of 32, a
 * window of 390 gives 358 and one of 1024 gives 720. A window of 64 or less, even 0, counts as 65,
 * so the result is 33 and not negative.
 */
function useWidthLess(margins: number) {
  const { width } = useWindowDimensions();
  return Math.min((width > MARGIN ? width : MARGIN + 1) - margins, WIDEST);
}

// The hosts keep a toast's drawing after they have moved it away.
const spoken = (isVisible: boolean) =>
  ({
    accessibilityLiveRegion: 'polite',
    importantForAccessibility: isVisible ? 'auto' : 'no-hide-descendants',
  }) as const;

/**
 * Kept out of the props in toastTypes, because the request carries it beside them.
 */
interface Shown {
  isVisible: boolean;
}

/** A pill that confirms an action. */
export function TarvikToast({ title, onPress, isVisible }: TarvikToastProps & Shown) {
  // Only the cross runs onPress; the text does not react. A hidden pill drops the cross
  // altogether, while the box around it stays and keeps its margins.
  const { Toast, Logo, Separator } = useReTheme().components;
  const { t } = useTranslation('SSOAlert');
  return (
    <Row
      alignItems="center"
      justifyContent="center"
      backgroundColor={Toast.background}
      alignSelf="center"
      maxWidth="100%"
      borderRadius={100}
      // On the dark ground a shadow alone would not set the pill apart.
      style={{
        boxShadow: `0 2px 12px ${colorValues.black26}, 0 0 0 1px ${colorValues[Separator.background]}`,
      }}
      padding={8}
      paddingHorizontal={12}
      {...spoken(isVisible)}
    >
      <LogoNoCopyIcon width={24} height={24} marginRight={8} fill={Logo.color} />
      <Typography variant="bodySmall1" flexShrink={1}>
        {title}
      </Typography>
      <Box marginHorizontal={8}>
        {isVisible && (
          <TouchableOpacity onPress={onPress} accessibilityLabel={t('AlertClose')} style={{ padding: 4 }}>
            <CloseIcon width={16} height={16} fill={Logo.color} />
          </TouchableOpacity>
        )}
      </Box>
    </Row>
  );
}

/** A framed bar that reports a lost connection. */
export function NoInternetToast({
  label,
  buttonLabel,
  onPress,
  icon,
  isVisible,
}: NoInternetToastProps & Shown) {
  // Here the link stays in place when the bar is hidden, so the layout does not change; it only
  // loses its onPress and its accessibility. With large text the link moves below the label, as
  // the two would not fit well side by side.
  const { Toast } = useReTheme().components;
  return (
    <Box
      width={useWidthLess(32)}
      padding={16}
      backgroundColor={Toast.background}
      borderColor={Toast.border}
      borderWidth={2}
      borderRadius={4}
      {...spoken(isVisible)}
    >
      <Row
        flex={1}
        flexDirection={isTextLarge() ? 'column' : 'row'}
        alignItems="center"
        justifyContent="space-between"
        gap={12}
      >
        <Row alignItems="center" flexShrink={1}>
          {icon && <NoInternetIcon width={36} height={36} marginRight={12} />}
          <Typography variant="bodySmall1" flexShrink={1}>
            {label}
          </Typography>
        </Row>
        {buttonLabel && (
          <LinkButton hideIcon onPress={isVisible ? onPress : undefined} accessible={isVisible}>
            {buttonLabel}
          </LinkButton>
        )}
      </Row>
    </Box>
  );
}

/** A banner with a push message. */
export function NotificationToast({ title, time, body, onPress, isVisible }: NotificationToastProps & Shown) {
  // The whole banner is one touchable, and the cross is just a drawing in it: pressing it runs the
  // same onPress as pressing the message. In the top row the title gives way and the time keeps
  // its width.
  const { notificationBackground, notificationText } = useReTheme().components.Toast;
  return (
    <Row
      width={useWidthLess(14)}
      top={16}
      padding={16}
      alignItems="flex-start"
      justifyContent="center"
      backgroundColor={notificationBackground}
      borderRadius={24}
      {...spoken(isVisible)}
    >
      <TouchableOpacity
        onPress={isVisible ? onPress : undefined}
        accessible={isVisible}
        style={{ flexDirection: 'row', flex: 1 }}
      >
        <Row
          width={38}
          height={38}
          borderRadius={5}
          alignItems="center"
          justifyContent="center"
          backgroundColor="darkBlue"
        >
          <LogoNoCopyIcon width={32} height={32} />
        </Row>
        <Column flex={1} left={10} marginRight={16}>
          <Row justifyContent="space-between" width="100%" gap={8}>
            <Typography
              variant="bodyMedium2"
              allowFontScaling={false}
              lineHeight={20}
              fontWeight="500"
              flexShrink={1}
              color={notificationText}
            >
              {title}
            </Typography>
            <Typography variant="hintText1" color={notificationText} flexShrink={0}>
              {time}
            </Typography>
          </Row>
          <Typography variant="bodySmall1" color={notificationText}>
            {body}
          </Typography>
        </Column>
        <CloseIcon width={32} height={32} padding={4} fill={notificationText} />
      </TouchableOpacity>
    </Row>
  );
}
