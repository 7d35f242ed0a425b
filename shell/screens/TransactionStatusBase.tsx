/*
 * Derives everything on the screen from the status and the caller's list of error states: picture,
 * label, rating tile and buttons. It keeps no state of its own. Whether notifications are allowed
 * comes from the store, so the button for them disappears by itself once that setting changes,
 * while the screen stays open.
 */
import { useTranslation } from '@/core/i18n';
import { isPermissionEnabled, useAppSelector } from '@/core/store';
import {
  Box,
  FailureIcon,
  LoadingIcon,
  PrimaryButton,
  SecondaryButton,
  SuccessIcon,
  Typography,
} from '@/ui-kit';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';
import { useNotificationPrompt } from '../device/useNotificationPrompt';
import { useWhileHere } from '../navigation/useWhileHere';
import { RatingAppTile } from '../rating/RatingAppTile';

interface TransactionStatusBaseProps {
  /** "pending" while the customer waits. Whatever is neither that nor among the error states is a success. */
  current: string;
  errorStates: readonly string[];
  /** Nobody is asked for a rating. */
  hideRating?: boolean;
  translations: { title: string; description: string };
  onClose: () => void;
}

/** What became of a payment, or of something done to a payment card. */
export function TransactionStatusBase({
  current,
  errorStates,
  hideRating = false,
  translations,
  onClose,
}: TransactionStatusBaseProps) {
  const { t } = useTranslation('TransactionStatusBase');
  // Wraps the close handler so that the second of two quick presses does not close the screen
  // below.
  const whileHere = useWhileHere();
  const mayNotify = useAppSelector(isPermissionEnabled);
  const { enableNotificationHere } = useNotificationPrompt();
  // Checked before the error states when the picture is chosen, so "pending" shows the loading
  // icon even if a caller lists it as an error.
  const isPending = current === 'pending';
  // With `['failure', 'timeout']`, "timeout" gives the failure icon. A status that nobody listed
  // falls through to success, so a new kind of error must be added to the caller's list.
  const hasFailed = errorStates.includes(current);
  const [Icon, label] = isPending
    ? [LoadingIcon, t('accessible:LoadingIcon')]
    : hasFailed
      ? [FailureIcon, t('accessible:ErrorIcon')]
      : [SuccessIcon, t('accessible:SuccessIcon')];

  // The rating tile is held back only by `hideRating` or a failure, so it also shows while the
  // payment is pending.
  return (
    <>
      <Box flexGrow={1}>
        <Icon
          width={64}
          height={64}
          alignSelf="center"
          marginTop={48}
          marginBottom={48}
          accessible
          accessibilityLabel={label}
        />
        <AccessibilityTitle textAlign="center" marginBottom={32}>
          {translations.title}
        </AccessibilityTitle>
        <Typography variant="bodyMedium1" textAlign="center" marginTop={40}>
          {translations.description}
        </Typography>
        {!hideRating && !hasFailed && <RatingAppTile marginTop={32} />}
      </Box>
      <PrimaryButton marginTop={30} onPress={whileHere(onClose)}>
        {t('CloseButton')}
      </PrimaryButton>
      {isPending && !mayNotify && (
        <SecondaryButton marginTop={16} onPress={enableNotificationHere}>
          {t('EnableNotificationButton')}
        </SecondaryButton>
      )}
    </>
  );
}
