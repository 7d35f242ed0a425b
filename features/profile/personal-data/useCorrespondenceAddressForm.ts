/*
 * Holds the state of the postal address form: values, the field being typed in, and the fields
 * whose problems may be shown. Saving checks the fields of the account's shape and posts the whole
 * address. When the answer is lost, the list is read again to learn whether the change was made.
 * Success and a plain failure go to the machine, while the other refusals stay on the form as
 * alerts.
 */
import { useState } from 'react';

import { isOutcomeUnknown, OwnershipModel } from '@/core/api';
import { useAlert } from '@/shell/alerts';
import { CommonRegexps, useSubmission } from '@/shell/forms';

import {
  useGetClientCorrespondenceAddresses,
  usePostClientCorrespondenceAddress,
  type CorrespondenceAddress,
} from './api';
import { addressFormOf, addressProblem } from './addressFields';
import { useAddressSuggestions } from './addressSuggestions';
import { useChangeRefusal } from './useChangeRefusal';
import { usePersonalDataActor } from './usePersonalDataActor';

type Name = keyof CorrespondenceAddress;
/**
 * Covers both shapes, so values that the current form does not show are still compared and sent.
 */
const names: Name[] = ['street', 'city', 'localNumber', 'streetName', 'streetNumber', 'postalCode'];

/** A new postal address, with suggestions for the field that is being typed. */
export function useCorrespondenceAddressForm() {
  const [{ context }, send] = usePersonalDataActor();
  const { account } = context;
  const { type, fields } = addressFormOf(account);
  // A draft from a failed attempt wins over the saved address, and without either the form starts
  // empty.
  const { address: saved = {}, draft = saved } = context;
  const [values, setValues] = useState(draft);
  const [active, setActive] = useState<Name>();
  const [checked, setChecked] = useState<Name[]>([]);
  const isRestricted = account?.ownershipModel === OwnershipModel.RESTRICTED;
  const { showDefaultAlert } = useAlert();
  // Other accounts are withheld, so a 403 for a managed one counts as an ordinary failure.
  const tellRefusal = useChangeRefusal(isRestricted ? account : undefined);

  const change = usePostClientCorrespondenceAddress(account?.billAccountCode ?? '');
  const { refetch } = useGetClientCorrespondenceAddresses();
  const { submit, isSubmitting } = useSubmission(change, {
    ifUnknown: {
      find: async (sent) => {
        const { accounts = [] } = (await refetch()).data ?? {};
        const held = accounts.find((one) => one.billAccountCode === account?.billAccountCode);
        // Compares only the fields of this form, with a missing value as ''. A held address
        // without localNumber matches a sent '', while Warszawa against Gdynia does not.
        const isHeld = fields.every(({ name }) => (held?.address?.[name] ?? '') === sent[name]);
        // Gives undefined and not false: an old address in the list does not prove that the change
        // was refused.
        return held?.status === 'pending' || isHeld || undefined;
      },
    },
    onDone: () => send('ModificationSuccess'),
    onFailed: (error, { type: _type, ...draft }) => {
      // The outcome is still open here, so the form stays with its values and no failure is
      // claimed. A known failure takes the draft along without `type`, which is not part of an
      // address.
      if (isOutcomeUnknown(error)) showDefaultAlert();
      else if (!tellRefusal(error)) send({ type: 'ModificationFailure', draft });
    },
  });
  // Gives all six names as strings, with '' for a missing one.
  const trimmed = () => Object.fromEntries(names.map((name) => [name, (values[name] ?? '').trim()]));

  const { street = '', streetName = '', city = '', postalCode = '' } = values;
  // Before a field is typed in there is no kind, and so no query. The street name goes before the
  // one-line street, and a postal code that does not look like the start of one is left out.
  const suggestions = useAddressSuggestions(fields.find(({ name }) => name === active)?.suggests, {
    street: streetName || street,
    city,
    'postal-code': CommonRegexps.POST_CODE_PARTIAL_REGEXP.test(postalCode) ? postalCode : '',
  });

  return {
    account,
    fields: fields.map((field) => ({
      ...field,
      value: values[field.name],
      problem: checked.includes(field.name) ? addressProblem(field, values[field.name]) : undefined,
      suggestions: field.name === active ? suggestions : undefined,
    })),
    change: (name: Name, text: string) => {
      setValues((before) => ({ ...before, [name]: text }));
      // Suggestions move to the field that changed last.
      setActive(name);
    },
    // A name may be added twice. That does no harm, as the list is only asked whether it contains
    // a name.
    check: (name: Name) => setChecked((before) => [...before, name]),
    isChanged: names.some((name) => (values[name] ?? '') !== (saved[name] ?? '')),
    isSaving: isSubmitting,
    save: () => {
      // Shows every problem at once. The test below reads the values directly, because the new
      // state is seen only at the next render.
      setChecked(names);
      if (fields.every((field) => !addressProblem(field, values[field.name]))) submit({ type, ...trimmed() });
    },
  };
}
