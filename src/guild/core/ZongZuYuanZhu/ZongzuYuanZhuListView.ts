/*
 * Lists the requests of guild members that the player can still help with, together with the
 * number of helps he has left. Everything is read anew from ZongzuYuanZhuVo on opening and on both
 * update messages, so the view keeps no copy that could grow stale.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { helpsLeft } from './helpsLeft';
import type * as ZongZuYuanZhu from './ZongZuYuanZhu.pkg';
import { ZongzuYuanZhuVo } from './ZongzuYuanZhuVo';

/** Who of the guild asks for aid. */
@OrvaneViewReg(UIConstEnum.ZongzuYuanzhuList, LayerType.tipsLayer)
export class ZongzuYuanZhuListView extends component<typeof ZongZuYuanZhu.ZongzuYuanZhuListView>(
  'ZongZuYuanZhu',
  'ZongzuYuanZhuListView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_Yuanzhu_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.zongzu_Yuanzhu_OherPlayerupdate, this.#draw, this);
  }

  #draw(): void {
    const aid = ZongzuYuanZhuVo.gInst();
    // The map can still hold people who have left the guild, so membership is checked at each
    // drawing. The player's own request is told apart by identity, which works because own returns
    // the very object stored in the map.
    const requests = [...aid.yuanzuMap.values()].filter((request) => {
      const isMember = ZongZuBaseCtrl.gInst().getMemDataById(request.memberId);
      return isMember && request !== aid.own && request.count < aid.needed;
    });
    this.countLb.text = helpsLeft();
    this.list.show(requests, (row, request) => row.setData(request));
    this.emptyTip.visible = !requests.length;
  }
}
