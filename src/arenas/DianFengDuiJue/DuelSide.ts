import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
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
  setData({ name, head, headIcon, level, model, fight }: Duellist, score: number): void {
    const id = CommonUtils.getLihuiIdBysettingcfg(model);
    this.figure.setLiHuiById({ id, scaleX: SCALE, scaleY: SCALE });
    this.txt_name.text = name;
    this.txt_power.text = StringUtil.convertNumber(fight);
    this.com_head.setData(head, headIcon, level);
    this.com_dw.setData(score);
  }
}
