import { useMemo } from 'react';

import { type ContextChoice, useAccounts } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { LoadProblem, ScrollContainer, type ScrollContainerProps } from '@/ui-kit';

import { ContextPicker, optionsOf } from './ContextPicker';
import { useSelectContext } from './useSelectContext';

interface SelectContextProps extends Pick<ScrollContainerProps, 'safeAreView' | 'noBottomInset'> {
  /** In place of all authorised numbers. */
  msisdnList?: string[];
  /** In place of all authorised agreements. */
  agreementList?: string[];
  onlyMsisdns?: boolean;
  /** Takes the choice. Without it, the choice is this screen's own. */
  onDone?: (choice: ContextChoice) => void;
}

/**
 * Lets the customer choose the number or agreement to act on. It fills the screen and scrolls by itself, because there
 * may be a thousand numbers: do not put it into a `ScrollContainer`.
 */
export function SelectContext({
  msisdnList,
  agreementList,
  onlyMsisdns,
  onDone,
  ...insets
}: SelectContextProps) {
  const { t } = useTranslation('SelectContextView');
  const { selection, setSelection, context } = useSelectContext();
  const { data, isLoading, forceReload } = useAccounts();
  const msisdns = msisdnList ?? context.msisdns;
  const agreements = onlyMsisdns ? undefined : (agreementList ?? context.agreements);
  const options = useMemo(
    () => [
      ...optionsOf('msisdn', msisdns, t('Numbers')),
      ...optionsOf('agreement', agreements ?? [], t('Agreements')),
    ],
    [msisdns, agreements, t],
  );
  if (options.length === 0 && !isLoading && !data) {
    return (
      <ScrollContainer {...insets}>
        <LoadProblem onRetry={forceReload} />
      </ScrollContainer>
    );
  }
  return (
    <ContextPicker
      title={t(onlyMsisdns ? 'Title' : 'Title.Common')}
      options={options}
      chosen={selection}
      onChoose={setSelection}
      buttonText={t('Button')}
      onDone={onDone ?? context.setContext}
      {...insets}
    />
  );
}
