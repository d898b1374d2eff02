import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as pkg from './ZongZuTuTeng.pkg';
import { jadesInBag } from './ZongZuTuTengCtrl';

interface Opening {
  readonly type: number;
  readonly bsType: number;
  /** The jade in the slot. */
  readonly cfg?: Row<'zzttby_217'>;
}

/** Chooses a jade for a slot. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_baoyu_equip, LayerType.tipsLayer)
export class TuTengByEquipView extends component<typeof pkg.TuTengByEquipView>(
  'ZongZuTuTeng',
  'TuTengByEquipView',
) {
  #opening!: Opening;

  open(opening: Opening): void {
    this.#opening = opening;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_tuteng_update, this.refresh, this);
  }

  refresh(): void {
    const { type, bsType, cfg } = this.#opening;
    const others = jadesInBag(bsType).sort((a, b) => a.level - b.level);
    const jades = cfg ? [cfg, ...others] : others;
    this.list.show(jades, (row, jade, index) => row.setData(type, jade, cfg !== undefined && index === 0));
    this.emptyTip.visible = !jades.length;
  }
}
