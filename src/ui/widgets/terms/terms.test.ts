/*
 * Checks the wrapping, the listener and the scrolling of superLable, and the explanation that a
 * tap on one of its links opens. Each test gets a new label on the stage and a table with one row,
 * id 1.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { TouchEffect } from '@/core/start/TouchEffect';
import { UIRoot } from '@/layer/stage/UIRoot';
import { SuperRichText } from './SuperRichText';
import { superLable } from './superLable';

const user = new User();
let label: superLable;

beforeEach(async () => {
  await startPopUps({ skillclj_625: [{ id: 1, wb: '挡住伤害' }] });
  label = UIRoot.gInst().view.addChild(superLable.createInstance());
  label.y = 600;
});

test('terms stay whole, and each new text is told once', () => {
  const changed = vi.fn();
  label.onTitleChange(changed);
  // The second text equals the first, so the setter must return before it reaches the listener.
  for (const text of ['先【护盾】后【灼烧】', '先【护盾】后【灼烧】']) label.title = text;
  expect(changed.mock.calls).toEqual([['先<nobr>【护盾】</nobr>后<nobr>【灼烧】</nobr>']]);
});

test('only a text that is longer than its label scrolls', () => {
  const scrolls = [1, 40].map((times) => {
    // 5 characters the first time, 200 the second, in the same label.
    label.title = '一段描述。'.repeat(times);
    return label.page.scroll.touchable;
  });
  expect(scrolls).toEqual([false, true]);
});

async function tapTerm(id: number): Promise<void> {
  GlobalCtrl.gInst().regNetLit();
  new TouchEffect().start();
  label.title = `挡住伤害的[url=${id}]【护盾】[/url]`;
  await user.follow(label.contentLb, String(id));
}

test('an explanation that has no room above its text begins at the top of the screen', async () => {
  label.y = 100;
  await tapTerm(1);
  // The layout anchors the explanation at its bottom, so its top corner is converted instead of
  // reading y.
  expect(user.get(SuperRichText).toRoot({ x: 0, y: 0 }).y).toBe(0);
});

test.each([
  [1, '挡住伤害'],
  [2, '没有这个id=>2'],
])('a tap on term %i explains it above the text, until the next tap', async (id, text) => {
  await tapTerm(id);
  // Id 2 has no row, which gives the fallback text with the id.
  expect(user.read('SuperRichText')).toBe(text);
  const { x, y } = user.get(SuperRichText);
  expect([x, y]).toEqual([360, 500]);
  await user.tapBeside();
  expect(user.sees('SuperRichText')).toBe(false);
});
