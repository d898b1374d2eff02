/*
 * Lists the support tasks that XianMoZhiZhanVo holds. Opening sends CG31637 and draws at once from
 * what is already known, so the list may first show older progress; a registered message then
 * draws it again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showGuardians, showTerm } from './showTerm';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/** What the player can do to support the war. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_zhuli)
export class XianMoZhiZhanZhuliView extends component<typeof XianMoZhiZhan.XianMoZhiZhanZhuliView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanZhuliView',
) {
  open(): void {
    XianMoZhiZhanCtrl.gInst().CG31637();
    showGuardians(this, 'xianMoZhizhanTopBg1');
    showTerm(this);
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // A task can move on while the view is open, so its update redraws the list without another
    // request.
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.xianmozhizhan_ZhuLiBuffList_update, this.#draw, this);
  }

  #draw(): void {
    this.list_zhuli.show(XianMoZhiZhanVo.gInst().getXianMoZhiZhanZhuliArr(), (row, task) =>
      row.setData(task),
    );
  }
}
