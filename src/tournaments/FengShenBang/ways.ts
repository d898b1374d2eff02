/*
 * Wires buttons of the tournament's pages to the views they open. leadOn attaches handlers to the
 * four buttons it is given, while the two other functions open their view as soon as they are
 * called.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

interface Ways {
  readonly ruleBtn: UIObject;
  readonly rewardBtn: UIObject;
  readonly shopBtn: UIObject;
  readonly arenaBtn: UIObject;
}

/** What the pages of the hall lead to. */
export function leadOn({ ruleBtn, rewardBtn, shopBtn, arenaBtn }: Ways): void {
  ruleBtn.onClick(() => ViewMgr.open(UIConstEnum.fengshenbang_rule));
  rewardBtn.onClick(() => ViewMgr.open(UIConstEnum.fengshenbang_rewardshow));
  shopBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_battle));
  // Decided when leadOn runs, so a later change of isIosHide does not show or hide the button by
  // itself.
  shopBtn.visible = !CommonUtils.isIosHide();
  arenaBtn.onClick(() => ViewMgr.open(UIConstEnum.tiandibang));
}

export function showOwnMatches(): void {
  ViewMgr.open(UIConstEnum.fengshenbang_bisai_my);
}

export function arrangeTeam(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.fengshenbang,
    deploymentStatus: BuzhenViewState.default,
  });
}
