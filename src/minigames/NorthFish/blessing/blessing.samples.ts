/*
 * Prepares the blessing views for samples by handing NorthFishCtrl a made-up server message, once
 * with four rewards drawn and once with all six ordinary ones.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_23800 } from '../NorthFish.messages';
import { grow } from '../NorthFish.samples';
import { NorthFishCtrl } from '../NorthFishCtrl';

const { NorthFish_cifu, NorthFish_TianGuanCifu } = UIConstEnum;

/** So many of the rewards are drawn. */
function bless(count: number): void {
  grow(2, 3600);
  const rewardList = [1001, 1002, 1003, 1004, 1005, 1006].slice(0, count);
  // A recharge of 128 reaches the targets 30 and 98 but not 328, so the list shows differing
  // states.
  const bought = { recharge: 128, blessList: [1001], hasDrawNum: 1 };
  NorthFishCtrl.gInst().SC_23800(SC_23800.create({ qs: 1, rewardList, ...bought }));
}

export default {
  NorthFishCiFuView: { prepare: () => bless(4), id: NorthFish_cifu },
  'NorthFishCiFuView.grand': { prepare: () => bless(6), id: NorthFish_cifu },
  NorthFishTianGuanCifuView: { prepare: () => bless(4), id: NorthFish_TianGuanCifu },
} satisfies Samples;
