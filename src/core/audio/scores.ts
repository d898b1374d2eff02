/*
 * Holds the named sounds as text: each part is a row of notes and dashes parted by spaces, and
 * each of these takes one step, counted in seconds. The parts of a piece run side by side from the
 * same start, so they must have equally many entries to end together. soundOf looks here first,
 * before it makes a phrase from a name.
 */
import type { Score } from '@/layer/audio/Score';

/**
 * Four lines of four groups of eight give 128 entries, which at 0.3 seconds a step last 38.4
 * seconds. The bass and the flute have 128 as well; a change of length here must be made in all
 * three.
 */
const CITY_MELODY = `
  D5 - B4 A4 G4 - A4 B4   D5 - E5 D5 B4 - - -   G4 - A4 B4 D5 - B4 A4   G4 - - E4 G4 - - -
  E5 - D5 B4 D5 - E5 G5   E5 - D5 - B4 A4 - -   B4 - A4 G4 E4 - G4 A4   G4 - - - - - - -
  G5 - - E5 D5 - E5 -     B4 - D5 - E5 - - -    D5 - B4 - A4 B4 D5 -    A4 - - - - - - -
  B4 - D5 E5 G5 - E5 D5   B4 - A4 - G4 - - -    E4 - G4 A4 B4 - A4 -    G4 - - - - - - -`;

const CITY_BASS = `
  G3 - - - D4 - - -   G3 - - - E4 - - -   E3 - - - B3 - - -   G3 - - - D4 - - -
  E3 - - - B3 - - -   D3 - - - A3 - - -   E3 - - - B3 - - -   G3 - - - - - - -
  G3 - - - D4 - - -   E3 - - - B3 - - -   D3 - - - A3 - - -   D3 - - - - - - -
  G3 - - - D4 - - -   E3 - - - B3 - - -   D3 - - - A3 - - -   G3 - - - - - - -`;

/**
 * The leading dashes keep its place in the piece: the first D5 is entry 61, so the flute comes in
 * after 60 × 0.3 = 18 seconds.
 */
const CITY_FLUTE = `
  - - - - - - - -   - - - - - - - -   - - - - - - - -   - - - - - - - -
  - - - - - - - -   - - - - - - - -   - - - - - - - -   - - - - D5 - B4 -
  D5 - - - - - - -  E5 - - - - - - -  D5 - - - - - - -  A4 - - - B4 - - -
  D5 - - - - - - -  B4 - - - - - - -  A4 - - - - - - -  - - - - - - - -`;

const FIGHT_MELODY = `
  E4 E4 G4 A4 B4 - A4 G4   E4 - D4 E4 G4 - - -    E4 E4 G4 A4 B4 - D5 B4   A4 - G4 A4 E4 - - -
  B4 B4 D5 E5 D5 - B4 A4   B4 - A4 G4 A4 - - -    G4 A4 B4 D5 B4 - A4 G4   E4 - D4 - E4 - - -
  E5 - D5 B4 D5 - B4 A4    B4 - A4 G4 A4 - G4 E4  G4 - A4 - B4 - D5 -      E5 - - - - - - -`;

/**
 * Eleven groups of eight and a closing one make 96 entries, as many as FIGHT_MELODY. The space at
 * the end of the repeated text keeps the last dash of one copy apart from the first note of the
 * next.
 */
const FIGHT_DRUMS = `${'E3 - - B2 E3 - B2 - '.repeat(11)} E3 - - - - - - -`;

/** All sounds that have a name of their own. */
export const SCORES: Readonly<Record<string, Score>> = {
  'music/city': {
    step: 0.3,
    parts: [
      { tone: 'pluck', volume: 0.22, notes: CITY_MELODY },
      { tone: 'pluck', volume: 0.16, notes: CITY_BASS },
      { tone: 'flute', volume: 0.1, notes: CITY_FLUTE },
    ],
  },
  'music/fight': {
    step: 0.19,
    parts: [
      { tone: 'pluck', volume: 0.22, notes: FIGHT_MELODY },
      { tone: 'drum', volume: 0.3, notes: FIGHT_DRUMS },
    ],
  },
  'welcome/welcome': {
    step: 0.15,
    parts: [{ tone: 'bell', volume: 0.2, notes: 'G4 B4 D5 G5 - - - - - - - - - - - - - - -' }],
  },
  'ui/click': { step: 0.09, parts: [{ tone: 'drum', volume: 0.2, notes: 'D5 - - -' }] },
  'ui/clear': { step: 0.07, parts: [{ tone: 'bell', volume: 0.16, notes: 'D5 G5 B5 - - - - - - -' }] },
};
