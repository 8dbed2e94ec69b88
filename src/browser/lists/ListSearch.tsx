import { startTransition, useState } from 'react';
import { TextField } from '@/components/MD';
import { translation } from '@/i18n';

interface ListSearchProps {
  /** Is told when there is time for it. */
  onSearch: (text: string) => void;
  onFocus: () => void;
}

/** Holds what is typed by itself, so that a key need not wait for the table to show. */
export function ListSearch({ onSearch, onFocus }: ListSearchProps) {
  const [text, setText] = useState('');

  function change(value: string) {
    setText(value);
    startTransition(() => onSearch(value));
  }
  return (
    <TextField
      flex1
      fullWidth
      size="large"
      margin="none"
      icon="search"
      borderRadius={10}
      value={text}
      onFocus={onFocus}
      onChange={({ value }) => change(value)}
      placeholder={translation.t('search_player_label')}
      testID="list-players-search"
    />
  );
}
