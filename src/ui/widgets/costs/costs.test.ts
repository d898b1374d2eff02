/*
 * Checks what cost labels write and how the steppers react to taps, typing and unusual bounds. The
 * amount a player holds is replaced by a spy on `RoleCtrl`, so the labels can be compared with
 * exact texts. Steppers are mostly added to the root view, because the simulated user finds them
 * there by path; tests that just set values do without.
 */
import { User } from '@test/harness/User';
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test, vi } from 'vitest';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { UIRoot } from '@/layer/stage/UIRoot';
import { STONES } from '@/tables/GoodsList';
import { CostLb } from './CostLb';
import { CostLb1 } from './CostLb1';
import { NumComp } from './NumComp';
import { NumComp1 } from './NumComp1';
import { NumComp3 } from './NumComp3';

const user = new User();

beforeEach(() => startWidgets());

// In a format, {0} is what is held, coloured by whether it suffices, and {1} what is needed.
// Holding 3 of 5 takes the colour for too little, 5 of 5 the one for enough. Large amounts are
// shortened, as 450000 to 45万.
test.each([
  [CostLb, 3, 5, undefined, '[color=#ED6871]3[/color]/5'],
  [CostLb, 5, 5, '', '[color=#b8d970]5[/color]/5'],
  [CostLb, 450000, 100000, undefined, '[color=#b8d970]45万[/color]/10万'],
  [CostLb, 3, 5, '需要{1}', '需要5'],
  [CostLb1, 3, 5, undefined, '[color=#d86362]3[/color]/5'],
])('%o: holding %i of %i', (Label, held, needed, format, text) => {
  // Must precede `setData`, which is when the label first writes the amount.
  vi.spyOn(RoleCtrl.gInst(), 'getMoneyNum').mockReturnValue(held);
  const label = Label.createInstance<CostLb | CostLb1>();
  label.setData(ItemVo.create(STONES, needed), format);
  expect(label.title).toBe(text);
});

// Nothing calls the first label again after the amount changes from 3 to 8; it has to notice by
// itself during the short wait. The second was given a text by `showCount`, and that text must not
// be overwritten.
test('a price on the screen follows what the player has, another text stays', async () => {
  const held = vi.spyOn(RoleCtrl.gInst(), 'getMoneyNum').mockReturnValue(3);
  const price = UIRoot.gInst().view.addChild(CostLb.createInstance<CostLb>());
  const other = UIRoot.gInst().view.addChild(CostLb.createInstance<CostLb>());
  for (const label of [price, other]) label.setData(ItemVo.create(STONES, 5));
  other.showCount('5');
  held.mockReturnValue(8);
  await user.wait(0.1);
  expect([price.title, other.title]).toEqual(['[color=#b8d970]8[/color]/5', '5']);
});

// With a step of 1 and a maximum of 12, the number 5 becomes 6, 4 or 12.
test.each([
  ['btnAdd', 6],
  ['btnSub', 4],
  ['btnMax', 12],
])('a tap on %s steps from 5', async (button, value) => {
  const stepper = UIRoot.gInst().view.addChild(NumComp.createInstance());
  const changed = vi.fn();
  stepper.onShow({ maxValue: 12, value: 5 });
  // Attached after `onShow`, so the events raised while the stepper starts are not counted.
  stepper.on(UIEvent.CHANGED, changed);
  await user.tap(`NumComp.${button}`);
  expect([stepper.value, stepper.input.text, stepper.slider.value]).toEqual([value, String(value), value]);
  expect(changed).toHaveBeenCalledOnce();
  // `setValue` raises no event, so the count stays at 1. The number 1 also differs from all
  // results above, which shows that the tap after `onHide` did nothing.
  stepper.setValue(1);
  stepper.onHide();
  await user.tap(`NumComp.${button}`);
  expect([stepper.value, changed.mock.calls.length]).toEqual([1, 1]);
});

// Both jumps overshoot: 5 + 10 = 15 is held at 12, and 5 - 10 = -5 at the default minimum 1.
test.each([
  ['btnMax', 12],
  ['btnMin', 1],
])('a tap on %s steps by ten, within the bounds', async (button, value) => {
  const stepper = UIRoot.gInst().view.addChild(NumComp3.createInstance());
  stepper.setData({ maxValue: 12, value: 5 });
  await user.tap(`NumComp3.${button}`);
  expect(stepper.value).toBe(value);
});

// "99" is held at the maximum. "7只" is no number, counts as 0 and is lifted to 1. "07" would be 7
// for the first stepper, but the one with steps of ten accepts no leading zero.
test.each([
  ['NumComp', '7.9', 7],
  ['NumComp', '7只', 1],
  ['NumComp', '99', 12],
  ['NumComp3', '7', 7],
  ['NumComp3', '07', 1],
])('%s reads a typed "%s" as %i', async (name, typed, value) => {
  const stepper = name === 'NumComp' ? NumComp.createInstance() : NumComp3.createInstance();
  UIRoot.gInst().view.addChild(stepper);
  const options = { maxValue: 12, value: 5 };
  if (stepper instanceof NumComp) stepper.onShow(options);
  else stepper.setData(options);
  await user.type(`${name}.input`, typed);
  // The text is checked too, since the input must show the corrected number and not what was
  // typed.
  expect([stepper.value, stepper.input.text]).toEqual([value, String(value)]);
});

test('with nothing to choose from, the slider stands at 1 and no button answers', () => {
  const stepper = NumComp.createInstance();
  // The first showing leaves bounds of 20 to 30 and the value 25 behind, so the second proves that
  // none of them survive.
  stepper.onShow({ minValue: 20, maxValue: 30, value: 25 });
  stepper.onShow({ maxValue: 0 });
  const { btnAdd, btnSub, btnMax, input } = stepper;
  expect([stepper.value, stepper.slider.max]).toEqual([1, 1]);
  expect([btnAdd.enabled, btnSub.enabled, btnMax.enabled, input.editable]).not.toContain(true);
});

test('a maximum below the minimum is taken by the plain stepper alone', () => {
  const [slider, plain] = [NumComp.createInstance(), NumComp1.createInstance()];
  for (const stepper of [slider, plain]) {
    stepper.onShow({ minValue: 1, maxValue: 10, value: 5 });
    // The bounds would be 1 and 0. `NumComp` ignores such a pair and keeps 5, while `NumComp1`
    // takes it and ends at 0.
    stepper.maxValue = 0;
  }
  expect([slider.value, plain.value]).toEqual([5, 0]);
});
