/*
 * Shows one stage of the hunt with its progress and reward, counting defeated bosses in the shared
 * hunt state, and sends the claim when the button is tapped.
 */
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';
import { type StageReward, ZongzuLieYaoVo } from './ZongzuLieYaoVo';

/** What a stage brings, and how many of its bosses are defeated. */
export class ComZongZuLieYao3 extends component<typeof ZongZuLieYao.ComZongZuLieYao3>(
  'ZongZuLieYao',
  'ComZongZuLieYao3',
) {
  setData({ cfg: { jd, reward }, state }: StageReward): void {
    const hunt = ZongzuLieYaoVo.gInst();
    const bosses = hunt.getStageByConfigByType(jd);
    const defeated = bosses.filter(({ id }) => hunt.getBossIsDie(id)).length;
    this.c1.selectedIndex = state;
    // The bosses of a stage share its name, so the first one's will do.
    this.txt_jdm.text = bosses[0]?.jdm;
    Object.assign(this.bar_jindu, { max: bosses.length, value: defeated });
    this.countLb.text = `${defeated}/${bosses.length}`;
    // Before the hunt is told its stage counts as 0, so stages from 1 on show as not open.
    this.aheadLb.text = jd > (hunt.getLieYaoData()?.stage ?? 0) ? '未开启' : '猎妖中';
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.btn_lingqu.checkNotice = state === PrizeState.Ready;
    this.btn_lingqu.onClick(() => ZongzuLieYaoCtrl.gInst().CG30105(jd));
  }
}
