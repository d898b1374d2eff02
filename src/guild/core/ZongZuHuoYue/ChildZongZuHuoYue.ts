/*
 * Draws the guild's activity page: the podium, the player's own place, the shared milestones and
 * the tasks. Opening it asks for the data, and the drawing itself waits for zongzu_update or for
 * task news of this system. It reads everything from ZongZuBaseCtrl and keeps no copy, so a redraw
 * is enough after a change. Claiming a milestone goes back through the same controller.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { alongMilestones } from '@/ui/widgets/items/alongMilestones';
import { claimState, compareStates } from '@/ui/widgets/items/claimState';
import { type GuildData, ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { recordOf } from './recordOf';
import type * as ZongZuHuoYue from './ZongZuHuoYue.pkg';

declare module '@/layer/classes' {
  interface Classes {
    ChildZongZuHuoYue: typeof ChildZongZuHuoYue;
  }
}

const { zongzu_huoyue } = UIConstEnum;
/**
 * Stretches of the bar, on its scale of 1000, that lie between the milestone cells. The bar is 556
 * wide and starts at 96, so the first end, 75, falls at 96 + 75 * 0.556, about 138, where the
 * first cell begins. Moving the cells or the bar in the layout means changing these numbers too.
 */
const SEGMENTS = { starts: [0, 200, 410, 630, 845], ends: [75, 285, 505, 720, 935] };

const guild = () => ZongZuBaseCtrl.gInst();

/** The page of the guild's home on which its members are active together. */
@registered
export class ChildZongZuHuoYue extends component<typeof ZongZuHuoYue.ChildZongZuHuoYue>(
  'ZongZuHuoYue',
  'ChildZongZuHuoYue',
) {
  override onConstruct(): void {
    [this.medal0, this.medal1, this.medal2].forEach((medal, index) => {
      CommonManager.setRankIcon(medal, index + 1);
    });
    this.topItem.form.selectedPage = 'money';
    this.rankBtn.onClick(() => ViewMgr.open(UIConstEnum.zongzu_huoyue_rank));
  }

  open(): void {
    this.topItem.setData(zongzu_huoyue);
    CommonManager.setBg(this.bg, 'zongzu_huoyue');
    guild().CS_30051();
    guild().CS_30155();
  }

  close(): void {
    this.topItem.close();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.task_SC_30200, this.#hearTasks, this);
  }

  /** With a claimed task the player's place may have changed too. */
  #hearTasks({ sysId }: { readonly sysId: number }): void {
    // Task news of other systems arrives here as well and must not trigger a request.
    if (sysId !== zongzu_huoyue) return;
    this.#draw();
    guild().CS_30155();
  }

  #draw(): void {
    const { myData } = guild();
    // An event can arrive while there is no guild data, and then the page stays as it was.
    if (!myData) return;
    this.#drawRanks();
    this.myNumLb.text = `我的活跃：${myData.personData.active}`;
    this.allNumLb.text = myData.active;
    this.#drawTiers(myData);
    // Tasks in the same state are ordered by id, so rows do not jump about between redraws.
    const tasks = guild()
      .getHyTaskCfgData()
      .sort((a, b) => compareStates(recordOf(a.id).state, recordOf(b.id).state) || a.id - b.id);
    this.list.show(tasks, (row, task) => row.setData(task));
  }

  #drawRanks(): void {
    const ranks = guild().hyRankData;
    const podium = [
      [this.head0, this.nameLb0, this.numLb0],
      [this.head1, this.nameLb1, this.numLb1],
      [this.head2, this.nameLb2, this.numLb2],
    ] as const;
    for (const [place, [head, nameLb, numLb]] of podium.entries()) {
      const entry = ranks[place];
      // An empty place on the podium has no entry, so the head gets undefined values, the name a
      // waiting text and the points 0.
      const member = entry && guild().getMemDataById(entry.key)?.info;
      head.setData2(member?.head, member?.headIcon, member?.level);
      nameLb.text = entry ? member?.name : '虚位以待';
      numLb.text = entry?.value ?? 0;
    }
    // A player who is not listed gives -1. The label then says so, and ranks[-1] is undefined,
    // which makes the points 0.
    const own = ranks.findIndex(({ key }) => key === RoleCtrl.gInst().getRoleInfo()?.heroId);
    this.myRankLb.text = `我的排名：${own < 0 ? '未上榜' : own + 1}`;
    this.myRankNumLb.text = ranks[own]?.value ?? 0;
  }

  #drawTiers({ active, personData }: GuildData): void {
    const tiers = guild().getHyJlCfgData();
    [this.tier0, this.tier1, this.tier2, this.tier3, this.tier4].forEach((cell, index) => {
      const tier = tiers[index];
      // With fewer tiers than cells, the remaining cells are left untouched.
      if (!tier) return;
      const state = claimState(personData.activeReward.includes(tier.zhyz), active >= tier.zhyz);
      // The claim names the tier by its threshold, not by its row id, just as activeReward lists
      // it: the first tier is 100, not 1.
      const claim = Handler.create(null, () => guild().CS_30153(tier.zhyz));
      cell.grid.setData(CommonUtils.makeItemListArr(tier.reward)[0], state, false, claim);
      cell.lb.text = tier.zhyz;
    });
    // The scale has to match SEGMENTS, which counts up to 935 on it. It is not a number of
    // activity points.
    this.bar.max = 1000;
    this.bar.value = alongMilestones(
      active,
      tiers.map(({ zhyz }) => zhyz),
      SEGMENTS,
    );
  }
}
