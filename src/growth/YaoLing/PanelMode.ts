/** What the spirits of the panel tell of themselves. */
export enum PanelMode {
  Star = 1,
  Level,
  Talents,
}
