/*
 * Decides what a wish to fight a boss leads to. With a challenge left, the formation view opens
 * for that boss; otherwise a purchase is offered, or refused with a tip once the day's limit is
 * reached. Buying doesn't go on to the fight.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { Handler } from '@/core/utils/Handler';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

const WITH_COST = 3;

/** Leads to the formation, or offers a challenge when none is left. */
export function challengeBoss(key: number): void {
  const [left] = ZongzuLieYaoVo.gInst().getRemainCount();
  if (left <= 0) {
    buyChallenge('今日挑战次数已用完');
    return;
  }
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.zzdtLieyao,
    key,
    deploymentStatus: BuzhenViewState.attack,
    skipArray: false,
  });
}

/** Asks whether to buy one; the refusal says that none is for sale any more. */
export function buyChallenge(refusal: string): void {
  // The limit less those bought: with a limit of 5 and 5 bought it is 0, and the caller's refusal
  // is shown.
  const [, , forSale] = ZongzuLieYaoVo.gInst().getRemainCount();
  if (forSale <= 0) {
    ViewMgr.gInst().showTips(refusal);
    return;
  }
  const costArr = CommonUtils.getConstItems(Constant.Price);
  // The question names the first item only, while the alert receives the whole list.
  const [price] = costArr;
  CommonUtils.openComAlert({
    text: `是否花费${price?.count}${price?.cfg?.name}购买1次洞天猎妖次数`,
    contentCtrlIndex: WITH_COST,
    costArr,
    onOK: Handler.create(null, () => ZongzuLieYaoCtrl.gInst().CG30109()),
  });
}
