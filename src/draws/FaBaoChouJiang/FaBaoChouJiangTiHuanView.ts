/*
 * Shows the artefact wished for above a list of those that may be chosen. Both halves are drawn
 * afresh from the store and the table, on opening and on each fabaochoujiangchoose_update, so the
 * portrait and the mark in the list change together. A choice is not sent from here; the rows get
 * only their artefact and whether it is the wished one.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';
import { FaBaoChouJiangVo } from './FaBaoChouJiangVo';

/** Lets the player wish for an artefact. */
@OrvaneViewReg(UIConstEnum.FaBaoChouJiangTiHuan, LayerType.tipsLayer)
export class FaBaoChouJiangTiHuanView extends component<typeof FaBaoChouJiang.FaBaoChouJiangTiHuanView>(
  'FaBaoChouJiang',
  'FaBaoChouJiangTiHuanView',
) {
  open(): void {
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fabaochoujiangchoose_update, this.#draw, this);
  }

  #draw(): void {
    const wish = FaBaoChouJiangVo.gInst().getxinyuanFabao();
    // The store gives 0 while there is no wish, and the page names must match those of c1 in the
    // layout.
    this.c1.selectedPage = wish ? 'wished' : 'empty';
    if (wish) this.#drawWish(wish);
    // Artefacts whose xinyuan is 0 or absent cannot be wished for and get no row.
    const choices = Object.values(Config.fabao_250).filter(({ xinyuan }) => xinyuan);
    this.list_choose.show(choices, (row, artefact) => row.setData(artefact, artefact.fbid === wish));
  }

  #drawWish(id: number): void {
    const { name, fbzy, pinzhi } = rowIn(Config.fabao_250, id);
    this.spineComp.setLiHui({ id: fbzy });
    this.txt_name.text = name;
    this.com_name.setData(id);
    // A pinzhi of 5 asks for the picture tab5.
    CommonManager.setFabaoIcon(this.img_tab, `tab${pinzhi}`);
  }
}
