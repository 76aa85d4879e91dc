/*
 * Turns a recording's details into a playable WAV file, with no stored audio. The songId seeds a
 * repeatable row of numbers, which picks the key and a melody, while the mood picks tempo, chords
 * and voices. render adds each note into one buffer of samples, and waveFile then limits the sum
 * and puts the header before it. The order of the random draws is part of the tune: one more draw
 * before the melody would change every note after it.
 */
import type { Recording } from './songs';

const RATE = 16_000;
const major = [0, 2, 4, 7, 9];

interface Style {
  beat: number;
  /** The roots of the chords, in half tones above the key. */
  chords: number[];
  voices: { octave: number; attack: number; decay: number; loudness: number }[];
  hasDrum: boolean;
}

const styles: Record<Recording['mood'], Style> = {
  lively: {
    beat: 0.27,
    chords: [0, 7, 9, 5],
    voices: [{ octave: 12, attack: 0.005, decay: 0.5, loudness: 0.2 }],
    hasDrum: true,
  },
  calm: {
    beat: 0.42,
    chords: [0, 9, 5, 7],
    voices: [{ octave: 12, attack: 0.02, decay: 1.2, loudness: 0.2 }],
    hasDrum: false,
  },
  // Two instruments that take turns, like two people.
  talk: {
    beat: 0.3,
    chords: [0, 5, 0, 7],
    voices: [
      { octave: 12, attack: 0.03, decay: 0.35, loudness: 0.2 },
      { octave: 0, attack: 0.03, decay: 0.45, loudness: 0.26 },
    ],
    hasDrum: false,
  },
};

/** The same row of numbers from 0 to 1 for the same seed. */
function randomFrom(seed: number) {
  // Both `>>> 0` keep the state a whole number from 0 to 2 ** 32 - 1. Math.imul can give a
  // negative result, which would otherwise end up as a negative array index in the melody.
  let state = seed >>> 0;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
}

const pitch = (halfTones: number) => 220 * 2 ** (halfTones / 12);

function waveFile(sound: Float32Array) {
  // Overlapping notes may add up beyond 1. tanh bends such peaks smoothly to stay within 28,000,
  // under the 32,767 that 16 bits can hold, where a plain conversion would wrap round and crackle.
  const samples = new Int16Array(sound.map(value => Math.tanh(value) * 28_000));
  // The dots reserve room for the numbers, so the text must stay exactly 44 characters long. The
  // writes below fill in one channel of 16-bit PCM, at two bytes a sample.
  const head = Buffer.from('RIFF....WAVEfmt ....................data....');
  head.writeUInt32LE(36 + samples.byteLength, 4);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([head, Buffer.from(samples.buffer)]);
}

/** A small tune of its own for every recording. */
export function render({ songId, seconds, mood }: Recording) {
  const sound = new Float32Array(seconds * RATE);
  const random = randomFrom(Number(songId));
  const key = Math.floor(random() * 7) - 3;
  const { beat, chords, voices, hasDrum } = styles[mood];

  const tones = new Map<string, Float32Array>();

  function toneOf(frequency: number, attack: number, decay: number, loudness: number) {
    // After five decay times the level is down to e ** -5, under 1% of its start, so the cut at
    // the end is hardly heard.
    const tone = new Float32Array(Math.round(decay * 5 * RATE));
    const turn = (2 * Math.PI * frequency) / RATE;
    const [fade, overtoneFade] = [Math.exp(-1 / (decay * RATE)), Math.exp(-6 / RATE)];
    let [level, overtone] = [loudness, 0.7];
    for (let index = 0; index < tone.length; index++) {
      // With the sine cubed written out, the wave is the base tone at 1, the third harmonic at
      // 0.12 and the second at 0.35, half of `overtone`.
      const sine = Math.sin(turn * index);
      // The second harmonic, which dies away first, and the third.
      const wave = sine * (1.36 - 0.48 * sine * sine + overtone * Math.cos(turn * index));
      tone[index] = wave * level * Math.min(1, index / (attack * RATE));
      level *= fade;
      overtone *= overtoneFade;
    }
    return tone;
  }

  // A tune repeats its notes, and working one out costs far more than adding it.
  function strike(at: number, ...note: Parameters<typeof toneOf>) {
    const name = note.join();
    const tone = tones.get(name) ?? toneOf(...note);
    tones.set(name, tone);
    const start = Math.round(at * RATE);
    // A note that rings past the end of the recording is cut there.
    const length = Math.min(tone.length, sound.length - start);
    for (let index = 0; index < length; index++) sound[start + index] += tone[index];
  }

  const melody = Array.from({ length: 16 }, () => (random() < 0.7 ? Math.floor(random() * major.length) : -1));
  // The last two seconds get no new notes, so that the tune can ring out: 32 lively seconds give
  // floor(30 / 0.27) = 111 steps.
  const beats = Math.floor((seconds - 2) / beat);
  for (let step = 0; step < beats; step++) {
    const at = step * beat;
    const bar = Math.floor(step / 8);
    const root = key + chords[bar % chords.length];
    if (step % 8 === 0) {
      strike(at, pitch(root - 12), 0.02, beat * 4, 0.24);
      for (const tone of [0, 4, 7]) strike(at, pitch(root + tone), 0.15, beat * 5, 0.06);
    }
    // The melody spans two bars of eight steps. Every fourth bar reads it three notes further on,
    // for variety: step 24 takes note 11 instead of note 8.
    const note = melody[(step + (bar % 4 === 3 ? 3 : 0)) % melody.length];
    const voice = voices[bar % voices.length];
    if (note >= 0) strike(at, pitch(key + major[note] + voice.octave), voice.attack, voice.decay, voice.loudness);
    if (hasDrum && step % 2 === 0) strike(at, 62, 0.002, 0.07, 0.4);
  }
  return waveFile(sound);
}
