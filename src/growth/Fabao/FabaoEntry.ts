import type { StageProcessInfo } from '@/protocol/structs';
import type { Row } from '@/tables/Config';
import type { WeaponManualInfo } from './Fabao.messages';

export enum Activation {
  /** Shards are missing. */
  Locked,
  Ready,
  Active,
}

/** An artefact of the game, and how far the player has raised it. */
export interface FabaoEntry {
  readonly cfg: Row<'fabao_250'>;
  statue: Activation;
  /** Its stage, and what has been fed into that. */
  jie: number;
  stageProcessInfo: readonly StageProcessInfo[];
  star: number;
  /** The steps paid towards the next star. */
  starStatue: number;
  /** Its place in battles; 0 for none. */
  post: number;
  /** Absent until it is registered in the pictorial. */
  weaponManualInfo?: WeaponManualInfo;
  isJuexing: boolean;
  strength: number;
  /** What its strength was, until a pop-up has shown the gain. */
  lastStrength: number;
  /** Whether lists show it as an artefact or as a page of the pictorial. */
  type: ListKind;
  /** The page on which its own screen opens. */
  index?: number;
}

export enum ListKind {
  Artefacts,
  Pictorial,
}
