/*
 * Plays the survey through its screens: paging, questions that depend on answers, submitting and
 * claiming, and what becomes of answers while the connection is down or the server is still to
 * reply. Each test starts with a new game and the first paper open. The helpers address a question
 * by its place on the page and an option by its place in the list, both from 0.
 */
import { find } from '@test/harness/find';
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { UIInput } from '@/layer/text/UIInput';
import { TouchInput } from '@/layer/touch/TouchInput';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_31982 } from './QuestionSurvey.messages';
import { QuestionSurveyCtrl } from './QuestionSurveyCtrl';

const { questionSurvey } = UIConstEnum;
/**
 * The jade that dcwjjl_627 gives for one paper.
 */
const REWARD = 300;
const RECONNECT_SECONDS = 10;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(questionSurvey);
  await game.tap('QuestionSurveyView.goBtn');
});

const question = (place: number) => `QuestionSurveyDetailView.list[${place}]`;
const choose = (place: number, option: number) => game.tap(`${question(place)}.list[${option}]`);
const goOn = () => game.tap('QuestionSurveyDetailView.commitBtn');
const button = () => game.read('QuestionSurveyDetailView.commitBtn');

test('papers are answered page by page, and each is paid once', async () => {
  const jade = RoleCtrl.gInst().getMoneyNum(JADE);
  await goOn();
  expect(game.read('FloatTipsView')).toBe('请完成题目后再点击下一页');
  // The third option has the id 30, which is the one the second question depends on.
  await choose(0, 2);
  expect(game.read(question(1))).toMatch(/^2. 你的宗族最需要什么？/);
  // Another option takes that condition away, so the trials question moves up and is numbered 2.
  await choose(0, 0);
  expect(game.read(question(1))).toMatch(/^2. 试炼之中/);
  await choose(1, 3);
  await goOn();
  await choose(0, 1);
  expect(button()).toBe('提交问卷');
  // The text question has no answer yet, so the dialog stays open.
  await goOn();
  expect(game.sees('QuestionSurveyDetailView')).toBe(true);
  await game.type(`${question(1)}.input`, '夜里的剑阵');
  await goOn();
  expect([game.sees('QuestionSurveyDetailView'), game.read('FloatTipsView')]).toEqual([
    false,
    expect.stringContaining('恭喜完成调查问卷，请领取奖励!'),
  ]);
  await game.tap('QuestionSurveyView.claimBtn');
  await game.tapBeside();
  expect(RoleCtrl.gInst().getMoneyNum(JADE)).toBe(jade + REWARD);

  // With the first paper paid, the same button leads to the second one.
  await game.open(questionSurvey);
  await game.tap('QuestionSurveyView.goBtn');
  await choose(0, 0);
  await game.type(`${question(1)}.input`, '没有了');
  await goOn();
  await game.tap('QuestionSurveyView.claimBtn');
  await game.tapBeside();
  // Both papers are paid, so none is left to answer and the red dot is out.
  expect([QuestionSurveyCtrl.gInst().curId, ReddotMgr.getValue(questionSurvey)]).toEqual([0, 0]);
});

test('what is typed outlives the answers to other questions, and a lost connection', async () => {
  await choose(0, 0);
  await choose(1, 0);
  await goOn();
  await choose(0, 0);
  // Set before the cut, so that the text is typed while there is no connection to come back to.
  game.reachable = false;
  game.line?.cut();
  await game.type(`${question(1)}.input`, '想去看海');
  game.reachable = true;
  // The answer has met a dead line.
  expect(game.errors.splice(0)).toHaveLength(1);
  await game.wait(RECONNECT_SECONDS);
  expect(game.read(`${question(1)}.input`)).toBe('想去看海');
  await goOn();
  expect(game.sees('QuestionSurveyDetailView')).toBe(false);
});

test('an answer that arrives while the player is typing leaves his words alone', async () => {
  await choose(0, 0);
  await choose(1, 0);
  await goOn();
  const field = `${question(1)}.input`;
  await game.tap(field);
  // The text changes but the edit is not finished, so the row still counts as being typed in.
  (find(field) as UIInput).type('想去');
  // This makes the view set the data of its rows again, which must not overwrite the field.
  game.player.send(SC_31982, { paperId: 1, questionId: 104, choose: 10 });
  await game.settle();
  expect(game.read(field)).toBe('想去');
});

test('whoever leaves a paper is asked first, and finds his answers again', async () => {
  await choose(0, 0);
  await choose(1, 0);
  await game.tapBeside();
  await game.tap('QuestionSurveyDetailView.dialog.btnCloseBase');
  expect(game.read('ViewComAlert')).toContain('问卷未提交，退出后无法领取奖励，确认退出？');
  await game.tap('ViewComAlert.okBt');
  await game.tap('QuestionSurveyView.goBtn');
  // Two stored answers fill the first page, so the paper opens on the second, where numbering goes
  // on at 3.
  expect(game.read(question(0))).toMatch(/^3. 主线的难度如何/);
});

test('a question that an answer brings up is not passed by while that answer is on its way', async () => {
  await choose(1, 0);
  game.press(`${question(0)}.list[2]`);
  TouchInput.gInst().end(1);
  // Pressed before the zone has confirmed the choice. The choice counts already because
  // latestAnswers includes what was sent, so question 102 is found to be missing and the page does
  // not turn.
  game.press('QuestionSurveyDetailView.commitBtn');
  await game.lift();
  expect(game.read(question(1))).toMatch(/^2. 你的宗族最需要什么？/);
});
