import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_252 } from '@/protocol/server.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** The player has come far enough for all of them, and the foot of the game stands below. */
const prepare = (hour = 10) => {
  const server = GlobalCtrl.gInst();
  const time = new Date(server.serverTime * 1000).setHours(hour) / 1000;
  const tell = () => server.GC_Global_sendServerTime_252(SC_252.create({ time, gmt: server.gmt }));
  OwnAnswers.gInst().give(NProtoNum.CS_251, tell);
  tell();
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  ViewMgr.open(UIConstEnum.main_bottom);
};

export default {
  MainBottomSkin: { prepare: () => prepare() },
  CityMain: { prepare: () => prepare(), id: UIConstEnum.main_city },
  'CityMain.night': { prepare: () => prepare(22), id: UIConstEnum.main_city },
  TrialMainView: { prepare: () => prepare(), id: UIConstEnum.trial },
  'TrialMainView.night': { prepare: () => prepare(22), id: UIConstEnum.trial },
  ZhuzhenView: { prepare: () => prepare(), id: UIConstEnum.zhuzhen, seconds: 3 },
} satisfies Samples;
