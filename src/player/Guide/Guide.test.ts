/*
 * Plays the tutorial as a newcomer would, against a zone that runs on the game's own clock. Most
 * tests set a step and a cleared stage, or play up to a step with playUntil, then disturb the game
 * and check the step and the screens seen. playUntil repeats goOn, which checks where the finger
 * points before it taps, and turns to pop-ups and other buttons while the guide is away. Steps
 * rise from lesson to lesson, so that progress can be told by comparing their numbers.
 */
import { find } from '@test/harness/find';
import { type Game, openLogin, startGame } from '@test/harness/Game';
import { startZone } from '@zone/startZone';
import { beforeEach, expect, test, vi } from 'vitest';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { fightType } from '@/core/server/fightType';
import { HatchPayment } from '@/draws/FuHua/FuHua.messages';
import { FuHuaCardView } from '@/draws/FuHua/FuHuaCardView';
import { fuhuaCtrl } from '@/draws/FuHua/fuhuaCtrl';
import { IncubationType } from '@/draws/FuHua/IncubationType';
import type { Pair } from '@/layer/layout';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Clock } from '@/layer/time/Clock';
import { hitTest, pathFrom } from '@/layer/touch/hitTest';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { BaiChouCtrl } from '@/mainline/BaiChou/BaiChouCtrl';
import { ModelwarView } from '@/mainline/Modelwar/ModelwarView';
import { MainLineGuajiCtrl } from '@/mainline/ZhuxianGuaji/MainLineGuajiCtrl';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { openComAlert } from '@/ui/widgets/common/dialogs';
import { makeItemVo } from '@/ui/widgets/common/itemLists';
import { SC_210 } from '../Bag/Bag.messages';
import { fingerPlace } from './fingerTargets';
import { SC_196 } from './Guide.messages';
import { GuideCtrl } from './GuideCtrl';

/**
 * Kinds of pets, compared with their base_id and not with the keys under which the player's pets
 * are kept.
 */
const [PHOENIX, TIGER, HORSE] = [404_080, 304_060, 403_020];
const SPIRIT_EGG = 1301;
/** What a newcomer taps where the tutorial leaves him alone, the foremost first. */
const WAYS_ON = [
  'FuHuaCardView.BlackBg',
  'ComChalRewardView.btn_next',
  'ComChalRewardView.btn_sure',
  'FightSkin.foot.skipBt',
  'BuzhenView.btn_challenge',
  'MainLineChalView.btn_challenge',
];
/**
 * Closed by a tap beside them, unlike the screens of WAYS_ON, which need a certain button.
 */
const POP_UPS = ['LevelUpView', 'MainLineGuajiRewardView', 'MainLineChapterPromptView', 'FirstRechargeView'];
/**
 * Rounds of playUntil, each at least a second of game time, before a tutorial that stands still
 * counts as a failure.
 */
const PATIENCE = 300;
/** Until idling has brought something. */
const EARNING = 120;
/**
 * What a cut line gets to be restored before a test goes on.
 */
const SECONDS_TO_RETURN = 10;
const HAND = 40;
/** Steps that only put a pop-up away. */
const CLOSING = [13_004, 17_005, 18_004, 18_008, 24_005];
/** What the pictures of a screen take on a slow line, and seconds for some of its steps. */
const [SLOWLY_MS, SLOW_LESSON] = [3000, 25];
/** Until all ten beasts have turned, or the best one is greeted. */
const REVEALED = 5;

let game: Game;
// The zone is replaced between login and entering, so that the player enters the new one, and
// client and server read the same clock.
beforeEach(async () => {
  game = await openLogin('newcomer');
  game.zone = startZone(() => Clock.gInst().now);
  await game.enter();
});

/**
 * Asked for anew at each use, because tests reload the game and start others in between.
 */
const tutorial = () => GuideCtrl.gInst();

