/*
 * Lies over a battle of the climb and shows the floor, both sides' fighters and which support
 * blessings are active. The floor is read once in open from the current fight, while heads and
 * blessings come from XianMoZhiZhanVo and are redrawn on events. Leaving passes through a
 * confirmation, whether the player starts it or is told that a team-mate has left. The view closes
 * when the battle is left.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { escapeMarkup } from '@/layer/text/markup';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ViewComAlert } from '@/ui/widgets/dialogs/ViewComAlert';
import type { BattleDetails } from './Climb';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

const { XianMoZhiZhan_WarCom, XianMoZhiZhan_ZhuliBuffTips } = UIConstEnum;
/**
 * Layer for both alerts, so that they show over the battle.
 */
const ABOVE_BATTLES = 1;

/** Over a battle of the climb: its floor, who fights, the blessings, and the way out. */
@OrvaneViewReg(XianMoZhiZhan_WarCom)
export class XianMoZhiZhanWarCom extends component<typeof XianMoZhiZhan.XianMoZhiZhanWarCom>(
  'XianMoZhiZhan',
  'XianMoZhiZhanWarCom',
) {
  override onConstruct(): void {
    this.btn_tuichu.onClick(askToLeave);
  }

  open(): void {
    const { fightData } = FightCtrl.gInst();
    // With no fight data, or no floor in it, the title falls back to floor 0.
    const { guanKa = 0 } = fightData ? detailsOf<BattleDetails>(fightData) : {};
    this.txt_cengshu.text = `第${guanKa}层`;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.xianmozhizhan_WarComList_update, this.#draw, this);
    control.register(on, MsgType.task_update, this.#showBlessings, this);
    control.register(on, MsgType.xianmozhizhan_ZhuLiBuffList_update, this.#showBlessings, this);
    control.register(on, MsgType.xianmozhizhan_isTishi_update, tellOfLeaver);
    control.register(on, MsgType.leave_battle, close);
  }

  #draw(): void {
    const battle = XianMoZhiZhanVo.gInst().getWarComInfo();
    // Until the battle message has arrived there are no heads to show; its update event calls this
    // again.
    if (!battle) return;
    this.leftList.show(battle.myTeamData, (cell, head) => cell.setData(head));
    this.rightList.show(battle.enemyTeamData, (cell, head) => cell.setData(head));
    this.#showBlessings();
  }

  #showBlessings(): void {
    const { zhuLiIds } = XianMoZhiZhanVo.gInst().getWarComInfo() ?? {};
    // Task updates call this directly, past the check in #draw, so it has to cope with missing
    // battle info itself.
    if (!zhuLiIds) return;
    this.list_zhulibuff.show(XianMoZhiZhanVo.gInst().getXianMoZhiZhanZhuliArr(), (cell, { id, icon }) => {
      // Every support task of the season gets a cell; those whose id is in zhuLiIds are marked as
      // active.
      cell.setData(icon, zhuLiIds.includes(id));
      cell.img_touch.onClick(() => ViewMgr.open(XianMoZhiZhan_ZhuliBuffTips, id));
    });
  }
}

/**
 * This only closes the view. Telling the server and quitting the battle belong to leave.
 */
const close = () => ViewMgr.close(XianMoZhiZhan_WarCom);

/**
 * Nothing is sent until the player confirms; then leave sends the request and quits the battle
 * locally.
 */
function askToLeave(): void {
  ViewComAlert.showByParame({
    text: '退出后不会损失次数，也无法获得任何收益，确认退出？',
    layerType: ABOVE_BATTLES,
    onOK: Handler.create(null, leave),
  });
}

function leave(): void {
  XianMoZhiZhanCtrl.gInst().CG31611();
  XianMoZhiZhanVo.gInst().quitBattle();
}

/** Those who are left only assist: the climb brings nothing any more. */
function tellOfLeaver(name: string): void {
  ViewComAlert.showByParame({
    text: `${escapeMarkup(name)}已退出队伍，剩余成员均为助战状态,本次挑战无收益，是否退出？`,
    layerType: ABOVE_BATTLES,
    onOK: Handler.create(null, askToLeave),
  });
}
