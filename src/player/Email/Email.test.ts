/*
 * Plays through the mailbox from both sides: most tests tap through the views of a started game,
 * and one looks at the messages of a bare zone. Some use the mails the zone gives a player, others
 * send the client messages of their own to reach states the zone would not produce at once. Each
 * test gets a fresh game, and `settle` lets messages arrive before anything is checked.
 */
import { type Game, startGame } from '@test/harness/Game';
import { startZone } from '@zone/startZone';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY, HOUR } from '@/core/time/duration';
import type { Values } from '@/protocol/MessageType';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Attachment, type MailStrut, SC_304, SC_308, SC_310 } from './Email.messages';
import { sendMail } from './Email.zone';
import { EmailCtrl } from './EmailCtrl';
import { EmailView } from './EmailView';
import { TERM } from './term';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Only the client gets these mails; the mailbox in the zone stays as it is.
 */
async function fillMailbox(...mailList: readonly Values<MailStrut>[]): Promise<void> {
  game.player.send(SC_304, { result: 1, mailList });
  await game.settle();
}

const isLit = () => ReddotMgr.getValue(UIConstEnum.email) > 0;

test('a mail is read, what is attached is taken, and the mail is deleted', async () => {
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  await game.open(UIConstEnum.email);
  await game.tap('EmailView.list[0]');
  expect(game.read('EmailContentView')).toContain('山门已开');
  await game.tap('EmailContentView.drawBt');
  // The welcome letter has 200 jade attached, the amount by which the balance must grow.
  expect(game.read('ViewReward')).toContain('200');
  expect(jade()).toBe(before + 200);
  // Closes the reward, behind which the same button now offers to delete the mail.
  await game.tapBeside();
  expect(game.read('EmailContentView.drawBt')).toBe('删 除');

  const { emailDic } = EmailCtrl.gInst();
  const count = emailDic.size;
  await game.tap('EmailContentView.drawBt');
  expect([game.sees('EmailContentView'), emailDic.size]).toEqual([false, count - 1]);
});

test('a newcomer has no letters from before he came', () => {
  // A bare zone has been given no former letters, so the welcome is all there is, written at the
  // very time of the zone.
  const zone = startZone();
  const mails = TestClient.withRole(zone, '梅').latest(SC_304)?.mailList;
  expect(mails?.map(({ title, time }) => [title, time])).toEqual([['欢迎来到山海仙境', zone.time]]);
});

test('a double tap takes what is attached, and does not delete the mail', async () => {
  await fillMailbox({ mailId: 99, reward: Attachment.Waiting });
  await game.open(UIConstEnum.email_content, EmailCtrl.gInst().emailDic.get(99));
  // Not awaited yet, so that the answer is sent while the taps are under way. The answer turns the
  // button into one that deletes, which the second tap must not set off.
  const taps = game.doubleTap('EmailContentView.drawBt');
  game.player.send(SC_308, { result: 1, mailId: 99 });
  await taps;
  expect(game.read('EmailContentView.drawBt')).toBe('删 除');
});

test('all is taken and deleted with two taps; then there is nothing more to do', async () => {
  await game.open(UIConstEnum.email);
  await game.tap('EmailView.drawBt');
  await game.tapBeside();
  await game.tap('EmailView.delBt');
  const rows = game.get(EmailView).list;
  expect(game.read(rows)).not.toContain('欢迎');
  await game.tap('EmailView.drawBt');
  expect(game.read('FloatTipsView')).toBe('无可领取邮件');
  // Taking all marks as read only the mails that had something attached. The others are still
  // unread, survive the deletion and keep the dot lit until they are read below.
  expect(isLit()).toBe(true);

  EmailCtrl.gInst().CG305([...EmailCtrl.gInst().emailDic.keys()]);
  await game.settle();
  expect(isLit()).toBe(false);
  await game.tap('EmailView.delBt');
  expect([rows.numItems, game.get(EmailView).emptyTip.visible]).toEqual([0, true]);
});

test('mails that are opened in quick succession are all read', async () => {
  const store = EmailCtrl.gInst();
  const [first = 0, second = 0, third = 0] = store.emailDic.keys();
  // The first id comes twice: the repeat must not keep the second mail from being read, and the
  // third, never asked for, stays unread.
  for (const id of [first, first, second]) store.CG305([id]);
  await game.settle();
  expect([first, second, third].map((id) => store.emailDic.get(id)?.data.read)).toEqual([1, 1, 0]);
});

