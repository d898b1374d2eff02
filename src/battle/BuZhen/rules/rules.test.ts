/*
 * Fills teams by the rules of three modes and checks who is seated and who is turned away. Each
 * test calls start, which sets up small tables and ten pets, and then filled, which selects the
 * mode and the team, runs fillTeam and turns the seated ids back into names.
 */
import { startWidgets } from '@test/startWidgets';
import { expect, test } from 'vitest';
import { kindCalled } from '@/pets/YiShou/kinds';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { BuzhenType } from '../BuzhenType';
import { BuzhenViewState } from '../BuzhenViewState';
import { BuzhenVo } from '../BuzhenVo';
import { fillTeam } from '../fillTeam';
import { rulesOf } from './rulesOf';

const { dianFengDuiJue, yaolingMijing, zhuoluzhizhan } = BuzhenType;
const [FIRE, WATER] = [1, 2];
const REALM_OF_FIRE = 1;
const STAGE = 5;
/** Conditions on camps. */
const [AT_LEAST, AT_MOST] = [3, 6];

/** The strongest first. */
const PETS: readonly Beast[] = [
  'hundun',
  'taotie',
  'fenghuang',
  'xuanwu',
  'zhulong',
  'kun',
  'zhuque',
  'yinglong',
  'bifang',
  'qinglong',
];

async function start(conditions: readonly (readonly [kind: number, target: number, count: number])[] = []) {
  // Conditions get the ids 1, 2 and so on, and the stage refers to them by these ids in sxtj.
  await startWidgets({
    ylmjlx_271: [{ bh: REALM_OF_FIRE, zdzy: FIRE, tszy: 1 }],
    zlsx_222: conditions.map(([tjlx, ...cs], index) => ({ id: index + 1, tjlx, cs })),
    zlzzgk_222: [{ ID: STAGE, sxtj: conditions.map((_, index) => index + 1) }],
  });
  PETS.forEach((beast, index) => {
    // Stars fall from 20 to 11 down the list, which keeps it in order of strength. The id is the
    // index plus 1, and filled relies on that.
    const pet = Object.assign(YiShouVo.create(kindCalled(beast)), { id: index + 1, star: 20 - index });
    YiShouCtrl.gInst().yiShouData.set(pet.id, pet);
  });
}

/** Fills a team of a mode and says who sits there. */
function filled(type: BuzhenType, team = 0): Beast[] {
  const vo = BuzhenVo.gInst();
  // Mode and team are set before the filling, because fillTeam and the rules ask BuzhenVo for the
  // current team.
  vo.setCurgamePlayType(type);
  vo.setCurTeamID(team);
  fillTeam(type, rulesOf(type));
  return Object.values(vo.getSelfBuzheninfo()).map(({ yishouInfo }) => PETS[yishouInfo.id - 1] as Beast);
}

test('the three teams of a peak duel take one, three and six pets, and none twice', async () => {
  await start();
  // The order matters: each team has to pass over those seated in the teams before it.
  const teams = [0, 1, 2].map((team) => filled(dianFengDuiJue, team));
  expect(teams).toEqual([PETS.slice(0, 1), PETS.slice(1, 4), PETS.slice(4, 10)]);
  const { bars } = rulesOf(dianFengDuiJue);
  const [first, last] = [YiShouCtrl.gInst().getVo(1), YiShouCtrl.gInst().getVo(10)] as [YiShouVo, YiShouVo];
  // Team 2 is still the current one, so pet 1 in team 0 is locked and pet 10 is not.
  expect([bars(first), bars(last)]).toEqual(['当前不可取消上阵', undefined]);
});

test('a realm admits its camp and one chaos pet', async () => {
  await start();
  const config = { buzhenType: yaolingMijing, deploymentStatus: BuzhenViewState.attack, agrs: REALM_OF_FIRE };
  BuzhenVo.gInst().setMapConfig(yaolingMijing, config);
  // One chaos pet is allowed, so hundun takes the place and taotie is refused. Only four others
  // belong to the camp, and the sixth seat stays empty.
  expect(filled(yaolingMijing)).toEqual(['hundun', 'fenghuang', 'zhulong', 'zhuque', 'bifang']);
  const { bars, refuses } = rulesOf(yaolingMijing);
  const [taotie, xuanwu] = [YiShouCtrl.gInst().getVo(2), YiShouCtrl.gInst().getVo(4)] as [YiShouVo, YiShouVo];
  expect([refuses(taotie), bars(xuanwu)]).toEqual(['混沌异兽数量达到上限！', '需要上阵指定阵营的异兽！']);
  // As one who came in with the team of the main line.
  BuzhenVo.gInst().addChoose(xuanwu.id, xuanwu, 0);
  // Once seated, a pet of another camp is no longer barred, so that it can be taken off.
  expect(bars(xuanwu)).toBeUndefined();
});

test('a stage of the star campaign gets whom it asks for, and not too many of whom it limits', async () => {
  await start([
    [AT_LEAST, WATER, 2],
    [AT_MOST, FIRE, 1],
  ]);
  const config = { buzhenType: zhuoluzhizhan, deploymentStatus: BuzhenViewState.attack, key: STAGE };
  BuzhenVo.gInst().setMapConfig(zhuoluzhizhan, config);
  // The first pass seats xuanwu and kun for the two of WATER. The second goes on from the top:
  // fenghuang uses up the one place for FIRE, zhulong and zhuque are passed over, and yinglong
  // takes the last seat.
  expect(filled(zhuoluzhizhan)).toEqual(['xuanwu', 'kun', 'hundun', 'taotie', 'fenghuang', 'yinglong']);
});
