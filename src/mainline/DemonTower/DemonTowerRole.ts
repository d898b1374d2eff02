/*
 * Draws one floor with its guardian and the power advised for it, and asks for the replays of that
 * floor.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as DemonTower from './DemonTower.pkg';

/** A floor and its guardian. */
export class DemonTowerRole extends component<typeof DemonTower.DemonTowerRole>(
  'DemonTower',
  'DemonTowerRole',
) {
  /**
   * Kept for the button, whose handler is set once while the card is given other floors as the
   * player climbs.
   */
  #floor = 0;

  override onConstruct(): void {
    this.replayBtn.onClick(() => GlobalCtrl.gInst().CS_30901(UIConstEnum.demon_tower, this.#floor));
  }

  setData({ id, tjzl, model }: Row<'jcyt_213'>): void {
    this.#floor = id;
    this.levelLb.text = `第${id}层`;
    this.zhanliLb.text = tjzl;
    this.spineComp.setModel({ id: model });
  }
}
