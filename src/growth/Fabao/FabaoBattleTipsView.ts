/*
 * Shows the battle places above a sorted list of the activated artefacts. It draws on opening and
 * again at each fabao_update_post, which FabaoCtrl sends after its places have changed.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { drawPlaces } from './drawPlaces';
import type * as Fabao from './Fabao.pkg';
import type { FabaoBattleItem } from './FabaoBattleItem';
import { FabaoCtrl } from './FabaoCtrl';

const PLACES = 8;

/** Chooses the artefacts that come along into battles. */
@OrvaneViewReg(UIConstEnum.fabao_battle_tips, LayerType.tipsLayer)
export class FabaoBattleTipsView extends component<typeof Fabao.FabaoBattleTipsView>(
  'Fabao',
  'FabaoBattleTipsView',
) {
  override onConstruct(): void {
    // The places are made once, before the first draw, which takes them from the list's children.
    this.itemList.numItems = PLACES;
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fabao_update_post, this.#draw, this);
  }

  #draw(): void {
    const places = this.itemList.children as FabaoBattleItem[];
    drawPlaces(places);
    // There is no room for what opens a place; a tap says it.
    for (const { lockLb, lockImg, height } of places) {
      // The place writes its lock text in setData, so this has to come after the drawing. The
      // place keeps its own copy for the tap.
      lockLb.text = '';
      lockImg.y = (height - lockImg.height) / 2;
    }
    // getActiveFabao filters into a new array, so sorting in place leaves the store alone. Quality
    // 3 with no stars comes before quality 2 with five.
    const choices = FabaoCtrl.gInst()
      .getActiveFabao()
      .sort((a, b) => b.cfg.pinzhi - a.cfg.pinzhi || b.star - a.star);
    this.list.show(choices, (row, entry) => row.setData(entry));
    this.emptyTip.visible = choices.length === 0;
  }
}
