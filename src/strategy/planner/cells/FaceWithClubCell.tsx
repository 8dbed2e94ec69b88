/*
 * Draws a player's picture on a white disc with the club's logo in the corner, and passes a press
 * on to the row. Both images have empty labels and the cell is out of the tab order. The recycling
 * key makes expo-image drop the old face when the cell is reused for another player.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { PlatformView } from '@/components/MD';
import { clubLogo, playerPicture } from '@/players/pictures';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';

interface FaceWithClubCellProps {
  row: { player_id?: string; team?: string; name?: string };
  onRowClicked: () => void;
}

export function FaceWithClubCell({ row: { player_id, team = '' }, onRowClicked }: FaceWithClubCellProps) {
  // An unknown club may have no logo; the corner then stays empty.
  const logo = clubLogo(team);
  return (
    <Pressable disabled={!player_id} onPress={onRowClicked} tabIndex={-1} style={styles.box}>
      <PlatformView style={styles.disc}>
        <Image
          accessibilityLabel=""
          source={playerPicture(player_id)}
          placeholder={assets.general.empty_player}
          recyclingKey={player_id}
          style={styles.face}
        />
      </PlatformView>
      {logo ? <Image accessibilityLabel="" source={logo} contentFit="contain" style={styles.logo} /> : null}
    </Pressable>
  );
}

/**
 * The face is 56 px high on a 40 px disc and both share the lower edge, so it rises 16 px above.
 * Clipping the disc with overflow would cut the head off.
 */
const styles = StyleSheet.create({
  box: { width: CELL_HEIGHT, height: CELL_HEIGHT, top: 2, alignItems: 'center', justifyContent: 'flex-end' },
  disc: { width: 40, height: 40, borderRadius: 20, backgroundColor: 'white' },
  /** The head rises above the disc. */
  face: {
    position: 'absolute',
    bottom: 0,
    width: 40,
    height: 56,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
  logo: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20 },
});
