/*
 * Plays the Zhuolu war in a game that is started afresh for each test and led to a point where the
 * war is open. Most tests tap widgets by their path and read back what the views show, so a battle
 * goes through the zone, the controller and the views. Others hand server messages straight to
 * ZhuluzhizhanCtrl to reach a late state without fighting up to it. Both ways end in the shared
 * ZhuluzhizhanVo, which the expectations question through war().
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { BuzhenView } from '@/battle/BuZhen/BuzhenView';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { DAY } from '@/core/time/duration';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { ChallengeStateEnum } from './ChallengeStateEnum';
import type { ComZhuluzhizhanGuankaItem } from './ComZhuluzhizhanGuankaItem';
import { ZhuluzhizhanBuzhenComView } from './ZhuluzhizhanBuzhenComView';
import { ZhuluzhizhanCtrl } from './ZhuluzhizhanCtrl';
import { ZhuluzhizhanView } from './ZhuluzhizhanView';
import { Progress, ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const { ZhuluzhizhanBase, ZhuluzhizhanTargetReward, ZhuluzhizhanRewardPre } = UIConstEnum;
const SECONDS = 3;
/** The third condition of the first stage: one pet of the fire at most. The team has two. */
const CAMPS = 2;
/**
 * The seat whose pet is taken out to meet the third condition: a tap on it turns that row from
 * missing to met.
 */
const FOX = 'BuzhenView.playerSeatLatout.playerList.seat_6';

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // At 2010 the war can be entered. The first test leads the player to 1008 instead, where the
  // entry only answers with a tip.
  leadTo(game.player, 2010);
  await game.settle();
});

const war = () => ZhuluzhizhanVo.gInst();

/**
 * Expects the formation screen to be open and leaves the result of the stage on show. The level-up
 * windows are tapped away in a loop because their number depends on what the battle brought.
 */
async function win(): Promise<void> {
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  while (game.sees('LevelUpView')) await game.tapBeside();
}

/**
 * Sets the client's state alone; the zone learns nothing of it. The map gives a number of stars
 * for a stage, and that many conditions are taken from the front of its row: 1001: 2 finishes the
 * first two of sxtj. A stage at or below maxPass that is not in the map has no entry in passData.
 */
function pass(maxPass: number, met: Readonly<Record<number, number>> = {}): void {
  ZhuluzhizhanCtrl.gInst().SC_30300({
    maxPass,
    passData: Object.entries(met).map(([id, stars]) => {
      return { id: Number(id), finishIds: rowIn(Config.zlzzgk_222, Number(id)).sxtj.slice(0, stars) };
    }),
    rewards: [],
    dayRewarded: 0,
    lastDayStar: 0,
  });
}

test('before its pages open, the war only says when they do', async () => {
  leadTo(game.player, 1008);
  await game.open(UIConstEnum.trial);
  await game.tap('TrialMainView.btn_zhuolu');
  expect(game.read('FloatTipsView')).toBe('关卡第1章第9关开启');
  expect(game.sees('ZhuluzhizhanBaseView')).toBe(false);
});

