/** Sounds from a few voices: plucked silk, drum, bell, wind and blade. Music is played on the first three. */
import { readFileSync } from 'node:fs';
import { mp3 } from '../assets/mp3';
import { between, pick, type Random, random } from './draw';

const RATE = 22050;

/** One track that voices are laid into. */
class Track {
  readonly samples: Float32Array;
  constructor(seconds: number) {
    this.samples = new Float32Array(Math.ceil(seconds * RATE));
  }

  /** Whatever sounds over the end goes on at the beginning when the track loops. */
  mix(at: number, voice: Float32Array, volume: number, loops = false) {
    const start = Math.round(at * RATE);
    const { length } = this.samples;
    for (let i = 0; i < voice.length; i++) {
      const to = start + i;
      if (to < length) this.samples[to] += voice[i] * volume;
      else if (loops) this.samples[to % length] += voice[i] * volume;
      else return;
    }
  }

  /** As loud as any other, with room for what the encoder adds. */
  file(): Promise<Buffer> {
    const peak = this.samples.reduce((max, v) => Math.max(max, Math.abs(v)), 0.001);
    return mp3(
      this.samples.map((v) => (v / peak) * 0.82),
      RATE,
    );
  }
}

const voice = (seconds: number, sample: (t: number, i: number) => number) =>
  Float32Array.from({ length: Math.ceil(seconds * RATE) }, (_, i) => sample(i / RATE, i));

/** A string that is plucked and rings out: noise that runs in a circle and softens with each turn. */
function pluck(pitch: number, seconds = 1.8, soft = 0.5): Float32Array {
  const r = random(pitch);
  const ring = Float32Array.from({ length: Math.round(RATE / pitch) }, () => r() * 2 - 1);
  const loss = 0.5 ** (1 / (pitch * seconds * 0.22));
  let last = 0;
  for (let i = 0; i < ring.length; i++) last = ring[i] = ring[i] * (1 - soft) + last * soft;
  // A ring that leans to one side rumbles.
  const lean = ring.reduce((sum, value) => sum + value, 0) / ring.length;
  for (let i = 0; i < ring.length; i++) ring[i] -= lean;
  let turned = 0;
  const turn = () => {
    const k = turned++ % ring.length;
    const value = ring[k];
    ring[k] = ((value + ring[(k + 1) % ring.length]) / 2) * loss;
    return value;
  };
  // The ring is a whole number of samples long, less the half that softening takes; going through it a little slower or faster puts the string in tune.
  const pace = (pitch * (ring.length - 0.5)) / RATE;
  let [before, after] = [turn(), turn()];
  let part = 0;
  return voice(seconds, (t) => {
    for (part += pace; part >= 1; part--) [before, after] = [after, turn()];
    return (before + (after - before) * part) * Math.min(1, t * 800, (seconds - t) * 8);
  });
}
/** Of its two waves a phone's speaker gives only the second, the stick on the skin. */
const drum = (pitch = 70, seconds = 0.5) =>
  voice(seconds, (t) => {
    const turn = 2 * Math.PI * (pitch * t + 2.4 * (1 - Math.exp(-t * 30)));
    return Math.sin(turn) * Math.exp(-t * 9) + 0.7 * Math.sin(turn * 5.3) * Math.exp(-t * 24);
  });
const bell = (pitch = 880, seconds = 1.6) =>
  voice(seconds, (t) =>
    [1, 2.76, 5.4].reduce(
      (sum, k, i) => sum + (Math.sin(2 * Math.PI * pitch * k * t) * Math.exp(-t * (3 + i * 4))) / (i + 1),
      0,
    ),
  );
/** Air that something cuts through. With a `swell` below 1 it is loudest at once, as a blow is. */
function rush(seconds: number, r: Random, from: number, to: number, swell = 1): Float32Array {
  let low = 0;
  return voice(seconds, (t) => {
    const k = t / seconds;
    const open = from + (to - from) * k;
    low += (r() * 2 - 1 - low) * open;
    return low * Math.sin(Math.PI * k ** swell) ** 1.5;
  });
}
const knock = (pitch: number) => voice(0.09, (t) => Math.sin(2 * Math.PI * pitch * t) * Math.exp(-t * 70));

/** Five notes an octave, from the lowest string up. */
const steps = [0, 2, 4, 7, 9];
const note = (n: number, root = 146.8) => root * 2 ** ((steps[((n % 5) + 5) % 5] + 12 * Math.floor(n / 5)) / 12);

