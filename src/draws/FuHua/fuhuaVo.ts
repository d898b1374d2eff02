import { platformName } from '@/core/enums/ComConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { canHatchMany } from './canHatchMany';
import { Constant } from './constants';
import type { RecruitStruct, RewardStruct, SC_804 } from './FuHua.messages';
import { HatchCost, IncubationType } from './IncubationType';

const RECHARGE_FOR_POINTS = 107002;

/** What the server last said of each kind of hatching, and the red dots that follow from it. */
@registered
export class fuhuaVo extends Singleton {
  readonly fuhuaData = new Map<IncubationType, RecruitStruct>();
  /** The latest result of each kind. */
  readonly #results = new Map<IncubationType, readonly RewardStruct[]>();

  setFuhuaInfo(records: readonly RecruitStruct[]): void {
    for (const record of records) this.fuhuaData.set(record.type, record);
  }

  setCardReward({ type, freeNum, rewards }: SC_804): void {
    this.fuhuaData.set(type, { type, leftFreeCount: freeNum });
    this.#results.set(type, rewards);
  }

  /** Nothing as long as the server hasn't told of that kind. */
  getInfoByType(type: IncubationType): Partial<RecruitStruct> {
    return this.fuhuaData.get(type) ?? {};
  }

  /** The pets of the latest result, in the server's order. */
  getCardRewardArr(type: IncubationType): RewardStruct[] {
    return this.#resultOf(type).filter(isPet);
  }

  /** What else it brought. */
  getjifenRewardArr(type: IncubationType): RewardStruct[] {
    return this.#resultOf(type).filter((reward) => !isPet(reward));
  }

  /** What pays a kind, with the prices of one hatch; nothing for what can't be hatched. */
  getCostInfo(type: IncubationType): readonly [HatchCost, currency: GoodsList, eggs: GoodsList] | undefined {
    const { dan_huobi: currency, dan_daoju: eggs } = rowIn(Config.fuhua_211, type);
    if (eggs.length) return [currency.length ? HatchCost.EggsFirst : HatchCost.Eggs, currency, eggs];
    return currency.length ? [HatchCost.Currency, currency, eggs] : undefined;
  }

  /** The platform on which eggs are bought, not hatching. */
  isQudao(): boolean {
    return LoginParams.gInst().platformName === platformName.kova_qudao;
  }

  upRed(): void {
    const { Advanced, Friendly, CampXuanyuan } = IncubationType;
    const { gaojifuhua, zhenyinfuhua } = UIConstEnum;
    lightDot(
      gaojifuhua,
      ReddotEnum.fuhua_meireimianfei,
      () => this.getInfoByType(Advanced).leftFreeCount === 1,
    );
    lightDot(zhenyinfuhua, ReddotEnum.fuhua_gaojiTen, () => canHatchMany(Advanced));
    lightDot(zhenyinfuhua, ReddotEnum.fuhua_youqin, () => canHatchMany(Friendly));
    lightDot(zhenyinfuhua, ReddotEnum.fuhua_zhenyinTen, () => canHatchMany(CampXuanyuan));
    lightDot(zhenyinfuhua, ReddotEnum.fuhua_zhenyingduihuan, () =>
      CommonUtils.checkCost(CommonUtils.getConstItems(Constant.Exchange)),
    );
    this.upJifenRed();
    this.upJiantouRed();
  }

  /** Lit every day until the points are looked at, and then as long as they suffice. */
  upJifenRed(): void {
    if (!isOpen(UIConstEnum.fuhuaJifen)) return;
    const price = CommonUtils.makeItemListArr(rowIn(Config.fuhua_211, IncubationType.Points).dan_huobi);
    const recharged = RoleCtrl.gInst().getRoleInfo()?.totalRecharge ?? 0;
    const canSummon =
      CommonUtils.checkCost(price) && recharged >= CommonUtils.getConstNum(RECHARGE_FOR_POINTS);
    ReddotMgr.setValue(ReddotEnum.fuhua_jifen, () => canSummon || !wasLookedAtToday());
  }

  /** Lights the hint in the city. */
  upJiantouRed(): void {
    const { Advanced, Friendly } = IncubationType;
    const isLit = isOpen(UIConstEnum.gaojifuhua) && (canHatchMany(Advanced) || canHatchMany(Friendly));
    ReddotMgr.setValue(ReddotEnum.fuhua_zhujiemianjiantou, isLit);
  }

  /** The player has seen today's points. */
  rememberLookAtPoints(): void {
    MainManager.gInst().saveDataManager.set(todaysKey(), true);
    this.upJifenRed();
  }

  #resultOf(type: IncubationType): readonly RewardStruct[] {
    return this.#results.get(type) ?? [];
  }
}

function isPet({ item }: RewardStruct): boolean {
  return Boolean(item?.configId);
}

function isOpen(sysId: number): boolean {
  return FuncOpenCtrl.gInst().isOpen(sysId);
}

function wasLookedAtToday(): boolean {
  return MainManager.gInst().saveDataManager.getJson(todaysKey()) === true;
}

function todaysKey(): string {
  return `${LOCAL_STORE_KEY.fuhuajifenRed}${DateUtil.getOppositeDays()}`;
}
