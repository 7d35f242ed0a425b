import { FlatList } from 'react-native';

import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, PrimaryButton, RadioGroup, ScrollContainer, scrollContainerStyles, Typography } from '@/ui-kit';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';
import { useContacts } from '../contacts/useContacts';
import { ContextOption } from './ContextOption';
import { useAgreementName } from './useAgreementName';
import { type ContextType, useSelectContext } from './useSelectContext';

interface SelectContextProps {
  /** In place of all authorised numbers. */
  msisdnList?: string[];
  /** In place of all authorised agreements. */
  agreementList?: string[];
  onlyMsisdns?: boolean;
  /** Runs before the choice is applied. */
  onNext?: () => void;
}

interface Option {
  type: ContextType;
  value: string;
  /** Stands above the first option of its kind. */
  title?: string;
}

const keyOf = ({ type, value }: Option) => `${type}-${value}`;

const optionsOf = (type: ContextType, values: string[], title: string): Option[] =>
  values.map((value, position) => ({ type, value, title: position === 0 ? title : undefined }));

/**
 * Lets the customer choose the number or agreement to act on. It fills the screen and scrolls by itself, drawing only
 * the options in sight: do not put it into a `ScrollContainer`.
 */
export function SelectContext({ msisdnList, agreementList, onlyMsisdns, onNext }: SelectContextProps) {
  const { t } = useTranslation('SelectContextView');
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();
  const { selection, setSelection, onNext: applySelection, context } = useSelectContext();
  const title = t(onlyMsisdns ? 'Title' : 'Title.Common');

  const options = [
    ...optionsOf('msisdn', msisdnList ?? context.msisdns, t('Numbers')),
    ...(onlyMsisdns ? [] : optionsOf('agreement', agreementList ?? context.agreements, t('Agreements'))),
  ];
  const confirm = () => {
    onNext?.();
    applySelection();
  };

  return (
    <ScrollContainer noScroll>
      <RadioGroup
        framed
        flexShrink={1}
        accessibilityLabel={title}
        value={selection && keyOf(selection)}
        onPress={(key) => setSelection(options.find((option) => keyOf(option) === key))}
      >
        <FlatList
          data={options}
          keyExtractor={keyOf}
          style={{ flexGrow: 0 }}
          contentContainerStyle={scrollContainerStyles.scrollView}
          ListHeaderComponent={<AccessibilityTitle>{title}</AccessibilityTitle>}
          renderItem={({ item: { type, value, title: heading } }) => (
            <>
              {heading ? (
                <Typography variant="bodyMedium1" marginTop={30}>
                  {heading}
                </Typography>
              ) : null}
              <ContextOption
                value={keyOf({ type, value })}
                label={type === 'msisdn' ? formatMsisdn(value) : value}
                name={type === 'msisdn' ? getContactName(value) : getAgreementName(value)}
              />
            </>
          )}
        />
      </RadioGroup>
      <Box paddingHorizontal={16} paddingBottom={24} marginTop={26}>
        <PrimaryButton disabled={!selection} onPress={confirm}>
          {t('Button')}
        </PrimaryButton>
      </Box>
    </ScrollContainer>
  );
}
