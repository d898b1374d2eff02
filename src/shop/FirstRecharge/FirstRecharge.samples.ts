/*
 * Prepares two states of the window: untouched, and with the first tier bought and its three days
 * claimed, fed to the controller as a message. Nothing is left to claim then, so the second one
 * opens on the second tier.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_21500 } from './FirstRecharge.messages';
import { FirstRechargeCtrl } from './FirstRechargeCtrl';

const id = UIConstEnum.first_charge;

function buy(...rechargeIds: number[]): void {
  FirstRechargeCtrl.gInst().SC_21500(SC_21500.create({ actId: id, getList: [1, 2, 3], rechargeIds }));
}

export default {
  FirstRechargeView: { id },
  'FirstRechargeView.tier': { prepare: () => buy(111), id, sweep: 'decides' },
} satisfies Samples;
