import type { Row } from '@/tables/Config';
import type { LawFromHelpInfo, LawFromPosDaoInfo } from './Faxiang.messages';

export enum FormState {
  Locked,
  /** Its shards are there. */
  Ready,
  Active,
}

/** A law form, and how far the player has raised it. */
export interface FaxiangEntry {
  readonly cfg: Row<'fx_618'>;
  statue: FormState;
  lv: number;
  star: number;
  jie: number;
  /** The runes in its slots. */
  lawFromPosDaoInfo: LawFromPosDaoInfo[];
  /** The pets that assist it. */
  lawFromHelpInfo: LawFromHelpInfo[];
}
