/*
 * Shows the packs side by side and lets the player leaf through them. Opening and each update
 * message lead to refresh, which draws the pet of the period, then the three places, then the
 * chosen step with its goods and pay button. What is bought comes from hundunzhigouInfo in
 * HunDunActCtrl, and stateOf turns it into locked, open or bought. Until that info is there the
 * choice is provisional.
 */
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { during } from '../../container/during';
import { runningNow } from '../../container/runningNow';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import { showCall } from '../showCall';

const { hundun_ZhiGou, yishou_tujian_info1 } = UIConstEnum;

/**
 * The order is that of the pages of c1 in the layout, because #drawChosen uses the state as the
 * page's index.
 */
enum StepState {
  Locked,
  Open,
  Bought,
}

const MARKS = { [StepState.Locked]: 'locked', [StepState.Open]: '', [StepState.Bought]: 'bought' };

/** Packs that open one after another, before the period's pet. */
@OrvaneViewReg(hundun_ZhiGou, LayerType.tipsLayer)
@during(hundun_ZhiGou)
export class HunDunZhiGouView extends component<typeof HunDunAct.HunDunZhiGouView>(
  'HunDunAct',
  'HunDunZhiGouView',
) {
  #chosen = 0;
  /** Whether it is known what has been bought. */
  #isKnown = false;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'hundunzhigou_diban');
    this.leftBt.onClick(() => this.#choose(this.#chosen - 1));
    this.rightBt.onClick(() => this.#choose(this.#chosen + 1));
    this.btn_manxing.onClick(() => {
      const vo = YiShouVo.create(this.#steps[0]?.yszs ?? 0);
      ViewMgr.open(yishou_tujian_info1, { vo, camp: 0 });
    });
    this.btn_yishouyulan.onClick(() => {
      GlobalCtrl.gInst().CS_707(shi_wan, Config.hdzh_258[this.#period]?.video ?? 0);
    });
  }

  open(): void {
    // Each opening picks a step afresh; an update while the view is open goes straight to refresh
    // and keeps the choice.
    this.#isKnown = false;
    this.refresh();
  }

  /** What the player has chosen stays. */
  refresh(): void {
    const { lh } = Config.hdzhzs_258[this.#period] ?? {};
    if (!lh) return;
    this.spineComp.setData({ id: lh });
    showCall(this, lh);
    this.timeLb.title = `剩余时间：${DateUtil.formatUsedTime2(runningNow(hundun_ZhiGou)?.surTime ?? 0)}`;
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundunAct_ZhiGou_update, this.refresh, this);
  }

  /** That of what was bought. Until it is told, the announcement names one. */
  get #period(): number {
    return HunDunActCtrl.gInst().hundunzhigouInfo?.qs || runningNow(hundun_ZhiGou)?.qishu || 0;
  }

  get #steps(): readonly Row<'hdzg_258'>[] {
    return HunDunActCtrl.gInst().getZhiGouArrInfo(this.#period);
  }

  #draw(): void {
    // Tested before the flag is renewed: the draw that first has the info must still pick a step
    // from it, and only later draws keep the choice. The other way round, the view would stay on
    // the step picked while all of them looked locked.
    if (!this.#isKnown) this.#chosen = this.#firstChoice();
    this.#isKnown = HunDunActCtrl.gInst().hundunzhigouInfo !== undefined;
    this.#drawSteps();
    this.#drawChosen();
  }

  /** What can be bought; once all is bought, the last step. */
  #firstChoice(): number {
    // With the first of three bought the states are Bought, Open, Locked and the answer is 1; with
    // all bought it is 2, with no info yet 0.
    const states = this.#steps.map(stateOf);
    const open = states.indexOf(StepState.Open);
    if (open >= 0) return open;
    return states.at(-1) === StepState.Bought ? states.length - 1 : 0;
  }

  #choose(place: number): void {
    this.#chosen = Math.min(Math.max(0, place), this.#steps.length - 1);
    this.#drawChosen();
  }

  #drawSteps(): void {
    const places = [
      [this.head0, this.jieComp0, this.mark0],
      [this.head1, this.jieComp1, this.mark1],
      [this.head2, this.jieComp2, this.mark2],
    ] as const;
    places.forEach(([portrait, stage, mark], index) => {
      const step = this.#steps[index];
      if (!step) return;
      portrait.setIcon(step.head, step.txk);
      stage.setData(step.jsxs);
      CommonManager.setHunDunAct(mark, MARKS[stateOf(step)]);
    });
    // One bought fills half of the bar, whose max is 2, up to the middle of the second portrait.
    this.bar.value = this.#steps.filter((step) => stateOf(step) === StepState.Bought).length;
  }

  #drawChosen(): void {
    const step = this.#steps[this.#chosen];
    if (!step) return;
    this.seleCtr.selectedIndex = this.#chosen;
    this.c1.selectedIndex = stateOf(step);
    this.list.show(CommonUtils.makeItemListArr(step.reward), (cell, item) => cell.setData(item));
    this.btn_jiesuo.setProduct(step.cz);
    this.leftBt.visible = this.#chosen > 0;
    this.rightBt.visible = this.#chosen < this.#steps.length - 1;
  }
}

/** Each step waits for the one before. */
function stateOf({ ID, qs }: Row<'hdzg_258'>): StepState {
  const { buyList } = HunDunActCtrl.gInst().hundunzhigouInfo ?? {};
  if (!buyList) return StepState.Locked;
  const [first] = HunDunActCtrl.gInst().getZhiGouArrInfo(qs);
  // Relies on the IDs within a period being consecutive. With IDs 4, 5, 6 and only 4 bought, 5 is
  // open and 6 locked.
  if (ID !== first?.ID && !buyList.includes(ID - 1)) return StepState.Locked;
  return buyList.includes(ID) ? StepState.Bought : StepState.Open;
}
