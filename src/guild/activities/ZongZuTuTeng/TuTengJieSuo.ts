/*
 * Shows the totem that has just been unlocked, with its stars and name. The caller passes the
 * kind, while the stars come from the store, so the store should know the totem's new state before
 * this opens.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as pkg from './ZongZuTuTeng.pkg';
import { ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * Handed to the same kind of component that TuTengUpStarSucc gives its own two numbers.
 */
const UNLOCKED = 8;

/** Celebrates a totem that can be raised from now on. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_jiesuo, LayerType.tipsLayer)
export class TuTengJieSuo extends component<typeof pkg.TuTengJieSuo>('ZongZuTuTeng', 'TuTengJieSuo') {
  static readonly uiRes = ['Reward'];

  open(kind: number): void {
    this.comp.setData(UNLOCKED);
    this.grid.setData(kind, ZongZuTuTengCtrl.gInst().totemOf(kind).star);
    this.nameLb.text = `${rowIn(Config.zzttlx_217, kind).mz}已解锁`;
  }
}
