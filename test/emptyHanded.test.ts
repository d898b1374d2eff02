/*
 * Starts a new game before each case, asks for something that the player cannot have yet, and
 * compares the text of the floating tip with the expected refusal. A row holds a label for the
 * test's name, a function that sends the request, and the answer. The request goes through the
 * client's own controller, and what counts is the text that a player would see, wherever the
 * refusal arises.
 */
import { beforeEach, expect, test } from 'vitest';
import { KunLunCtrl } from '@/activities/KunLun/KunLunCtrl';
import { TransferCtrl } from '@/activities/Transfer/TransferCtrl';
import { TreasureHuntCtrl } from '@/activities/TreasureHunt/TreasureHuntCtrl';
import { DianFengDuiJueCtrl } from '@/arenas/DianFengDuiJue/DianFengDuiJueCtrl';
import { SanHuangCtrl } from '@/arenas/SanHuang/SanHuangCtrl';
import { YaoLingMiJingCtrl } from '@/challenges/YaoLingMiJing/YaoLingMiJingCtrl';
import { ZhuXianJianZhenCtrl } from '@/challenges/ZhuXianJianZhen/ZhuXianJianZhenCtrl';
import { FaxiangGameCtrl } from '@/lawforms/FaxiangGame/FaxiangGameCtrl';
import { DemonTowerCtrl } from '@/mainline/DemonTower/DemonTowerCtrl';
import { YouliCtrl } from '@/mainline/Youli/YouliCtrl';
import { ChuiDiaoCtrl } from '@/minigames/ChuiDiao/ChuiDiaoCtrl';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { PassTrack } from '@/player/JinHua/JinHua.messages';
import { JinHuaCtrl } from '@/player/JinHua/JinHuaCtrl';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { type Game, startGame } from './harness/Game';

const NOTHING_READY = '没有可领取奖励';
const UNFINISHED = 2;
const LAST_DAY = 7;
const ALL = 0;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

// The rows hold functions because the table is built while the tests are being collected, when no
// game runs yet. Each gInst() has to wait until beforeEach has started one.
test.each([
  ['the pass of a realm', () => YaoLingMiJingCtrl.gInst().CS_24207(0), NOTHING_READY],
  ['the pass of a duel', () => DianFengDuiJueCtrl.gInst().CG31773(), NOTHING_READY],
  ['the pass of seats', () => SanHuangCtrl.gInst().CS_10269(), NOTHING_READY],
  ['the pass of a tower', () => DemonTowerCtrl.gInst().CS_907(), NOTHING_READY],
  ['the pass of anglers', () => ChuiDiaoCtrl.gInst().CS_23113(0, 0), NOTHING_READY],
  ['the pass of law forms', () => FaxiangGameCtrl.gInst().CS_10483(), NOTHING_READY],
  ['the pass of swords', () => ZhuXianJianZhenCtrl.gInst().CS_31017(0), NOTHING_READY],
  ['a task', () => TaskCtrl.gInst().CS_20303(UNFINISHED), NOTHING_READY],
  ['a board', () => RankCtrl.gInst().CS_1455(rankType.hae), NOTHING_READY],
  ['a pass', () => JinHuaCtrl.gInst().CS_187(PassTrack.Paid), NOTHING_READY],
  ['a day that is still to come', () => TransferCtrl.gInst().CS_24021(LAST_DAY), NOTHING_READY],
  ['the pass of an event', () => KunLunCtrl.gInst().CS_31721(), NOTHING_READY],
  ['the pass of a hunt', () => TreasureHuntCtrl.gInst().CS_23215(), NOTHING_READY],
  ['travellers', () => YouliCtrl.gInst().CS_30607(ALL), NOTHING_READY],
  ['unread mails', () => EmailCtrl.gInst().CG313(), '无可删除邮件'],
])('who asks too much of %s hears so', async (_, ask, answer) => {
  // Nothing that the request returns is awaited, so settle() has to come before the tip is read.
  ask();
  await game.settle();
  expect(game.read('FloatTipsView')).toBe(answer);
});
