/*
 * Draws a form with the pets that assist it and lets the player choose one for a place. The
 * selection lies in FaxiangCtrl, where the arrows change it before they redraw. The places come
 * from a table and can be fewer than the seven figures of the layout. A click on an open place
 * leads to a dialog, whose answer is sent as a request; the faxian_zhu message then draws the
 * result.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ComSelect } from '@/ui/widgets/dialogs/ComSelect';
import { Constant } from './constants';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { placesOf } from './places';
import { drawForm, neighbourOf, shownForm } from './shownForms';

const THREE = 3;

const store = () => FaxiangCtrl.gInst();

/** Pets that assist a law form stand round it. */
export class FaxiangZhuView extends component<typeof Faxiang.FaxiangZhuView>('Faxiang', 'FaxiangZhuView') {
  override onConstruct(): void {
    this.detailBtn.onClick(() => store().CS_10423(store().selectFxId));
    this.leftBtn.onClick(() => this.#step(-1));
    this.rightBtn.onClick(() => this.#step(1));
    this.#roles.forEach((role, index) => {
      role.onClick(() => {
        // Relies on the state that setData gave the figure at the last draw, so the check and the
        // picture cannot differ.
        if (role.c1.selectedPage === 'locked') ViewMgr.gInst().showTips('未解锁');
        else choosePet(index + 1);
      });
    });
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_zhu, this.#draw, this);
  }

  get #roles() {
    return [this.role1, this.role2, this.role3, this.role4, this.role5, this.role6, this.role7];
  }

  #draw(): void {
    const entry = shownForm();
    if (!entry) return;
    const { cfg, jie } = entry;
    const places = placesOf(cfg.id);
    // With the last awakening reached, seven places change to the look for all open. A form with
    // three places has one look only.
    const isAwake = jie >= store().getMaxJuexing(cfg.id);
    if (places.length === THREE) this.c1.selectedPage = 'three';
    else this.c1.selectedPage = isAwake ? 'allOpen' : 'seven';
    drawForm(this, entry);
    this.#roles.forEach((role, index) => {
      const place = places[index];
      // Figures beyond the places of this form are hidden, as another form may have shown them
      // before.
      role.visible = !!place;
      if (place) role.setData(entry, place, index + 1);
    });
  }

  #step(by: 1 | -1): void {
    const next = neighbourOf(store().selectFxId, by);
    if (!next) return;
    // Stored first, because the draw reads the form from the store.
    store().selectFxId = next.cfg.id;
    this.#draw();
    store().updateTablist();
  }
}

/** Who assists this form elsewhere is not offered. */
function choosePet(pos: number): void {
  // Kept for the answer, so the request names the form for which the dialog was opened.
  const id = store().selectFxId;
  const needed = CommonUtils.getConstNum(Constant.PetStar);
  const own = shownForm()?.lawFromHelpInfo.find((place) => place.pos === pos)?.guid;
  const assisting = store().getHadZhuArr(id);
  // The pet in this place is offered in any case, even if it is among those assisting or has too
  // few stars. Others need the stars and must be free.
  const isOffered = (pet: YiShouVo) => pet.id === own || (pet.star >= needed && !assisting.includes(pet.id));
  const pets = [...YiShouCtrl.gInst().yiShouData.values()].filter(isOffered);
  // The mark stands on the present pet, or on the first one if the place is empty, where -1 is
  // raised to 0. With no pets at all it stays -1.
  ComSelect.showByParame({
    title: '选择异兽',
    contentLb: `异兽达到${needed}星才能助战`,
    itemArr: pets,
    indexGou: pets.length
      ? Math.max(
          0,
          pets.findIndex((pet) => pet.id === own),
        )
      : -1,
    onOK: Handler.create(null, (index: number) => {
      // The index counts in the same array that the dialog got. An index without a pet sends
      // nothing.
      const pet = pets[index];
      if (pet) store().CS_10411(id, pet.id, pos);
    }),
  });
}
