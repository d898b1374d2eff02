export interface Level {
  readonly id: number;
  /** Its path in the bundle "icon". */
  readonly image: string;
  readonly rows: number;
  readonly cols: number;
  /** The numbers of the pieces as they lie at first, row by row; by itself chance decides. */
  readonly initialOrder: string;
}

export const levelConfig: readonly Level[] = [
  { id: 1, image: 'minigame/level1', rows: 3, cols: 3, initialOrder: '' },
  { id: 2, image: 'minigame/level2', rows: 3, cols: 4, initialOrder: '' },
  { id: 3, image: 'minigame/level1', rows: 5, cols: 5, initialOrder: '' },
  { id: 4, image: 'minigame/level2', rows: 6, cols: 6, initialOrder: '' },
];
