/*
 * Draws one row of the ranking from its place alone. The holder and the reward are looked up in
 * ChongZhiPaiHangVo at each draw, and the card button opens the payer of the latest draw.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { component } from '@/layer/layout/component';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { INK } from '@/ui/look';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ChongZhiPaiHang from './ChongZhiPaiHang.pkg';
import { ChongZhiPaiHangVo, type Payer } from './ChongZhiPaiHangVo';
import { nameOf, openCard } from './payerCard';

/** A place, whoever holds it, and what it brings. */
export class ComChongZhiPaiHangItem1 extends component<typeof ChongZhiPaiHang.ComChongZhiPaiHangItem1>(
  'ChongZhiPaiHang',
  'ComChongZhiPaiHangItem1',
) {
  #payer: Payer | undefined;

  override onConstruct(): void {
    this.cardBtn.onClick(() => openCard(this.#payer));
  }

  setData(place: number): void {
    const ranking = ChongZhiPaiHangVo.gInst();
    const row = ranking.getcfgRankRaward(place);
    this.#payer = ranking.getRankInfoByid(place);
    showPlace(this, place);
    this.c2.selectedPage = this.#payer ? 'taken' : 'free';
    if (this.#payer) this.#drawPayer(this.#payer);
    // A place that no reward row covers reads 0 here and gets an empty reward list.
    this.txt_limitdesc.text = `充值${row?.sbje ?? 0}元可上榜`;
    this.list_reward.show(CommonUtils.makeItemListArr(row?.reward ?? []), (cell, item) => cell.setData(item));
  }

  /** The player learns how much it takes to pass the next one, and nothing of those above. */
  #drawPayer(payer: Payer): void {
    const ranking = ChongZhiPaiHangVo.gInst();
    const own = ranking.getMyRankValue();
    this.txt_name.text = nameOf(payer);
    this.txt_name.color = ranking.isMe(payer.playerInfo?.rid ?? 0) ? ColorUtil.GREEN : INK;
    // With an own place of 5 the amounts show from place 4 downwards, while 1 to 3 read '???'. An
    // own place of 0 hides every amount.
    this.txt_num.text = `充值：${own && payer.rank >= own - 1 ? payer.value : '???'}`;
  }
}
