/*
 * Describes two states of the popup: as it opens, and on its second tab after a payment.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { MeireShouChongCtrl } from './MeireShouChongCtrl';

const id = UIConstEnum.MeiRe_ShouChong;

export default {
  MeireShouChongView: { id },
  'MeireShouChongView.paid': {
    // With 30 yuan paid, rewards 11 and 12 are reached, and 11 is already claimed.
    prepare: () => MeireShouChongCtrl.gInst().SC_22400({ rechargeNum: 30, getList: [11] }),
    id,
    taps: ['MeireShouChongView.btn_touch1'],
  },
} satisfies Samples;
