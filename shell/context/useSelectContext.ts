import { useState } from 'react';

import { type ContextChoice, useChangeContext } from '@/core/accounts';
import type { AccountType } from '@/core/api';

/** A choice of a number or an agreement that the screens hear of only when it is confirmed. */
export function useSelectContext(types?: readonly AccountType[]) {
  const context = useChangeContext(types);
  const { selectedMsisdn: contextMsisdn, selectedAgreementId: contextAgreementId } = context;

  const [selection, setSelection] = useState<ContextChoice | undefined>(() => {
    if (contextMsisdn) return { type: 'msisdn', value: contextMsisdn };
    return contextAgreementId ? { type: 'agreement', value: contextAgreementId } : undefined;
  });

  return {
    selection,
    setSelection,
    selectionMsisdn: selection?.type === 'msisdn' ? selection.value : undefined,
    selectionAgreement: selection?.type === 'agreement' ? selection.value : undefined,
    contextMsisdn,
    contextAgreementId,
    onChange: (value: string, type: ContextChoice['type']) => setSelection({ type, value }),
    onNext: () => selection && context.setContext(selection),
    context,
  };
}
