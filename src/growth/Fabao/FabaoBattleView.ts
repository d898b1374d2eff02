/*
 * Shows the player's figure among eight battle places and offers to fill or empty them all at
 * once. The buttons only send requests; the answers reach FabaoCtrl, whose fabao_update_post then
 * redraws the places.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { rankFigure } from '@/player/JinHua/rankFigure';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawPlaces } from './drawPlaces';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';

const SCALE = 2.3;

/** The player among the artefacts that come along into battles. */
export class FabaoBattleView extends component<typeof Fabao.FabaoBattleView>('Fabao', 'FabaoBattleView') {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fabaoBg3');
    // Fills the open places with artefacts that the player has; the other button clears every
    // place.
    this.chuzhanBtn.onClick(() => FabaoCtrl.gInst().CS_10315());
    this.xiexiaBtn.onClick(() => FabaoCtrl.gInst().CS_10317());
  }

  open(): void {
    this.spineComp.setModel({ id: rankFigure(), scaleX: SCALE, scaleY: SCALE });
    this.#draw();
  }

  close(): void {
    // Pairs with setModel in open, which sets the figure anew each time the view opens.
    this.spineComp.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fabao_update_post, this.#draw, this);
  }

  #draw(): void {
    const { item1, item2, item3, item4, item5, item6, item7, item8 } = this;
    drawPlaces([item1, item2, item3, item4, item5, item6, item7, item8]);
  }
}
