/*
 * Shows the day's worship, with a free and a paid card and the boxes that the guild's total opens.
 * Taps only send requests; the counts on screen come from the data in ZongZuBaseCtrl, drawn when
 * the view opens and at each zongzu_update. The view needs a guild, so checkOpen asks for its data
 * and #draw tests for it again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { alongMilestones } from '@/ui/widgets/items/alongMilestones';
import { claimState } from '@/ui/widgets/items/claimState';
import { type GuildData, ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import type * as ZongZuJsPkg from './ZongZuJs.pkg';

/**
 * Row ids in zzjs_217, sent as the type in CS_30043. The zone also takes 1 for the free kind, so
 * both must agree.
 */
const [FREE, PAID] = [1, 2] as const;
/**
 * The parts of the bar that show between the boxes, in units of its 1000. The gaps, such as 130 to
 * 300, lie behind a box.
 */
const SEGMENTS = { starts: [0, 300, 580, 860], ends: [130, 410, 680, 960] };

const guild = () => ZongZuBaseCtrl.gInst();

/** Members worship every day, and what all of them do opens boxes for everybody. */
@OrvaneViewReg(UIConstEnum.zongzu_jisi, LayerType.tipsLayer)
export class ZongZuJs extends component<typeof ZongZuJsPkg.ZongZuJs>('ZongZuJs', 'ZongZuJs') {
  static checkOpen(): boolean {
    if (!guild().myData) ViewMgr.gInst().showTips('请先加入宗族');
    return guild().myData !== undefined;
  }

  override onConstruct(): void {
    CommonManager.setBg(this.bg0, 'zongzu_js0');
    CommonManager.setBg(this.bg1, 'zongzu_js1');
    this.freeBtn.onClick(() => guild().CS_30043(FREE));
    this.costBtn.onClick(() => {
      // Without enough goods no request goes out; the zone charges the cost itself.
      if (CommonUtils.checkCost(costOf(PAID), true)) guild().CS_30043(PAID);
    });
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const { myData } = guild();
    if (!myData) return;
    // This godTime counts the whole guild, while personData.godTime below counts the player's own
    // paid worships.
    const { godTime, personData } = myData;
    this.sumLb.text = `今日宗族祭祀累计${godTime}次`;
    this.numLb.text = godTime;
    this.#drawBoxes(myData);
    this.rewardList0.show(rewardOf(FREE), (cell, item) => cell.setData(item));
    this.rewardList1.show(rewardOf(PAID), (cell, item) => cell.setData(item));
    const [free, paid] = [rowIn(Config.zzjs_217, FREE), rowIn(Config.zzjs_217, PAID)];
    const freeLeft = free.cs - personData.freeGodTime;
    const paidLeft = paid.cs - personData.godTime;
    this.freeLb.text = `剩余次数：${freeLeft}/${free.cs}`;
    this.costLb.text = `剩余次数：${paidLeft}/${paid.cs}`;
    this.freeBtn.enabled = this.freeBtn.checkNotice = freeLeft > 0;
    this.costBtn.enabled = paidLeft > 0;
    this.costBtn.setCost(paid.cost);
  }

  #drawBoxes({ godTime, personData }: GuildData): void {
    const boxes = guild().getJsCfgData();
    [this.box0, this.box1, this.box2, this.box3].forEach((cell, index) => {
      const box = boxes[index];
      // There are four cells: a shorter table leaves the last ones as they are, and a fifth box
      // would not show.
      if (!box) return;
      const state = claimState(personData.rewards.includes(box.id), godTime >= box.cs);
      const claim = Handler.create(null, () => guild().CS_30045(box.id));
      cell.grid.setData(CommonUtils.makeItemListArr(box.reward)[0], state, false, claim);
      cell.lb.text = box.cs;
    });
    this.bar.max = 1000;
    this.bar.value = alongMilestones(
      godTime,
      boxes.map(({ cs }) => cs),
      SEGMENTS,
    );
  }
}

/**
 * An unknown kind gives an empty list. Both helpers are constants below the class, which works
 * because they are called only after the module has loaded.
 */
const rewardOf = (kind: number) => CommonUtils.makeItemListArr(Config.zzjs_217[kind]?.reward ?? []);
const costOf = (kind: number) => CommonUtils.makeItemListArr(Config.zzjs_217[kind]?.cost ?? []);
