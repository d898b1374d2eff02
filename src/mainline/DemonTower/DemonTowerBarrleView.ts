/*
 * Presents a won battle for five different modes in one window. `open` fills in the rewards, finds
 * the mode by `systemID` in `MODES`, turns to the page of that mode and lets it write its own
 * texts. `getAniNodes` then relies on the mode that `open` has kept to name the parts that pop up.
 * Some modes look up a controller by name and make do with a fallback when it is not found.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { StringUtil } from '@/core/utils/StringUtil';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { listRewards } from '@/ui/widgets/rewards/touchableRewards';
import type * as DemonTower from './DemonTower.pkg';
import { DEW, PET_EXPERIENCE } from './dailyTier';
import { outlookAt } from './outlook';

/** What a mode shows of its victory, and what of it pops up in turn. */
interface Mode {
  /**
   * The name of a page of the controller `c1`; several modes may share one, as `stage` shows.
   */
  readonly page: 'tower' | 'stage' | 'seat' | 'guild';
  show(page: DemonTowerBarrleView, report: SC_690): void;
  pieces(page: DemonTowerBarrleView): readonly UIObject[];
}

const ENOUGH = '#00CC00';

const { demon_tower, daily_trial, lingxiao, zhuxianjianzhen, zongzu_trial } = UIConstEnum;

/**
 * Keyed by the `systemID` of the battle result. A new mode needs an entry here, or its victory
 * shows rewards alone.
 */
const MODES: Readonly<Record<number, Mode>> = {
  [demon_tower]: {
    page: 'tower',
    show: (page, report) => page.showOutlook(detailsOf<{ id: number }>(report).id ?? 0),
    pieces: (page) => [page.txt_copyName, page.contentLb, page.demon_part3, page.demon_part4, page.rewardGro],
  },
  [daily_trial]: {
    page: 'stage',
    show: (page) => {
      page.contentLb1.text = findInstance('DailyTrialCtrl')?.titleStr;
    },
    pieces: (page) => [page.txt_copyName1, page.contentLb1],
  },
  [lingxiao]: {
    page: 'seat',
    show: (page) => CommonManager.setTitleIcon(page.titleIcon, findInstance('LingXiaoCtrl')?.titleStr ?? ''),
    pieces: (page) => [page.Name, page.lingxiaoPart, page.titleIcon],
  },
  [zhuxianjianzhen]: {
    page: 'stage',
    show: (page, report) => {
      const formation = findInstance('ZhuXianJianZhenCtrl');
      const { bossFloor } = detailsOf<{ bossFloor: number }>(report);
      // The floor in the report comes first, then the one that the controller holds, then 0.
      page.contentLb1.text = `诛仙剑阵 第${bossFloor ?? formation?.floor ?? 0}层`;
      // The controller hears of the end only when the report names a boss floor. The check is
      // against undefined, so a floor 0 would still be passed on.
      if (bossFloor !== undefined) formation?.battleBossEnd(bossFloor);
    },
    pieces: (page) => [page.txt_copyName1, page.contentLb1, page.rewardGro],
  },
  [zongzu_trial]: {
    page: 'guild',
    show: (page, report) => page.showDamage(report),
    pieces: (page) => [
      ...[page.zongzuTrialName, page.desLb, page.damageLb, page.demon_part4, page.rewardGro],
      page.zongzuLb,
    ],
  },
};

/** A battle of one of five modes is won. */
@OrvaneViewReg(UIConstEnum.demon_tower_battle)
export class DemonTowerBarrleView extends component<typeof DemonTower.DemonTowerBarrleView>(
  'DemonTower',
  'DemonTowerBarrleView',
) {
  #mode: Mode | undefined;

  open({ data, systemID = 0 }: ResultRecord): void {
    const rewards = CommonUtils.makeItemListArr(data.itemStruct);
    listRewards(this.rewardList, rewards);
    // Has to be settled before the mode draws, because `showDamage` reads `rewardGro.visible`.
    this.demon_part4.visible = this.rewardGro.visible = rewards.length > 0;
    this.#mode = MODES[systemID];
    // For an unknown system the page stays as it was, and no parts pop up.
    if (!this.#mode) return;
    this.c1.selectedPage = this.#mode.page;
    this.#mode.show(this, data);
  }

  getAniNodes(): readonly UIObject[] {
    return this.#mode?.pieces(this) ?? [];
  }

  /** When the daily reward will grow, and how far. */
  showOutlook(floor: number): void {
    const { floorsLeft, now, next } = outlookAt(floor);
    const left = StringUtil.formatColorString(String(floorsLeft), ENOUGH);
    this.txt_copyName.text = `九层妖塔 第${floor}层`;
    this.contentLb.text = `再过${left}关可提升每日奖励`;
    CommonManager.setItemIconUrl(this.item1, PET_EXPERIENCE);
    CommonManager.setItemIconUrl(this.item2, DEW);
    // `now` and `next` are pairs in the order of the two icons: first the pet experience, then the
    // dew.
    [this.num3.text, this.num4.text] = now.map(String);
    // Without a next tier both places say that the top is reached.
    [this.num1.text, this.num2.text] = next?.map(String) ?? ['已达到最大层数', '已达到最大层数'];
  }

  showDamage(report: SC_690): void {
    const { damage = 0, change = false } = detailsOf<{ damage: number; change: boolean }>(report);
    this.damageLb.text = damage;
    // The label takes the place of the rewards when the battle brought none.
    this.zongzuLb.visible = !this.rewardGro.visible;
    this.tongjiGro.visible = change;
    const trial = findInstance('ZongZuTrialCtrl');
    // Passes the record on to the trial's controller, if there is one, so that it is known outside
    // this window too.
    if (trial) trial.isNewRecord = change;
  }
}
