import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { ComOrderData } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { type PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import { RealmPass } from './RealmPass';
import type { DemonSpiritRealmStruct, SC_24200 } from './YaoLingMiJing.messages';

/** A box with how far the player is with it. */
export type RealmBox = Row<'ylmjbx_271'> & { readonly state: PrizeState };

const { yaoLingMiJing_Main } = UIConstEnum;
const SPIRITS_FOR_BOX = 4;
const FIRST_LEVEL = 1;

/** What the server last said of the realms, and the red dots of it. */
@registered
export class YaoLingMiJingVo extends Singleton {
  yaoLingInfo: Partial<SC_24200> = {};
  /** By realm and spirit the row of its stage; what a message no longer mentions stays. */
  readonly #stages = new Map<string, number>();
  /** The same by realm for its claimed boxes. */
  readonly #claimed = new Map<number, readonly number[]>();

  setYaoLingInfo(message: SC_24200): void {
    this.yaoLingInfo = message;
    for (const { type, ylCard, giftList } of message.typeList) {
      for (const { key, value } of ylCard) this.#stages.set(`${type} ${key}`, value);
      this.#claimed.set(type, giftList);
    }
  }

  getYaoLingInfo(): Partial<SC_24200> {
    return this.yaoLingInfo;
  }

  getTypeList(): readonly DemonSpiritRealmStruct[] {
    return this.yaoLingInfo.typeList ?? [];
  }

  getTypeInfo(type: number): DemonSpiritRealmStruct | undefined {
    return this.getTypeList().find((realm) => realm.type === type);
  }

  getYlCardByType(type: number): DemonSpiritRealmStruct['ylCard'] {
    return this.getTypeInfo(type)?.ylCard ?? [];
  }

  getGiftListByType(type: number): readonly number[] {
    return this.getTypeInfo(type)?.giftList ?? [];
  }

  /** The boxes of a realm that are claimed, whenever the server has told of it last. */
  getBoxRewardLingquArr(type: number): readonly number[] {
    return this.#claimed.get(type) ?? [];
  }

  getPower(): number {
    return this.yaoLingInfo.power ?? 0;
  }

  getRemainBuyTimes(): number {
    return this.yaoLingInfo.remainBuyTimes ?? 0;
  }

  getTiliCount(pass: RealmPass): number {
    const { cardTokenProgress = 0, powerTokenProgress = 0 } = this.yaoLingInfo;
    return pass === RealmPass.Card ? cardTokenProgress : powerTokenProgress;
  }

  getCardToken(): ComOrderData {
    return this.yaoLingInfo.cardToken ?? ComOrderData.create({});
  }

  getPowerToken(): ComOrderData {
    return this.yaoLingInfo.powerToken ?? ComOrderData.create({});
  }

  getToken(pass: RealmPass): ComOrderData {
    return pass === RealmPass.Card ? this.getCardToken() : this.getPowerToken();
  }

  /** How far a spirit has been fought in a realm; 0 for none that was. */
  getGuaiLv(type: number, spirit: number): number {
    return Config.ylmjfb_271[this.#stages.get(`${type} ${spirit}`) ?? 0]?.mjdj ?? 0;
  }

  getFBCfgMap(spirit: number, level: number): Partial<Row<'ylmjfb_271'>> {
    return DBRecord.fetchKvs('ylmjfb_271', { dyyl: spirit, mjdj: level })[0] ?? {};
  }

  /** Whether a spirit can be swept, or one of a realm. */
  canSweep(type: number, spirits = spiritsIn(type)): boolean {
    return this.getPower() > 0 && spirits.some((spirit) => this.getGuaiLv(type, spirit) > FIRST_LEVEL);
  }

  /** How many spirits have reached the level of a box, and whether it is earned. */
  getTaskIsFinish(type: number, box: number): { readonly count: number; readonly isFinished: boolean } {
    const { tj } = rowIn(Config.ylmjbx_271, box);
    const count = spiritsIn(type).filter((spirit) => this.getGuaiLv(type, spirit) >= tj).length;
    return { count, isFinished: count >= SPIRITS_FOR_BOX };
  }

  getylmjTaskRewardItemState(type: number, box: number): PrizeState {
    return prizeState(
      this.getBoxRewardLingquArr(type).includes(box),
      this.getTaskIsFinish(type, box).isFinished,
    );
  }

  /** The boxes of a realm, first those to claim. */
  getylmjTaskRewardArr(type: number): RealmBox[] {
    const boxes = DBRecord.fetchKvs('ylmjbx_271', { mjlx: type }).map((box) => {
      return { ...box, state: this.getylmjTaskRewardItemState(type, box.bh) };
    });
    return boxes.sort((a, b) => a.state - b.state || a.bh - b.bh);
  }

  getYaolingmijingZlCfgData(pass: RealmPass): Row<'ylmjzl_271'>[] {
    const steps = pass === RealmPass.Card ? Config.ylmjzl_271 : Config.ylzl_271;
    return Object.values(steps).sort((a, b) => a.ID - b.ID);
  }

  /** The state of a step, on a track that is claimed up to `floor`. */
  getYaolingMijingZLLingquState(floor: number, progress: number, threshold: number): ClaimState {
    if (progress < threshold) return ClaimState.Idle;
    return floor < threshold ? ClaimState.Ready : ClaimState.Taken;
  }

  upYaoLingMijingSaoDangRed(): void {
    lightDot(yaoLingMiJing_Main, ReddotEnum.yaoLingMiJing_saodang_Red, () =>
      Object.values(Config.ylmjlx_271).some(({ bh }) => this.canSweep(bh)),
    );
  }

  upYaoLingMijingZhanLinRed(): void {
    lightDot(yaoLingMiJing_Main, ReddotEnum.yaoLingMiJing_mjzl_Red, () => this.#hasReadyStep(RealmPass.Card));
    lightDot(yaoLingMiJing_Main, ReddotEnum.yaoLingMiJing_ylzl_Red, () =>
      this.#hasReadyStep(RealmPass.Power),
    );
  }

  #hasReadyStep(pass: RealmPass): boolean {
    const { freeFloor, pubFloor, buy } = this.getToken(pass);
    const floors = buy === 1 ? [freeFloor, pubFloor] : [freeFloor];
    const progress = this.getTiliCount(pass);
    return this.getYaolingmijingZlCfgData(pass).some(({ gxcs }) =>
      floors.some((floor) => this.getYaolingMijingZLLingquState(floor, progress, gxcs) === ClaimState.Ready),
    );
  }
}

function spiritsIn(type: number): readonly number[] {
  return rowIn(Config.ylmjlx_271, type).dyyl;
}
