import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import type * as ZongZuHuoYue from './ZongZuHuoYue.pkg';

const guild = () => ZongZuBaseCtrl.gInst();

/** All members by their activity. */
@OrvaneViewReg(UIConstEnum.zongzu_huoyue_rank, LayerType.tipsLayer)
export class ZongZuHuoYueRank extends component<typeof ZongZuHuoYue.ZongZuHuoYueRank>(
  'ZongZuHuoYue',
  'ZongZuHuoYueRank',
) {
  open(): void {
    this.#draw();
    guild().CS_30155();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const ranks = guild().hyRankData;
    const role = RoleCtrl.gInst().getRoleInfo();
    const own = ranks.findIndex(({ key }) => key === role?.heroId);
    this.list.show(ranks, (row, entry, index) => row.setData(entry, index));
    this.rankLb.text = own < 0 ? '未上榜' : own + 1;
    this.numLb.text = ranks[own]?.value ?? 0;
    this.nameLb.text = role?.name;
    this.head.setData(role?.icon ?? 0, role?.frame ?? 0, role?.level);
  }
}
