/*
 * Shows a row of the most sent clips above the list. The counts are fetched once per mount and
 * kept in state, then ranked against the clips on each render, so a new catalogue is taken in
 * without another fetch. Pressing an entry hands its clip to onSend, unless sending is disabled.
 */
import { useEffect, useState } from 'react';
import { PlatformView, Tooltip, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { getTopSevenSounds } from '@/modules/shared/asta/voices/getTopSevenSounds';
import { getPopularAudios } from '@/modules/shared/asta/voices/soundBoard';
import type { SoundBoardAudio } from '@/store/records/auctions';
import { ClipPicture } from './ClipPicture';

export interface MostPopularSoundsProps {
  clips: readonly SoundBoardAudio[];
  disabled: boolean;
  onSend: (clip: SoundBoardAudio) => void;
}

/** What all leagues send most, as it stood when the board was opened. */
export function MostPopularSounds({ clips, disabled, onSend }: MostPopularSoundsProps) {
  const [counts, setCounts] = useState<Record<string, number> | null>(null);
  useEffect(() => {
    getPopularAudios().then(setCounts);
  }, []);

  // Until the counts arrive they are null and the row is left out, label included. An entry whose
  // clip is no longer in the catalogue stays in the row, dimmed to 0.5, and its press does
  // nothing.
  const sounds = counts ? getTopSevenSounds(counts, clips) : [];
  if (sounds.length === 0) return null;
  return (
    <View direction="row" alignItems="center" spacing={1} wrap>
      <Typography color="textSecondary">{translation.t('most_used_label')}</Typography>
      {sounds.map(({ id, clip }) => (
        <Tooltip
          key={id}
          title={clip && (clip.desc || clip.name)}
          onPress={() => clip && !disabled && onSend(clip)}
          aria-label={clip && `${clip.name}. ${clip.desc}`}
          aria-disabled={disabled}
        >
          <PlatformView style={{ opacity: clip && !disabled ? 1 : 0.5 }}>
            <ClipPicture clip={clip} size={32} />
          </PlatformView>
        </Tooltip>
      ))}
    </View>
  );
}
