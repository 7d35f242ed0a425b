import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { announceLater, Box, CircledTickIcon, Row, Typography } from '@/ui-kit';

import { passwordRules } from './passwordRules';

interface PasswordValidationItemProps {
  title: string;
  /** The rule is met. */
  enabled: boolean;
}

export function PasswordValidationItem({ title, enabled }: PasswordValidationItemProps) {
  const { t } = useTranslation('accessible');
  const label = `${t(enabled ? 'Fulfilled' : 'Unfulfilled')} ${title}`;
  useEffect(() => void announceLater(label), [label]);

  return (
    <Row gap={8} marginTop={8} accessibilityLabel={label}>
      <CircledTickIcon size={16} marginTop={2} enabled={enabled} />
      <Typography variant="bodySmall1" flexShrink={1}>
        {title}
      </Typography>
    </Row>
  );
}

interface PasswordChecklistProps {
  password: string;
  /** Whose words name the rules. */
  namespace: 'NewPasswordView' | 'RegisterAccountView';
}

/** The rules for a new password, each with a tick as soon as the typed text meets it. */
export function PasswordChecklist({ password, namespace }: PasswordChecklistProps) {
  const { t } = useTranslation(namespace);
  return (
    <Box>
      {passwordRules.map(([name, isMet]) => (
        <PasswordValidationItem
          key={name}
          title={t(`Password.Validation.${name}`)}
          enabled={isMet(password)}
        />
      ))}
    </Box>
  );
}
