/*
 * Runs the egg board from open to close. TreasureHuntCtrl holds the state of the hunt: clicks send
 * requests through it, messages lead to #draw, and #draw sets floors, board and way up from what
 * the store then holds. The view itself keeps #breaksAll and #struck, which let eggs break on
 * screen while the store's list of smashed positions changes or lags behind. Once a floor is
 * cleared and no egg is breaking, the way up opens; #goUp plays it, then #enter asks for the next
 * floor and, in auto mode, smashes again.
 */
import { panel } from '@/activities/container/panel';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { fromTo } from '@/tables/fromTo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Constant } from './constants';
import { floorsAround } from './floorsAround';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';
import type { TreasureHuntEgg } from './TreasureHuntEgg';

const RULES = 3301;
const [WAY_UP, GLEAMS] = [237, 238];
/** What the way up does. */
const [OPENS, WAITS] = [1, 2];
/**
 * Positions 0 to 19 follow the order of the list's children. The same number goes out with
 * CS_23201 and is looked up in posList, so reordering the eggs would smash the wrong ones.
 */
const EGGS = fromTo(0, 19);
/**
 * Handed to the gift window on opening, in the order of the tabCtrl pages in its layout.
 */
const [GIFTS, FLOORS] = [0, 1];

const store = () => TreasureHuntCtrl.gInst();

