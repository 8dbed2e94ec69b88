import type { SoundBoardAudio } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { RawReply, Refusal } from '../../http/replies';
import { clips, soundFile } from '../../world/sounds';

export function listSounds({ origin }: Call): SoundBoardAudio[] {
  return clips.map(({ audio_id, name, desc, tags }) => ({
    audio_id,
    name,
    desc,
    tags,
    audio_url: `${origin}/main/fantaleague/audio/${audio_id}.wav`,
  }));
}

export function sendSound({ url }: Call) {
  const clip = clips.find(({ audio_id }) => url.pathname.endsWith(`/${audio_id}.wav`));
  if (!clip) throw new Refusal(404, 'No such sound');
  return new RawReply(200, 'audio/wav', soundFile(clip));
}