/** Taps as soon as the finger points, which nothing may hide. */
async function goOn(): Promise<void> {
  // Read before the tap, which moves the tutorial on; all checks below speak of this step.
  const { step } = tutorial();
  const row = Config.xszy_231[step];
  // Indexed by text_type: 1 gives the paper, 2 the slip. 0 gives an empty name, and the check for
  // hidden targets is then left out.
  const words = ['', 'GuideView.paper', 'GuideView.slip'][row?.text_type ?? 0];
  const place = fingerPlace(step);
  if (row?.finger) expect(place, `what ${step} is about`).toBeTruthy();
  // The words are drawn by the guide itself, so a target beneath them would be pointed at but not
  // seen.
  if (place && words) expect(lies(place, find(words)), `${step} under its words`).toBe(false);
  // Where a tap only puts a pop-up away, a button under the hand would promise something else.
  if (place && CLOSING.includes(step)) expect(buttonAt(place), `what ${step} seems to press`).toBeUndefined();
  await game.tap('GuideView.clickBg');
}

/** Under the guide and its hand, which lies below the tip of the finger. */
function buttonAt([x, y]: Pair): UIObject | undefined {
  // The guide lies over what it points at and would be hit first. It is touchable again before the
  // result is looked at, or the next tap on it would fail.
  const guide = find('GuideView');
  guide.touchable = false;
  // A finger that points at a height of 600 is tested at 640.
  const hit = hitTest({ x, y: y + HAND });
  guide.touchable = true;
  return pathFrom(hit).find((object) => object instanceof UIButton);
}

/**
 * Takes the corner in root coordinates but the object's own size, so it counts on an object that
 * isn't scaled. Points on the border are outside: with a corner at 8, 940 and a size of 704 by
 * 160, a point at 360, 1000 lies within and one at 360, 940 doesn't.
 */
function lies([x, y]: Pair, object: UIObject): boolean {
  const { x: left, y: top } = object.toRoot({ x: 0, y: 0 });
  return x > left && x < left + object.width && y > top && y < top + object.height;
}

/** Follows the tutorial, and fights on between its lessons. */
async function playUntil(step: number): Promise<void> {
  let power = 0;
  // Stops at the given step or any later one, as a single tap may lead past several that are over.
  for (let time = 0; tutorial().step < step; time++) {
    if (time > PATIENCE) throw new Error(`The tutorial stays at ${tutorial().step}`);
    // Whatever a lesson makes the player do, his strength may not drop from one round to the next.
    expect(game.player.role.totalStrendth, `after ${tutorial().step}`).toBeGreaterThanOrEqual(power);
    power = game.player.role.totalStrendth;
    await game.wait(1);
    // The guide comes first, even over a pop-up, since its own tap may be what puts the pop-up
    // away. Other buttons are tried only when neither is there.
    if (game.sees('GuideView')) await goOn();
    else if (POP_UPS.some((name) => game.sees(name))) await game.tapBeside();
    else await tapAnyOf(WAYS_ON);
  }
}

/** Those of covered screens, and those that still pop in, can't be tapped. */
async function tapAnyOf(ways: readonly string[]): Promise<void> {
  for (const way of ways) {
    // A tap that can't be made rejects; turned into false, it lets the next way have its turn. If
    // none can be tapped, nothing happens and the caller tries again later.
    const isTapped = await game.tap(way).then(
      () => true,
      () => false,
    );
    if (isTapped) return;
  }
}

// Both cases must reach the same steps, so no lesson may depend on SC_210 arriving.
test.each([
  ['names every gain', () => {}],
  ['names none', () => game.withhold(SC_210)],
])(
  'where the server %s a newcomer is led through his first chapter and both lessons in hatching',
  async (_, prepare) => {
    prepare();
    await playUntil(15_002);
    // Chapter 1, stage 5, by the rule chapter × 1000 + stage.
    expect(game.player.role.guanqia).toBe(1005);
    await playUntil(19_002);
    expect(game.player.role).toMatchObject({ guanqia: 1010, militaryRank: 2 });
    for (const kind of [PHOENIX, TIGER]) expect(tutorial().getYishouData(kind)).toBeDefined();
    await game.wait(1);
    expect([game.sees('GuideView'), tutorial().isQiangzhi]).toEqual([false, false]);
  },
);

test('a hasty newcomer sees all ten beasts', async () => {
  await playUntil(18_009);
  const reveal = game.get(FuHuaCardView);
  // Taps without waiting between them. The screen has to outlast this haste until all have turned
  // and no single beast is shown large.
  while (!reveal.isTurned || game.sees('FuHuaCardLiHuiView')) {
    expect(game.sees('FuHuaCardView')).toBe(true);
    await tapAnyOf(['GuideView.clickBg', 'FuHuaCardView.BlackBg']);
  }
  await playUntil(18_010);
  expect(game.sees('FuHuaCardView')).toBe(false);
});

