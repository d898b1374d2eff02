/*
 * Fixes how the question dialog answers, closes, queues and returns. `ask` opens a question whose
 * three handlers write into `heard`, so a test sees which of them ran and in what order. The later
 * tests put several questions in competition: asked from within an answer, replacing, waiting or
 * interjected. The last ones look at the displayed text and at the view that signals a lost
 * connection.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test } from 'vitest';
import { Handler } from '@/core/utils/Handler';
import { escapeMarkup } from '@/layer/text/markup';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AlertParams } from '../common/dialogs';
import { makeItemListArr } from '../common/itemLists';
import { ViewComAlert } from './ViewComAlert';

const { OK, CANCEL } = ViewComAlert;
const user = new User();
let heard: unknown[];

beforeEach(async () => {
  // A new array is enough, because `note` reads the variable when it is called. This also lets a
  // test start afresh halfway through.
  heard = [];
  await startPopUps();
});

/**
 * A handler called without a value records its word. The check box passes true or false, and `??`
 * lets false through where `||` would replace it.
 */
const note = (word: string) => Handler.create(null, (state) => heard.push(state ?? word));

async function ask(params: Partial<AlertParams> = {}): Promise<void> {
  const callbacks = { onOK: note('ok'), onCancel: note('cancel'), onClose: note('close') };
  // `params` comes last, so a test can replace the text and single handlers.
  ViewComAlert.showByParame({ text: '去吗？', ...callbacks, ...params });
  await user.settle();
}

test('a question with a cost is answered by a tap', async () => {
  // The item with id 4 and count 200 appears in the text as the cost, between the question and the
  // buttons.
  await ask({ contentCtrlIndex: 3, costArr: makeItemListArr([[4, 0, 200]]) });
  expect(user.read('ViewComAlert')).toBe('提示 去吗？ 200 取消 确定');
  await user.tap('ViewComAlert.okBt');
  expect([heard, user.sees('ViewComAlert')]).toEqual([['ok'], false]);
});

// A tap beside the dialog counts as an answer. If only OK is offered, both `onCancel` and `onOK`
// run, in that order, unless the content is the notice with index 4. In none of the cases does
// `onClose` run.
test.each<[string, Partial<AlertParams>, string[]]>([
  ['refuses', {}, ['cancel']],
  ['accepts what can only be accepted', { option: OK }, ['cancel', 'ok']],
  ['dismisses a notice', { option: OK, contentCtrlIndex: 4 }, ['cancel']],
  ['refuses what can only be refused', { option: CANCEL }, ['cancel']],
])('a tap beside the dialog %s', async (_, params, expected) => {
  await ask(params);
  await user.tapBeside();
  expect([heard, user.sees('ViewComAlert')]).toEqual([expected, false]);
});

// Closing without an answer is the case for `onClose`, and neither of the other two handlers runs.
test.each<[string, () => unknown]>([
  ['its frame', () => user.tap('ViewComAlert.baseBg.btnCloseBase')],
  ['others', () => ViewMgr.gInst().closeOtherView()],
])('a dialog closed by %s is not answered', async (_, close) => {
  await ask();
  await close();
  expect(heard).toEqual(['close']);
});

test('an answer may ask the next question, which stays', async () => {
  // The handler opens the next question while the first is still being answered. It records
  // nothing itself, so `heard` is empty until the second question is accepted.
  await ask({ onOK: Handler.create(null, () => void ask({ text: '真的？', onOK: note('yes') })) });
  await user.tap('ViewComAlert.okBt');
  expect([heard, user.read('ViewComAlert.contentLb')]).toEqual([[], '真的？']);
  await user.tap('ViewComAlert.okBt');
  expect([heard, user.sees('ViewComAlert')]).toEqual([['yes'], false]);
});

test('a new question replaces the one that stands, or waits for its turn', async () => {
  await ask();
  // `show` does not displace the question that stands; its own has to wait.
  ViewComAlert.show('先问我？', note('first'));
  expect(user.read('ViewComAlert.contentLb')).toBe('去吗？');
  // Asked through `showByParame`, a question takes over at once, even with an empty text. The
  // replaced one reports nothing, as `heard` holds just the new answer.
  await ask({ text: '', layerType: 1, onOK: note('new') });
  expect(user.read('ViewComAlert.contentLb')).toBe('');
  await user.tap('ViewComAlert.okBt');
  expect(heard).toEqual(['new']);
});

test.each(['okBt', 'baseBg.btnCloseBase'])(
  'after an interjection, left by %s, the question comes back',
  async (way) => {
    await ask();
    // The second interjection replaces the first. One tap therefore leads back to the original
    // question and not to the first interjection.
    for (const text of ['离开？', '真的离开？'])
      await ask({ text, isInterjection: true, onOK: note('leave') });
    await user.tap(`ViewComAlert.${way}`);
    await user.settle();
    expect(user.read('ViewComAlert.contentLb')).toBe('去吗？');
    // Discards what leaving the interjection recorded, which differs between the two ways. What
    // counts is that the original question still has its handlers.
    heard = [];
    await user.tap('ViewComAlert.okBt');
    expect([heard, user.sees('ViewComAlert')]).toEqual([['ok'], false]);
  },
);

// The first tap ticks the box and reports true. The tick outlives the cancelled question, so the
// same tap on the next one reports false.
test('the check box tells its state, and keeps it for the next question', async () => {
  await ask({ isCheck: note('check') });
  await user.tap('ViewComAlert.checkBox');
  await user.tap('ViewComAlert.cancelBt');
  await ask({ isCheck: note('check') });
  await user.tap('ViewComAlert.checkBox');
  expect(heard).toEqual([true, 'cancel', false]);
});

test('goods are shown with what is given for them', async () => {
  await ask({
    itemListData: makeItemListArr([[5, 0, 7]]),
    costArr: makeItemListArr([[4, 0, 20]]),
    content1: '限时',
  });
  // The goods come first, then the additional text, then the cost: 7, 限时, 20.
  expect(user.read('ViewComAlert')).toBe('提示 去吗？ 7 限时 20 取消 确定');
});

test('what a player wrote is no markup', async () => {
  const name = '[size=90]<br/>[/size]';
  await ask({ text: `与[b]${escapeMarkup(name)}[/b]切磋？` });
  // Escaping leaves zero-width spaces in the text, which are removed before comparing. The name
  // must appear letter by letter, while the [b] around it takes effect and is not shown.
  expect(user.read('ViewComAlert.contentLb').replaceAll('\u200b', '')).toBe(`与${name}切磋？`);
});

test('it takes the place of the sign that the connection is lost, which no tap closes', async () => {
  ViewMgr.open(UIConstEnum.reconnect, '网络连接中...');
  // A tap beside closes a question, but this view has to withstand it.
  await user.tapBeside();
  expect(user.read('ReconnectView')).toBe('网络连接中...');
  await ask();
  expect(user.sees('ReconnectView')).toBe(false);
});
