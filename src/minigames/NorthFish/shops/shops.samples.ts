/*
 * Prepares the three shop views with made-up replies, handed straight to the controller. Two of
 * the views have a second sample for after the purchase.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_23804, SC_23806, SC_23808 } from '../NorthFish.messages';
import { grow } from '../NorthFish.samples';
import { NorthFishCtrl } from '../NorthFishCtrl';

const { NorthFish_duihuan, NorthFish_shouchong, north_fish_weekCard } = UIConstEnum;
const fish = () => NorthFishCtrl.gInst();

function exchange(): void {
  grow(2, 3600);
  // Both offers belong to layer 2: the first, with 4 of 20 taken, is still open, and the third,
  // with 5 of 5, is sold out.
  const exchangeList = [
    { key: 1007, value: 4 },
    { key: 1009, value: 5 },
  ];
  fish().SC_23806(SC_23806.create({ qs: 1, stage: 2, exchangeList }));
}

/**
 * Returns a function, so the reply is made when the sample is prepared. Once bought, day 1 is
 * claimed and day 2 is ready.
 */
const recharge = (buy: number) => () =>
  fish().SC_23804(SC_23804.create({ qs: 1, buy, actDay: 2, rewardList: buy ? [1] : [] }));

const card = (buy: number) => () => {
  const buyList = buy ? [1001] : [];
  fish().SC_23808(SC_23808.create({ qs: 1, buy, actDay: 2, freeList: [1001], buyList, buyReward: buy }));
};

export default {
  NorthFishDuiHuanView: { prepare: exchange, id: NorthFish_duihuan },
  NorthFishFristRechargeView: { prepare: recharge(0), id: NorthFish_shouchong },
  'NorthFishFristRechargeView.bought': { prepare: recharge(1), id: NorthFish_shouchong },
  NorthFishWeekCardView: { prepare: card(0), id: north_fish_weekCard },
  'NorthFishWeekCardView.bought': { prepare: card(1), id: north_fish_weekCard },
} satisfies Samples;