/** Phrases of four bars that come back with another end. Battles have a drum under them, and quick fingers play to a long one. */
function music(name: string): Promise<Buffer> {
  const r = random(name);
  const wild = /fight|battle|boss|war|zhan/.test(name);
  const quick = /tiles/.test(name);
  const beat = quick ? 0.25 : wild ? 0.3 : 0.52;
  const phrase = (end: number) => {
    let at = 5 + Math.floor(r() * 4);
    return Array.from({ length: 16 }, (_, i) => {
      at = Math.max(2, Math.min(13, at + pick(r, [-2, -1, -1, 1, 1, 2])));
      const rests = i % 4 !== 0 && r() < (wild ? 0.25 : 0.45);
      return i === 12 ? end : i > 12 || rests ? null : at;
    });
  };
  const [a, b, c] = [phrase(7), phrase(5), phrase(10)];
  const verse = [a, b, a, c, a, b];
  const melody = [verse, [c, c, b, a, c, b], verse, ...(quick ? [[b, a, c, a, b, a], verse] : [])].flat(2);
  const track = new Track(melody.length * beat);
  melody.forEach((n, i) => {
    const late = between(r, 0, 0.012);
    if (n !== null) track.mix(i * beat + late, pluck(note(n), 2.4), i % 4 ? 0.5 : 0.66, true);
    if (i % 8 === 0) track.mix(i * beat, pluck(note(pick(r, [0, 2, 3]) - 5), 3.4, 0.75), 0.62, true);
    if (i % 8 === 4) track.mix(i * beat, pluck(note(pick(r, [0, 3]), 146.8), 2.2, 0.7), 0.3, true);
    if (wild && i % 4 === 0) track.mix(i * beat, drum(62, 0.6), 0.7, true);
    if (wild && i % 8 === 6) track.mix(i * beat, drum(90, 0.3), 0.4, true);
    if (!wild && i % 32 === 16) track.mix(i * beat, bell(note(15), 2.4), 0.07, true);
  });
  return track.file();
}

type Sound = (track: Track, r: Random) => void;
const run = (track: Track, notes: number[], gap: number, volume = 0.6) => {
  notes.forEach((n, i) => {
    track.mix(i * gap, pluck(note(n), 1.2), volume);
  });
};
const sounds: [name: RegExp, seconds: number, sound: Sound][] = [
  [/click|button|tap|select/, 0.12, (t) => t.mix(0, knock(620), 0.8)],
  [/close|back|cancel/, 0.14, (t) => t.mix(0, knock(420), 0.8)],
  [
    /great/,
    2.6,
    (t) => {
      run(t, [5, 7, 9, 10, 12, 14, 15], 0.1);
      t.mix(0.7, drum(66, 0.7), 0.15);
      t.mix(0.7, bell(note(17), 2), 0.15);
    },
  ],
  [
    /succ|award|win|finish|achieve|get/,
    1.8,
    (t) => {
      run(t, [7, 9, 10, 12], 0.09);
      t.mix(0.36, bell(note(15)), 0.2);
    },
  ],
  [/fail|lose|error/, 1.4, (t) => run(t, [7, 5, 2], 0.16)],
  [
    /up|level|star(?!t)|strengthen/,
    1.8,
    (t) => {
      run(t, [5, 7, 9, 10, 12, 14], 0.06, 0.5);
      t.mix(0.3, bell(note(17)), 0.22);
    },
  ],
  [
    /coin|money|buy|sell|item/,
    0.7,
    (t) => {
      t.mix(0, bell(1850, 0.4), 0.5);
      t.mix(0.07, bell(2330, 0.5), 0.5);
    },
  ],
  [
    /sword|slash|blade|attack|skill/,
    0.5,
    (t, r) => {
      t.mix(0, rush(0.24, r, 0.25, 0.8, 0.3), 1);
      t.mix(0.01, bell(2600, 0.35), 0.16);
    },
  ],
  [
    /hit|hurt|break|bomb|boom/,
    0.6,
    (t, r) => {
      t.mix(0, drum(82, 0.5), 1);
      t.mix(0, rush(0.16, r, 0.6, 0.1, 0.3), 1.2);
    },
  ],
  [/fire|flame/, 0.9, (t, r) => t.mix(0, rush(0.9, r, 0.05, 0.3), 1)],
  [
    /water|fish|drop/,
    0.5,
    (t) =>
      t.mix(
        0,
        voice(0.3, (s) => Math.sin(2 * Math.PI * (380 * s + 900 * s * s)) * Math.exp(-s * 12)),
        0.8,
      ),
  ],
  [
    /heavy/,
    0.9,
    (t, r) => {
      t.mix(0, drum(58, 0.9), 1);
      t.mix(0, rush(0.4, r, 0.5, 0.05, 0.3), 0.8);
    },
  ],
  [
    /drum|start|begin/,
    1.1,
    (t) => {
      for (const i of [0, 1, 2]) t.mix(i * 0.2, drum(66, 0.7), 0.5 + i * 0.25);
    },
  ],
  [/bell|notice|mail|chat|horn/, 1.5, (t) => t.mix(0, bell(988), 0.6)],
  [/open|show|popup|page|turn/, 0.3, (t, r) => t.mix(0, rush(0.26, r, 0.1, 0.4), 0.8)],
  [/./, 0.9, (t, r) => run(t, [5 + Math.floor(r() * 6)], 0.1)],
];

/** By the name that the sheet of sounds gives. Music lasts until its loop ends where it began. */
export function sound(name: string): Promise<Buffer> {
  if (/^(s_|music|bgm)/.test(name)) return music(name);
  const [, seconds, play] = sounds.find(([fits]) => fits.test(name))!;
  const track = new Track(seconds);
  play(track, random(name));
  return track.file();
}

/** A change of this file or of the encoder makes every sound anew. */
export const soundSource = () =>
  ['sound.ts', '../assets/mp3.ts'].map((file) => readFileSync(new URL(file, import.meta.url), 'utf8')).join('');