test('a stage is won, the next one from its result; a missing star is made up for later', async () => {
  // Rows count from 0, so index 2 is the third condition. It is read anew at each call, since the
  // page changes when the team does.
  const oneFirePet = () => game.get(ZhuluzhizhanBuzhenComView).list_desc.rowAt(CAMPS)?.c1.selectedPage;
  await game.open(ZhuluzhizhanBase);
  await game.tap('ZhuluzhizhanView.btn_challenge');
  expect(oneFirePet()).toBe('missing');
  await win();
  expect(game.read('ZhuluzhizhanJiesuanView')).toContain('涿鹿之战  1-1');
  // Two stars of three, and still the button offers the next stage: in the ordinary mode a missing
  // star does not hold the player back.
  expect([war().getGuankaStar(1001), game.read('ZhuluzhizhanJiesuanView.btn_next')]).toEqual([2, '下一关']);
  await game.tap('ZhuluzhizhanJiesuanView.btn_next');
  await win();
  expect(war().getChallengeGuankaId()).toBe(1003);
  await game.tap('ZhuluzhizhanJiesuanView.btn_sure');
  await game.wait(1);

  // Page 1 opens with its first chapter unfolded, so the stage row below can be read without a tap
  // on the chapter.
  await game.open(ZhuluzhizhanRewardPre, 1);
  const toDo = 'ZhuluzhizhanRewardPreView.list_buxing[0].list_guanka[0]';
  expect(game.read(toDo)).toContain('关卡1-1');
  await game.tap(`${toDo}.btn_qiangwang`);
  await game.tap(FOX);
  expect(oneFirePet()).toBe('met');
  await win();
  // The zone adds the conditions of this battle to those met before, which makes three. With three
  // stars the result never offers a repeat, whichever mode the battle was begun in.
  expect([war().getGuankaStar(1001), game.read('ZhuluzhizhanJiesuanView.btn_next')]).toEqual([3, '下一关']);
  await game.tap('ZhuluzhizhanJiesuanView.btn_sure');
  await game.wait(1);
  await game.open(ZhuluzhizhanRewardPre, 1);
  expect(game.read('ZhuluzhizhanRewardPreView.list_buxing')).not.toContain('关卡1-1');
});

test('the stars of a chapter open its boxes, each once', async () => {
  const stages = war().getConfigZhangjieInfo(1);
  // One star for each of the eight stages of chapter 1 makes 8. That fills the first box, while
  // the second asks for 16 and stays idle.
  pass(1008, Object.fromEntries(stages.map((stage) => [stage, 1])));
  const [first = 0, second = 0] = war().getConfigZhangBoxReward(1);
  expect([first, second].map((box) => war().getBoxRewardState(box))).toEqual([
    ClaimState.Ready,
    ClaimState.Idle,
  ]);
  expect(ReddotMgr.getValue(ReddotEnum.zhuoluzhizhanZJRed)).toBe(1);
  await game.open(ZhuluzhizhanTargetReward, 1);
  expect(game.read('ZhuluzhizhanTargetRewardView.lsit_target[1]')).toContain('第1章累计16星(8/16)');
  // The answer is given without a request, so this checks only how the client takes it: the box
  // turns to taken and, as no other box is ready, the badge goes out.
  ZhuluzhizhanCtrl.gInst().SC_30304({ rewards: [first] });
  expect(war().getBoxRewardState(first)).toBe(ClaimState.Taken);
  expect(ReddotMgr.getValue(ReddotEnum.zhuoluzhizhanZJRed)).toBe(0);
});

test('the stars of the day before bring a reward, once', async () => {
  await game.open(ZhuluzhizhanBase);
  await game.tap('ZhuluzhizhanView.btn_challenge');
  await win();
  await game.tap('ZhuluzhizhanJiesuanView.btn_next');
  await win();
  await game.tap('ZhuluzhizhanJiesuanView.btn_sure');
  // The two victories only count once a new day has begun, because the reward goes by the stars
  // held at its start. The wait gives the zone and the client time to notice the change.
  game.zone.calendar.time += DAY;
  await game.wait(SECONDS);
  expect(ReddotMgr.getValue(ReddotEnum.zhuoluzhizhan_meireRed)).toBe(1);
  await game.open(ZhuluzhizhanRewardPre, 0);
  await game.tap('ZhuluzhizhanRewardPreView.list_meir[0].btn_lingqu');
  while (game.sees('ViewReward')) await game.tapBeside();
  expect(game.read('ZhuluzhizhanRewardPreView.list_meir[0]')).toContain('已领取');
  expect(ReddotMgr.getValue(ReddotEnum.zhuoluzhizhan_meireRed)).toBe(0);
});

