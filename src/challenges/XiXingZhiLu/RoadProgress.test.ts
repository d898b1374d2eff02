/*
 * Checks what the road derives from the last cleared wave and the claimed node waves: the stage to
 * fight, the difficulty, the state of the node rewards and the stages on show. standBehind puts a
 * progress message straight into the Vo, and the tests then read its getters.
 */
import { startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { LoginParams } from '@/core/start/LoginParams';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { StageRewards } from './RoadProgress';
import { FIRST_STAGE, waveAt } from './road';
import { SC_20000 } from './XiXingZhiLu.messages';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';

/**
 * Places count from 1 along the whole road, so with ten stages to a difficulty place 11 is the
 * first of the second.
 */
const stageAt = (place: number) => FIRST_STAGE + place - 1;
const [LAST_NORMAL, FIRST_HARD, LAST] = [10, 11, 30].map(stageAt) as [number, number, number];
const { Idle, Ready, Taken } = ClaimState;

beforeEach(async () => {
  await startGame();
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
});

/** The player stands behind a wave of the stage with this place on the road. */
function standBehind(place: number, wave: number, claimed: number[] = []): XiXingZhiLuVo {
  // Place 0 stands for a player who has cleared nothing, which the message tells as wave 0.
  const waveId = place ? waveAt(stageAt(place), wave) : 0;
  const waveReceiveId = claimed.map((node) => waveAt(stageAt(place), node));
  XiXingZhiLuVo.gInst().setXingZhiLuInfo(SC_20000.create({ waveId, waveReceiveId }));
  return XiXingZhiLuVo.gInst();
}

// Behind a twelfth wave the next wave belongs to the next stage. Behind the very last there is
// none, so the stage to fight stays the last one.
test.each([
  ['before the first wave', 0, 0, { fights: FIRST_STAGE, difficulty: 1, passedFirst: false, isOver: false }],
  ['within a stage', 1, 5, { fights: FIRST_STAGE, difficulty: 1, passedFirst: false, isOver: false }],
  ['behind a stage', 1, 12, { fights: stageAt(2), difficulty: 1, passedFirst: true, isOver: false }],
  ['behind a difficulty', 10, 12, { fights: FIRST_HARD, difficulty: 2, passedFirst: true, isOver: false }],
  ['at the end', 30, 12, { fights: LAST, difficulty: 3, passedFirst: true, isOver: true }],
])('%s the road knows what comes next', (_, place, wave, expected) => {
  const road = standBehind(place, wave);
  expect({
    fights: road.getChallengeGuankaId(),
    difficulty: road.getDifficultyLevelByBoshuId(),
    passedFirst: road.isPassFirstGuanka(),
    isOver: road.isTongGuan(),
  }).toEqual(expected);
});

// With wave 7 cleared, node 6 is ready while 9 and 12 are ahead. One ready node makes the whole
// stage Ready; once it is claimed the stage falls back to Ahead, and Taken needs all three.
test.each([
  ['ahead', 1, 3, [], 2, StageRewards.Ahead, [Idle, Idle, Idle]],
  ['half cleared', 2, 7, [], 2, StageRewards.Ready, [Ready, Idle, Idle]],
  ['claimed as far as it is cleared', 2, 7, [6], 2, StageRewards.Ahead, [Taken, Idle, Idle]],
  ['left behind', 2, 12, [6, 9], 2, StageRewards.Ready, [Taken, Taken, Ready]],
  ['done', 2, 12, [6, 9, 12], 2, StageRewards.Taken, [Taken, Taken, Taken]],
])('the nodes of a stage that is %s', (_, place, wave, claimed, shown, stage, nodes) => {
  expect(standBehind(place, wave, claimed).getBoshuRewardState(stageAt(shown))).toMatchObject({
    stage,
    nodes,
  });
});

// Two stages before the player's own are shown, as far as the difficulty reaches: from place 6 the
// window starts at 4, from place 9 it is held at 7 to 10. A difficulty still ahead shows its first
// four, one left behind its last four.
test.each([
  [0, 1, [1, 2, 3, 4]],
  [2, 1, [1, 2, 3, 4]],
  [6, 1, [4, 5, 6, 7]],
  [9, 1, [7, 8, 9, 10]],
  [10, 1, [7, 8, 9, 10]],
  [2, 2, [11, 12, 13, 14]],
  [11, 1, [7, 8, 9, 10]],
])('from place %i on the road, difficulty %i shows its stages %j', (place, difficulty, places) => {
  expect(standBehind(place, 1).getCurShowArrBykunNandu(difficulty)).toEqual(places.map(stageAt));
});

test('a difficulty whose system is closed counts as not reached', () => {
  const road = standBehind(10, 12);
  expect([road.isModulOpen(2), road.getGuankaState(1, LAST_NORMAL)]).toEqual([true, 1]);
  // Closing takes effect on the next question, as the getters ask for the system anew each time.
  LoginParams.gInst().closeList = [UIConstEnum.XixingZhiluKunNam];
  expect([road.getDifficultyLevelByBoshuId(), road.isModulOpen(2)]).toEqual([1, false]);
});
