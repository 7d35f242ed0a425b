/*
 * Draws one or two e-mail fields on top of the state that useInputConfirmation keeps for the form.
 * Typing, focus and blur go to the hook, which decides on errors and on whether the address has to
 * be repeated; the section only shows what it answers. The form calls the hook itself, so it can
 * validate the same state before sending.
 */
import { useTranslation } from '@/core/i18n';
import {
  Box,
  Expandable,
  Input,
  SkeletonServiceActivationEmail,
  Typography,
  type BoxProps,
  type InputProps,
} from '@/ui-kit';

import type { InputConfirmationError, InputConfirmationState } from './useInputConfirmation';

interface EmailConfirmationSectionProps extends Omit<BoxProps, 'children'> {
  title: string;
  /** Says what the field wants, where the title says something else. */
  fieldLabel?: string;
  confirmationTitle: string;
  description?: string;
  /** Folds the description away. */
  expandableDescription?: boolean;
  accessibilityDescriptionHint?: string;
  emailConfiguration: InputConfirmationState;
  isLoading?: boolean;
}

interface EmailInputProps extends Pick<
  InputProps,
  'label' | 'marginTop' | 'defaultValue' | 'onChangeText' | 'onFocus' | 'onBlur'
> {
  /** The text above it, which a screen reader passes over: all these fields have one name. */
  title: string;
  /**
   * A code and not a text: EmailInput picks the wording, so the hook needs no translations.
   */
  error?: InputConfirmationError;
  disabled?: boolean;
}

function EmailInput({ title, error, ...props }: EmailInputProps) {
  const { t } = useTranslation('ActivateProductView');
  // Anything but a difference reads as an incorrect address, including a repeat left empty. A text
  // is picked even without an error; it is the invalid flag that says whether there is one.
  const message =
    error === 'confirmation_different' ? t('Errors.EmailsDifferent') : t('Errors.IncorrectEmail');
  return (
    <Input
      {...props}
      keyboardType="email-address"
      autoComplete="email"
      accessibilityLabel={`${t('accessible:Email')}, ${t('accessible:Required')}`}
      accessibilityHint={title}
      invalid={Boolean(error)}
      invalidMessage={message}
    />
  );
}

/** An e-mail address, typed a second time when it is not the one already known. */
export function EmailConfirmationSection({
  title,
  fieldLabel,
  confirmationTitle,
  description,
  expandableDescription,
  accessibilityDescriptionHint,
  emailConfiguration: email,
  isLoading,
  ...box
}: EmailConfirmationSectionProps) {
  // The typed values live in the hook of the form, so they outlast the skeleton and come back
  // through defaultValue.
  if (isLoading) return <SkeletonServiceActivationEmail />;

  // Null when there is no description, and then no Expandable is drawn either, even if
  // expandableDescription is set.
  const details = description ? (
    <Typography variant="bodySmall1" marginBottom={4}>
      {description}
    </Typography>
  ) : null;

  // The repeat is mounted only while confirmationRequired holds. Its text stays in the hook, so a
  // field that goes and returns starts with what was typed before. disableEdit locks the first
  // field alone, and focusing the repeat clears only its own error.
  return (
    <Box {...box}>
      <Typography variant="bodyMedium1" accessible={false} importantForAccessibility="no">
        {title}
      </Typography>
      {details && expandableDescription ? (
        <Expandable accessibilityDescriptionHint={accessibilityDescriptionHint}>{details}</Expandable>
      ) : (
        details
      )}
      <EmailInput
        title={title}
        label={fieldLabel}
        marginTop={fieldLabel ? 16 : undefined}
        defaultValue={email.baseInputValue}
        onChangeText={email.onBaseInputChange}
        onFocus={email.onBaseInputFocus}
        onBlur={email.onBaseInputBlur}
        disabled={email.disableEdit}
        error={email.baseInputError}
      />
      {email.confirmationRequired ? (
        <Box marginTop={24}>
          <Typography variant="bodyMedium1" accessible={false} importantForAccessibility="no">
            {confirmationTitle}
          </Typography>
          <EmailInput
            title={confirmationTitle}
            defaultValue={email.confirmationInputValue}
            onChangeText={email.setConfirmationInputValue}
            onFocus={email.clearConfirmationError}
            onBlur={email.onConfirmationInputBlur}
            error={email.confirmationInputError}
          />
        </Box>
      ) : null}
    </Box>
  );
}