// Each row holds the cleared stage, the first step of the lesson it allows, and the screen that
// must be open in the end.
test.each([
  [2002, 20_001, UIConstEnum.tiandibang],
  [2004, 21_001, UIConstEnum.demon_tower],
  [2006, 22_001, UIConstEnum.youli_detail],
  [2007, 23_001, UIConstEnum.daily_trial],
  [2008, 24_001, UIConstEnum.MainLineChallenge],
  [2010, 25_001, UIConstEnum.zongzu_join_list],
])('who has cleared stage %i is led to what it opens', async (stage, lesson, screen) => {
  tutorial().step = lesson;
  leadTo(game.player, stage);
  await game.settle();
  tutorial().updateGuide();
  // Waits a second before each look, so that the guide may be away briefly between two steps; the
  // lesson counts as over once it is gone after such a second.
  for (await game.wait(1); game.sees('GuideView'); await game.wait(1)) await goOn();
  expect(tutorial().step).toBeGreaterThan(lesson + 1);
  expect(ViewMgr.gInst().isShowById(screen)).toBe(true);
});

// Two pop-ups come at once here: the first tap of the guide puts away the new level, the next one
// the reward, and neither may vanish unseen.
test('who rises by quick idling sees what it has brought, too', async () => {
  tutorial().step = 24_001;
  leadTo(game.player, 2008);
  await game.settle();
  tutorial().updateGuide();
  for (await game.wait(1); !game.sees('LevelUpView'); await game.wait(1)) await goOn();
  await goOn();
  await game.wait(1);
  expect([game.sees('LevelUpView'), game.sees('MainLineGuajiRewardView')]).toEqual([false, true]);
  await goOn();
  expect([game.sees('MainLineGuajiRewardView'), game.sees('GuideView')]).toEqual([false, false]);
});

test('nobody hurries ahead of a lesson whose stage is not cleared yet', () => {
  tutorial().step = 12_001;
  tutorial().updateGuide();
  expect(tutorial().step).toBe(12_001);
});

test('who is a stage ahead still learns to collect what his pets have found', async () => {
  await playUntil(14_003);
  await game.wait(EARNING);
  // Stage 1006 may already allow later lessons, yet the unfinished step 14_003 has to come first.
  leadTo(game.player, 1006);
  await game.settle();
  tutorial().updateGuide();
  expect([tutorial().step, game.sees('GuideView')]).toEqual([14_003, true]);
  await goOn();
  await game.wait(1);
  expect([game.sees('MainLineGuajiRewardView'), game.sees('GuideView')]).toEqual([true, false]);
  while (POP_UPS.some((name) => game.sees(name))) await game.tapBeside();
  await game.wait(1);
  expect([tutorial().step, game.sees('GuideView')]).toEqual([15_001, true]);
});

test('who comes before his pets have found anything is led on all the same', async () => {
  // No time for idling is given here, so collecting brings only the notice that there is nothing
  // to collect, and the lesson must not wait for a reward.
  tutorial().step = 14_001;
  leadTo(game.player, 1004);
  await game.settle();
  tutorial().updateGuide();
  await playUntil(15_001);
  expect(game.read('FloatTipsView')).toContain('当前暂无奖励可领取');
});

test('a lesson waits for the answer to a question, and until its target can be touched', async () => {
  await playUntil(11_003);
  await game.wait(1);
  const { step } = tutorial();
  const interruptions: [screen: string, leave: () => Promise<void>][] = [
    ['ViewComAlert', () => game.tap('ViewComAlert.cancelBt')],
    ['ItemTips', () => game.tapBeside()],
  ];
  openComAlert({ text: '是否确认退出游戏？' });
  ViewMgr.open(UIConstEnum.itemTips, makeItemVo(5, 0, 1));
  await game.settle();
  // Reversed, because the item tips were opened last and have to be closed first. The guide must
  // stay away until both are gone.
  for (const [screen, leave] of interruptions.reverse()) {
    expect([game.sees(screen), game.sees('GuideView')]).toEqual([true, false]);
    await leave();
  }
  await game.wait(1);
  expect([game.sees('GuideView'), tutorial().step]).toEqual([true, step]);
});

