/*
 * Plays the guild hunt through the views against a running zone, and checks the shared client
 * state, the red dots and the texts on screen. Some tests let the zone decide everything, with a
 * second member who sends requests directly. Others hand made-up messages to the client's
 * controller to reach a state quickly. Requests travel between client and zone, so the game has to
 * settle or wait before a result is read.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { OwnAnswers } from '@test/OwnAnswers';
import { beforeEach, expect, test } from 'vitest';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { DAY } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { type Guild, guildOf, guildsOf } from '../../core/ZongZuBase/Guilds.zone';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import { huntOf, strike } from './hunt.zone';
import {
  BossStruct,
  CS_30103,
  CS_30105,
  CS_30107,
  SC_30102,
  SC_30104,
  SC_30106,
  SC_30108,
  SC_30112,
} from './ZongZuLieYao.messages';
import { tellStrike } from './ZongZuLieYao.zone';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

const { zongzu_dtLieYao, zongzu_dtLieYaojdjl } = UIConstEnum;
const { zongzu_dtlieyao, zongzu_dtlieyaoCountRed, zongzu_dtlieyaoStageRed } = ReddotEnum;
const { zongzu_dtlieyaoBoxRed0, zongzu_dtlieyaoBoxRed1 } = ReddotEnum;
/** The bosses of the first stage. */
const [WOLF, BIRD] = [101, 102];
/** A boss of the last one. */
const LAST = 804;

/**
 * Started anew for each test, so neither hunts nor dots carry over.
 */
let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const hunt = () => ZongzuLieYaoVo.gInst();
/**
 * The dots' values stand in the order of the keys, 1 for lit and 0 for out.
 */
const lit = (...keys: ReddotEnum[]) => keys.map((key) => ReddotMgr.getValue(key));
const ownId = () => game.player.id;

/** A boss whose boxes these members have opened. */
function defeated(id: number, ...openers: number[]): BossStruct {
  // The first opener has box 1, the second box 2 and so on; boxes without an opener get member 0
  // and are closed.
  const rewards = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((index) => {
    return { index, memberId: openers[index - 1] ?? 0, name: '', rewardId: 1 };
  });
  // Health and state are left out, as 0 is what a defeated boss has for both.
  return BossStruct.create({ id, rewards });
}

/**
 * Goes straight to the client's controller, so the zone's own hunt does not change.
 */
function tell(info: Partial<SC_30102>): void {
  ZongzuLieYaoCtrl.gInst().SC_30102(SC_30102.create(info));
}

