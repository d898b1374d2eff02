/*
 * Plays the trial from the page down to the zone and back. Each test gets a new game with the
 * activities begun and the trial's page open, so none depends on what another has left. `plum` is
 * a second player without views, who sends messages to the zone directly and looks at the answers.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, endActivity } from '@zone/core/activities';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { StringUtil } from '@/core/utils/StringUtil';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { CS_707 } from '@/protocol/server.messages';
import { SC_452 } from '@/social/Chat/Chat.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_23853, SC_23802 } from '../NorthFish.messages';
import { NorthFishVo } from '../NorthFishVo';
import { NorthFishChallengeView } from './NorthFishChallengeView';

const { NorthFish_shilian } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The activities have to begin and reach the client before the page is opened.
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(NorthFish_shilian);
});

async function fight(): Promise<void> {
  await game.tap('NorthFishChallengeView.btn_tiaozhan');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  // Holds for a first battle. A later one in the same game could fall short of the best.
  expect(game.read('NorthFishJieSuanView')).toContain('历史最佳');
  await game.tap('NorthFishJieSuanView.btn_sure');
}

test('the beast stands alone, and can be fought as often a day as the page says', async () => {
  const plum = TestClient.withRole(game.zone, '梅');
  // The limit is read from the page, so the text and the server's rule are tested against each
  // other. If the text names no number, `Array(NaN)` throws below and the test fails.
  const [, fights] = game.read('NorthFishChallengeView.dmgLb').match(/每日可挑战(\d+)次/) ?? [];
  const beasts = Array.from({ length: Number(fights) + 1 }, () => {
    // Forgets earlier answers. Otherwise the try beyond the limit would find the battle before it
    // instead of nothing.
    plum.takeHeard();
    plum.ask(CS_23853, { qs: 1 });
    return plum.latest(SC_690)?.campData[1]?.formStrut.length;
  });
  // With a limit of 3 this is [1, 1, 1, undefined]: one beast in each battle, and no battle after
  // that.
  expect(beasts).toEqual([...Array(Number(fights)).fill(1), undefined]);
});

test('a battle earns milestones and a place, and somebody else watches it', async () => {
  const plum = TestClient.withRole(game.zone, '梅');
  expect(game.read('NorthFishChallengeView.nameLb')).toBe('太初');
  await fight();
  const { totalHurt = 0 } = NorthFishVo.gInst().getChallgeInfo();
  // A tap on the first milestone claims all that are due.
  await game.tap('NorthFishChallengeView.list[0].grid');
  await game.tapBeside();
  const reached = NorthFishVo.gInst().getChallgeRewardArr();
  // The damage isn't known beforehand, so the expected IDs are worked out from what was done.
  expect(NorthFishVo.gInst().getChallgeInfo().rewardList).toEqual(
    reached.filter(({ shz }) => shz <= totalHurt).map(({ ID }) => ID),
  );

  await game.tap('NorthFishChallengeView.kongBtn');
  expect(game.read('NorthFishChallgeRankView.ownItem.scoreLb')).toBe(StringUtil.convertNumber(totalHurt));
  await game.tap('NorthFishChallgeRankView.rewardBtn');
  expect(game.read('NorthFishChallgeRankView.list[3].indexLb')).toBe('4-10');
  await game.tapBeside();

  await game.tap('NorthFishChallengeView.recordBtn');
  expect(game.read('NorthFishChallgeRecordView.list[0].damageLb')).toBe(String(totalHurt));
  await game.tap('NorthFishChallgeRecordView.list[0].shareBtn');
  // The clan's channel, refused to a player without a clan. The share button is then tapped again
  // for the next channel.
  await game.tap('NorthFishChallgeRecordView.list[0].tabList[2]');
  expect(game.read('FloatTipsView')).toBe('未加入宗族');
  await game.tap('NorthFishChallgeRecordView.list[0].shareBtn');
  await game.tap('NorthFishChallgeRecordView.list[0].tabList[1]');
  expect(game.read('FloatTipsView')).toContain('分享成功');
  // The shared message carries the battle's uid as its content, and with it `plum` gets the very
  // same battle.
  const { gid, content } = plum.latest(SC_452) ?? {};
  plum.ask(CS_707, { sysid: NorthFish_shilian, recordUid: Number(content) });
  expect([gid, plum.latest(SC_690)?.battleUid]).toEqual([4011, Number(content)]);

  await game.tap('NorthFishChallgeRecordView.list[0].videoBtn');
  await game.wait(1);
  // The replay takes the place of the records window, and the trial's page is back after it.
  expect([game.sees('FightSkin'), game.sees('NorthFishChallgeRecordView')]).toEqual([true, false]);
  await game.skipBattle();
  expect(game.sees('NorthFishChallengeView')).toBe(true);

  // The prizes for places are sent by mail when the activity ends.
  endActivity(game.zone, NorthFish_shilian);
  await game.settle();
  const titles = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
  expect(titles).toContain('试炼排行奖励');
});

test('whoever stands first stays there while new data are on a slow line', async () => {
  game.delayAnswers(1000);
  game.player.send(SC_23802, { qs: 1, totalHurt: 5000, actDay: 1 });
  // Long enough for the pushed data to arrive, but the ranking that the page then asks for is
  // still under way. The first place must come from the ranking known before.
  await game.wait(1.1);
  expect(game.read('NorthFishChallengeView.dmgLb')).toContain('5000');
  expect(game.get(NorthFishChallengeView).c1.selectedPage).toBe('ranked');
});
