import type { Score, Tone } from '@/layer/audio/Score';
import { SCORES } from './scores';

interface Speech {
  readonly tone: Tone;
  readonly octave: number;
  readonly step: number;
}

/** Voices and skills are many: each has a short phrase of its own, made from its name. */
const SPEECH = new Map<string, Speech>([
  ['hero', { tone: 'flute', octave: 5, step: 0.16 }],
  ['xinshou', { tone: 'bell', octave: 5, step: 0.2 }],
  ['skill', { tone: 'pluck', octave: 4, step: 0.08 }],
]);

const SCALE = 'GABDE';
const PHRASE_NOTES = 3;
const RING_SECONDS = 2;

/** The sound at a path of the bundle "sound". */
export function soundOf(path: string): Score | undefined {
  if (Object.hasOwn(SCORES, path)) return SCORES[path];
  const [folder = '', name] = path.split('/');
  const speech = SPEECH.get(folder);
  return speech && name ? phraseOf(name, speech) : undefined;
}

function phraseOf(name: string, { tone, octave, step }: Speech): Score {
  let seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991, 7);
  let notes = '';
  for (let count = 0; count < PHRASE_NOTES; count++) {
    notes += `${SCALE[seed % SCALE.length]}${octave} `;
    seed = Math.floor(seed / SCALE.length);
  }
  return { step, parts: [{ tone, volume: 0.2, notes: notes + '- '.repeat(RING_SECONDS / step) }] };
}
