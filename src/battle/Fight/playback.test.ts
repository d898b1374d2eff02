/*
 * Plays battles in a started game and checks what the field shows of them. Most tests write a
 * report by hand with `unit`, `skill`, `hit` and `reportOf`, and `watch` sends it and follows the
 * units until the fight is over. The others let the zone fight, by `CS_691`, and use the buttons
 * or close the page. Each test gets a new game, so a changed speed or an open battle doesn't reach
 * the next one through `game`.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import type { Values } from '@/protocol/MessageType';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { EntityMgr } from './EntityMgr';
import { type RoundSkillStruct, SC_690, type SkillStruct } from './Fight.messages';
import { FightBuffItem } from './FightBuffItem';
import { reportType, useTime } from './FightConst';
import { FightCtrl } from './FightCtrl';
import { FightSkin } from './FightSkin';

type Frame = Values<SkillStruct>;

const [PHOENIX, TURTLE] = [404080, 404240];
const [BLOW, THREE_HITS, HEALING] = [101, 102, 105];
const BURN = 101;
/** Units: 1 and 2 attack, 3 and 4 defend. */
const LIFE = 1000;

let game: Game;

beforeEach(async () => {
  game = await startGame();
});

const unit = (puid: number, site: number, gid = PHOENIX) => ({ puid, site, gid, hpMax: LIFE, nowHp: LIFE });

/**
 * `more` is spread last, so a test can replace whole fields, such as `campData`.
 */
function reportOf(rounds: Values<RoundSkillStruct>[], more: Values<SC_690> = {}): Values<SC_690> {
  return {
    battleTypeIndex: 1,
    campData: [
      { camp: 1, formStrut: [unit(1, 1), unit(2, 5, TURTLE)] },
      { camp: 2, formStrut: [unit(3, 1), unit(4, 2)] },
    ],
    roundSkillStruct: rounds,
    extJson: '{}',
    ...more,
  };
}

/** Plays a battle to its end and gives the last that was seen of each unit. */
async function watch(report?: Values<SC_690>): Promise<Record<number, object>> {
  // Without a report it follows a battle that has been asked for already.
  if (report) game.player.send(SC_690, report);
  let seen = {};
  // Gives up after 1500 steps of 0.1 seconds, which are 150 seconds of game time.
  for (let tenths = 0; tenths < 1500; tenths++) {
    await game.wait(0.1);
    // Asked before the units are read, so the result is the picture of the step before the end. A
    // fight that ends within the first step gives an empty object.
    if (!EntityMgr.gInst().getIsFighting()) return seen;
    // Actors without `pro` are skipped, as no unit of the report is in them.
    const units = game.get(FightSkin).field.m_bonesActorGroup.filter((actor) => actor.pro);
    seen = Object.fromEntries(
      units.map((actor) => [
        actor.getHandler(),
        {
          life: actor.curHp,
          shield: actor.curShield,
          anger: actor.anger,
          visible: actor.visible,
          isHome: actor.x === actor.posData.x,
        },
      ]),
    );
  }
  throw new Error('The battle does not end');
}

/**
 * `dodge: 1` marks a hit that lands; a target without it, like the one in `last`, keeps its life.
 */
const hit = (beAttack: number, damage: number, leftHp: number, more = {}) => ({
  beAttack,
  damage,
  leftHp,
  dodge: 1,
  ...more,
});

const skill = (
  releaser: number,
  skillId: number,
  ...targetStruct: Frame['targetStruct'] & object
): Frame => ({
  reportType: reportType.skill,
  releaser,
  skillId,
  changeAnger: 1,
  targetStruct,
});

/** Something for the others to be seen by while the last frame is played. */
const last = skill(1, BLOW, { beAttack: 4 });

test.each([1, 5])('at speed %i a battle ends with the values of its report', async (speed) => {
  FightCtrl.gInst().setCurSpeed(speed);
  const buff = { buffId: BURN, beReleaser: 4, buffUid: 7, buffFloorNum: 2 };
  // Round 2 is listed before round 1 on purpose: the values expected below come out only when the
  // rounds are played by their number.
  const seen = await watch(
    reportOf([
      {
        round: 2,
        skillStruct: [
          { reportType: reportType.buff, buffChangeInfo: [{ ...buff, buffEffectState: 2 }] },
          { reportType: reportType.hp, targetStruct: [hit(1, 200, 800, { changeHudun: 90 })] },
          { reportType: reportType.anger, targetStruct: [{ beAttack: 2, changeAnger: 3 }] },
          { reportType: reportType.curHp, targetStruct: [{ beAttack: 2, leftHp: 640 }] },
          { reportType: reportType.revive, targetStruct: [hit(3, 300, 300)] },
          last,
        ],
      },
      {
        round: 1,
        skillStruct: [
          skill(1, THREE_HITS, hit(3, -999, 1), hit(4, -500, 500, { hudun: 20, changeAnger: 1 })),
          skill(3, BLOW, hit(1, -400, 600), { beAttack: 2, leftHp: LIFE }),
          skill(2, HEALING, hit(1, 100, 700)),
          { reportType: reportType.buff, buffChangeInfo: [{ ...buff, buffEffectState: 1 }] },
          {
            reportType: reportType.attr,
            beReleaser: 3,
            buffEffectInfo: [
              { type: 1, value: -1, value2: 0, value3: BURN, value4: 3 },
              { type: 2, value: 50, value2: 70, value4: 4 },
              { type: 3, value: 2, value1: 4 },
            ],
          },
        ],
      },
    ]),
  );
  // Unit 1 goes from 1000 to 600, 700 and 800. Unit 3 falls to 1, loses that to the burn and is
  // revived with 300. Unit 4 gains 1 anger by the hit and 2 by the last effect, which makes 3,
  // while its shield goes from 20 to 70.
  expect(seen).toEqual({
    1: { life: 800, shield: 90, anger: 2, visible: true, isHome: true },
    2: { life: 640, shield: 0, anger: 4, visible: true, isHome: true },
    3: { life: 300, shield: 0, anger: 1, visible: true, isHome: true },
    4: { life: 500, shield: 70, anger: 3, visible: true, isHome: true },
  });
  // Gives the page and the last floating numbers time to go.
  await game.wait(3);
  expect([game.sees('FightSkin'), game.sees('FightFloatNode')]).toEqual([false, false]);
});

