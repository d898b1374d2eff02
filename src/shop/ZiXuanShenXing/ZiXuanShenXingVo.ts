import { Singleton } from '@/layer/run';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import type { SC_22300 } from './ZiXuanShenXing.messages';

const { zixuan_shengxing } = UIConstEnum;

/** The chosen pet, and what its stars have brought. */
export class ZiXuanShenXingVo extends Singleton {
  ziXuanShengXingInfo: SC_22300 | null = null;
  /** The rows whose free reward is claimed, and the products that are bought. */
  ptlingquMap: ReadonlySet<number> = new Set();
  czlingquMap: ReadonlySet<number> = new Set();

  get period(): number {
    return this.ziXuanShengXingInfo?.qs ?? 0;
  }

  setData(message: SC_22300): void {
    this.ziXuanShengXingInfo = message;
    this.ptlingquMap = new Set(message.freeList);
    this.czlingquMap = new Set(message.rechargeId);
  }

  getArrInfo(): Row<'zxsx_245'>[] {
    return Object.values(Config.zxsx_245).filter(({ qs }) => qs === this.period);
  }

  getCurChooseStar(): number {
    return Math.max(0, this.ziXuanShengXingInfo?.maxStar ?? 0);
  }

  /** 1 when the pet has the stars of a row. */
  getItemState(id: number): number {
    return Number(this.getCurChooseStar() >= rowIn(Config.zxsx_245, id).star);
  }

  /** 1 when the free reward of a row is claimed. */
  getPuTongLingquState(id: number): number {
    return Number(this.ptlingquMap.has(id));
  }

  /** 1 when the paid reward of a row is bought. */
  getRechargeLingquState(id: number): number {
    return Number(this.czlingquMap.has(rowIn(Config.zxsx_245, id).czsp));
  }

  /** None either when the player has no pet of the chosen kind any more. */
  curChooseYishou(): YiShouVo | undefined {
    const { gid } = this.ziXuanShengXingInfo ?? {};
    return gid ? [...YiShouCtrl.gInst().yiShouData.values()].find((pet) => pet.base_id === gid) : undefined;
  }

  isFreeRewardWaiting(id: number): boolean {
    return this.getItemState(id) === 1 && !this.ptlingquMap.has(id);
  }

  upRed(): void {
    lightDot(zixuan_shengxing, `${zixuan_shengxing}_${this.period}`, () => {
      const isWaiting = this.getArrInfo().some(({ id }) => this.isFreeRewardWaiting(id));
      return !this.ziXuanShengXingInfo?.gid || isWaiting;
    });
  }
}
