/*
 * Draws the entrance screen of the towers: one card per tower, plus buttons that lead to the
 * rules, the stars, the pass and the helpers. Click handlers are attached once on construction,
 * while opening sets the background and the top bar and then draws. As long as events are
 * registered, news of the towers or their tasks runs the same drawing again, with fresh data from
 * the store.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { lookForHelp } from './lookForHelp';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaVo } from './SiXiangTaVo';

/**
 * Merges the class into the shared Classes interface, so that its name is known to the type
 * checker. It adds nothing at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    SiXiangTaMainView: typeof SiXiangTaMainView;
  }
}

const RULES = 3703;

/** The five towers, and the ways to the stars and to those who help. */
@registered
export class SiXiangTaMainView extends component<typeof SiXiangTa.SiXiangTaMainView>(
  'SiXiangTa',
  'SiXiangTaMainView',
) {
  override onConstruct(): void {
    const { btn_guanxing, btn_guanxingzhanlin, btn_zhuli, btn_xingxiu } = this.ways;
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    btn_guanxing.onClick(() => ViewMgr.open(UIConstEnum.SixiangTa_Guanxing));
    btn_guanxingzhanlin.onClick(() => ViewMgr.open(UIConstEnum.SixiangTa_ZhanLin));
    btn_zhuli.onClick(lookForHelp);
    btn_xingxiu.onClick(() => ViewMgr.open(UIConstEnum.LunarMasion));
  }

  open(): void {
    CommonManager.setBg(this.baseBg, UIConstEnum.SixiangTa_MainView);
    this.topItem.setData();
    this.#draw();
  }

  /**
   * Counterpart of the setData call in open.
   */
  close(): void {
    this.topItem.close();
  }

  /**
   * Called with true to attach and false to detach. Both passes have to name the same events,
   * handlers and red dots, or a listener would outlive the screen.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sixiangtaInfo_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.sixiangta_Task_update, this.#draw, this);
    const { btn_guanxing, btn_guanxingzhanlin, btn_zhuli, btn_xingxiu } = this.ways;
    ReddotMgr.registerEvent(on, ReddotEnum.sxiangta_guanxincishu, btn_guanxing.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.sxiangta_ZhanLing_Red, btn_guanxingzhanlin.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.sxiangta_meitianZhuquan_Red, btn_zhuli.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.lunarMasion, btn_xingxiu.redImg);
  }

  #draw(): void {
    const cards = [this.com_item0, this.com_item1, this.com_item2, this.com_item3, this.com_item4];
    // Object.values yields whole-number keys in ascending order, so the cards follow the row
    // numbers of the table, not the order in which rows were written.
    fillParts(cards, Object.values(Config.sxtkq_261), (card, tower) => card.setData(tower));
    // Decided on each drawing, so the button appears or goes when an update changes whether a pass
    // runs.
    this.ways.btn_guanxingzhanlin.visible = SiXiangTaVo.gInst().zhenlingOpen();
  }
}
