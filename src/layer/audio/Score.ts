export type Tone = 'pluck' | 'bell' | 'flute' | 'drum';

export interface Part {
  readonly tone: Tone;
  /** From 0 to 1. */
  readonly volume: number;
  /** A note such as "G4" for each step; "-" holds or rests. */
  readonly notes: string;
}

/** A sound as the notes that it is made of. */
export interface Score {
  /** Seconds from one note to the next. */
  readonly step: number;
  readonly parts: readonly Part[];
}

export interface Note {
  readonly at: number;
  /** Hertz. */
  readonly pitch: number;
}

const HALF_TONES: Readonly<Record<string, number>> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** The longest part, rests included. */
export function secondsOf({ step, parts }: Score): number {
  return step * Math.max(0, ...parts.map(({ notes }) => stepsOf(notes).length));
}

export function notesOf({ notes }: Part, step: number): Note[] {
  return stepsOf(notes).flatMap((name, index) =>
    name === '-' ? [] : [{ at: index * step, pitch: pitchOf(name) }],
  );
}

function stepsOf(notes: string): string[] {
  return notes.trim().split(/\s+/);
}

function pitchOf(name: string): number {
  const [letter = 'A', octave = '4'] = name;
  return 440 * 2 ** (Number(octave) - 4 + (HALF_TONES[letter] ?? 0) / 12);
}
