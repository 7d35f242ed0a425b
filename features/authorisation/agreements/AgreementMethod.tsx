/*
 * Asks whether the agreement is to be found by its instalment number or by the billing account.
 * The choice stays in local state until the step's button sends it to the onboarding machine, from
 * whose context the form reads it later.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { SSoInstallmentsVerifyMethod } from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';
import { RadioButton, RadioGroup, Typography } from '@/ui-kit';

import { AgreementStep } from './AgreementStep';

const { INSTALLMENT, BILLING_ACCOUNT } = SSoInstallmentsVerifyMethod;

/** By which number the customer can name the agreement. */
export function AgreementMethod() {
  // The texts come from the namespace shared with the form and the step around both.
  const { t } = useTranslation('AddSSOInstallmentsView');
  const [, send] = useOnboardingActor();
  // One method is chosen from the start, so the event never goes out without one.
  const [method, setMethod] = useState<SSoInstallmentsVerifyMethod>(INSTALLMENT);
  return (
    <AgreementStep
      title={t('Title')}
      onNext={() => send({ type: 'SetInstallmentsVerifyMethod', ssoInstallmentsVerifyMethod: method })}
    >
      <Typography variant="bodyMedium1">{t('SubTitle')}</Typography>
      <RadioGroup framed value={method} onPress={setMethod} accessibilityLabel={t('SubTitle')}>
        <RadioButton value={INSTALLMENT}>
          <Typography variant="bodyMedium2">{t('Installment')}</Typography>
        </RadioButton>
        <RadioButton value={BILLING_ACCOUNT}>
          <Typography variant="bodyMedium2">{t('BillingAccount')}</Typography>
        </RadioButton>
      </RadioGroup>
    </AgreementStep>
  );
}
