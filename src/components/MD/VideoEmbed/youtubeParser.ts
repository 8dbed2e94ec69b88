/** The last part of a link after which the video service writes an id, and all that follows it. */
const ID_PLACE = /.*(youtu.be\/|\/v\/|\/u\/\w\/|embed\/|watch\?|shorts\/)(.*)/;

/** The id of the video that a link leads to, or false. */
export function youtubeParser(link: string | null | undefined): string | false {
  const [, place, rest = ''] = ID_PLACE.exec(link ?? '') ?? [];
  const id = place === 'watch?' ? /^(?:[^#]*&)?v=([^#&?]*)/.exec(rest)?.[1] : rest.split(/[#&?/]/)[0];
  return id || false;
}
