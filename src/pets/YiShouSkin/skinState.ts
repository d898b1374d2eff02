import { MainSkinCtrl } from '@/player/MainSkin/MainSkinCtrl';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';

type PetSkin = Row<'yspf_209'>;
type Shared = 'ID' | 'star_limit' | 'cost' | 'qtysjc' | 'pz' | 'card' | 'bq' | 'bg' | 'lh' | 'effect';

/** A skin of pets or of the player. His have no bonuses of their own for a kind of pet. */
export type AnySkin = Pick<PetSkin, Shared> & Partial<Pick<PetSkin, 'yszsjc'>>;

/** How a skin stands with the player. */
export interface SkinState {
  /** 1 for a skin that he lacks. */
  readonly stars: number;
  readonly isFull: boolean;
  readonly isOwned: boolean;
  readonly isWorn: boolean;
  readonly canPay: boolean;
  /** It can be unlocked, or get its next star. */
  readonly canRaise: boolean;
}

export function stateOf({ ID, cost, star_limit, yszsjc }: AnySkin): SkinState {
  const [pets, own] = [YiShouSkinCtrl.gInst(), MainSkinCtrl.gInst()];
  const stars = yszsjc ? pets.getSkinStarLevel(ID) : own.getStarLv(ID);
  const isFull = stars >= star_limit;
  const canPay = CommonUtils.canPay(cost);
  return {
    stars,
    isFull,
    isOwned: (yszsjc ? pets : own).isActiveSkin(ID),
    isWorn: (yszsjc ? pets : own).isChuan(ID),
    canPay,
    canRaise: cost.length > 0 && !isFull && canPay,
  };
}
