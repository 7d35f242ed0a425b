import { useCallback, useMemo } from 'react';

import { useTranslation } from '@/core/i18n';
import {
  Box,
  PrimaryButton,
  RadioGroup,
  ScrollContainer,
  scrollContainerStyles,
  type ScrollContainerProps,
} from '@/ui-kit';

import { ContextOptions, keyOfOption, type ContextOptionItem } from './ContextOptions';
import { type ContextType, useSelectContext } from './useSelectContext';

interface SelectContextProps extends Pick<ScrollContainerProps, 'safeAreView' | 'noBottomInset'> {
  /** In place of all authorised numbers. */
  msisdnList?: string[];
  /** In place of all authorised agreements. */
  agreementList?: string[];
  onlyMsisdns?: boolean;
  /** Runs before the choice is applied. */
  onNext?: () => void;
}

const optionsOf = (type: ContextType, values: string[], heading: string): ContextOptionItem[] =>
  values.map((value, position) => ({ type, value, heading: position === 0 ? heading : undefined }));

/**
 * Lets the customer choose the number or agreement to act on. It fills the screen and scrolls by itself, because there
 * may be a thousand numbers: do not put it into a `ScrollContainer`.
 */
export function SelectContext({
  msisdnList,
  agreementList,
  onlyMsisdns,
  onNext,
  ...insets
}: SelectContextProps) {
  const { t } = useTranslation('SelectContextView');
  const { selection, setSelection, onNext: applySelection, context } = useSelectContext();
  const title = t(onlyMsisdns ? 'Title' : 'Title.Common');

  const msisdns = msisdnList ?? context.msisdns;
  const agreements = onlyMsisdns ? undefined : (agreementList ?? context.agreements);
  const options = useMemo(
    () => [
      ...optionsOf('msisdn', msisdns, t('Numbers')),
      ...optionsOf('agreement', agreements ?? [], t('Agreements')),
    ],
    [msisdns, agreements, t],
  );
  const choose = useCallback(
    (key: string) => {
      const option = options.find((item) => keyOfOption(item) === key);
      if (option) setSelection({ type: option.type, value: option.value });
    },
    [options, setSelection],
  );
  const chosen = selection && keyOfOption(selection);
  // What was selected before the picker opened may not be among what it offers.
  const isOffered = options.some((option) => keyOfOption(option) === chosen);
  const confirm = () => {
    onNext?.();
    applySelection();
  };

  return (
    <ScrollContainer noScroll {...insets}>
      <RadioGroup framed flexShrink={1} accessibilityLabel={title} value={chosen} onPress={choose}>
        <ContextOptions title={title} options={options} />
      </RadioGroup>
      <Box style={[scrollContainerStyles.scrollView, { flexGrow: 0 }]}>
        <PrimaryButton disabled={!isOffered} onPress={confirm}>
          {t('Button')}
        </PrimaryButton>
      </Box>
    </ScrollContainer>
  );
}
