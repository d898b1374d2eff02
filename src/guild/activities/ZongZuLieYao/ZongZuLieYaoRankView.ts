/*
 * Lists the members' damage and repeats the player's own entry in a separate row. Opening asks the
 * server for new figures and draws the known ones meanwhile; the rank event then draws them again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

/** The members by their damage, and the player's own place. */
@OrvaneViewReg(UIConstEnum.zongzu_dtLieYaoRank, LayerType.tipsLayer)
export class ZongZuLieYaoRankView extends component<typeof ZongZuLieYao.ZongZuLieYaoRankView>(
  'ZongZuLieYao',
  'ZongZuLieYaoRankView',
) {
  override onConstruct(): void {
    this.com_self.rankCtr.selectedPage = 'own';
  }

  open(): void {
    ZongzuLieYaoCtrl.gInst().CG30111();
    this.#initRankList();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_dtlyRank_update, this.#initRankList, this);
  }

  #initRankList(): void {
    const { heroId = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const hurtList = ZongzuLieYaoVo.gInst().getLieYaoData()?.hurtList ?? [];
    const own = hurtList.findIndex(({ memberId }) => memberId === heroId);
    // Places follow the order of hurtList, which isn't sorted here: index 0 is place 1.
    this.list_rank.show(hurtList, (row, entry, index) => row.setData(index + 1, entry));
    this.com_self.setData(own < 0 ? '未上榜' : own + 1, hurtList[own] ?? { memberId: heroId, hurt: 0 });
  }
}
