/*
 * Fills a dialog with the artefact packs and redraws it after either of two messages, a purchase
 * or fresh info about the draw. The view keeps no state of its own: the list and the counts are
 * read from the store, and taking a pack goes out through the controller. A changed count
 * therefore appears once one of those messages has been announced.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Pack } from '@/tables/Pack';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';
import { FaBaoChouJiangCtrl } from './FaBaoChouJiangCtrl';
import { FaBaoChouJiangVo } from './FaBaoChouJiangVo';

/**
 * The czlx that is worded as a daily limit; any other value is worded as a weekly one.
 */
const DAILY = 1;

/** Packs for who draws artefacts. */
@OrvaneViewReg(UIConstEnum.FaBaoChouJiangLiBao, LayerType.tipsLayer)
export class FaBaoChouJiangLiBaoView extends component<typeof FaBaoChouJiang.FaBaoChouJiangLiBaoView>(
  'FaBaoChouJiang',
  'FaBaoChouJiangLiBaoView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fabaochoujiangGoumai_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.fabaochoujiangInfo_update, this.#draw, this);
  }

  #draw(): void {
    const store = FaBaoChouJiangVo.gInst();
    const bought = (id: number) => store.getLibaoGouMaiNum(id);
    const take = (id: number) => FaBaoChouJiangCtrl.gInst().CS_10355(id);
    showPacks(this.list_reward, store.getFaBaoLibaoArr(), bought, take, { titleOf, sellsAtOnce: true });
  }
}

/**
 * With name A, czlx 1, xgcs 3 and "2" bought the title reads A(每日限购：2/3).
 */
function titleOf({ name, czlx, xgcs }: Pack, bought: string): string {
  return `${name}(${czlx === DAILY ? '每日限购' : '每周限购'}：${bought}/${xgcs})`;
}
