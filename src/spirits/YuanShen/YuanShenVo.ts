import { item_type } from '@/core/enums/ComConst';
import { registered } from '@/layer/classes';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import type { GeneralWear } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

declare module '@/layer/classes' {
  interface Classes {
    YuanShenVo: typeof YuanShenVo;
  }
}

export enum Activation {
  Obtained,
  Activated,
}

/** Marks what a star costs in copies of the spirit itself. */
export const OWN_COPIES = 1;
const SPIRIT = 1;

/** A spirit: one of the player's, or one that is only shown. */
@registered
export class YuanShenVo {
  /** Undefined for a spirit that is only shown. */
  activateState: Activation | undefined;
  /** Who wears it, and in which slot. */
  generalWear: GeneralWear[] = [];

  constructor(public cfg: Row<'ysjcdj_110'>) {}

  /** By the row of its star; undefined for one that the tables lack. */
  static create(bookId: number): YuanShenVo | undefined {
    const row = Config.ysjcdj_110[bookId];
    return row && new YuanShenVo(row);
  }

  get book_id(): number {
    return this.cfg.id;
  }
  set book_id(id: number) {
    this.cfg = Config.ysjcdj_110[id] ?? this.cfg;
  }

  /** It can be activated or get its next star. */
  checkNot(): boolean {
    return this.activateState === Activation.Obtained || this.checkUpStar();
  }

  /** One copy may count for several entries of the cost: what is given for which is chosen later. */
  checkUpStar(): boolean {
    const { ystb, sxsl } = this.cfg;
    if (this.activateState !== Activation.Activated || this.isMax()) return false;
    return sxsl.every(([kind, count]) => {
      const held = kind === OWN_COPIES ? CommonUtils.getItemCount(ystb) : spiritsOf(kind % 10);
      return held >= count;
    });
  }

  /** One more pet may wear it. */
  checkEquip(): boolean {
    return this.cfg.cdrs > this.generalWear.length;
  }

  checkHeroEquip(guid: number): boolean {
    return this.generalWear.some((wear) => wear.guid === guid);
  }

  deleteHero(guid: number, post: number): void {
    this.generalWear = this.generalWear.filter((wear) => wear.guid !== guid || wear.post !== post);
  }

  isMax(): boolean {
    return !Config.ysjcdj_110[this.book_id + 1];
  }
}

/** What can be given for any spirit of a quality: other spirits, then what stands in for them. */
export function materialsOf(quality: number) {
  return [item_type.yuanshen, item_type.wn_yuanshen].flatMap((kind) =>
    BagCtrl.gInst().findGoodsTypeAndColor(kind, SPIRIT, quality),
  );
}

function spiritsOf(quality: number): number {
  return materialsOf(quality).reduce((sum, { count }) => sum + count, 0);
}
