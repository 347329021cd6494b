// Writes the elimination game's sounds, short tones that need no licence: needs ffmpeg.
// `node tools/artwork/sounds.mjs`
import {spawnSync} from 'node:child_process'

const folder = new URL('../../elimination-game/sounds/files/', import.meta.url)
  .pathname
/**
 * Samples per second, both for computing the waves and for telling ffmpeg how to read them.
 */
const RATE = 44100

/** Semitones above the A of 440 Hz. */
const pitch = semitones => 440 * 2 ** (semitones / 12)

/** A struck bell: its overtones fade before it does. */
const bell = (semitones, at, length = 0.5, volume = 1) => ({
  at,
  length,
  // Time counts in seconds from the tone's own start. The base tone falls to e to the -6, about
  // 0.0025, by its end, so the cut is not heard as a click.
  wave: t =>
    [1, 2, 3].reduce(
      (sum, overtone) =>
        sum +
        (Math.sin(2 * Math.PI * pitch(semitones) * overtone * t) / overtone) *
          Math.exp((-6 * overtone * t) / length),
      0,
    ) *
    volume *
    0.4,
})

/** A short wooden click. */
const tick = (at, semitones = 12, volume = 0.7) => ({
  at,
  length: 0.08,
  wave: t =>
    Math.sin(2 * Math.PI * pitch(semitones) * t) * Math.exp(-70 * t) * volume,
})

/**
 * Notes may ring into each other: four at steps of 0.09 with length 0.6 end at 0.87.
 */
const melody = (notes, step, length) =>
  notes.map((semitones, i) => bell(semitones, i * step, length))

/**
 * The keys become the file names. In countdown_full, ticks fall on each half second from 0 to 4.5
 * and the bell on 5.
 */
const sounds = {
  player_choose: [bell(15, 0, 0.18), bell(22, 0.06, 0.25)],
  countdown_start: [bell(3, 0, 0.3), bell(3, 0.25, 0.3), bell(15, 0.5, 0.7)],
  countdown_full: [
    ...Array.from({length: 5}, (_, i) => [tick(i), tick(i + 0.5, 7, 0.4)]),
    bell(3, 5, 0.9),
  ].flat(),
  player_win: melody([3, 7, 10, 15], 0.09, 0.6),
  player_lose: melody([3, 2, 0, -5], 0.16, 0.6),
  win_screen: [
    ...melody([-9, -2, 3, 7, 10, 15], 0.14, 0.9),
    ...[3, 7, 10, 15].map(semitones => bell(semitones, 1, 1.8, 0.6)),
  ],
}

for (const [name, tones] of Object.entries(sounds)) {
  // The latest end counts, since an early long tone can outlast the last one.
  const end = Math.max(...tones.map(({at, length}) => at + length))
  const samples = new Float32Array(Math.ceil(end * RATE))
  for (const {at, length, wave} of tones) {
    const from = Math.round(at * RATE)
    for (let i = 0; i < length * RATE; i++) {
      // Overlapping tones add up. Rounding the start may push a last sample past the end.
      if (from + i < samples.length) samples[from + i] += wave(i / RATE)
    }
  }
  // The loudest sample is brought to 0.8, so volumes only count within one sound.
  const loudest = samples.reduce((most, it) => Math.max(most, Math.abs(it)), 0)
  const input = Buffer.from(samples.map(it => (0.8 * it) / loudest).buffer)
  // Raw samples have no header, so format, rate and channel must be spelled out before the input.
  const format = ['-f', 'f32le', '-ar', `${RATE}`, '-ac', '1', '-i', '-']
  const {status, stderr} = spawnSync(
    'ffmpeg',
    ['-y', ...format, '-b:a', '48k', `${folder}${name}.mp3`],
    {input},
  )
  if (status) throw new Error(String(stderr))
}
