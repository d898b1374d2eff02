/*
 * Brings the game into the states in which the road's screens are sampled. The prepare functions
 * hand messages and values straight to controllers and Vos, without a server's answer, and most of
 * them begin with travel, which sets the player's progress. The default export joins each of them
 * with the screen to open and the data it gets.
 */
import type { Samples } from '@test/samples';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { BattleCountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { ItemStruct } from '@/protocol/ItemStruct';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FIRST_STAGE, NODES, waveAt } from './road';
import { HpData, SC_20000, SC_20006 } from './XiXingZhiLu.messages';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { type RunResult, XiXingZhiLuVo } from './XiXingZhiLuVo';

const screen = UIConstEnum;
const [SEVENTH_STAGE, HARD_STAGE] = [10_007, 10_018];
/**
 * The share of life left to each of six pets; the last has fallen, so the grey state is seen too.
 */
const LEFT = [1, 0.82, 0.64, 0.3, 0.91, 0];
const QINGLONG = 404_090;

/** Seven waves of a hard stage are cleared; some of everything can be claimed. */
function travel(stage = HARD_STAGE): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  RankCtrl.gInst().CS_1451(rankType.loadWest, 1);
  // Everything up to two stages back is claimed, and of the stage before this one nodes 6 and 9.
  // That leaves its node 12 and node 6 of the present stage to claim.
  const claimed = fromTo(FIRST_STAGE, stage - 2).flatMap((past) => NODES.map((node) => waveAt(past, node)));
  claimed.push(waveAt(stage - 1, 6), waveAt(stage - 1, 9));
  XiXingZhiLuCtrl.gInst().SC_20000(SC_20000.create({ waveId: waveAt(stage, 7), waveReceiveId: claimed }));
}

function offer(buffId: number[]): void {
  travel();
  // The life data must carry ids of pets the player owns, so they are taken from his own; the
  // second, for example, gets 820 of 1000.
  const pets = [...YiShouCtrl.gInst().yiShouData.values()].slice(0, LEFT.length);
  const hpdata = pets.map(({ id }, index) =>
    HpData.create({ gid: id, maxHp: 1000, curHp: 1000 * (LEFT[index] ?? 0) }),
  );
  XiXingZhiLuCtrl.gInst().SC_20006(SC_20006.create({ buffId, hpdata }));
}

function pickSome(): void {
  // One call for each buff, as the Vo gathers them one by one during a run.
  for (const id of [3, 7, 9]) XiXingZhiLuVo.gInst().setYulanBuffInfo(id);
}

function openFormation(): void {
  // An earlier stage than the other samples use.
  travel(SEVENTH_STAGE);
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.XiXingzhilu,
    deploymentStatus: BuzhenViewState.attack,
    multiPageName: 'XiXingZhiLuBuZhenCom',
  });
}

function settle(): void {
  travel();
  // Each triple is type, id and amount.
  const reward = [
    [5, 0, 24_000],
    [4, 0, 20],
    [1, 1201, 12],
  ].map(([type, configId, num]) => ItemStruct.create({ type, configId, num }));
  XiXingZhiLuVo.gInst().setJieSuanShouTongRewardInfo(reward);
}

/**
 * Takes the id of a wave, not its number within the stage.
 */
function resultAfter(curBoshu: number): RunResult {
  const generalCountStruct = [GeneralCountStruct.create({ gid: QINGLONG })];
  const data = SC_690.create({
    battleCountStruct: [BattleCountStruct.create({ camp: 1, generalCountStruct })],
  });
  return { sysid: screen.XiXingZhiLuJiesuan, isWin: true, isLost: true, curBoshu, data };
}

function fightWave(): void {
  travel();
  // The wave being fought is told as JSON text under the key wareId. It is the eighth, since
  // travel has cleared seven.
  const extJson = JSON.stringify({ wareId: waveAt(HARD_STAGE, 8) });
  FightCtrl.gInst().fightData = SC_690.create({ extJson });
}

/**
 * A name after the dot tells a second sample of the same screen apart. The formation sample has no
 * id because openFormation opens the view itself; the data 2 of the reward preview is the
 * difficulty in which travel leaves the player.
 */
export default {
  XiXingZhiLuView: { prepare: travel, id: screen.XixingZhiluPutong, seconds: 1, sweep: 'decides' },
  XiXingZhiLuRewardPreview: { prepare: travel, id: screen.XiXingZhiLuRewardPre, data: 2 },
  'XiXingZhiLuRewardPreview.days': {
    prepare: travel,
    id: screen.XiXingZhiLuRewardPre,
    data: 2,
    taps: ['XiXingZhiLuRewardPreview.btn_meire'],
  },
  'BuzhenView.westwardRoad': { prepare: openFormation },
  XiXingZhiLuRecommendView: { prepare: travel, id: screen.XiXingZhiLuRecommend },
  XiXingZhiLuWarCom: { prepare: fightWave, id: screen.XiXingZhiLuWarCom },
  XiXingZhiLuGainSelecView: { prepare: () => offer([7, 9, 3]), id: screen.XiXingZhiLuGainSelec },
  'XiXingZhiLuGainSelecView.single': { prepare: () => offer([9]), id: screen.XiXingZhiLuGainSelec },
  XiXingZhiLuGainpreview: { prepare: pickSome, id: screen.XiXingZhiLuGainpre },
  XiXingZhiLuJieSuanView: {
    sweep: 'decides',
    prepare: settle,
    id: screen.MainLineChalReward,
    data: resultAfter(waveAt(HARD_STAGE, 8)),
    seconds: 2,
  },
} satisfies Samples;