test.each([13_003, 18_007])('who never hears what he has hatched at %i is led on', async (step) => {
  await playUntil(step);
  await game.wait(1);
  // Keeps hold of the present line, as it has to be cut after the tap.
  const { line } = game;
  // Deaf before the tap: the request still goes out, but its answer never reaches the client.
  if (line) line.onmessage = null;
  await goOn();
  line?.cut();
  await game.wait(SECONDS_TO_RETURN);
  // 13_008 and 18_012 both lie behind the steps that isFuHuaGuide counts as hatching.
  await playUntil(step + 5);
});

test.each([
  ['sees what he has hatched', () => {}],
  [
    'opens the page anew meanwhile',
    async () => {
      await game.reload();
      await game.enter();
    },
  ],
])('who has eggs for many draws and %s hatches ten of them', async (_, deed) => {
  await playUntil(18_007);
  game.player.grant([[1, SPIRIT_EGG, 30]]);
  await game.wait(1);
  await goOn();
  await deed();
  await playUntil(18_012);
  // The 30 granted are left over, so only the ten he had before are spent. A second draw of ten,
  // for instance after the reload, would leave 20.
  expect(CommonUtils.getItemCount(SPIRIT_EGG)).toBe(30);
});

test('who leaves the hall while his eggs hatch is free to use what stands on other screens', async () => {
  await playUntil(18_007);
  await game.wait(1);
  await goOn();
  await game.tap('FuhuaMainView.baseBg.btnCloseBase');
  // It takes both an insisting step and a visible guide; leaving the hall must end at least one of
  // them, or buttons elsewhere would stay dead.
  expect(tutorial().isQiangzhi).toBe(false);
});

test.each([0.3, 3])(
  'a battle that comes %d seconds after the eggs began to hatch holds nobody up',
  async (seconds) => {
    await playUntil(18_007);
    await game.wait(1);
    await goOn();
    await game.wait(seconds);
    FightCtrl.gInst().CS_691();
    // Runs at least once, since the battle may not have begun right after it was asked for.
    do {
      await game.wait(1);
      await tapAnyOf(WAYS_ON);
    } while (fightType());
    await game.wait(REVEALED);
    await playUntil(18_012);
  },
);

// Each row holds the cleared stage, the step saved on leaving, and the step at which the next
// login resumes.
test.each([
  ['in the middle of a lesson', 1003, 11_005, 11_003],
  ['before a battle', 1001, 11_010, 11_008],
  ['before a battle that he has won since', 1003, 11_010, 13_001],
  ['before his first hatch', 1003, 13_003, 13_001],
  ['without a pet that his next battle counts on', 1003, 13_008, 13_001],
  ['when all lessons have been given', 1003, 99_999, 99_999],
])('who left %s goes on where it makes sense', async (_, stage, left, resumed) => {
  leadTo(game.player, stage);
  await game.settle();
  // Saves on the server without touching the client's own step, so that what follows the reload
  // can only come from the saved one.
  tutorial().CS_195(left);
  await game.settle();
  await game.reload();
  await game.enter();
  expect([tutorial().step, game.sees('GuideView')]).toEqual([resumed, resumed < 99_999]);
});

test.each([
  ['has dismissed his horse', 1005, 15_001, dismissHorses],
  ['has hatched some of his ten eggs', 1010, 18_001, hatchSome],
  ['has used the free quick idling of the day', 2008, 24_001, () => MainLineGuajiCtrl.gInst().CG557()],
])('who %s is asked neither for that nor for jade', async (_, stage, lesson, deed) => {
  leadTo(game.player, stage);
  await game.settle();
  await deed();
  // Lets the beasts of hatchSome turn first, so that their screens can be closed with the others.
  await game.wait(REVEALED);
  ViewMgr.gInst().closeAllExceptMainView();
  tutorial().step = lesson;
  // Tries five times, a second apart, so that a guide or a question about paying that comes late
  // is noticed too.
  for (let second = 0; second < 5; second++) {
    tutorial().updateGuide();
    await game.wait(1);
    expect([game.sees('GuideView'), game.sees('ViewComAlert')]).toEqual([false, false]);
  }
});

