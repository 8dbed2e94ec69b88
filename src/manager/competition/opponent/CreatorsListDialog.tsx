/*
 * Shows the creators of one level as a three-column grid in a dialog, and opens a creator's page
 * when his cell is pressed. The caller owns the open level and keeps it while that page is on top.
 * The dialog hides itself through the screen's focus instead, so the same list is back when the
 * manager returns.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useGetExpertsGame } from '@/api/main/hooks';
import { assets } from '@/assets';
import { Dialog, Image, PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { FlashList } from '@/platform/FlashList';
import type { Expert } from '@/store/records/creators';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { medalPicture } from '../../shared/gamePictures';
import { type CreatorLevel, levelLook } from './creatorLevels';

interface CreatorsListDialogProps {
  /** Whose creators are listed; false closes the list. */
  open: CreatorLevel | false;
  onClose: () => void;
}

/** The creators of one level. It is out of sight while one of them is looked at. */
export function CreatorsListDialog({ open, onClose }: CreatorsListDialogProps) {
  const navigation = useNavigation();
  // Causes a new render when focus changes, which hides the dialog and brings it back.
  const isFocused = useIsFocused();
  // Empty until the experts have been loaded, so the dialog can open with an empty grid.
  const [creators = []] = useGetExpertsGame();
  // The component stays mounted while closed, so false is turned into undefined here, and the
  // filter below then finds nobody.
  const { label, icon } = levelLook(open || undefined);
  const listed = creators.filter(({ level }) => level === open);
  return (
    <Dialog
      open={open !== false && isFocused}
      onClose={() => {
        // Hiding because another page came on top must not clear the caller's level, or the list
        // would be gone on return. Focus is asked for at the moment of the call, as the rendered
        // value may be out of date.
        if (navigation.isFocused()) onClose();
      }}
      backgroundImage={assets.background.card_background}
      title={translation.t('creators_level_label', { levelName: label })}
      header={<Image src={icon} width={18} height={18} resizeMode="contain" />}
      noActions
      flexChildren
      paperStyle={styles.paper}
      testID="creators-list"
    >
      <PlatformView style={styles.list}>
        <FlashList
          data={listed}
          numColumns={3}
          keyExtractor={({ expert_id }, place) => `${expert_id}-${place}`}
          renderItem={({ item }) => (
            <CreatorCell
              creator={item}
              onClick={({ owner_id = '', expert_id }) =>
                navigation.navigate('BRVUser', { user_id: owner_id, creator_id: expert_id })
              }
            />
          )}
        />
      </PlatformView>
    </Dialog>
  );
}

interface CreatorCellProps {
  creator: Expert;
  /**
   * Gets the whole record, because the target page needs the owner's id as well as the creator's.
   */
  onClick: (creator: Expert) => void;
}

function CreatorCell({ creator, onClick }: CreatorCellProps) {
  const { expert_id, name, level } = creator;
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={() => onClick(creator)}
      testID={`creator-${expert_id}`}
      style={styles.cell}
    >
      <CreatorBadge
        src={medalPicture(expert_id)}
        height={90}
        absolute={false}
        level={level}
        resizeMode="contain"
      />
      <Typography fontSize={12} align="center" noWrap>
        {name}
      </Typography>
    </Pressable>
  );
}

/**
 * The list needs a bounded height: FlashList renders only the cells near its visible area.
 */
const styles = StyleSheet.create({
  paper: { width: '100%' },
  list: { height: 500, width: '100%' },
  cell: { alignItems: 'center', paddingVertical: 8, gap: 4, overflow: 'hidden' },
});
