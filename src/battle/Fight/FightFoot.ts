/*
 * Lets the player change the speed of a battle or skip the rest of it. Both buttons stop at
 * isLedByOther, so a member of a led team gets a tip and changes nothing. A new speed goes to
 * FightCtrl, a skip to the demon war's controller or to the callback. showSpeed just draws the
 * levels handed to it.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { CDController } from '@/ui/framework/helpers/CDController';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { isDemonWar, isLed } from './demonWar';
import type * as Fight from './Fight.pkg';
import { FightCtrl } from './FightCtrl';

const FASTER = 206;
const SKIP_REST_SECONDS = 1;

/** Below the field: how fast the battle goes, and its end before the time. */
export class FightFoot extends component<typeof Fight.FightFoot>('Fight', 'FightFoot') {
  /**
   * Set by FightSkin; as long as it is undefined, a skip outside the demon war does nothing.
   */
  m_passFightCb: (() => void) | undefined;

  override onConstruct(): void {
    this.speedBt.onClick(this.#changeSpeed, this);
    this.skipBt.onClick(this.#skip, this);
    this.com_texiao.setUIEff(FASTER);
  }

  /** It glows as long as there is a higher speed. */
  showSpeed(level: number, highest: number): void {
    this.speedBt.title = `x${level}`;
    this.com_texiao.visible = level < highest;
  }

  #changeSpeed(): void {
    const control = FightCtrl.gInst();
    const { curSpeedIndex: level, maxSpeedIndex: highest } = control;
    if (isLedByOther()) return;
    if (highest < 2) {
      tellNextSpeed();
      return;
    }
    // With a highest level of 3, taps lead from 1 to 2, to 3 and back to 1.
    control.setCurSpeed(level < highest ? level + 1 : 1);
    if (isDemonWar()) GameWorld.control.notify(MsgType.speed_changed);
  }

  #skip(): void {
    // Comes before the check, so a tap that is refused starts the rest as well.
    CDController.startCDOnce(this.skipBt, SKIP_REST_SECONDS);
    if (isLedByOther()) return;
    if (isDemonWar()) findInstance('XianMoZhiZhanCtrl')?.CG31639();
    else this.m_passFightCb?.();
  }
}

/**
 * Shows the tip itself, so callers have only to return.
 */
function isLedByOther(): boolean {
  if (!isLed()) return false;
  ViewMgr.gInst().showTips('只有队长可修改战斗加速和跳过');
  return true;
}

function tellNextSpeed(): void {
  // The second entry of the first condition holds chapter and stage in one number: 3015 reads as
  // chapter 3, stage 15. Without a row both are 0.
  const [, stage = 0] = FuncOpenCtrl.gInst().getCfgById(UIConstEnum.speed2)?.open[0] ?? [];
  ViewMgr.gInst().showTips(`关卡第${Math.floor(stage / 1000)}章第${stage % 1000}关开启2倍速`);
}
