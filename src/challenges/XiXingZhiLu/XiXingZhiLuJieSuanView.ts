/*
 * Closes a run with three separate drawings from three sources. The progress bar follows the wave
 * the run reported, the nodes follow the player's overall progress, and the reward list shows what
 * was gathered in `XiXingZhiLuVo` during the run. Closing the screen empties that gathering, so it
 * must not be read afterwards.
 */
import { closeResult } from '@/battle/JieSuan/closeResult';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { NODES } from './road';
import { type RunResult, XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** How far a run went, and what it brought. */
@OrvaneViewReg(UIConstEnum.XiXingZhiLuJiesuan)
export class XiXingZhiLuJieSuanView extends component<typeof XiXingZhilu.XiXingZhiLuJieSuanView>(
  'XiXingZhilu',
  'XiXingZhiLuJieSuanView',
) {
  override onConstruct(): void {
    for (const button of [this.btn_sure, this.btn_return]) button.onClick(closeResult);
  }

  open({ curBoshu }: RunResult): void {
    // A result without a wave draws nothing.
    if (!curBoshu) return;
    this.#drawProgress(curBoshu);
    this.#drawNodes();
    this.#drawRewards();
  }

  close(): void {
    // Otherwise these rewards would show again in the next result. `CS20001` clears them too, for
    // runs that never reach this screen.
    XiXingZhiLuVo.gInst().clearJieSuanShouTongRewardInfo();
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { txt_desc, img_dangqianboshu, txt_jindu, txt_passdesc, rewardList0 } = this;
    const { txt_desc1, rewardList1, btn_sure, btn_return } = this;
    return [
      ...[txt_desc, img_dangqianboshu, txt_jindu, txt_passdesc, rewardList0],
      ...[txt_desc1, rewardList1, btn_sure, btn_return],
    ];
  }

  #drawProgress(wave: number): void {
    const { dygk = 0, gk, bs = 0 } = Config.xxzlbs_216[wave] ?? {};
    const waves = XiXingZhiLuVo.gInst().dygkbyBoshu[dygk]?.length ?? 0;
    this.txt_desc.text = `西行之路第${gk}关`;
    this.bar_jindu.max = waves;
    this.bar_jindu.value = bs;
    // Only the first part is coloured: with `bs` 5 in a stage of twelve waves, the title reads
    // 5/12 with 5/ in colour.
    this.txt_jindu.title = `${StringUtil.formatColorString(`${bs}/`, ColorUtil.GREED1)}${waves}`;
  }

  /** Those still ahead; once the stage is cleared, all of them. */
  #drawNodes(): void {
    const road = XiXingZhiLuVo.gInst();
    const last = Config.xxzlbs_216[road.XiXingzhiluInfo.waveId ?? 0];
    const cleared = last?.bs ?? 0;
    // Were the nodes 4, 8 and 12, then 8 cleared waves would leave 12 ahead: the text names 12,
    // and the rewards shown are those of wave 12. With 12 cleared nothing is ahead, and `shown`
    // falls back to all three.
    const ahead = NODES.filter((node) => node > cleared);
    // The three marks take the nodes by position, so the order of `NODES` is the order on screen.
    // A mark counts as reached when its node is not ahead.
    for (const [index, mark] of [this.node0, this.node1, this.node2].entries())
      mark.setData(NODES[index] ?? 0, !ahead.includes(NODES[index] ?? 0));
    this.txt_passdesc.text = ahead.length ? `通过${ahead.join('/')}波可领取` : '已通过本关，可领取节点奖励';
    const shown = ahead.length ? ahead : NODES;
    const rewards = (road.dygkbyBoshu[last?.dygk ?? 0] ?? [])
      .filter((wave) => shown.includes(road.getNumByBoshuId(wave)))
      .flatMap((wave) => Config.xxzlbs_216[wave]?.ex_reward ?? []);
    this.rewardList0.show(CommonUtils.makeItemListArr(rewards), (cell, item) => cell.setData(item));
  }

  #drawRewards(): void {
    // Filled through SC_20014 while the run lasts.
    const gathered = CommonUtils.aggregateByArrElements(XiXingZhiLuVo.gInst().getJieSuanShouTongRewardInfo());
    this.rewardList1.show(CommonUtils.makeItemListArr(gathered), (cell, item) => cell.setData(item));
    this.c1.selectedPage = gathered.length ? 'rewards' : 'none';
  }
}
