/*
 * Provides the data and the preparation with which the screens of the sky palace are opened as
 * samples. The dialog and the log get made-up messages, while the result page needs the controller
 * to be told of a victory first.
 */
import { madeUpPlayer } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { BattleCountStruct, CountStruct, GeneralCountStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { kindCalled } from '@/pets/YiShou/kinds';
import { ItemStruct } from '@/protocol/ItemStruct';
import { PositionStruct, RecordStruct } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SkyBattleRecordStruct, SkyBattleStruct } from './LingXiao.messages';
import { LingXiaoCtrl } from './LingXiaoCtrl';

/**
 * Serves both as the dialog's data and as the controller's list. The dialog takes the id from the
 * first and looks up the stage in the second, so the two have to agree.
 */
const platform = SkyBattleStruct.create({ cfgId: 2, stage: 25 });

/**
 * Five challenges, the latest first, each by another player but with the same six pets.
 */
const log = [0, 1, 2, 3, 4].map((index) => {
  const pets = ['fenghuang', 'qinglong', 'baize', 'jiuwei', 'kuiniu', 'xuanwu'] as const;
  const pointData = pets.map((beast) => PositionStruct.create({ general: kindCalled(beast) }));
  const record = RecordStruct.create({ playerInfo: madeUpPlayer(index), pointData });
  // The stages run 25, 20, 15, 10, 5.
  return SkyBattleRecordStruct.create({ stage: 25 - 5 * index, record });
});

/**
 * The title and the victory are noted in the controller before the page opens, as the record
 * itself carries neither the platform nor its title.
 */
function openVictory(): void {
  LingXiaoCtrl.gInst().setTitleStr({ cfgId: 1 }, true);
  const countStruct = [CountStruct.create({ countType: 1, countValue: 1 })];
  const generalCountStruct = [GeneralCountStruct.create({ gid: 404080, countStruct })];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  const itemStruct = [ItemStruct.create({ type: 7, num: 50 })];
  const record: ResultRecord = {
    sysid: UIConstEnum.demon_tower_battle,
    systemID: UIConstEnum.lingxiao,
    isWin: true,
    data: SC_690.create({ battleCountStruct, itemStruct }),
  };
  ViewMgr.open(UIConstEnum.MainLineChalReward, record);
}

export default {
  LingXiaoView: { id: UIConstEnum.lingxiao, seconds: 1 },
  LingXiaoChalView: {
    // Place 8 is within the first 10 that platform 2 asks for.
    prepare: () => Object.assign(LingXiaoCtrl.gInst(), { skyBattleList: [platform], rankIndex: 8 }),
    id: UIConstEnum.lingxiao_challenge,
    data: platform,
  },
  'DemonTowerBarrleView.platform': { prepare: openVictory },
  LingXiaoRecordView: { id: UIConstEnum.lingxiao_record, data: log },
} satisfies Samples;
