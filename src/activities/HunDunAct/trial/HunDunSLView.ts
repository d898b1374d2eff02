/*
 * Runs the trial page: the period's pet, the leader by damage, the milestones for the total damage
 * and the help from the player's own pet. Opening stores the activity first, because the getter
 * and the buttons read it, sets the pet once and calls #draw. Only #draw is registered for
 * hundunAct_update, so news in the store renews the numbers and leaves the pet alone. #drawAid
 * keeps the step it finds for the buff button to pass on.
 */
import { panel } from '@/activities/container/panel';
import { showMilestones } from '@/activities/container/showMilestones';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import { showBest } from '../showBest';
import { showCall } from '../showCall';

const { hundun_zhaohuan_rank, hundun_trial_zengyi } = UIConstEnum;
const ALL_THAT_IS_DUE = 0;
/**
 * Row ids of hdbuff_258 join period and level: period 2 at level 7 is 200007. A level of 100000 or
 * more would run into the next period.
 */
const STEPS_A_PERIOD = 100_000;

const store = () => HunDunActCtrl.gInst();

/** The trial: the period's pet outlives everybody, and the damage adds up. */
@panel(UIConstEnum.hundun_trial)
export class HunDunSLView extends component<typeof HunDunAct.HunDunSLView>('HunDunAct', 'HunDunSLView') {
  #activity!: CustomActVo;
  /** How far the player's own pet helps. */
  #step = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'hundun_2');
    this.battleBt.onClick(this.#challenge, this);
    this.rankBt.onClick(() => ViewMgr.open(hundun_zhaohuan_rank, this.#activity));
    this.noteBt.onClick(() => store().CS_23517(this.#activity.qishu));
    this.buffBt.onClick(() => {
      // The step is read at the click, so the view gets the one found by the latest #draw.
      ViewMgr.open(hundun_trial_zengyi, { activity: this.#activity, step: this.#step });
    });
  }

  open(activity: CustomActVo): void {
    this.#activity = activity;
    const { lh: id, py3: [posX, posY] = [] } = this.#pet ?? {};
    // A period without a row has no id, and the pet's parts are then left alone.
    if (id) {
      this.spineComp.setData({ id, posX, posY });
      showCall(this, id);
      CommonManager.setHeroHeadUrl(this.head1, rowIn(Config.yishou_209, id).head);
    }
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundunAct_update, this.#draw, this);
  }

  get #pet(): Row<'hdzhzs_258'> | undefined {
    return Config.hdzhzs_258[this.#activity.qishu];
  }

  #draw(): void {
    const { data23556: state } = store();
    if (!state) return;
    const { qishu } = this.#activity;
    const { totalHurt, rewardList, hurtRank } = state;
    const claim = () => store().CS_23513(qishu, ALL_THAT_IS_DUE);
    showBest(this, hurtRank, `伤害${StringUtil.convertNumber(hurtRank?.num ?? 0, 0)}`);
    // The total may come as a negative number, and its size is what counts: -5000 is measured
    // against the milestones as 5000.
    showMilestones(this, Math.abs(totalHurt), store().getSlmbCfgData(qishu), rewardList, claim);
    this.#drawAid(state.qs);
  }

  #drawAid(period: number): void {
    const [best] = YiShouCtrl.gInst().getYsDataById(this.#pet?.lh ?? 0);
    // No pet and level 0 both count as level 1, so period 3 then reads row 300001.
    const row = Config.hdbuff_258[STEPS_A_PERIOD * period + Math.max(1, best?.hy_lv ?? 1)];
    // Without a row the earlier step and its texts stay.
    if (!row) return;
    this.#step = row.hyjs;
    this.jieComp.setData(row.hyjs);
    this.levelLb.text = `试炼助力 Lv.${row.hyjs}`;
    this.desLb.text = row.miaoshu;
  }

  /**
   * The battle's key is the npc of the period's first milestone, or undefined if the list is
   * empty.
   */
  #challenge(): void {
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.hunduan_shilian,
      deploymentStatus: BuzhenViewState.attack,
      key: store().getSlmbCfgData(this.#activity.qishu)[0]?.npc,
    });
  }
}
