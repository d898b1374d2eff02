/*
 * Shows the sharing tasks, the ticket count and a wheel of eight prizes. A click asks the server
 * for a draw; the controller turns the answer into a notification that names the slot, and only
 * then does the arrow turn. While it turns, the spinning flag holds back new requests and the
 * redrawing of the wheel, so that the result is not given away early.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { TaskState } from '@/player/Task/Task.messages';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { placeOfState } from '@/ui/widgets/items/claimState';
import { Constant } from './constants';
import type * as GameClub from './GameClub.pkg';
import { GameClubCtrl } from './GameClubCtrl';
import { taskOf } from './showClubTask';

/**
 * Degrees: four full turns of 360, and an eighth of a circle for a slot.
 */
const TURNS = 1440;
const SLOT = 45;

/** Tasks that are done by sharing, and the wheel whose tickets they bring. */
export class GameClubShareView extends component<typeof GameClub.GameClubShareView>(
  'GameClub',
  'GameClubShareView',
) {
  #isSpinning = false;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'gameClub_bg2');
    this.arrow.onClick(this.#ask, this);
    this.drawBtn.onClick(this.#ask, this);
  }

  open(): void {
    this.#draw();
  }

  close(): void {
    stopTweens(this.arrow);
    // A spin that is cut short must not leave the flag up: after reopening, #ask would ignore
    // clicks and #draw would skip the wheel.
    this.#isSpinning = false;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#drawTickets, this);
    GameWorld.control.register(on, MsgType.game_club_draw_update, this.#spin, this);
  }

  /**
   * The position in this array is the slot's number for the prizes, for isDrawGet and for the
   * arrow's angle, so the order must stay.
   */
  get #slots() {
    const { draw_0, draw_1, draw_2, draw_3, draw_4, draw_5, draw_6, draw_7 } = this;
    return [draw_0, draw_1, draw_2, draw_3, draw_4, draw_5, draw_6, draw_7];
  }

  /** The wheel tells nothing before it stands still. */
  #draw(): void {
    if (!this.#isSpinning) this.#drawWheel();
    this.#drawTickets();
    // Sorts by the place of the state, and within it by falling cz, which puts daily tasks before
    // permanent ones. Object.values makes a new array, so the table keeps its order.
    const tasks = Object.values(Config.yxqfx_604).sort((a, b) => placeOf(a) - placeOf(b) || b.cz - a.cz);
    this.list.show(tasks, (row, task) => row.setData(task));
  }

  #drawWheel(): void {
    const prizes = CommonUtils.getConstItems(Constant.Prizes);
    this.#slots.forEach((slot, index) => {
      const prize = prizes[index];
      if (prize) slot.setData(prize, GameClubCtrl.gInst().isDrawGet(index));
    });
  }

  #drawTickets(): void {
    const ticket = CommonUtils.getConstNum(Constant.Ticket);
    CommonManager.setItemIconUrl(this.ticketImg, rowIn(Config.daoju_201, ticket).icon);
    this.ticketLb.text = `:${CommonUtils.getItemCount(ticket)}次`;
  }

  #ask(): void {
    if (this.#isSpinning) return;
    if (!CommonUtils.getItemCount(CommonUtils.getConstNum(Constant.Ticket))) {
      ViewMgr.gInst().showTips('抽奖次数不足');
      return;
    }
    console.log('抽奖');
    GameClubCtrl.gInst().CS_22603();
  }

  /** Four turns, and on to the slot. */
  #spin(slot: number): void {
    this.#isSpinning = true;
    // The targets below are absolute. After slot 3 the arrow rests at 1440 + 45 * 3 = 1575
    // degrees; without the reset the next spin would first run backwards to 1440. The last stretch
    // to slot 3 takes 0.3 / 8 * 3 + 0.3 = 0.4125 seconds.
    this.arrow.rotation = 0;
    tween(this.arrow)
      .to({ rotation: TURNS }, 1.2)
      .to({ rotation: TURNS + SLOT * slot }, (0.3 / 8) * slot + 0.3)
      .call(() => this.#drawWheel())
      .wait(0.3)
      .onComplete(() => {
        this.#isSpinning = false;
        ViewMgr.open(
          UIConstEnum.reward_show,
          CommonUtils.getConstItems(Constant.Prizes).slice(slot, slot + 1),
        );
      });
  }
}

/**
 * A task without data ranks as running, the same default that showClubTask uses.
 */
const placeOf = ({ id }: Row<'yxqfx_604'>) => placeOfState(taskOf(id)?.state ?? TaskState.Running);
