import { notesOf, type Score, secondsOf, type Tone } from './Score';

/** How a tone sounds: its partials as [times the pitch, loudness], its attack, and how long it rings. */
interface Timbre {
  readonly partials: readonly (readonly [number, number])[];
  readonly attack: number;
  readonly seconds: number;
  /** Where the pitch ends, as a share of its beginning. */
  readonly fall?: number;
}

const TIMBRES: Readonly<Record<Tone, Timbre>> = {
  pluck: {
    partials: [
      [1, 1],
      [2, 0.45],
      [3, 0.2],
      [4, 0.1],
    ],
    attack: 0.004,
    seconds: 1.6,
  },
  bell: {
    partials: [
      [1, 1],
      [2.76, 0.35],
      [5.4, 0.12],
    ],
    attack: 0.003,
    seconds: 2.2,
  },
  flute: {
    partials: [
      [1, 1],
      [2, 0.12],
      [3, 0.05],
    ],
    attack: 0.09,
    seconds: 1.2,
  },
  drum: {
    partials: [
      [1, 1],
      [1.6, 0.4],
    ],
    attack: 0.002,
    seconds: 0.35,
    fall: 0.5,
  },
};

const SAMPLE_RATE = 22_050;
const SILENCE = 0.001;

/** Plays the notes into a buffer, off the main thread. */
export function synthesise(score: Score): Promise<AudioBuffer> {
  const length = Math.ceil(secondsOf(score) * SAMPLE_RATE);
  const context = new OfflineAudioContext(1, length, SAMPLE_RATE);
  for (const part of score.parts) {
    for (const { at, pitch } of notesOf(part, score.step))
      playNote(context, TIMBRES[part.tone], at, pitch, part.volume);
  }
  return context.startRendering();
}

function playNote(
  context: OfflineAudioContext,
  timbre: Timbre,
  at: number,
  pitch: number,
  volume: number,
): void {
  const end = at + timbre.seconds;
  for (const [times, loudness] of timbre.partials) {
    const gain = new GainNode(context, { gain: 0 });
    gain.gain.setValueAtTime(SILENCE, at);
    gain.gain.exponentialRampToValueAtTime(volume * loudness, at + timbre.attack);
    // High partials die first, as on a string.
    gain.gain.exponentialRampToValueAtTime(SILENCE, at + timbre.seconds / Math.sqrt(times));
    const oscillator = new OscillatorNode(context, { frequency: pitch * times });
    oscillator.frequency.setValueAtTime(pitch * times, at);
    if (timbre.fall) oscillator.frequency.exponentialRampToValueAtTime(pitch * times * timbre.fall, end);
    oscillator.connect(gain).connect(context.destination);
    oscillator.start(at);
    oscillator.stop(end);
  }
}
