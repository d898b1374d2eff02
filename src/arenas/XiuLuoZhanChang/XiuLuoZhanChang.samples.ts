import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { XiuLuoReport } from './XiuLuoZhanChang.messages';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

const screen = UIConstEnum;

/** The player has come far enough, and has been attacked. */
function prepare(): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  const vo = XiuLuoZhanChangVo.gInst();
  Object.assign(vo.xiuluozhizhanInfo, { historyRank: 18, ids: [7] });
  const playerOf = (name: string, zoneId: number, fight: number) =>
    PlayerBaseStrut.create({ name, zoneId, fight, head: 2001 + zoneId, headIcon: 3002, level: 40 + zoneId });
  const reports = [1, 0, 0, 1].map((result, index) =>
    XiuLuoReport.create({
      time: 1_772_416_800 - index * 5_000,
      result,
      playerData: playerOf(['蓬莱剑客', '昆仑散人', '青丘女冠', '听雨客'][index] ?? '', index % 3, 310_000),
      enemyData: playerOf('梅', 0, 286_000),
    }),
  );
  for (const type of [0, 1]) vo.recordMap.set(type, reports);
}

function resultOf(isWin: boolean, gid: number): ResultRecord {
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const enemy = { name: '蓬莱剑客', icon: 2003, frame: 3002 };
  const extJson = JSON.stringify({ enemy, rank: isWin ? 18 : 0 });
  const { xiuLuoZhanchang_jiesuan: sysid } = screen;
  return { sysid, failSysid: sysid, isWin, data: SC_690.create({ battleCountStruct, extJson }) };
}

export default {
  XiuLuoZhanChangMainView: { prepare, id: screen.xiuLuoZhanchang_Main, seconds: 1 },
  XiuLuoZhanChangRankView: {
    prepare,
    id: screen.xiuLuoZhanchang_Main,
    taps: ['XiuLuoZhanChangMainView.btn_rank'],
  },
  XiuLuoZhanChangRawardView: { prepare, id: screen.xiuLuoZhanchang_reward, data: 0 },
  XiuLuoZhanChangRecrodView: { prepare, id: screen.xiuLuoZhanchang_recrod, data: 1 },
  'XiuLuoZhanChangRecrodView.attacks': { prepare, id: screen.xiuLuoZhanchang_recrod, data: 0 },
  XiuLuoZhanChangChengJiuView: { prepare, id: screen.xiuLuoZhanchang_changjiu },
  XiuLuoZhanChangJieSuanView: { id: screen.MainLineChalReward, data: resultOf(true, 404080) },
  'XiuLuoZhanChangJieSuanView.lost': { id: screen.MainLineChalReward, data: resultOf(false, 404540) },
} satisfies Samples;
