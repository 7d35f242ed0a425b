/*
 * Joins a search input with a cancel button that appears once the input gets focus. Each change of
 * the text goes straight to the owner, and cancelling reports a closed search and an empty phrase.
 */
import { memo, useState } from 'react';

import { PrimaryButton, Row } from '../../foundation';
import { Input } from '../input/Input';

export interface SearchBarProps {
  placeholder: string;
  actionButtonTitle: string;
  onSearchPhraseChanged: (phrase: string) => void;
  onShowSearch: (isShown: boolean) => void;
}

export const SearchBar = memo(function SearchBar({
  placeholder,
  actionButtonTitle,
  onSearchPhraseChanged,
  onShowSearch,
}: SearchBarProps) {
  // Focus sets it and only `cancel` clears it, so the button stays when the input loses focus.
  const [isCancelShown, setCancelShown] = useState(false);
  // The owner hears that the search is closed before it gets the empty phrase; the tests hold this
  // order.
  const cancel = () => {
    setCancelShown(false);
    onShowSearch(false);
    onSearchPhraseChanged('');
  };
  return (
    <Row margin={16} alignItems="center">
      <Input
        search
        flex={2}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        returnKeyType="search"
        onChangeText={onSearchPhraseChanged}
        onFocus={() => setCancelShown(true)}
      />
      {isCancelShown ? (
        <PrimaryButton flex={1} marginLeft={15} onPress={cancel}>
          {actionButtonTitle}
        </PrimaryButton>
      ) : null}
    </Row>
  );
});
