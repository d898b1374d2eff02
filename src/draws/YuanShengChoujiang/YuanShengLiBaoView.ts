/*
 * Lists the packs sold beside the draw, with what has been bought of each. A purchase goes out
 * through the controller and changes nothing here; the row follows when the answer has updated the
 * store and the event arrives.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Pack } from '@/tables/Pack';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import type * as YuanShengChoujiang from './YuanShengChoujiang.pkg';
import { YuanShengChoujiangCtrl } from './YuanShengChoujiangCtrl';
import { YuanShengChoujiangVo } from './YuanShengChoujiangVo';

/** Packs for who draws spirits. */
@OrvaneViewReg(UIConstEnum.YuanShengChoujiangLibao, LayerType.tipsLayer)
export class YuanShengLiBaoView extends component<typeof YuanShengChoujiang.YuanShengLiBaoView>(
  'YuanShengChoujiang',
  'YuanShengLiBaoView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yuanshenbaojianGoumai_update, this.#draw, this);
    // New info can bring other counts or the packs of another period, so the window listens to it
    // besides purchases.
    GameWorld.control.register(on, MsgType.yuanshenbaojianInfo_update, this.#draw, this);
  }

  #draw(): void {
    const store = YuanShengChoujiangVo.gInst();
    const bought = (id: number) => store.getLibaoGouMaiNum(id);
    const take = (id: number) => YuanShengChoujiangCtrl.gInst().CS_10195(id);
    showPacks(this.list_reward, store.getYuanShenLibaoArr(), bought, take, { titleOf, sellsAtOnce: true });
  }
}

/**
 * A pack with czsp set is limited by period and the others by day, as in 炼神珍藏(每期限购：1/2) and
 * 灵火小礼(每日限购：1/1).
 */
function titleOf({ name, czsp, xgcs }: Pack, bought: string): string {
  return `${name}(${czsp ? '每期限购' : '每日限购'}：${bought}/${xgcs})`;
}
