/*
 * Shows the main screen of the first days' draws, which is either locked, with a field for the
 * phrase, or open, with the results and the number of draws left. Everything shown is read from
 * FiveQianChouVo at each redraw. The general notice redraws the body, the count notice only the
 * number, and a change of the server's day only the header. Clicks go out as a draw or as the
 * phrase, and the screen changes when the answer's notice comes in.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { drawEvent } from './drawEvents';
import type * as FiveQianChou from './FiveQianChou.pkg';
import { FiveQianChouCtrl } from './FiveQianChouCtrl';
import { FiveQianChouVo } from './FiveQianChouVo';
import { offerChoice, requestDraw } from './requestDraw';

/**
 * Id of a constant, not of a pet: the pet is the number that getConstNum finds under it.
 */
const PORTRAIT = 202804;
/**
 * Id of the help text in shuoming_603.
 */
const RULES = 2601;
/** From this day on there are no tasks. */
const DAY_WITHOUT_TASKS = 6;

/**
 * The store gives 0 while there is no state, so the screen starts out locked.
 */
const isUnlocked = () => FiveQianChouVo.gInst().isJieSuo() === 1;

/** Draws a thousand times a day in a server's first days, once the player has given the phrase. */
@OrvaneViewReg(UIConstEnum.FiveQianChou, LayerType.tipsLayer)
export class FiveQianChouMainView extends component<typeof FiveQianChou.FiveQianChouMainView>(
  'FiveQianChou',
  'FiveQianChouMainView',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'qianchouBg');
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_lsxz.onClick(() => ViewMgr.open(UIConstEnum.FiveQianChou_LiShi));
    this.btn_tiaozhanmubiao.onClick(() => ViewMgr.open(UIConstEnum.FiveQianChou_Task));
    this.btn_zhaohuan.onClick(() => {
      // Decided at the click and not when the button is built, since the unlock can arrive while
      // the screen is open.
      if (isUnlocked()) requestDraw(drawEvent());
      else FiveQianChouCtrl.gInst().CG10229(this.txt_input.text);
    });
  }

  open(): void {
    this.spineComp.setData({ id: CommonUtils.getConstNum(PORTRAIT) });
    this.btn_zhaohuan.playEff();
    this.refresh();
    // Comes last, after the screen has been drawn from the current state.
    offerChoice(drawEvent());
  }

  refresh(): void {
    this.#draw();
    this.#drawHeader();
  }

  close(): void {
    // Counterpart of the setData in open, which fills the portrait anew each time.
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.fiveqianchou_Up, this.#draw, this);
    control.register(on, MsgType.fiveqianchou_countUp, this.#drawCount, this);
    control.register(on, MsgType.open_day_change, this.#drawHeader, this);
    ReddotMgr.registerEvent(on, ReddotEnum.FiveQianChou_lishilingqucishu, this.btn_lsxz.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.FiveQianChou_renwulingqu, this.btn_tiaozhanmubiao.redImg);
  }

  #draw(): void {
    const day = FiveQianChouVo.gInst().getFiveQianChouInfoTianshu();
    // The screen and the card panel inside it have separate controllers with different page names,
    // so both have to be switched.
    this.c1.selectedPage = isUnlocked() ? 'open' : 'locked';
    this.com_card.c1.selectedPage = isUnlocked() ? 'results' : 'locked';
    this.com_card.setData(drawEvent());
    this.btn_lsxz.visible = day > 1;
    // Days 2 to 5 show the button, which are the days that have rows in swqc_249. On day 1 there
    // is no past day to look at either.
    this.btn_tiaozhanmubiao.visible = day > 1 && day < DAY_WITHOUT_TASKS;
    this.btn_zhaohuan.title = isUnlocked() ? '抽 卡' : '领1000抽';
    this.#drawCount();
  }

  #drawCount(): void {
    this.countRow.visible = isUnlocked();
    // A locked screen hides the row and writes 0, so no earlier number stays in it.
    this.countRow.txt_count.text = isUnlocked() ? FiveQianChouVo.gInst().getCount() : 0;
  }

  #drawHeader(): void {
    // Without a state the store answers day 1, so the first day's picture is the default.
    const isFirstDay = FiveQianChouVo.gInst().getFiveQianChouInfoTianshu() === 1;
    this.img_shuru0.visible = isFirstDay;
    this.img_shuru1.visible = !isFirstDay;
  }
}