test('two members bring a stage down; each opens a box and claims the reward, and all dots go out', async () => {
  const mei = await joinGuild(game, '梅');
  await game.open(zongzu_dtLieYao);
  expect(game.read('ZongZuLieYaoView')).toContain('第一重 枯藤洞');
  await game.tap('ZongZuLieYaoView.com_guai0.btn_tiaozhan');
  await game.tap('BuzhenView.btn_challenge');
  const [, beast] = FightCtrl.gInst().fightData?.battleResultStruct ?? [];
  // The beast's icon has to lead to a row of the picture table, or its portrait would be missing
  // in battle.
  expect(Config.shezhi_210[beast?.icon ?? 0]?.resource[1]).toBe('yw_youlang');
  await game.skipBattle();
  // Nobody else has struck yet, so the first in the damage list is the player.
  const [own] = hunt().getLieYaoData()?.hurtList ?? [];
  expect(game.read('ZongZuLieYaoJieSuanView.txt_num')).toBe(String(own?.hurt));
  await game.tap('ZongZuLieYaoJieSuanView.btn_sure');
  await game.wait(1);
  const left = hunt().getBossInfoByid(WOLF)?.hpPer ?? 0;
  expect([left > 0 && left < 100, game.sees('ZongZuLieYaoView')]).toEqual([true, true]);
  // One of three challenges is used, and the second place is still vacant.
  expect(game.read('ZongZuLieYaoView')).toMatch(/1 {2}.+ 2 {2}虚位以待 .*我的排名：1 .*可挑战次数：2/);

  for (const boss of [BIRD, BIRD]) mei.ask(CS_30107, { id: boss });
  await game.settle();
  for (const boss of [WOLF, BIRD]) {
    // These are the player's second and third challenges, which is why the dot for challenges is
    // out below.
    ZongzuLieYaoCtrl.gInst().CG30107(boss);
    await game.wait(1);
    await game.skipBattle();
    await game.tap('ZongZuLieYaoJieSuanView.btn_sure');
    await game.wait(1);
  }
  expect(game.read('ZongZuLieYaoView')).toContain('第二重 雷泽洞');
  expect(lit(zongzu_dtlieyaoCountRed, zongzu_dtlieyaoStageRed, zongzu_dtlieyaoBoxRed1)).toEqual([0, 1, 1]);

  await game.tap('ZongZuLieYaoView.btn_jlyl');
  await game.tap('ZongZuLieYaoStageView.btn_box');
  await game.tap('ZongZuLieYaoBaoxiangView.list_box[2].img_touch');
  // Rewards may come in more than one window, so each is closed until none is left.
  while (game.sees('ViewReward')) await game.tapBeside();
  // Box 3 is the player's already and is refused; the request for box 1 then still succeeds, as a
  // refusal uses nothing up.
  mei.ask(CS_30103, { id: WOLF, index: 3 });
  mei.ask(CS_30103, { id: WOLF, index: 1 });
  await game.settle();
  expect(game.read('ZongZuLieYaoBaoxiangView.list_box[0]')).toContain('梅');
  await game.tap('ZongZuLieYaoBaoxiangView.list_box[1].img_touch');
  expect(game.read('FloatTipsView')).toBe('当前妖王的宝箱已开启');
  // The next boss of the stage is shown, where the player still has a box to open.
  await game.tap('ZongZuLieYaoBaoxiangView.rightBt');
  await game.tap('ZongZuLieYaoBaoxiangView.list_box[0].img_touch');
  while (game.sees('ViewReward')) await game.tapBeside();
  await game.tapBeside();
  // His last box puts the box dot out, while the stage's reward is still to be claimed.
  expect(lit(zongzu_dtlieyaoBoxRed1, zongzu_dtlieyaoStageRed)).toEqual([0, 1]);
  await game.tap('ZongZuLieYaoStageView.btn_box');
  expect(game.read('FloatTipsView')).toBe('暂无奖励可领取');

  await game.tap('ZongZuLieYaoStageView.list_stage[0].btn_lingqu');
  while (game.sees('ViewReward')) await game.tapBeside();
  // The claimed stage has moved to the end, so the second one is first now.
  expect(game.read('ZongZuLieYaoStageView.list_stage[0]')).toContain('第二重');
  expect(lit(zongzu_dtlieyao)).toEqual([0]);
  mei.ask(CS_30105, { step: 1 });
  // The second stage still has living bosses, so this claim gets no answer and the latest one
  // remains that of step 1.
  mei.ask(CS_30105, { step: 2 });
  expect(mei.latest(SC_30106)?.step).toBe(1);
});

test('challenges can be bought, five a day, and begin anew in the morning', async () => {
  game.player.grant([[JADE, 0, 1000]]);
  await joinGuild(game, '梅');
  await game.open(zongzu_dtLieYao);
  // Only the client is told that no challenges are left; the zone still counts none as used.
  game.player.send(SC_30108, { challengeTime: { key: 0, value: 0 } });
  await game.settle();
  await game.tap('ZongZuLieYaoView.com_guai1.btn_tiaozhan');
  expect(game.read('ViewComAlert')).toContain('是否花费50仙玉购买1次洞天猎妖次数');
  await game.tap('ViewComAlert.okBt');
  // The zone has 3 + 1 - 0 = 4 challenges, one of them bought, and 5 - 1 = 4 purchases remain.
  expect(hunt().getRemainCount()).toEqual([4, 1, 4]);
  // With five bought the client has to refuse both ways of getting another challenge.
  game.player.send(SC_30108, { challengeTime: { key: 0, value: 5 } });
  await game.settle();
  await game.tap('ZongZuLieYaoView.com_guai1.btn_tiaozhan');
  expect(game.read('FloatTipsView')).toContain('今日挑战次数已用完');
  await game.tap('ZongZuLieYaoView.btn_add');
  expect(game.read('FloatTipsView')).toContain('今日购买次数已用完');
  // A day later the zone tells the hunt again in the morning, with both daily counts back at 0.
  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect(game.read('ZongZuLieYaoView')).toContain('可挑战次数：3');
});

