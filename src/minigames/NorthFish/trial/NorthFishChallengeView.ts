/*
 * Draws the trial's page from `NorthFishVo` and sends the player's requests through
 * `NorthFishCtrl`. Opening and new data of the trial redraw all of it and ask for the ranking; the
 * ranking's answer redraws the first place alone. The drawing methods keep nothing between calls:
 * they read the store each time, and so have to bear data that have not come yet.
 */
import { panel } from '@/activities/container/panel';
import { showMilestones } from '@/activities/container/showMilestones';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';
import { periodOf } from '../periodOf';
import { showCreatureHead } from '../showCreatureHead';
import { showSwimmer } from '../showSwimmer';
import { showTimeLeft } from '../showTimeLeft';

/**
 * Stands where a milestone's ID could go. The server claims whatever is due and doesn't read the
 * ID.
 */
const ALL_THAT_IS_DUE = 0;

const store = () => NorthFishCtrl.gInst();
const vo = () => NorthFishVo.gInst();
const period = () => periodOf(UIConstEnum.NorthFish_shilian);

/** The boss of the day, which players fight for damage. */
@panel(UIConstEnum.NorthFish_shilian)
export class NorthFishChallengeView extends component<typeof NorthFish.NorthFishChallengeView>(
  'NorthFish',
  'NorthFishChallengeView',
) {
  override onConstruct(): void {
    this.btn_tiaozhan.onClick(challenge);
    // The request goes out first, but the window doesn't wait for it: it listens for the update
    // and draws again when the answer is there.
    this.recordBtn.onClick(() => {
      store().CG23859(period());
      ViewMgr.open(UIConstEnum.NorthFish_tiaozhanRecord);
    });
    this.kongBtn.onClick(() => {
      store().CG23857(period());
      ViewMgr.open(UIConstEnum.NorthFish_tiaozhanRank, 0);
    });
  }

  open(): void {
    CommonManager.setBg(this.bg, Config.bmrk_264[period()]?.slbg ?? '');
    CommonManager.setNorthFish(this.titleIcon, `kunzhishilian_${period()}`);
    showTimeLeft(this.timeLb, UIConstEnum.NorthFish_shilian, period());
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_update, this.#draw, this);
    // Not `#draw`, which asks for the ranking itself: each answer would then bring on the next
    // request.
    GameWorld.control.register(on, MsgType.kunzhishilian_rank_update, this.#drawFirst, this);
  }

  /** New data of the trial say nothing of the first place: it has to be asked for. */
  #draw(): void {
    this.#drawBoss();
    this.#drawMilestones();
    // Drawn before the request, from what is known already, so the first place doesn't stand empty
    // while the answer is on its way.
    this.#drawFirst();
    store().CG23857(period());
  }

  #drawBoss(): void {
    const { actDay } = vo().getChallgeInfo();
    // One row for each period and day. When there is none, as before the day is known, the boss
    // drawn last stays.
    const [boss] = DBRecord.fetchKvs('kzbuff_264', { qs: period(), hyjs: actDay });
    if (!boss) return;
    const stage = vo().qsAndysByCfg(period(), boss.ys);
    // Without a stage the swimmer falls back to its default figure, and the head gets no picture
    // of a creature.
    showSwimmer(this, stage?.spine);
    showCreatureHead(this.bossHead, stage);
    this.bossLb.text = boss.biaoti;
    this.buffLb.text = boss.miaoshu;
  }

  #drawMilestones(): void {
    const { totalHurt = 0, rewardList = [] } = vo().getChallgeInfo();
    const claim = () => store().CG23855(period(), ALL_THAT_IS_DUE);
    showMilestones(this, totalHurt, vo().getChallgeRewardArr(), rewardList, claim);
  }

  /** Until the ranking has answered, the former one counts. */
  #drawFirst(): void {
    const { qs, rankList = [] } = vo().getChallgeRankInfo();
    const former = qs === period() ? rankList[0] : undefined;
    // A leader sent with the trial's own data goes before the one from the ranking. The ranking
    // counts only if it is of this period, or the leader of an earlier event would show here. With
    // neither, the page turns to 'empty' and the labels are left alone.
    const { player, num = 0 } = vo().getChallgeInfo().hurtRank ?? former ?? {};
    this.c1.selectedPage = player ? 'ranked' : 'empty';
    if (!player) return;
    showHead(this.head, player);
    this.nameLb.text = player.name;
    this.scoreLb.text = `伤害值:${StringUtil.convertNumber(num)}`;
  }
}

/**
 * Starts no battle yet: it opens the line-up, and the battle begins from there.
 */
function challenge(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.yangkunChallge,
    deploymentStatus: BuzhenViewState.attack,
    skipArray: false,
    key: period(),
  });
}
