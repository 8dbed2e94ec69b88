/*
 * Shows the sound board of the open auction: a two-column list of clips, with the search bar and
 * filters as its header. SoundBoard waits for the league and the clips, then Board keeps search
 * and filter and decides whether sending is allowed. That one decision goes to the chips and the
 * popular row alike. A press ends in sendClip, and the notice lies over the list while sending is
 * silenced.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useGetSoundBoardAudios } from '@/api/main/auctionHooks';
import { Loaded } from '@/components/layout/Loaded';
import { View } from '@/components/MD';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { getSoundBoardData } from '@/modules/shared/asta/voices/getSoundBoardData';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { useFollowing } from '@/platform/useFollowing';
import { useAppSelector } from '@/store/hooks';
import type { AuctionLeague, SoundBoardAudio } from '@/store/records/auctions';
import { SilenceNotice } from './SilenceNotice';
import { SoundBoardBar } from './SoundBoardBar';
import { SoundBoardFilter } from './SoundBoardFilter';
import { SoundChip } from './SoundChip';
import { sendClip } from './sendClip';
import { useAudio } from './useAudio';
import { useWait } from './useWait';

/** The clips that the members of the open auction send each other. */
export function SoundBoard() {
  const league = useAppSelector(({ asta }) => asta.asta);
  const load = useGetSoundBoardAudios();
  if (!league) return null;
  return (
    <Loaded of={[load]} delay={300} flex1>
      {(clips) => <Board league={league} clips={clips} />}
    </Loaded>
  );
}

/**
 * Kept apart from SoundBoard so that its hooks run only once there is a league and the clips are
 * loaded.
 */
function Board({ league, clips }: { league: AuctionLeague; clips: SoundBoardAudio[] }) {
  const [search, setSearch] = useState('');
  // Has to be one of the ids in soundFilterOptions, or no filter chip would be marked at first.
  const [filter, setFilter] = useState('risposta');
  // The chips mark filter itself, while the list is built from this value.
  const listedFilter = useFollowing(filter);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const { isPlaying } = useAudio();
  const wait = useWait(league);

  // Switching audio off closes the board to members only; administrators are let through here,
  // though a running wait still silences them.
  const isClosed = league.audio_state === 'off' && !isAdministrator;
  const isSilenced = wait > 0 || isClosed;
  // A playing sound disables the chips without a notice, as isSilenced leaves it out. The disabled
  // flag is also the list's extraData, so that rows already drawn change with it. When the board
  // is closed the notice gets 0 even if 12 seconds of waiting remain, because the end of the wait
  // would not open it.
  const controls = {
    disabled: isSilenced || isPlaying,
    onSend: (clip: SoundBoardAudio) => sendClip(clip, league),
  };
  return (
    <View flex={1}>
      <FlashList
        data={getSoundBoardData(clips, listedFilter, search)}
        CellRendererComponent={ListCell}
        numColumns={2}
        keyExtractor={({ audio_id }) => audio_id}
        extraData={controls.disabled}
        renderItem={({ item }) => <SoundChip clip={item} {...controls} />}
        contentContainerStyle={[styles.content, isSilenced && styles.aboveNotice]}
        ListHeaderComponent={
          <View spacing={1.5} pb={1.5} px={0.5}>
            <SoundBoardBar league={league} search={search} onSearch={setSearch} />
            <SoundBoardFilter clips={clips} selected={filter} onSelect={setFilter} {...controls} />
          </View>
        }
      />
      {isSilenced ? <SilenceNotice seconds={isClosed ? 0 : wait} /> : null}
    </View>
  );
}

/**
 * The notice is positioned over the list, so the larger bottom padding lets the last row be
 * scrolled clear of it. It overrides the 8 of content on that side only.
 */
const styles = StyleSheet.create({
  content: { padding: 8 },
  aboveNotice: { paddingBottom: 80 },
});
