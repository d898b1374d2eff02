import { type Game, openLogin, startGame } from '@test/harness/Game';
import { startZone } from '@zone/startZone';
import { beforeEach, expect, test } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { SC_196 } from './Guide.messages';
import { GuideCtrl } from './GuideCtrl';

const [PHOENIX, TIGER] = [404_080, 304_060];
/** What a newcomer taps where the tutorial leaves him alone, the foremost first. */
const WAYS_ON = [
  'ComChalRewardView.btn_sure',
  'FightSkin.foot.skipBt',
  'BuzhenView.btn_challenge',
  'MainLineChalView.btn_challenge',
];
const POP_UPS = ['LevelUpView', 'MainLineGuajiRewardView', 'MainLineChapterPromptView'];
const PATIENCE = 300;

let game: Game;
beforeEach(async () => {
  game = await openLogin('newcomer');
  game.zone = startZone(() => Clock.gInst().now);
  await game.enter();
});

const tutorial = () => GuideCtrl.gInst();
const goOn = () => game.tap('GuideView.clickBg');

/** Follows the tutorial, and fights on between its lessons. */
async function playUntil(step: number): Promise<void> {
  for (let time = 0; tutorial().step < step; time++) {
    if (time > PATIENCE) throw new Error(`The tutorial stays at ${tutorial().step}`);
    await game.wait(1);
    if (game.sees('GuideView')) await goOn();
    else if (POP_UPS.some((name) => game.sees(name))) await game.tapBeside();
    else await tapAnyOf(WAYS_ON);
  }
}

/** Those of covered screens, and those that still pop in, can't be tapped. */
async function tapAnyOf(ways: readonly string[]): Promise<void> {
  for (const way of ways) {
    const isTapped = await game.tap(way).then(
      () => true,
      () => false,
    );
    if (isTapped) return;
  }
}

test('a newcomer is led through his first chapter and both lessons in hatching', async () => {
  await playUntil(19_001);
  expect(game.player.role).toMatchObject({ guanqia: 1010, militaryRank: 2 });
  for (const kind of [PHOENIX, TIGER]) expect(tutorial().getYishouData(kind)).toBeDefined();
  await game.wait(1);
  expect([game.sees('GuideView'), tutorial().isQiangzhi]).toEqual([false, false]);
});

test.each([
  ['in the middle of a lesson', 11_005, 11_003],
  ['before his first hatch', 13_003, 13_001],
  ['when all lessons have been given', 99_999, 99_999],
])('who left %s goes on where it makes sense', async (_, left, resumed) => {
  leadTo(game.player, 1003);
  tutorial().CS_195(left);
  await game.settle();
  await game.reload();
  await game.enter();
  expect([tutorial().step, game.sees('GuideView')]).toEqual([resumed, resumed < 99_999]);
});

test('two quick taps lead one step on', async () => {
  await game.doubleTap('GuideView.clickBg');
  expect(tutorial().step).toBe(10_002);
});

test('who lacks a pet that the tutorial counts on goes back to where it is given', async () => {
  await playUntil(13_004);
  const phoenix = tutorial().getYishouData(PHOENIX);
  YiShouCtrl.gInst().yiShouData.delete(phoenix?.id ?? 0);
  tutorial().step = 13_007;
  tutorial().updateGuide();
  await game.settle();
  expect(tutorial().step).toBe(13_001);
});

test('nobody is guided under an account of testers, nor who has grown without lessons', async () => {
  game = await openLogin('@tester');
  game.zone = startZone(() => Clock.gInst().now);
  await game.enter();
  expect(game.sees('GuideView')).toBe(false);
  game = await startGame();
  game.player.setLevel(2);
  game.player.send(SC_196, { guilds: [] });
  await game.settle();
  expect(tutorial().isFinish()).toBe(true);
});
