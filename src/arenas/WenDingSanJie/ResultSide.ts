import { component } from '@/layer/layout/component';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type * as WenDingSanJie from './WenDingSanJie.pkg';

/** What a battle says of one of both. */
export interface Outcome {
  readonly headImg: number;
  readonly headFrame: number;
  readonly name: string;
  /** The score afterwards, and its change. */
  readonly coin: number;
  readonly addCoin: number;
  /** The place afterwards, below 0 for none, and its change. */
  readonly rank: number;
  readonly addRank: number | string;
  /** In percent. */
  readonly winRate: number;
}

const GAIN = ColorUtil.GREEN1;
const LOSS = ColorUtil.RED1;

/** What a battle of the ladder has done to one of both. */
export class ResultSide extends component<typeof WenDingSanJie.ResultSide>('WenDingSanJie', 'ResultSide') {
  setData(
    { headImg, headFrame, name, coin, addCoin, addRank, winRate }: Outcome,
    place: string | number,
  ): void {
    const hasFallen = addCoin < 0;
    const change = hasFallen ? `(${addCoin})` : `(+${addCoin})`;
    this.c1.selectedPage = hasFallen ? 'fallen' : 'risen';
    this.head.setData(headImg, headFrame);
    this.nameLb.text = name;
    this.scoreLb.text = `积分：${coin}${HtmlUtil.color(change, GAIN)}`;
    this.rankLb.text = `排名：${place}(${HtmlUtil.color(`${addRank})`, hasFallen ? LOSS : GAIN)}`;
    this.rateLb.title = `胜率：${winRate}%`;
  }
}
