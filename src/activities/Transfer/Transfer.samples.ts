/*
 * Feeds the controller made-up messages, so that both pages can be drawn without a server.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_24000, SC_24002 } from './Transfer.messages';
import { TransferCtrl } from './TransferCtrl';

function move(): void {
  TransferCtrl.gInst().SC_24000(SC_24000.create({ day: 1 }));
  TransferCtrl.gInst().SC_24000(SC_24000.create({ day: 3, rewardList: [1, 2] }));
  // Here the row of 6 yuan is claimed, and those of 30 and 68 are ready.
  TransferCtrl.gInst().SC_24002(SC_24002.create({ recharge: 68, rewardList: [1] }));
}

export default {
  TransferLoginView: { prepare: move, id: UIConstEnum.transfer_login },
  TransferRechargeView: { prepare: move, id: UIConstEnum.transfer_recharge },
} satisfies Samples;
