/*
 * Lists the floor rewards, those that can be claimed on top. The state of a row is worked out anew
 * at each draw from two numbers of `DemonTowerCtrl`, the floor reached and the highest one
 * claimed. The list therefore follows both a cleared floor and an answered claim while the window
 * is open.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import { DemonTowerRewardVo, NodeState } from './DemonTowerRewardVo';
import { TOAD } from './toad';

/** All that can be claimed, and the next one, but never fewer. */
const FEWEST = 10;
/**
 * The order on screen, which differs from the numbers of the enum.
 */
const ORDER = [NodeState.Claimable, NodeState.Ahead, NodeState.Claimed];

/** What single floors bring. */
@OrvaneViewReg(UIConstEnum.demon_tower_reward, LayerType.tipsLayer)
export class DemonTowerRewardView extends component<typeof DemonTower.DemonTowerRewardView>(
  'DemonTower',
  'DemonTowerRewardView',
) {
  open(): void {
    this.spineComp.setLiHuiById({ id: TOAD });
    this.#draw();
  }

  /** The tower may go on climbing by itself below. */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.demon_tower, this.#draw, this);
    GameWorld.control.register(on, MsgType.demon_tower_nodeReward, this.#draw, this);
  }

  #draw(): void {
    const nodes = Object.values(Config.jcmb_213).map((row) => DemonTowerRewardVo.create(stateOf(row), row));
    const claimable = nodes.filter(({ statue }) => statue === NodeState.Claimable).length;
    // The sort is stable, so rows of the same state keep the order of the table.
    const sorted = nodes.toSorted((a, b) => ORDER.indexOf(a.statue) - ORDER.indexOf(b.statue));
    // With 3 to claim, ten rows are shown; with 12, thirteen, the last being the next floor ahead
    // if there is one.
    this.list.show(sorted.slice(0, Math.max(FEWEST, claimable + 1)), (row, node) => row.setData(node));
  }
}

/**
 * Claimed is tested first, because a claimed floor is normally reached as well.
 */
function stateOf({ cengshu }: Row<'jcmb_213'>): NodeState {
  const { nodeReceiveId, towerId } = DemonTowerCtrl.gInst();
  if (nodeReceiveId >= cengshu) return NodeState.Claimed;
  return towerId >= cengshu ? NodeState.Claimable : NodeState.Ahead;
}
