/*
 * Swaps in for the planner's control bar while a player is looked up. It keeps no text of its own:
 * each keystroke goes straight to setSearch and comes back through search, and the close button
 * only calls onClose, which decides what becomes of the text.
 */
import { Icon, IconButton, TextField, View } from '@/components/MD';
import { translation } from '@/i18n';

interface PlannerSearchProps {
  search: string;
  setSearch: (search: string) => void;
  onClose: () => void;
}

export function PlannerSearch({ search, setSearch, onClose }: PlannerSearchProps) {
  return (
    <View direction="row" alignItems="center" spacing={1} px={1.5} py={0.5}>
      <TextField
        flex1
        fullWidth
        autoFocus
        size="large"
        borderRadius={10}
        placeholder={translation.t('search_player_label')}
        value={search}
        onChange={({ value }) => setSearch(value)}
      />
      <IconButton aria-label={translation.t('close_button')} onClick={onClose} style={styles.close}>
        <Icon name="close" fontSize="medium" />
      </IconButton>
    </View>
  );
}

const styles = { close: { width: 40, height: 40 } };
