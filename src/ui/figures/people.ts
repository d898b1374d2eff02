/** Who lends hair, face, robe, sash, weapon and aura to figures, and how each holds the weapon. */
export const PEOPLE = {
  qingluan: { weapon: 'sword', hand: 'left', turn: -5, layer: 'front' },
  hongxiao: { weapon: 'parasol', hand: 'right', turn: -14, layer: 'back' },
  yueyao: { weapon: 'lamp', hand: 'right', turn: 0, layer: 'top' },
  biwu: { weapon: 'staff', hand: 'left', turn: 0, layer: 'front' },
  yunhe: { weapon: 'flute', hand: 'left', turn: 16, layer: 'front' },
  chixiao: { weapon: 'spear', hand: 'left', turn: 0, layer: 'front' },
  taibai: { weapon: 'whisk', hand: 'left', turn: 10, layer: 'front' },
  mochen: { weapon: 'fan', hand: 'left', turn: 24, layer: 'front' },
} as const;

export type Person = keyof typeof PEOPLE;
