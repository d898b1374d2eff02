import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { type NodeStates, StageRewards } from './RoadProgress';
import { NODES } from './road';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** What the nodes of a stage bring, and when. */
export class ComXiXingZhiLuyulan1 extends component<typeof XiXingZhilu.ComXiXingZhiLuyulan1>(
  'XiXingZhilu',
  'ComXiXingZhiLuyulan1',
) {
  setData(stage: number, { stage: state, nodes, ready }: NodeStates): void {
    const rewards = CommonUtils.makeItemListArr(XiXingZhiLuVo.gInst().getBoshuRewardFromeGuankaId(stage));
    this.state.selectedIndex = state;
    this.txt_guankaId.text = `第${Config.xxzl_216[stage]?.gk}关`;
    this.list_itemReward.show(rewards, (cell, item, index) => cell.setData(item, nodes[index]));
    this.txt_lingquNum.text = state === StageRewards.Taken ? '' : distanceTo(stage, state);
    this.img_touch.onClick(() => XiXingZhiLuCtrl.gInst().CS20003([...ready]));
  }
}

/** How many waves the next node of the player's stage is away, or how many stages a later one. */
function distanceTo(stage: number, state: StageRewards): string {
  const road = XiXingZhiLuVo.gInst();
  const own = road.getGuankaIdByBoshuIdForMe();
  if (stage === own) {
    const cleared = road.getNumByBoshuId(road.XiXingzhiluInfo.waveId ?? 0);
    const next = NODES.find((node) => node > cleared);
    return next ? `${next - cleared}波后可领取` : '';
  }
  return state === StageRewards.Ahead ? `${placeOf(stage) - placeOf(own)}关后可领取` : '';
}

/** Along the whole road, from 1 on; 0 before it. */
function placeOf(stage: number): number {
  return Object.keys(Config.xxzl_216).indexOf(String(stage)) + 1;
}