// The last stage of a chapter leads to the first of the next, so 1008 is followed by 2001 and not
// by 1009. After 12008 there is nothing further: the next stage stays 12008, and only isMaxGuanka
// tells this end from a stage still to be fought.
test.each([
  ['nothing', 0, 1001, [Progress.Current, Progress.Locked], false],
  ['a stage', 1003, 1004, [Progress.Current, Progress.Locked], false],
  ['a chapter', 1008, 2001, [Progress.Done, Progress.Current], false],
  ['everything', 12_008, 12_008, [Progress.Done, Progress.Done], true],
])('after %s the next stage is known', (_, passed, next, chapters, isOver) => {
  pass(passed);
  expect([war().getChallengeGuankaId(), war().isMaxGuanka()]).toEqual([next, isOver]);
  expect([1, 2].map((chapter) => war().getZhangjieState(chapter))).toEqual(chapters);
});

test('after the last stage a star can still be made up for, again and again', async () => {
  const stages = Object.values(Config.zlzzgk_222).map(({ ID }) => ID);
  // All stages have three stars but 1001. Its entry must come after the spread, or the 3 from
  // there would win.
  pass(12_008, { ...Object.fromEntries(stages.map((stage) => [stage, 3])), 1001: 2 });
  // In the ordinary mode the button would only say that this was the last stage, since everything
  // is passed.
  war().challengeState = ChallengeStateEnum.buxing;
  // The list of stars is a text inside a JSON text, the same double wrapping that the zone uses.
  // Two entries are fewer than three, so the result offers stage 1001 again.
  const result = (stars: string) => ({
    sysid: UIConstEnum.ZhuluzhizhanJiesuan,
    isWin: true,
    data: SC_690.create({ extJson: JSON.stringify({ fid: 1001, stars }) }),
  });
  await game.open(UIConstEnum.MainLineChalReward, result('[1,2]'));
  await game.wait(SECONDS);
  await game.tap('ZhuluzhizhanJiesuanView.btn_next');
  expect(game.sees('BuzhenView')).toBe(true);
});

test('the map enlarges the stage that is fought next', async () => {
  pass(1003);
  await game.open(ZhuluzhizhanBase);
  const { list_guanka } = game.get(ZhuluzhizhanView);
  const sizes = list_guanka.children.map((row) => (row as ComZhuluzhizhanGuankaItem).img_di);
  // Only the stage in focus is drawn at full scale. With 1003 passed that is 1004, the fourth of
  // its chapter.
  const large = sizes.filter(({ scaleX }) => scaleX === 1).map((stage) => game.read(stage));
  expect(large).toEqual([expect.stringContaining('第4关')]);
});

test('a chosen stage stays until it has been fought, and then makes room for the next one', async () => {
  pass(1003, { 1001: 2, 1002: 3, 1003: 3 });
  await game.open(ZhuluzhizhanBase);
  const { list_guanka } = game.get(ZhuluzhizhanView);
  // The rows run from the last stage of the chapter to the first, so the bottom row is 1001.
  list_guanka.scrollTo(list_guanka.numItems - 1);
  await game.tap(`ZhuluzhizhanView.list_guanka[${list_guanka.numItems - 1}].img_di.img_touch`);
  const fought = () => game.get(BuzhenView).buzhenMapInfo.key;
  expect(fought()).toBe(1001);
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  await game.tap('ZhuluzhizhanView.btn_challenge');
  // The choice outlives a formation screen that was closed without a fight; otherwise the button
  // would have gone back to 1004.
  expect(fought()).toBe(1001);
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  const { sxtj: finishIds } = rowIn(Config.zlzzgk_222, 1001);
  // The message stands for a finished battle. Its event makes the map forget the choice, and the
  // button falls back to the stage after 1003.
  ZhuluzhizhanCtrl.gInst().SC_30308({ passData: { id: 1001, finishIds: [...finishIds] } });
  await game.tap('ZhuluzhizhanView.btn_challenge');
  expect(fought()).toBe(1004);
});
