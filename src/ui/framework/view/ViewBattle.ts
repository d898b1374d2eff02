import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BATTLE_SCREENS, COMPANIONS } from './battleScreens';
import { LayerType } from './LayerType';
import type { ViewMgr } from './ViewMgr';

/** Clears the screens away for a battle, and brings back the home screen from before it. */
export class ViewBattle {
  constructor(private readonly manager: ViewMgr) {}

  enter(): void {
    const global = GlobalCtrl.gInst();
    this.manager.closeTipsLayer();
    MsgCenter.off(MsgType.close_view_fixed, this.exitBattleView, this);
    // What lies below the home was left behind in an earlier battle.
    if (!global.lastId && this.manager.isShowById(global.sysId)) this.manager.closeBelow(global.sysId);
    global.lastId ||= global.sysId;
    for (const id of Object.values(COMPANIONS)) this.manager.close(id);
    this.#show([UIConstEnum.temp]);
  }

  /** To a battle that runs, from wherever the player has gone meanwhile; false without one. */
  comeBack(): boolean {
    const screens = BATTLE_SCREENS.filter((id) => this.manager.isShowById(id));
    if (screens.length) this.#show(screens);
    return screens.length > 0;
  }

  /** Over whatever lies there, but a home that he has gone to during the battle makes room. */
  #show(screens: readonly UIConstEnum[]): void {
    const global = GlobalCtrl.gInst();
    const isAway =
      global.sysId !== UIConstEnum.MainLineChallenge && this.manager.isShowById(UIConstEnum.temp);
    if (isAway) this.manager.closeViewsByLayer(this.manager.layers.get(LayerType.towerLayer));
    for (const id of screens) this.manager.open(id);
    global.sysId = UIConstEnum.MainLineChallenge;
  }

  leave(): void {
    const global = GlobalCtrl.gInst();
    const { lastId } = global;
    // The guide leads into battles from no home screen; one that ended unseen has left none.
    const isUnseen = !lastId && !this.manager.isShowById(UIConstEnum.temp);
    global.lastId = 0;
    for (const id of BATTLE_SCREENS) this.manager.close(id);
    if (isUnseen || global.sysId !== UIConstEnum.MainLineChallenge) return;
    if (lastId !== global.sysId) global.sysId = lastId;
    if (this.#isCovered()) MsgCenter.on(MsgType.close_view_fixed, this.exitBattleView, this);
    else this.#reopenHome();
  }

  /** The home screen waits until the last full screen is closed. */
  exitBattleView(): void {
    if (this.#isCovered()) return;
    MsgCenter.off(MsgType.close_view_fixed, this.exitBattleView, this);
    this.#reopenHome();
  }

  #reopenHome(): void {
    const { sysId } = GlobalCtrl.gInst();
    if (sysId) this.manager.open(sysId);
  }

  #isCovered(): boolean {
    return [LayerType.uiLayer, LayerType.fullLayer].some(
      (type) => this.manager.getViewCtByLayer(this.manager.layers.get(type)) > 0,
    );
  }
}