test('what can be taken comes first, then what is unread, each the latest first', async () => {
  const { None, Waiting, Taken } = Attachment;
  const mails = [
    [1, 1, None],
    [2, 0, None],
    [3, 1, Taken],
    [4, 1, Waiting],
    [5, 0, Waiting],
    [6, 0, Waiting],
  ] as const;
  await fillMailbox(
    ...mails.map(([id, read, reward]) => ({ mailId: id, title: `${id}`, time: id, read, reward })),
  );
  await game.open(UIConstEnum.email);
  const rows = game.get(EmailView).list.children as readonly EmailView['list']['children'][number][];
  // Titles are the ids, so the first character of a row tells its mail. 6, 5 and 4 can be taken,
  // and it doesn't matter that 4 is read; 2 is unread; 3 and 1 are done with. Within each group
  // the later time leads.
  expect(rows.map((row) => game.read(row).slice(0, 1)).join('')).toBe('654231');
  // Only 3 and 1, read and with nothing left to take, are grey.
  expect(rows.map(({ greyed }) => greyed)).toEqual([false, false, false, false, true, true]);
});

// After 14 days one day is left, after 14 days and 23 hours one hour, so the term is 15 days.
// Beyond it the time left stops at zero and does not turn negative.
test.each([
  ['14 days ago', 14 * DAY, '01天00时后过期'],
  ['nearly 15 days ago', 14 * DAY + 23 * HOUR, '01时00分后过期'],
  ['16 days ago', 16 * DAY, '00分00秒后过期'],
])('a mail sent %s', async (_, age, left) => {
  await fillMailbox({ mailId: 1, time: game.zone.time - age });
  await game.open(UIConstEnum.email_content, EmailCtrl.gInst().emailDic.get(1));
  expect(game.read('EmailContentView.timeLb0')).toBe(left);
});

test('a mail is gone when its time is over', async () => {
  const count = EmailCtrl.gInst().emailDic.size;
  sendMail(game.player, { title: '花灯', content: '' });
  await game.settle();
  expect(EmailCtrl.gInst().emailDic.size).toBe(count + 1);
  const ids = [...EmailCtrl.gInst().emailDic.keys()];
  // A full term on, even the mail just sent has reached its limit, and the zone drops it with a
  // beat, for which the wait leaves time.
  game.zone.calendar.time += TERM;
  await game.wait(3);
  expect(ids.filter((id) => EmailCtrl.gInst().emailDic.has(id))).toEqual([]);
});

test('a long mail scrolls, and its button stays within reach', async () => {
  // Nothing is attached, so the button deletes at once. If sixty lines pushed it out of reach, the
  // tap would miss and the window would stay open.
  await fillMailbox({ mailId: 1, content: '山门已开\n'.repeat(60) });
  await game.open(UIConstEnum.email_content, EmailCtrl.gInst().emailDic.get(1));
  await game.tap('EmailContentView.drawBt');
  expect(game.sees('EmailContentView')).toBe(false);
});

// The same "3_10" is split into parameters with a template and stays as it is without one.
test.each([
  [{ mailConfigId: 1, content: '3_10' }, '本周你在万妖斗法上位列第 3 名，胜出 10 场。天庭备下薄礼，请查收。'],
  [{ mailConfigId: 2, content: '1122' }, '你寻宝时落下了玉净瓶，土地公已替你收好，随信奉还。'],
  [{ content: '3_10' }, '3_10'],
])('%j says its words', async (record, words) => {
  await fillMailbox({ mailId: 1, ...record });
  expect(EmailCtrl.gInst().emailDic.get(1)?.content).toBe(words);
});

// The messages are sent by hand, as the zone has no answer 4 of its own.
test.each([
  ['邮件不存在', SC_308, 2],
  ['装备背包格子不足', SC_308, 4],
  ['附件已领取', SC_310, 6],
])('says %s when nothing could be taken', async (fault, message, result) => {
  game.player.send(message, { result });
  await game.settle();
  expect(game.read('FloatTipsView')).toContain(fault);
});

test('a mailbox that could not be read is empty', async () => {
  // Any mails from before must go too: a result other than 1 leaves no mail and no dot.
  game.player.send(SC_304, { result: 0 });
  await game.settle();
  expect([EmailCtrl.gInst().emailDic.size, isLit()]).toEqual([0, false]);
});