test('in a guild that has hunted before, others bring the bosses down while the player looks on', async () => {
  ZongZuBaseCtrl.gInst().CS_30027(0);
  await game.settle();
  const { stage = 0 } = hunt().getLieYaoData() ?? {};
  const health = () =>
    hunt()
      .getStageByConfig()
      .map(({ id }) => hunt().getBossInfoByid(id)?.hpPer);
  const before = health();
  // A hunt past its first stage shows that the guild has a history; its current bosses must be
  // unhurt for the later comparison to mean anything.
  expect([stage > 1, before.every((left) => left === 100)]).toEqual([true, true]);
  await game.open(zongzu_dtLieYao);
  await game.wait(20);
  // The player has done nothing in the meantime, so the change comes from other members.
  expect(health()).not.toEqual(before);
});

test('who changes guilds opens one box of each boss, not one in each guild', async () => {
  const opened: number[] = [];
  // Past the first stage a guild has defeated bosses, and so boxes that a newcomer could open.
  for (const guild of guildsOf(game.zone).filter((one) => huntOf(one).stage > 1)) {
    guild.admit(game.player);
    await game.settle();
    // The client's list of bosses with a box for the player is what is tested: one that he has had
    // elsewhere must not be in it.
    for (const { id, rewards } of hunt().getBossBoxLingquArr()) {
      opened.push(id);
      const free = rewards.find(({ memberId }) => !memberId);
      // Boxes count from 1, so 0 matches none if no free one is found.
      ZongzuLieYaoCtrl.gInst().CG30103(id, free?.index ?? 0);
      await game.settle();
    }
    // He has to leave before the next guild can take him in.
    guild.release(game.player);
  }
  // Without this the check for duplicates would also pass on an empty list.
  expect(opened).toContain(WOLF);
  expect(opened).toEqual([...new Set(opened)]);
});

test('after the last cave the hunt begins anew, and what nobody has taken comes by mail', async () => {
  ZongZuBaseCtrl.gInst().CS_30027(0);
  await game.settle();
  const guild = guildOf(game.player) as Guild;
  // The stage only returns to 1 when the hunt starts over after its last cave.
  const isOver = () => hunt().getLieYaoData()?.stage === 1;
  while (!isOver()) {
    // One pass fells the living bosses of the current stage by setting their health to 0; those of
    // the next stage are read in the next pass.
    for (const boss of huntOf(guild).bosses.filter(({ health }) => health))
      tellStrike(guild, boss, strike(guild, game.player, boss, { damage: 1, health: 0 }));
    await game.settle();
  }
  expect(
    hunt()
      .getStageByConfig()
      .map(({ id }) => hunt().getBossInfoByid(id)?.hpPer),
  ).toEqual([100, 100]);
  expect([...EmailCtrl.gInst().emailDic.values()].at(-1)?.title).toBe('洞天猎妖');
  // In the new hunt this boss has no box to open, and the zone answers as for a taken one.
  ZongzuLieYaoCtrl.gInst().CG30103(LAST, 1);
  await game.settle();
  expect(game.read('FloatTipsView')).toBe('这个宝箱已被开启');
});

test.each([
  ['somebody else has the last box', [defeated(WOLF, 1, 2, 3, 4, 5, 6, 7, 8)], 9, [0, 0, 0]],
  ['the player has one', [defeated(WOLF)], 0, [0, 0, 0]],
  ['the stage has a reward', [defeated(WOLF), defeated(BIRD, 1, 2, 3, 4, 5, 6, 7, 8, 9)], 0, [0, 0, 1]],
  ['another boss has boxes', [defeated(WOLF), defeated(BIRD)], 0, [1, 1, 1]],
])('after a box is opened: %s', (_, bossList, opener, dots) => {
  tell({ stage: 1, bossList });
  // An opener of 0 stands for the player. In the first case member 9 takes the ninth box after
  // eight others, so nothing is left and the dots are out.
  const box = { index: 9, memberId: opener || ownId(), name: '', rewardId: 1 };
  ZongzuLieYaoCtrl.gInst().SC_30104({ id: WOLF, rewards: box });
  // The stage's dot needs both bosses defeated. If others hold the second one's nine boxes only
  // that dot is lit; if they are free the box dots are lit too.
  expect(lit(zongzu_dtlieyaoBoxRed0, zongzu_dtlieyaoBoxRed1, zongzu_dtlieyaoStageRed)).toEqual(dots);
});

