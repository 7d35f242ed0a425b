/*
 * Lists the contacts of the phone book under a search field and hands over the one picked, or
 * sends the typed text on as a number of its own. The search text filters the list, the radio
 * group keeps the key of the chosen row, and the button at the bottom turns that key back into a
 * contact. Each change of the text starts the choice and the error message over.
 */
import { useMemo, useState, type ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import {
  BottomBar,
  Box,
  CircledAddIcon,
  Input,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  SimpleTile,
  Typography,
} from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import type { DeviceContact } from '../contacts/phoneBook';
import { useContacts } from '../contacts/useContacts';

/** People can share a number, and one person can have several. */
const keyOf = ({ name, msisdn }: DeviceContact) => `${msisdn} ${name}`;

/**
 * It stands outside the component, so the list gets the same function on each render. A contact
 * without a name shows its number alone.
 */
const drawContact = ({ item }: { item: DeviceContact }) => (
  <RadioButton value={keyOf(item)}>
    {item.name ? <Typography variant="bodyMedium2">{item.name}</Typography> : null}
    <Typography variant="bodyMedium1">{item.msisdn}</Typography>
  </RadioButton>
);

interface ContactsListProps {
  /** Stands above the search. */
  children?: ReactNode;
  /** For a number that is not in the phone book. */
  addNumberText: string;
  /** Gets what was typed into the search, and answers with what is wrong with it. */
  onAddNumber: (typed: string) => string | undefined;
  onChoose: (contact: DeviceContact) => void;
}

/** Picks a number from the phone book. It fills the screen and scrolls by itself. */
export function ContactsList({ children, addNumberText, onAddNumber, onChoose }: ContactsListProps) {
  const { t } = useTranslation('ContactsListView');
  const { contacts } = useContacts();
  const [search, setSearch] = useState('');
  const [problem, setProblem] = useState<string>();
  // Holds the keyOf text of a row and not the contact, because the radio group compares plain
  // values.
  const [chosen, choose] = useState('');

  // The text is matched anywhere in the name or number, without regard to case in names. For
  // example, " Ann " becomes "ann" and finds "Joanna". A search of blanks alone keeps the whole
  // list.
  const found = useMemo(() => {
    const text = search.trim().toLowerCase();
    return contacts.filter(({ name, msisdn }) => name.toLowerCase().includes(text) || msisdn.includes(text));
  }, [contacts, search]);
  // Looked up among the rows found, so a contact that the search has filtered out cannot be handed
  // over. Without a match the button stays disabled.
  const contact = found.find((one) => keyOf(one) === chosen);

  // The choice goes because its row may no longer be listed, and the problem goes because it was
  // about the earlier text.
  const type = (text: string) => {
    setSearch(text);
    choose('');
    setProblem(undefined);
  };

  return (
    <ScrollContainer noScroll>
      <RadioGroup framed flex={1} accessibilityLabel={t('ListTitle')} value={chosen} onPress={choose}>
        <LongList
          data={found}
          keyExtractor={(_contact, position) => String(position)}
          renderItem={drawContact}
          ListHeaderComponent={
            <>
              {children}
              <Input
                search
                placeholder={t('SearchBarPlaceholder')}
                accessibilityLabel={t('SearchBarPlaceholder')}
                defaultValue={search}
                onChangeText={type}
                invalid={Boolean(problem)}
                invalidMessage={problem}
              />
              <Box marginTop={24} marginBottom={24}>
                <SimpleTile
                  border
                  icon={<CircledAddIcon size={20} />}
                  onPress={() => setProblem(onAddNumber(search))}
                >
                  <Typography variant="bodyMedium2">{addNumberText}</Typography>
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
      <BottomBar>
        <PrimaryButton disabled={!contact} onPress={() => contact && onChoose(contact)}>
          {t('Button')}
        </PrimaryButton>
      </BottomBar>
    </ScrollContainer>
  );
}