test('the icons of many buffs that come at once are drawn once', async () => {
  game.player.send(SC_690, reportOf([{ round: 1, skillStruct: [last] }]));
  await game.wait(1);
  const [fighter] = game.get(FightSkin).field.m_bonesActorGroup.filter((actor) => actor.pro);
  const draw = vi.spyOn(FightBuffItem.prototype, 'setData');
  const icons = DBRecord.fetchAll('buff_003').filter(({ icon }) => Number(icon));
  // All four come within one step; drawing the list anew after each would make 1 + 2 + 3 + 4 = 10
  // calls instead of 4.
  for (const [uid, { ID }] of icons.slice(0, 4).entries()) fighter?.addBuff(1, uid, ID, 1);
  await game.wait(0.1);
  expect(draw).toHaveBeenCalledTimes(4);
});

test('an attacker that a counter kills goes back, and then is seen falling', async () => {
  // Sits inside the target's part of the strike, so the attacker loses its whole life in the
  // middle of its own attack.
  const counter = { type: useTime.skill_use, targetId: 1, leftHp: 0, changeHp: -LIFE };
  const strike = skill(1, BLOW, hit(3, -100, 900, { beiDongPart: [counter] }));
  const seen = await watch(reportOf([{ round: 1, skillStruct: [strike] }]));
  expect(seen).toMatchObject({ 1: { life: 0, visible: false }, 3: { life: 900, visible: true } });
});

test('what the tables do not know holds nobody up', async () => {
  // Unit 1 is of an unknown kind and unit 2 has a seat out of the usual range; the frames below
  // add an unknown skill, 77, and a releaser, 8, that isn't in the battle.
  const campData = [
    { camp: 1, formStrut: [unit(1, 1, 1), unit(2, 9)] },
    { camp: 2, formStrut: [unit(3, 1)] },
  ];
  const frames = [skill(1, 77, hit(3, -100, 900)), skill(1, BLOW, hit(3, -100, 800)), skill(8, BLOW)];
  const seen = await watch(reportOf([{ round: 1, skillStruct: [...frames, skill(3, BLOW)] }], { campData }));
  expect(seen).toMatchObject({ 1: { life: LIFE }, 3: { life: 800 } });
  // `splice` takes the errors out of the game's list while it checks that there were some.
  expect(game.errors.splice(0)).not.toEqual([]);
});

test('a skill that nobody has animated lands all the same, and its attacker comes back', async () => {
  Object.assign(Config.skill_001[BLOW] ?? {}, { skill_act: '' });
  // The healing that follows gives `watch` time to see the attacker back at its place.
  const frames = [skill(1, BLOW, hit(3, -100, 900)), skill(2, HEALING)];
  const seen = await watch(reportOf([{ round: 1, skillStruct: frames }]));
  expect(seen).toMatchObject({ 1: { isHome: true }, 3: { life: 900 } });
});

test('battles that are skipped at any moment leave nothing to the next', async () => {
  const blows = Array.from({ length: 5 }, () => skill(1, THREE_HITS, hit(3, -10, 900), hit(4, -10, 900)));
  // The moments reach from before the first step to 2.4 seconds into the blows, so that skipping
  // meets different stages of an attack.
  for (const seconds of [0, 0.2, 0.5, 1.6, 2, 2.4]) {
    game.player.send(SC_690, reportOf([{ round: 1, skillStruct: blows }]));
    await game.wait(seconds);
    EntityMgr.gInst().fightPass();
  }
  const seen = await watch(reportOf([{ round: 1, skillStruct: [skill(2, BLOW, hit(4, -300, 700)), last] }]));
  // The skipped reports would have left unit 3 with 900, so a full 1000 shows that nothing of them
  // remained.
  expect(seen).toMatchObject({ 1: { life: LIFE }, 3: { life: LIFE }, 4: { life: 700 } });
});

test('the buttons change the speed and skip', async () => {
  FightCtrl.gInst().CS_691();
  await game.wait(2);
  await game.tap('FightSkin.foot.speedBt');
  expect(game.read('FightSkin.foot.speedBt')).toBe('x2');
  await game.tap('FightSkin.foot.skipBt');
  expect(EntityMgr.gInst().getIsFighting()).toBe(false);
});

test('a battle that is closed in its middle is over', async () => {
  FightCtrl.gInst().CS_691();
  await game.wait(4);
  GameWorld.control.notify(MsgType.battle_result_close);
  await game.wait(9);
  // The type is 0 when no battle runs, which is also what `isDemonWar` relies on.
  expect([FightCtrl.gInst().getFightType(), game.sees('FightSkin')]).toEqual([0, false]);
});

test('the zone fights battles of full teams, which last some rounds', async () => {
  FightCtrl.gInst().CS_691();
  await watch();
  const { fightData } = FightCtrl.gInst();
  expect(fightData?.roundSkillStruct.length).toBeGreaterThan(2);
  // Sorted, because either side may win; there has to be one winner and one loser.
  expect(fightData?.battleResultStruct.map(({ isWin }) => isWin).sort()).toEqual([0, 1]);
});
