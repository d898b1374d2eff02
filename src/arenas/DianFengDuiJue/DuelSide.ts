import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';

/** What a side of the duel shows. */
export interface Duellist {
  readonly name: string;
  readonly head: number;
  readonly headIcon: number;
  readonly level: number;
  readonly model: number;
  readonly fight: number;
}

const SCALE = 0.6;

/** One of both, before the match. */
export class DuelSide extends component<typeof DianFengDuiJue.DuelSide>('DianFengDuiJue', 'DuelSide') {
  /** With the tier that a score of the peak duel has reached. */
  setData(player: Duellist, score: number): void {
    this.#show(player);
    this.com_dw.setData(score);
  }

  /** With one of the three worlds of the weekly ladder, and the score there. */
  setWorld(player: Duellist, world: number, score: number): void {
    this.#show(player);
    this.ladder.selectedPage = 'worlds';
    CommonManager.setWDPipeiTopIcon(this.worldImg, world);
    this.scoreLb.title = `积分：${score}`;
  }

  #show({ name, head, headIcon, level, model, fight }: Duellist): void {
    const id = CommonUtils.getLihuiIdBysettingcfg(model);
    this.figure.setLiHuiById({ id, scaleX: SCALE, scaleY: SCALE });
    this.txt_name.text = name;
    this.txt_power.text = StringUtil.convertNumber(fight);
    this.com_head.setData(head, headIcon, level);
  }
}
