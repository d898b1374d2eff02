/*
 * Shows the guild's members ranked by activity, with the player's own row apart from the list.
 * Opening draws what the client already knows and then asks for fresh data; each zongzu_update
 * draws everything again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { PlayerBaseStrut } from '@/protocol/structs';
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
  override onConstruct(): void {
    this.ownRow.own.selectedPage = 'yes';
  }

  open(): void {
    this.#draw();
    guild().CS_30155();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
  }

  #draw(): void {
    const ranks = guild().hyRankData;
    this.list.show(ranks, (row, { key, value }, index) => {
      // The key is a member's id. One without member data gets an empty record, so that setData
      // has something to read.
      row.setData(index + 1, guild().getMemDataById(key)?.info ?? PlayerBaseStrut.create(), value);
    });
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    const { name, icon: head, frame: headIcon, level } = role;
    // Outside the ranking findIndex gives -1, so the own row gets place 0 and 0 points; the first
    // entry gives place 1.
    const own = ranks.findIndex(({ key }) => key === role.heroId);
    this.ownRow.setData(own + 1, { name, head, headIcon, level }, ranks[own]?.value ?? 0);
  }
}
