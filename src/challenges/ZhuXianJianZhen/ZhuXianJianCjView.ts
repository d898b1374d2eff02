/*
 * Lists every achievement of the table with its state. The states are worked out anew from the
 * store on opening and whenever zhuxian_cj arrives, so a row holds no state that must be kept up
 * to date.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { NodeState } from '@/mainline/DemonTower/DemonTowerRewardVo';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { Achievement } from './ZhuXianJianCjItem';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/** What clearing the formation again and again brings. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_cj, LayerType.tipsLayer)
export class ZhuXianJianCjView extends component<typeof ZhuXianJianZhen.ZhuXianJianCjView>(
  'ZhuXianJianZhen',
  'ZhuXianJianCjView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuxian_cj, this.#draw, this);
  }

  /** Those first that can be claimed. */
  #draw(): void {
    const { passRewards, passCont } = ZhuXianJianZhenCtrl.gInst();
    const rows = Object.values(Config.zxcj_219).map((cfg): Achievement => {
      // Reaching the number is enough: 5 clears open a row that asks for 5, while 4 leave it
      // ahead.
      const open = passCont >= cfg.tgcs ? NodeState.Claimable : NodeState.Ahead;
      // A claimed id wins over the count, which would otherwise still call the row claimable.
      return { cfg, statue: passRewards.includes(cfg.id) ? NodeState.Claimed : open };
    });
    // Depends on the numbers of NodeState, highest first. The sort is stable, so rows of equal
    // state keep the order of the table.
    const sorted = rows.toSorted((a, b) => b.statue - a.statue);
    this.list.show(sorted, (row, achievement) => row.setData(achievement));
  }
}
