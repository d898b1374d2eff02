/*
 * Checks the layout of coded texts by itself first, then the component in a scene with real
 * touches. The layout tests use letters as wide as their size, 20, in a view of 100, which makes
 * rows and positions easy to count.
 */
import { beforeEach, expect, test } from 'vitest';
import { UIEvent } from '@/layer/events/UIEvent';
import { dropRun } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import { FontWidths } from '@/layer/text/FontWidths';
import { escapeMarkup } from '@/layer/text/markup';
import { TouchInput } from '@/layer/touch/TouchInput';
import { SceneNode } from '@/layer/tree/SceneNode';
import { UIComponent } from '@/layer/tree/UIComponent';
import { RichTextEx } from './RichTextEx';
import { RichTextLayout } from './RichTextLayout';
import { DEFAULT_STYLE } from './RichTextStyle';

const STYLE = { ...DEFAULT_STYLE, fontSize: 20, rowDis: 10 };

/** Rows of 30 that take five letters. */
function layOut(text: string, nodeHeight = 30): RichTextLayout {
  const layout = new RichTextLayout(STYLE, 100, nodeHeight);
  layout.add(text);
  return layout;
}

/**
 * With a node height of 30 a page holds exactly one row, so pages can be read as rows.
 */
function rowsOf(text: string): string[] {
  return layOut(text).pages.map((page) => page.letters.map((letter) => letter.text).join(''));
}

beforeEach(() => {
  dropRun();
  FontWidths.provide({});
});

// Codes that don't fit their pattern stay as letters and take room like them. `\t` takes one
// letter's width and wraps as well: after four letters and a tab the row is full at 100, so the
// second tab opens the next one.
test.each([
  ['一二三四五六', ['一二三四五', '六']],
  ['一\\n二\n三', ['一', '二', '三']],
  ['一二三\\t四\\t五', ['一二三四', '五']],
  ['\\c12345\\c', ['\\c123', '45\\c']],
  ['\\s2000\\s', ['\\s200', '0\\s']],
  ['一\\', ['一\\']],
  ['一\\p1\\p二', ['一', '', '二']],
  [escapeMarkup('\\n一'), ['\\\u200bn一']],
])('breaks %s into rows', (text, rows) => {
  expect(rowsOf(text)).toEqual(rows);
});

test('codes hold until the reset', () => {
  const [page] = layOut('一\\cf00\\c\\b\\s10\\s二\\0三').pages;
  expect(page?.letters.map(({ color, cut, size, x }) => [color, cut, size, x])).toEqual([
    [0xffffff, 'text', 20, 0],
    [0xff0000, 'bold', 10, 20],
    [0xffffff, 'text', 20, 30],
  ]);
});

test('a page holds the rows that its node has room for', () => {
  const { pages, viewHeight } = layOut('一\n二\n三', 70);
  expect([pages.length, viewHeight]).toEqual([2, 60]);
  // A base lies at the row's bottom less 0.15 of the size and half the row distance: 30 - 3 - 5 =
  // 22, then 60 - 8 = 52.
  expect(pages[0]?.letters.map((letter) => letter.y)).toEqual([22, 52]);
});

test('a tap on any part of a link that wraps gives its target, and a drag over it nothing', () => {
  const node = new SceneNode();
  const text = node.addComponent(RichTextEx);
  const targets: string[] = [];
  node.events.on(UIEvent.LINK, (target) => targets.push(target));
  const row = UIRoot.gInst().view.addChild(new UIComponent());
  row.setSize(200, 200);
  row.draggable = true;
  row.node.addChild(node);
  node.y = -100;
  node.box = { width: 100, height: 30, anchorX: 0, anchorY: 1 };
  Object.assign(text, { fontSize: 20, string: '一二三\\u\\k7\\k四五六\\0七' });
  expect(text.height).toBe(60);
  // The link covers x 60 to 100 in the row at y 100 to 130, and x 0 to 20 in the row below. So the
  // second and third taps hit, and the others land on plain letters.
  for (const [x, y] of [
    [10, 110],
    [70, 110],
    [10, 140],
    [30, 140],
  ]) {
    TouchInput.gInst().begin(0, x ?? 0, y ?? 0);
    TouchInput.gInst().end(0);
  }
  expect(targets).toEqual(['7', '7']);
  TouchInput.gInst().begin(0, 10, 140);
  TouchInput.gInst().move(0, 10, 160);
  TouchInput.gInst().end(0);
  expect(targets).toHaveLength(2);
  node.destroy();
  expect(text._segments).toEqual([]);
});
