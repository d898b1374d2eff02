/*
 * Checks how ChangePowerView counts frame by frame, which arrow and difference it shows, when it
 * goes away, and that it does not stop taps.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '../help/RuleView';
import { ChangePowerView } from './ChangePowerView';

const FRAME = 1 / 60;
const user = new User();

// The steps are a fiftieth of the change, rounded up: 1 for 49 and 20 for 1000. The first frame
// still shows the former power.
test.each<[number, number, 'upImg' | 'downImg', string, string[]]>([
  [1000, 1049, 'upImg', '+49', ['1000', '1001', '1002']],
  [10000, 9000, 'downImg', '-1000', ['10000', '9980', '9960']],
])('power counts from %i to %i', async (last_power, cur_power, arrow, difference, first) => {
  await startPopUps();
  ViewMgr.open(UIConstEnum.change_power, { cur_power, last_power });
  const counted: string[] = [];
  for (let frame = 0; frame < 3; frame++) {
    await user.wait(FRAME);
    counted.push(user.read('ChangePowerView.powerLb'));
  }
  expect(counted).toEqual(first);
  expect(user.read('ChangePowerView.addLb')).toBe(difference);
  expect(user.get(ChangePowerView)[arrow].visible).toBe(true);
  // About 50 frames of counting end within this second; the fade of 0.6 seconds ends during the
  // next wait.
  await user.wait(1);
  expect(user.read('ChangePowerView.powerLb')).toBe(String(cur_power));
  await user.wait(0.6);
  expect(user.sees('ChangePowerView')).toBe(false);
});

test('taps reach what lies below', async () => {
  await startPopUps();
  RuleView.showRule(1);
  ViewMgr.open(UIConstEnum.change_power, { cur_power: 9, last_power: 1 });
  // The tap is meant for the rule below and must leave the counter open.
  await user.tap('RuleView');
  expect(user.sees('ChangePowerView')).toBe(true);
});
