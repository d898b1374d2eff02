/*
 * Shows the teams that have finished the tower, with the first team's heroes set out on a podium.
 * Opening sends a request and at once draws what XianMoZhiZhanVo already holds; when the update
 * event comes, the same draw runs again with the new list. The view keeps no list of its own, so
 * drawing twice is harmless.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showTerm } from './showTerm';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/** The teams that have reached the top of the tower. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_dengding)
export class XianMoZhiZhanDengDingView extends component<typeof XianMoZhiZhan.XianMoZhiZhanDengDingView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanDengDingView',
) {
  open(): void {
    CommonManager.setActivityBgUrl(this.img_topBg, 'xianMoZhizhanTopBg1');
    XianMoZhiZhanCtrl.gInst().CG31619();
    showTerm(this);
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianmozhizhan_DengDing_update, this.#draw, this);
  }

  #draw(): void {
    const teams = XianMoZhiZhanVo.gInst().getdengDingTeamList();
    this.c1.selectedPage = teams.length ? 'teams' : 'none';
    this.list_dengding.show(teams, (row, team) => row.setData(team));
    // Members 0, 1 and 2 of the first team go to the middle, left and right. A team of two thus
    // leaves the right figure hidden, and an empty list hides all three.
    for (const [index, hero] of [this.middle, this.left, this.right].entries()) {
      const player = teams[0]?.teamMembers[index]?.baseStruct;
      hero.visible = Boolean(player);
      if (player) hero.setSetting({ id: player.model });
    }
  }
}