test('the last boss of a stage lights its dot only with the whole hunt', () => {
  const unhurt = BossStruct.create({ id: BIRD, hpPer: 40, state: 1 });
  tell({ stage: 1, bossList: [defeated(WOLF, ownId()), unhurt] });
  const fallen = defeated(BIRD, ownId());
  ZongzuLieYaoCtrl.gInst().SC_30100({ bossStruct: fallen });
  // The boss alone is told before the new stage, so the dot waits for the whole hunt that follows.
  expect(lit(zongzu_dtlieyaoStageRed)).toEqual([0]);
  tell({ stage: 2, bossList: [defeated(WOLF, ownId()), fallen] });
  expect(lit(zongzu_dtlieyaoStageRed)).toEqual([1]);
});

test('stages are listed up to five ahead, the claimed ones last', async () => {
  tell({ stage: 2, bossList: [defeated(WOLF), defeated(BIRD)], stepRewardSet: [1] });
  expect(
    hunt()
      .getStageInfo()
      .map(({ cfg }) => cfg.jd),
  ).toEqual([2, 3, 4, 5, 6, 7, 1]);
  await game.open(zongzu_dtLieYaojdjl);
  expect(game.read('ZongZuLieYaoStageView.list_stage[0]')).toMatch(/第二重.*0\/1.*猎妖中/);
});

test('a defeated boss is not fought again, and opens its boxes among those of its stage', async () => {
  tell({ stage: 3, bossList: [defeated(301), defeated(303)] });
  // Otherwise the zone's answers on opening the view would replace the made-up hunt.
  for (const question of [NProtoNum.CS_30101, NProtoNum.CS_30111]) OwnAnswers.gInst().give(question);
  await game.open(zongzu_dtLieYao);
  await game.tap('ZongZuLieYaoView.com_guai2.btn_tiaozhan');
  expect(game.read('FloatTipsView')).toBe('当前boss已被击败。');
  await game.tap('ZongZuLieYaoView.com_guai2.btn_box');
  const shown = () => [
    game.read('ZongZuLieYaoBaoxiangView.txt_ywmz'),
    game.sees('ZongZuLieYaoBaoxiangView.leftBt'),
    game.sees('ZongZuLieYaoBaoxiangView.rightBt'),
  ];
  expect(shown()).toEqual(['蛊雕', true, false]);
  await game.tap('ZongZuLieYaoBaoxiangView.leftBt');
  // One step to the left leads from boss 303 to 301, with nothing further left: the one between
  // them is not defeated and is passed over.
  expect(shown()).toEqual(['朱厌', false, true]);
});

test('what changes a hunt that has not been told yet is ignored', async () => {
  game.player.send(SC_30104, { id: WOLF, rewards: { index: 1, memberId: 5 } });
  game.player.send(SC_30106, { step: 1 });
  game.player.send(SC_30108, { challengeTime: { key: 3, value: 0 } });
  game.player.send(SC_30112, { hurtList: [{ memberId: 5, hurt: 9 }] });
  await game.settle();
  // None of these messages may create a hunt by itself, as the stage and the bosses would be
  // missing from it.
  expect([hunt().getLieYaoData(), lit(zongzu_dtlieyao)]).toEqual([null, [0]]);
  await game.open(zongzu_dtLieYao);
  expect(game.read('ZongZuLieYaoView')).not.toContain('挑战 ');
});

// No text, broken JSON and JSON without the damage have to end alike, with 0 shown and a window
// that still closes.
test.each(['', '{"hurt":', '{}'])(
  'a result without a readable damage, "%s", can be left',
  async (extJson) => {
    const data = SC_690.create({ extJson });
    await game.open(UIConstEnum.MainLineChalReward, {
      sysid: UIConstEnum.zongzu_dtLieYaoJieSuan,
      isWin: true,
      data,
    });
    await game.wait(1);
    expect(game.read('ZongZuLieYaoJieSuanView.txt_num')).toBe('0');
    await game.tap('ZongZuLieYaoJieSuanView.btn_sure');
    expect(game.sees('MainLineChalRewardView')).toBe(false);
  },
);
