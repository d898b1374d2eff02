/*
 * Checks the queue behind the announcements: their timing, the limit on those that wait, and the
 * place of the line in windows of several heights.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test } from 'vitest';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { BroadcastTextSkin } from './BroadcastTextSkin';

const CROSSING_SECONDS = 5;
const user = new User();

beforeEach(() => startPopUps());

const announce = (text: string) => ViewMgr.open(UIConstEnum.broadcastText, text);

test('announcements cross the screen one after the other, in five seconds each', async () => {
  announce('短');
  announce('很长很长很长很长很长很长很长很长很长很长很长很长很长很长很长的公告');
  // At 4.9 seconds the first text still runs, at 5.1 the second has begun, and at 10.1 both are
  // through.
  await user.wait(CROSSING_SECONDS - 0.1);
  expect(user.read('BroadcastTextSkin')).toBe('短');
  await user.wait(0.2);
  expect(user.read('BroadcastTextSkin')).toMatch('公告');
  await user.wait(CROSSING_SECONDS);
  expect(user.sees('BroadcastTextSkin')).toBe(false);
});

test('of more than twenty that wait the oldest is dropped; those left go on after a closing', async () => {
  announce('先');
  for (let number = 1; number <= 21; number++) announce(`第${number}条`);
  // 先 left the queue when it began to run, so 21 texts wait and 第1条 is dropped.
  expect(user.read('BroadcastTextSkin')).toBe('先');
  ViewMgr.close(UIConstEnum.broadcastText);
  announce('后');
  // 后 was again the 21st to wait, which dropped 第2条.
  expect(user.read('BroadcastTextSkin')).toBe('第3条');
});

test('the line stays at the top, however high the window has become', () => {
  const tops = [1280, 1500, 1600].map((height) => {
    UIRoot.gInst().resize(720, height);
    announce('公告');
    return user.get(BroadcastTextSkin).btxt.toRoot({ x: 0, y: 0 }).y;
  });
  expect(tops).toEqual([128, 198, 198]);
});
