/*
 * Builds a small "Sample" package and plays on it with User, to check that the test harness itself
 * taps, scrolls, types and reads as it should. A fresh panel goes on the root view before every
 * test, and its taps array records the clicks that arrived, so a test can tell a touch that landed
 * from one that was refused. The failing cases match fragments of the messages that find and reach
 * throw.
 */
import { beforeEach, expect, test } from 'vitest';
import { UIEvent } from '@/layer/events/UIEvent';
import { input, layout, list, text, use } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { providePackages, UIPackages } from '@/layer/layout/UIPackages';
import { dropRun } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIButton } from '@/layer/widgets/UIButton';
import { RichTextEx } from '@/ui/framework/richtext/RichTextEx';
import { createRichText } from '@/ui/widgets/common/texts';
import { pass } from '../pass';
import { User } from './User';

const Button = layout({
  kind: 'button',
  size: [120, 40],
  children: { title: text({ markup: true, size: [120, 40] }) },
});
const Veil = layout({ size: [720, 200], opaque: true, children: {} });
const Panel = layout({
  size: [720, 1280],
  opaque: true,
  children: {
    okBt: use<UIButton>('Sample/Button', { at: [100, 100], title: '[color=#ff0000]确定[/color]' }),
    hiddenBt: use<UIButton>('Sample/Button', { at: [100, 200], hidden: true }),
    farBt: use<UIButton>('Sample/Button', { at: [900, 200] }),
    nameLb: input({ at: [100, 300], size: [200, 40], maxLength: 4 }),
    rows: list<UIButton>('Sample/Button', { at: [100, 400], size: [120, 200], virtual: true }),
  },
});

/**
 * Paths in the tests start with this class's name, because find compares it with constructor.name;
 * renaming the class breaks them.
 */
class PanelView extends component<typeof Panel>('Sample', 'Panel') {
  readonly taps: string[] = [];

  override onConstruct(): void {
    this.okBt.on(UIEvent.CLICK, () => this.taps.push('ok'));
    this.rows.renderer = (index, row) => {
      row.title = `第${index}行`;
    };
    this.rows.on(UIEvent.CLICK_ITEM, (row: UIButton) => this.taps.push(row.title));
    // A hundred rows of 40 make 4000 units behind a window of 200, so a far row such as 50 isn't
    // built until the list is scrolled to it.
    this.rows.numItems = 100;
  }
}

/**
 * Shared by all tests. It keeps only the finger's last place, which the next press overwrites.
 */
const user = new User();
let panel: PanelView;

beforeEach(async () => {
  dropRun();
  providePackages({ Sample: async () => ({ Button, Veil, Panel }) });
  UIPackages.gInst().attach(PanelView.URL, PanelView);
  UIPackages.gInst().load('Sample', () => {});
  // The package comes from an async function, so loading needs time to finish before an instance
  // is created.
  await pass();
  panel = UIRoot.gInst().view.addChild(PanelView.createInstance());
});

test('taps, scrolls, types and reads by the names that the layout gives', async () => {
  await user.tap('PanelView.okBt');
  await user.tap('PanelView.rows[2]');
  await user.scroll('PanelView.rows', 400);
  await user.tap('PanelView.rows[11]');
  expect(user.get(PanelView).taps).toEqual(['ok', '第2行', '第11行']);
  // After the scroll by 400, row 12 is in view. Moving the finger 100 units must count as a drag,
  // so the number of taps stays at 3.
  await user.drag('PanelView.rows[12]', [0, 100]);
  expect(panel.taps).toHaveLength(3);
  await user.type('PanelView.nameLb', '山海经异兽录');
  expect(user.read('PanelView.nameLb')).toBe('山海经异');
  // The hidden button and the empty title add nothing to the text. The row number is left open,
  // since the drag has moved the list.
  expect(user.read('PanelView')).toMatch(/^确定 山海经异 第\d+行/);
});

test('reads rich texts as well, without their codes', () => {
  const words = createRichText(panel.okBt.node).getComponent(RichTextEx);
  if (words) words.string = '恭喜\\cff0000\\c梅\\0得道';
  expect(user.read('PanelView.okBt')).toBe('确定 恭喜梅得道');
});

test.each([
  ['PanelView.hiddenBt', 'hiddenBt) is hidden'],
  ['PanelView.farBt', 'beside the screen'],
  ['PanelView.cancelBt', 'has no cancelBt, but okBt, hiddenBt'],
  ['PanelView.rows[50]', 'is not built: scroll there first'],
  ['BagView.okBt', 'BagView is not on the screen, which shows'],
])('says why %s cannot be tapped', async (path, reason) => {
  // The look before the press already calls reach, so the promise rejects before a finger goes
  // down.
  await expect(user.tap(path)).rejects.toThrow(reason);
});

test('a row that its list cuts off is out of reach', async () => {
  // A tap aims at the middle of a row, 20 below its top. Scrolling by 30 takes that point out of
  // the window, though the row's last 10 units still show.
  await user.scroll('PanelView.rows', 30);
  await expect(user.tap('PanelView.rows[0]')).rejects.toThrow('(rows) cuts it off');
});

test('says what covers a button, and whether it is disabled', async () => {
  panel.okBt.enabled = false;
  await expect(user.tap('PanelView.okBt')).rejects.toThrow('is disabled');
  panel.okBt.enabled = true;
  // Added after the panel, it lies on top and spans y 0 to 200, which covers the button's middle
  // at (160, 120).
  const veil = UIRoot.gInst().view.addChild(UIPackages.gInst().create('Sample', 'Veil'));
  veil.name = 'veil';
  await expect(user.tap('PanelView.okBt')).rejects.toThrow('(veil) of UIComponent(UIRoot) lies in the way');
  expect(panel.taps).toEqual([]);
});
