/*
 * Collects a PESEL and one further number, checks them, and has the agreement looked up. The
 * method chosen a step earlier, read from the onboarding machine's context, decides whether the
 * second field is an instalment number or a billing account. The field rules come from
 * agreementFields, and the typed text is kept in local state under the same two names. The request
 * goes out through useSsoAddInstallments once neither field has a problem.
 */
import { useRef, useState, type ComponentRef } from 'react';

import { digitsOf, SSO_KEYBOARD_TYPE } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { SSoInstallmentsVerifyMethod } from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';
import { Box, Input } from '@/ui-kit';

import { agreementFields, problemOf } from './agreementFields';
import { AgreementStep } from './AgreementStep';
import { useSsoAddInstallments } from './useSsoAddInstallments';

/**
 * Gives the order on the screen as well. The field called 'number' is treated as the last one, so
 * a new name belongs before it.
 */
const names = ['personalId', 'number'] as const;
type Name = (typeof names)[number];

/** The owner's PESEL, and the number by which the operator finds the agreement. */
export function AgreementForm() {
  const { t } = useTranslation('AddSSOInstallmentsView');
  const [{ context }] = useOnboardingActor();
  // Kept from the first render, so the fields do not change if the machine's context moves on
  // while this screen is mounted.
  const [method] = useState(context.ssoInstallmentsVerifyMethod);
  const isInvoice = method === SSoInstallmentsVerifyMethod.INSTALLMENT;
  const fields = agreementFields(method);

  // What was typed before a step back is there again.
  const [values, setValues] = useState(() => {
    // The second field takes the value that fits the method; with nothing saved, both start empty.
    const { personalId = '', installmentId = '', accountId = '' } = context.ssoInstallmentsFormData ?? {};
    return { personalId, number: isInvoice ? installmentId : accountId };
  });
  // A field shows its problem only after it was left or the form was submitted, not during the
  // first typing.
  const [checked, setChecked] = useState<Partial<Record<Name, boolean>>>({});
  // The number is passed under the key of the chosen method and the other key stays empty. verify
  // takes no arguments: it works with the values given here at render.
  const { verify, isLoading } = useSsoAddInstallments({
    personalId: values.personalId.trim(),
    installmentId: isInvoice ? values.number.trim() : '',
    accountId: isInvoice ? '' : values.number.trim(),
  });

  const numberField = useRef<ComponentRef<typeof Input>>(null);
  const next = () => {
    // The keyboard's own key also leads here, past the button, so a running request is guarded
    // against separately.
    if (isLoading) return;
    setChecked({ personalId: true, number: true });
    // A PESEL of ten digits is one short: verify is not called, and the field shows its message
    // because both were just marked as checked.
    if (names.every((name) => !problemOf(fields[name], values[name]))) verify();
  };

  return (
    <AgreementStep
      title={t(isInvoice ? 'Title.INSTALLMENT' : 'Title.BillingAccount')}
      isLoading={isLoading}
      onNext={next}
    >
      <Box gap={16}>
        {names.map((name) => {
          const field = fields[name];
          const isLast = name === 'number';
          const problem = checked[name] ? problemOf(field, values[name]) : undefined;
          return (
            <Input
              key={name}
              ref={isLast ? numberField : undefined}
              flex={0}
              label={t(field.label)}
              accessibilityLabel={`${t(field.label)}, ${t('accessible:Required')}`}
              keyboardType={field.isNumeric ? SSO_KEYBOARD_TYPE : 'default'}
              autoComplete="off"
              returnKeyType={isLast ? 'go' : 'next'}
              submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
              maxLength={field.max}
              clean={field.isNumeric ? digitsOf : undefined}
              defaultValue={values[name]}
              invalid={Boolean(problem)}
              invalidMessage={problem && t(problem)}
              onChangeText={(text) => setValues((before) => ({ ...before, [name]: text }))}
              onSubmit={() => (isLast ? next() : numberField.current?.focus())}
              onBlur={() => setChecked((before) => ({ ...before, [name]: true }))}
            />
          );
        })}
      </Box>
    </AgreementStep>
  );
}
