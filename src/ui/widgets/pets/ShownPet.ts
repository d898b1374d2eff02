/** What the cells read of a pet. */
export interface ShownPet {
  readonly cfg?: { readonly head: number | string; readonly zhenying: number; readonly qiangdu: number };
  readonly starCfg?: { readonly color: number };
  readonly star: number;
  readonly lev: number;
  readonly skin_id: number;
  /** The stage of a chaos pet. */
  readonly hy_lv: number;
  /** The pet to which it is linked, or 0. */
  readonly lianjieId: number;
  isHx(): boolean;
}
