/*
 * Checks which changes of an input raise events, and in what order they come against clicks, by
 * typing and tapping as a player would; the log keeps the order across all listeners.
 */
import { beforeEach, expect, test } from 'vitest';
import { UIEvent } from '../events/UIEvent';
import { dropRun } from '../run';
import { UIRoot } from '../stage/UIRoot';
import { TouchInput } from '../touch/TouchInput';
import { UIComponent } from '../tree/UIComponent';
import { UIInput } from './UIInput';

let log: string[];
let input: UIInput;

beforeEach(() => {
  dropRun();
  log = [];
  input = new UIInput();
  input._setUp({ hint: '请输入', maxLength: 3 });
  input.setSize(200, 40);
  UIRoot.gInst().view.addChild(input);
  for (const type of [UIEvent.CHANGED, UIEvent.EDITED])
    input.on(type, () => log.push(`${type} ${input.text}`));
});

function tap(x: number, y: number): void {
  TouchInput.gInst().begin(0, x, y);
  TouchInput.gInst().end(0);
}

test('only what the player types counts, and only that is cut', () => {
  expect(input._plainText).toBe('请输入');
  // Code's own change raises nothing, so this listener doesn't call itself, and the log, whose
  // listener came first, still has the small letter.
  input.on(UIEvent.CHANGED, () => {
    input.text = input.text.toUpperCase();
  });
  input.text = 'abcde';
  input.type('[u]bc');
  expect([input.text, input._plainText]).toEqual(['[U]', '[U]']);
  input.editable = false;
  input.type('x');
  expect(log).toEqual(['changed [u]']);
});

test('editing ends before the click that ends it', () => {
  const button = new UIComponent();
  button.setSize(50, 50);
  button.setPosition(0, 100);
  button.onClick(() => log.push('click'));
  UIRoot.gInst().view.addChild(button);
  tap(10, 10);
  input.type('a');
  tap(20, 20);
  // The touch ends the editing before the button gets its click; the tap at 20, 20 hit the input
  // itself and ended nothing.
  tap(10, 110);
  tap(10, 110);
  expect(log).toEqual(['changed a', 'edited a', 'click', 'click']);
});