/** A board of eggs; one of them hides the way to the next floor. */
@panel(UIConstEnum.treasure_hunt)
export class TreasureHuntView extends component<typeof TreasureHunt.TreasureHuntView>(
  'TreasureHunt',
  'TreasureHuntView',
) {
  readonly #left = new Countdown((seconds) => {
    this.timeLb.title = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  /** The eggs of the next answer break all together. */
  #breaksAll = false;
  /** Those whose answers are on their way. */
  readonly #struck = new Set<number>();

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'treasureHuntBg');
    this.bgEff.setUIEff(GLEAMS);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.giftBtn.onClick(() => ViewMgr.open(UIConstEnum.treasure_gift, GIFTS));
    this.rankBtn.onClick(() => ViewMgr.open(UIConstEnum.treasure_rank));
    for (const button of [this.rewardBtn1, this.rewardBtn2, this.rewardBtn3])
      button.onClick(() => ViewMgr.open(UIConstEnum.treasure_gift, FLOORS));
    this.enterEffBtn.onClick(this.#goUp, this);
    this.openBtn.onClick(this.#toggleAuto, this);
    this.list.on(UIEvent.CLICK_ITEM, (egg: TreasureHuntEgg) => this.#smash(this.list.children.indexOf(egg)));
  }

  open(): void {
    if (!store().data23200) {
      ViewMgr.gInst().showTips('暂无活动数据');
      return;
    }
    this.skipBtn.selected = this.#breaksAll = false;
    this.refresh();
  }

  refresh(): void {
    // Strikes still waiting for an answer are forgotten, so that #drawBoard may set those eggs
    // from posList again.
    this.#struck.clear();
    this.#left.startUntil(store().endTime);
    this.#draw();
  }

  close(): void {
    this.#left.stop();
    stopTweens(this.list);
    // Takes down an open way up with its effect, and lets the list be touched again.
    this.#showWayUp(false);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.treasureHunt, this.#draw, this);
    GameWorld.control.register(on, MsgType.treasureHunt_auto, this.#endSmashing, this);
    GameWorld.control.register(on, MsgType.treasure_hunt_egg_back, this.#draw, this);
  }

  #draw(): void {
    const { cs, isNext, isAtTop, isAuto, isHaveFreeReward } = store();
    this.openBtn.selected = isAuto;
    this.cengLb.title = `第${cs}层`;
    this.giftBtn.checkNotice = isHaveFreeReward;
    this.manImg.visible = isAtTop;
    this.#drawFloors();
    this.#drawBoard();
    // Comes after #drawBoard, which may set eggs breaking; #showWayUp asks the eggs whether any
    // still is.
    this.#showWayUp(isNext && !isAtTop);
  }

  /**
   * A slot shows the first item of the reward chosen for its floor, or the empty cell if none is
   * chosen. With fewer than three floors the spare slots show neither. The three dots share one
   * flag.
   */
  #drawFloors(): void {
    const rows = floorsAround(store().floors, store().cs);
    const grids = [this.grid1, this.grid2, this.grid3];
    const labels = [this.lb1, this.lb2, this.lb3];
    const empty = [this.addImg1, this.addImg2, this.addImg3];
    const dots = [this.redImg1, this.redImg2, this.redImg3];
    grids.forEach((grid, index) => {
      const row = rows[index];
      const [prize] = CommonUtils.makeItemListArr((row && store().chosenFor(row.key)?.reward) ?? []);
      grid.visible = prize !== undefined;
      if (prize) grid.setData(prize);
      Object.assign(empty[index] ?? {}, { visible: row !== undefined && !prize });
      Object.assign(labels[index] ?? {}, { text: row ? `第${row.cs}层` : '' });
      Object.assign(dots[index] ?? {}, { visible: store().isHavecsReward });
    });
  }

  /** What breaks just now goes on doing so, and what the server has yet to speak of stays broken. */
  #drawBoard(): void {
    const smashed = store().data23200?.posList ?? [];
    this.list.show(EGGS, (egg, position) => {
      const isSmashed = smashed.includes(position);
      // Draws again when the egg is done, because the end of the last one is what lets the way up
      // open.
      if (isSmashed && !egg.isSmashed && this.#breaksAll) egg.smash(() => this.#draw());
      else if (!egg.isBreaking && !this.#struck.has(position)) egg.isSmashed = isSmashed;
    });
  }

  /** It opens when the last egg has broken. */
  #showWayUp(isCleared: boolean): void {
    const isOpen = isCleared && !EGGS.some((position) => this.list.rowAt(position)?.isBreaking);
    // Touch ends as soon as the floor is cleared, even while the last eggs are still breaking.
    this.list.touchable = !isCleared;
    // A redraw that changes nothing stops here. During #goUp it would otherwise reach #waitBelow,
    // which clears the running effect and frees the button too early.
    if (isOpen === this.nextGro.visible) return;
    this.nextGro.visible = isOpen;
    this.list.alpha = isOpen ? 0.4 : 1;
    this.#waitBelow();
  }

  #waitBelow(): void {
    this.enterEffBtn.touchable = true;
    this.enterEff.clearSpineEff();
    if (this.nextGro.visible) this.enterEff.setUIEff(WAY_UP, true, WAITS);
  }

  /**
   * The order of the checks decides the reply: at the top a click does nothing, without enough
   * hammers it shows the hammer's tip, and in auto mode or on a smashed egg it is ignored.
   */
  #smash(position: number): void {
    const egg = this.list.rowAt(position);
    if (!egg || store().isAtTop) return;
    if (!store().isEnghou) {
      const [hammer] = CommonUtils.getConstItems(Constant.Hammer);
      if (hammer) CommonUtils.showTips(hammer);
      return;
    }
    if (store().isAuto || egg.isSmashed) return;
    store().CS_23201(position);
    // With the animation skipped, the egg changes when a message brings the new posList.
    if (this.skipBtn.selected) return;
    egg.smash(() => this.#draw());
    // Marked before whenAnswered gets its callback, so that the delete cannot come ahead of the
    // add. Until then #drawBoard leaves the egg alone, though posList may not name it yet.
    this.#struck.add(position);
    Requests.gInst().whenAnswered(() => {
      this.#struck.delete(position);
      this.#drawBoard();
    });
  }

  #smashAll(): void {
    // Set before the request goes out, so that the eggs its answer adds to posList break on
    // screen; with the animation skipped they simply turn smashed.
    this.#breaksAll = !this.skipBtn.selected;
    store().CS_23217();
  }

  #endSmashing(): void {
    this.#breaksAll = false;
  }

  #goUp(): void {
    // Stays locked until the effect completes, so a second click cannot ask for another floor
    // meanwhile.
    this.enterEffBtn.touchable = false;
    this.enterEff.setUIEff(WAY_UP, false, OPENS);
    this.enterEff.skeleton.listeners.complete = () => {
      this.#waitBelow();
      this.#enter();
    };
  }

  /** The new floor pops up; in auto mode its eggs are smashed at once. */
  #enter(): void {
    // Has to go out before the CS_23217 of #smashAll, which is meant for the new floor.
    store().CS_23205();
    if (store().isAuto) this.#smashAll();
    if (this.skipBtn.selected) return;
    // Grows from 0.8 to 1.1 and settles at 1, in 0.3 altogether.
    this.list.setScale(0.8, 0.8);
    tween(this.list).to({ scaleX: 1.1, scaleY: 1.1 }, 0.15).to({ scaleX: 1, scaleY: 1 }, 0.15);
  }

  /**
   * Switching on smashes this floor or, if the way up is open, climbs first and leaves the
   * smashing to #enter, which finds isAuto set. Switching off sends nothing, so smashing already
   * asked for is not called back.
   */
  #toggleAuto(): void {
    if (store().isAtTop) {
      // The click has already flipped the check button, so it is put back to what the store says.
      this.openBtn.selected = store().isAuto;
      return;
    }
    store().isAuto = this.openBtn.selected;
    if (!store().isEnghou) {
      store().isAuto = this.openBtn.selected = false;
      ViewMgr.gInst().showTips('道具不足');
    } else if (!store().isAuto) return;
    else if (this.nextGro.visible) this.#goUp();
    else this.#smashAll();
  }
}
