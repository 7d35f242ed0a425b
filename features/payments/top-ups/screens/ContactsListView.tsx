/*
 * Lets the customer choose one number and hands it over through the store, not through route
 * params. A single search text serves two purposes: it filters the phone book, and it can itself
 * be taken as the number. Both ways end in `pick`, which stores the number and goes back to the
 * screen that opened this one.
 */
import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';

import { cleanUpMsisdn, isMsisdnValid } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { setSelectedContactMsisdn, useAppDispatch } from '@/core/store';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { useContacts, type DeviceContact } from '@/shell/contacts';
import { useAppNavigation } from '@/shell/navigation';
import {
  Box,
  CircledAddIcon,
  Input,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  scrollContainerStyles,
  SimpleTile,
  Typography,
} from '@/ui-kit';

/**
 * Defined outside the component, so the list gets the same `renderItem` on each render. The number
 * is the radio value, so two contacts that share a number also share their selection.
 */
const drawContact = ({ item: { name, msisdn } }: { item: DeviceContact }) => (
  <RadioButton value={msisdn}>
    <Typography variant="bodyMedium2">{name}</Typography>
    <Typography variant="bodyMedium1">{msisdn}</Typography>
  </RadioButton>
);

/** Picks a number from the phone book, or one that is typed, for the screen below. */
export function ContactsListView() {
  const { t } = useTranslation('ContactsListView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { contacts } = useContacts();
  const [search, setSearch] = useState('');
  // The empty string means that nothing is chosen, and it keeps the button at the bottom disabled.
  const [chosen, choose] = useState('');
  const [isRefused, setRefused] = useState(false);
  useTitleAnnouncement(t('ListTitle'));

  // Names match regardless of case, so "babc" finds "Babcia"; numbers are compared with the text
  // exactly as typed. An empty search keeps the whole phone book, because every string includes
  // the empty one.
  const found = useMemo(() => {
    const text = search.toLowerCase();
    return contacts.filter(
      ({ name, msisdn }) => name.toLowerCase().includes(text) || msisdn.includes(search),
    );
  }, [contacts, search]);

  // New text may filter out the chosen row. Were the choice kept, the button would still hand over
  // a number that is no longer on screen. The earlier refusal goes too, as it was about the old
  // text.
  const type = (text: string) => {
    setSearch(text);
    choose('');
    setRefused(false);
  };
  const pick = (msisdn: string) => {
    dispatch(setSelectedContactMsisdn(msisdn));
    navigation.goBack();
  };
  // The typed text is cleaned first and checked afterwards. A text such as "123" is refused: the
  // field turns invalid and the screen stays open.
  const pickTyped = () => {
    const msisdn = cleanUpMsisdn(search);
    if (isMsisdnValid(msisdn)) pick(msisdn);
    else setRefused(true);
  };

  // Rows are keyed by position, since neither a name nor a number has to be unique in a phone
  // book. With `handled`, a tap on a row counts while the keyboard is open instead of merely
  // closing it.
  return (
    <ScrollContainer noScroll>
      <RadioGroup framed flex={1} accessibilityLabel={t('ListTitle')} value={chosen} onPress={choose}>
        <FlatList
          data={found}
          keyExtractor={(_contact, position) => String(position)}
          renderItem={drawContact}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={scrollContainerStyles.scrollView}
          ListHeaderComponent={
            <>
              <Input
                search
                placeholder={t('SearchBarPlaceholder')}
                accessibilityLabel={t('SearchBarPlaceholder')}
                defaultValue={search}
                onChangeText={type}
                invalid={isRefused}
                invalidMessage={t('InvalidInput')}
              />
              <Box marginTop={24} marginBottom={24}>
                <SimpleTile border icon={<CircledAddIcon size={20} />} onPress={pickTyped}>
                  <Typography variant="bodyMedium2">{t('AddNumberTile')}</Typography>
                </SimpleTile>
              </Box>
              {found.length > 0 && (
                <Typography variant="bodyLarge2" accessibilityRole="header">
                  {t('ListTitle')}
                </Typography>
              )}
            </>
          }
        />
      </RadioGroup>
      <PrimaryButton margin={16} disabled={chosen === ''} onPress={() => pick(chosen)}>
        {t('Button')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