function dismissHorses(): void {
  const pets = YiShouCtrl.gInst().yiShouData;
  // Deleting the current entry while iterating over a Map is allowed and skips none of the others.
  for (const [id, { base_id }] of pets) if (base_id === HORSE) pets.delete(id);
}

/** One for nothing and one of those that the first chapter has brought. */
async function hatchSome(): Promise<void> {
  BaiChouCtrl.gInst().CS21201(0);
  for (let egg = 0; egg < 2; egg++) {
    // Each request waits until what was sent before it has settled.
    await game.settle();
    fuhuaCtrl.gInst().sendFuhua({ type: IncubationType.Advanced, count: 1, costType: HatchPayment.Eggs });
  }
}

test.each([
  [1001, 11_003, 11_005],
  [1003, 13_001, 13_003],
  [1010, 18_001, 18_003],
  [2002, 20_001, 20_003],
])('after stage %i nobody is left alone while a screen and its page come slowly', async (stage, from, to) => {
  tutorial().step = from;
  leadTo(game.player, stage);
  await game.settle();
  // The pictures still count as loaded, but only after three seconds of the game's clock.
  const pictures = vi
    .spyOn(UIPackages.prototype, 'loadPictures')
    .mockImplementation((_, done) => void Clock.gInst().after(SLOWLY_MS, done));
  tutorial().updateGuide();
  for (let second = 0; second < SLOW_LESSON; second++) {
    await game.wait(1);
    // Stops tapping at the target step and spends the remaining seconds waiting, so that a guide
    // that disappears there would be noticed.
    if (game.sees('GuideView') && !game.sees('ViewLoadUI') && tutorial().step < to) await goOn();
  }
  // Restored before the check, so that a failure doesn't leave later tests with slow pictures.
  pictures.mockRestore();
  expect([tutorial().step, game.sees('GuideView')]).toEqual([to, true]);
});

test('a newcomer hears nothing before his first home is whole', async () => {
  // Only the pictures of ModelwarView are late; all others arrive after 0 ms.
  const pictures = vi
    .spyOn(UIPackages.prototype, 'loadPictures')
    .mockImplementation(
      (url, done) => void Clock.gInst().after(url === ModelwarView.URL ? SLOWLY_MS : 0, done),
    );
  await game.reload();
  await game.enter();
  const seen = () => ['MainLineChalView', 'GuideView'].map((screen) => game.sees(screen));
  expect(seen()).toEqual([true, false]);
  await game.wait(SLOWLY_MS / 1000);
  pictures.mockRestore();
  expect(seen()).toEqual([true, true]);
});

test('while a lost line is restored, the guide waits beside what it speaks of', async () => {
  await playUntil(10_002);
  // Set before the cut, or the client could reconnect at once and ReconnectView would not stay.
  game.reachable = false;
  game.line?.cut();
  await game.wait(1);
  await game.tapBeside();
  expect([game.sees('ReconnectView'), game.sees('BuzhenView')]).toEqual([true, false]);
  game.reachable = true;
  await game.wait(SECONDS_TO_RETURN);
  await goOn();
  expect(game.sees('BuzhenView')).toBe(true);
});

test('two quick taps lead one step on', async () => {
  await game.doubleTap('GuideView.clickBg');
  expect(tutorial().step).toBe(10_002);
});

// Without entering, no SC_196 has come and loginL is still false, which makes updateGuide return
// at once.
test('nobody is guided before the server has told where he stands', async () => {
  await game.reload();
  tutorial().updateGuide();
  await game.settle();
  expect(game.sees('GuideView')).toBe(false);
});

test('nobody is guided under an account of testers, nor who has grown without lessons', async () => {
  game = await openLogin('@tester');
  // The zone made before each test belongs to the game that was just replaced.
  game.zone = startZone(() => Clock.gInst().now);
  await game.enter();
  expect(game.sees('GuideView')).toBe(false);
  game = await startGame();
  // An empty step means a newcomer only up to level 1; at level 2 the same answer counts as
  // finished.
  game.player.setLevel(2);
  game.player.send(SC_196, { guilds: [] });
  await game.settle();
  expect(tutorial().isFinish()).toBe(true);
});
