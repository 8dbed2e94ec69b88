/*
 * Lists the sound clips and serves their files: the listing builds each clip's two addresses from
 * its audio_id, and the sender finds the clip again from the last part of such an address.
 */
import type { SoundBoardAudio } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { RawReply, Refusal } from '../../http/replies';
import { clips, soundFile, soundPicture } from '../../world/sounds';

export function listSounds({ origin }: Call): SoundBoardAudio[] {
  return clips.map(({ audio_id, name, desc, tags }) => ({
    audio_id,
    name,
    desc,
    tags,
    audio_url: `${origin}/main/fantaleague/audio/${audio_id}.wav`,
    image_url: `${origin}/main/fantaleague/audio/${audio_id}.svg`,
  }));
}

export function sendSound({ url }: Call) {
  const [file = ''] = url.pathname.split('/').slice(-1);
  // The whole file name must match, so a known id with another ending gets the 404 too.
  const clip = clips.find(({ audio_id }) => file === `${audio_id}.wav` || file === `${audio_id}.svg`);
  if (!clip) throw new Refusal(404, 'No such sound');
  return file.endsWith('.svg')
    ? new RawReply(200, 'image/svg+xml', soundPicture(clip))
    : new RawReply(200, 'audio/wav', soundFile(clip));
}
