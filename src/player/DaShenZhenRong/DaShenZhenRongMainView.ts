/*
 * Draws the showcase from what `DaShenZhenRongVo` holds: three players with their teams and the
 * first three pets of the vote. Opening fills everything, while a later update redraws the pets
 * alone. The checkbox goes through `muting`, which keeps the choice for the day, and a button
 * leads on to the board with all pets.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';
import { DaShenZhenRongVo } from './DaShenZhenRongVo';
import { isMuted, mute } from './muting';
import { showTopPlayer } from './showTopPlayer';

/** The strongest players with their teams, and the best-liked pets. */
@OrvaneViewReg(UIConstEnum.DaShenZhenRong_Main, LayerType.tipsLayer)
export class DaShenZhenRongMainView extends component<typeof DaShenZhenRong.DaShenZhenRongMainView>(
  'DaShenZhenRong',
  'DaShenZhenRongMainView',
) {
  override onConstruct(): void {
    this.com_checkBox.onClick(this.#mute, this);
    this.btn_rank.onClick(this.#openBoard, this);
  }

  open(): void {
    const players = DaShenZhenRongVo.gInst().getZhanLiTop();
    // With fewer than three players the index runs past the list, and `showTopPlayer` turns the
    // undefined entry into an empty slot.
    [this.com_spine0, this.com_spine1, this.com_spine2].forEach((slot, index) => {
      showTopPlayer(slot, players[index]);
    });
    this.com_checkBox.selected = isMuted();
    this.#drawPets();
  }

  /**
   * The counterpart of `open`, which gives the taken slots their models.
   */
  close(): void {
    for (const slot of [this.com_spine0, this.com_spine1, this.com_spine2]) slot.spineComp.removeModel();
  }

  registerEvent(on: boolean): void {
    // The same call adds and removes the handler, depending on `on`, so method and owner must stay
    // the same for both.
    GameWorld.control.register(on, MsgType.dashenzhenrong_update, this.#drawPets, this);
    ReddotMgr.registerEvent(on, ReddotEnum.DashenZhnRong_Red, this.btn_rank.img_red);
  }

  #drawPets(): void {
    const pets = DaShenZhenRongVo.gInst().getRankData();
    [this.com_yishou_0, this.com_yishou_1, this.com_yishou_2].forEach((slot, index) => {
      // With fewer than three pets on the board, the slots left over are not touched.
      const entry = pets[index];
      if (entry) slot.setData(entry.gid, index + 1);
    });
  }

  #mute(): void {
    mute(this.com_checkBox.selected);
  }

  #openBoard(): void {
    ViewMgr.open(UIConstEnum.DaShenZhenRong_Rank);
  }
}
