/*
 * Lists the jades that can go into one slot of a totem: the worn one first, then those of the same
 * kind in the bag. open draws from what the caller passes. Later updates of the totems call
 * refresh, which reads the slot anew from the store and draws again, so the jade passed at opening
 * counts for the first drawing alone.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as pkg from './ZongZuTuTeng.pkg';
import { jadesInBag, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * The totem is `type` and the kind of jade is `bsType`. An empty slot opens the chooser without
 * cfg.
 */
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
    this.#draw(opening.cfg);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_tuteng_update, this.refresh, this);
  }

  /** A late answer may have changed what lies in the slot. */
  refresh(): void {
    const { type, bsType } = this.#opening;
    const { totemJadeList } = ZongZuTuTengCtrl.gInst().totemOf(type);
    const slot = totemJadeList.find(({ ceilType }) => ceilType === bsType);
    // An empty slot looks up 0 and is expected to find no row, which #draw takes as nothing worn.
    this.#draw(Config.zzttby_217[slot?.cfgId ?? 0]);
  }

  #draw(worn: Row<'zzttby_217'> | undefined): void {
    const { type, bsType } = this.#opening;
    // The weakest come first: with a worn jade of level 5 and levels 3 and 1 in the bag, the list
    // reads 5, 1, 3.
    const others = jadesInBag(bsType).sort((a, b) => a.level - b.level);
    const jades = worn ? [worn, ...others] : others;
    // The test for a worn jade is needed as well as the index; without it the first bag jade would
    // be drawn as worn when the slot is empty.
    this.list.show(jades, (row, jade, index) => row.setData(type, jade, worn !== undefined && index === 0));
    this.emptyTip.visible = !jades.length;
  }
}
