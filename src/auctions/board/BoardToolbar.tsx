/*
 * Draws the row above the board's leagues: a filter button, the search field, and the buttons for
 * creating a league and for joining by link. It keeps no state: typed text goes straight to
 * onSearch and comes back as search, while each button only names the dialog that it wants through
 * onOpen. Which dialog is open is for the parent to decide.
 */
import { useWindowDimensions } from 'react-native';
import { Button, Icon, IconButton, Input, rgba, View } from '@/components/MD';
import { translation } from '@/i18n';

interface BoardToolbarProps {
  search: string;
  onSearch: (search: string) => void;
  /**
   * FindFantaPage passes its state setter here, so these names have to stay within its
   * BoardDialog.
   */
  onOpen: (dialog: 'filter' | 'creation' | 'link') => void;
}

export function BoardToolbar({ search, onSearch, onOpen }: BoardToolbarProps) {
  // Read through the hook, so that turning the device brings the label of the creation button or
  // takes it away.
  const { width } = useWindowDimensions();
  return (
    <View direction="row" alignItems="center" justify="flex-end" spacing={1}>
      <IconButton
        onClick={() => onOpen('filter')}
        aria-label={translation.t('filter_leagues_title')}
        backgroundColor={rgba('white', 0.08)}
        style={round}
        testID="open-league-filter"
      >
        <Icon name="filter_alt" fontSize={22} />
      </IconButton>
      <Input
        flex1
        size="small"
        borderRadius={50}
        placeholder={translation.t('search_league')}
        aria-label={translation.t('search_league')}
        value={search}
        onChange={({ value }) => onSearch(value)}
        testID="search-league"
      />
      <Button
        size="small"
        height={40}
        borderRadius={50}
        startIcon="add"
        uppercase={false}
        onClick={() => onOpen('creation')}
        aria-label={translation.t('crea_lega_label')}
        testID="create-league"
      >
        {width < ROOM_FOR_LABEL ? null : translation.t('crea_lega_label')}
      </Button>
      <IconButton
        onClick={() => onOpen('link')}
        aria-label={translation.t('enter_league_label')}
        gradient="info"
        style={round}
        testID="open-league-link"
      >
        <Icon name="link" fontSize={22} />
      </IconButton>
    </View>
  );
}

/** In px: beside a label the search field of a narrower phone would have no room for a name. */
const ROOM_FOR_LABEL = 360;

const round = { width: 40, height: 40 };
