/**
 * Builds sound clips from short lists of notes. samplesOf turns a clip's notes into 8-bit samples,
 * soundFile puts a WAV header before them, and soundPicture draws the same notes as an SVG. A
 * clip's place in the array also picks its background colour and feeds its first play count, so
 * inserting or moving an entry changes both for the clips it displaces.
 */
interface Clip {
  audio_id: string;
  name: string;
  desc: string;
  tags: string[];
  /** Pitch in Hz, 0 for silence, and length in ms. */
  notes: [pitch: number, length: number][];
}

const samplesPerSecond = 11_025;
const loudness = 90;
/**
 * Unsigned 8-bit audio rests in the middle of its range. With a loudness of 90 the wave stays
 * between 38 and 218, so no sample overflows its byte.
 */
const silence = 128;
const headerBytes = 44;

export const clips: Clip[] = [
  {
    audio_id: 'fanfara',
    name: 'Fanfara',
    desc: 'Preso! E adesso si festeggia',
    tags: ['esultanza', 'in asta'],
    notes: [
      [523, 120],
      [659, 120],
      [784, 120],
      [1047, 380],
    ],
  },
  {
    audio_id: 'campanella',
    name: 'Campanella',
    desc: 'Sveglia, tocca a te',
    tags: ['risposta', 'in asta'],
    notes: [
      [1319, 90],
      [0, 40],
      [1319, 90],
      [0, 40],
      [1319, 240],
    ],
  },
  {
    audio_id: 'trombone',
    name: 'Trombone triste',
    desc: 'Ti è sfuggito per un credito',
    tags: ['rimpianto', 'risposta'],
    notes: [
      [294, 260],
      [277, 260],
      [262, 260],
      [247, 620],
    ],
  },
  {
    audio_id: 'scalino',
    name: 'Ancora uno',
    desc: 'Un credito in più',
    tags: ['rilancio', 'in asta'],
    notes: [
      [440, 90],
      [587, 160],
    ],
  },
  {
    audio_id: 'scala',
    name: 'Si fa sul serio',
    desc: 'Il prezzo sale, sale, sale',
    tags: ['rilancio'],
    notes: [
      [330, 80],
      [392, 80],
      [466, 80],
      [554, 80],
      [659, 80],
      [784, 220],
    ],
  },
  {
    audio_id: 'no',
    name: 'No e poi no',
    desc: 'Risposta breve a un’offerta bassa',
    tags: ['risposta'],
    notes: [
      [196, 160],
      [0, 50],
      [147, 320],
    ],
  },
  {
    audio_id: 'drago',
    name: 'Il drago',
    desc: 'Qualcuno ha speso tutto subito',
    tags: ['dravoni'],
    notes: [
      [98, 180],
      [87, 180],
      [78, 180],
      [73, 520],
    ],
  },
  {
    audio_id: 'grillo',
    name: 'Grillo',
    desc: 'Nessuno rilancia?',
    tags: ['a caso', 'risposta'],
    notes: [
      [3136, 30],
      [0, 30],
      [3136, 30],
      [0, 30],
      [3136, 30],
      [0, 320],
      [3136, 30],
      [0, 30],
      [3136, 30],
    ],
  },
  {
    audio_id: 'martello',
    name: 'Martello',
    desc: 'Uno, due, aggiudicato',
    tags: ['in asta'],
    notes: [
      [165, 60],
      [0, 260],
      [165, 60],
      [0, 260],
      [110, 180],
    ],
  },
];

/** Square waves, as old game consoles had them. */
function samplesOf({ notes }: Clip): Buffer {
  return Buffer.concat(
    notes.map(([pitch, length]) => {
      // 120 ms make 120 * 11025 / 1000 = 1323 samples. They start at the resting level, so a pause
      // can be returned as it is.
      const samples = Buffer.alloc(Math.round((length * samplesPerSecond) / 1000), silence);
      if (pitch === 0) return samples;
      return samples.map((_, place) => {
        // Falls evenly from 1 at the first sample to almost 0 at the last, so a note dies away
        // before the next sets in.
        const fading = 1 - place / samples.length;
        // Counts the half periods since the note began. At 440 Hz one lasts about 12.5 samples: 0
        // to 12 are high, 13 to 25 low.
        const isHigh = (place * pitch * 2) / samplesPerSecond;
        return silence + Math.round((Math.floor(isHigh) % 2 === 0 ? 1 : -1) * loudness * fading);
      });
    }),
  );
}

/** A WAV file: one channel with 8 bits a sample. */
export function soundFile(clip: Clip): Buffer {
  const samples = samplesOf(clip);
  const header = Buffer.alloc(headerBytes);
  header.write('RIFF', 0);
  // RIFF leaves its own first 8 bytes out of the size. The clip 'scalino' has 992 + 1764 = 2756
  // samples, which gives 36 + 2756 = 2792.
  header.writeUInt32LE(headerBytes - 8 + samples.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(samplesPerSecond, 24);
  // Bytes per second, equal to the sample rate only while a sample is one byte on one channel.
  header.writeUInt32LE(samplesPerSecond, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length, 40);
  return Buffer.concat([header, samples]);
}

const colours = [
  '#7C66FF',
  '#1396AA',
  '#169C59',
  '#D0740B',
  '#EC555F',
  '#258CF4',
  '#EB4CA1',
  '#469D34',
  '#A669F7',
];

/** The clip's notes as bars, the higher the longer, on a colour of its own. */
export function soundPicture(clip: Clip): string {
  // Pauses get no bar, which also keeps a pitch of 0 out of the logarithm.
  const audible = clip.notes.filter(([pitch]) => pitch > 0);
  const width = 56 / audible.length;
  const bars = audible.map(([pitch], place) => {
    // Eight units for each octave above 40 Hz: 440 Hz gives about 27.7. A pitch has to exceed 40
    // for a positive height.
    const height = 8 * Math.log2(pitch / 40);
    const x = 22 + place * width;
    return `<rect x="${x}" y="${50 - height / 2}" width="${width * 0.6}" height="${height}" rx="2" fill="#fff"/>`;
  });
  // indexOf compares by identity, so the clip has to be an element of clips itself, not a copy.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="200" height="200">` +
    `<rect width="100" height="100" fill="${colours[clips.indexOf(clip) % colours.length]}"/>${bars.join('')}</svg>`
  );
}

/** How often the leagues sent each clip before the first start. */
export const firstPlayCounts = Object.fromEntries(
  clips.map(({ audio_id, notes }, place) => [
    audio_id,
    { playCount: 40 + ((place * 17) % 23) * notes.length },
  ]),
);
