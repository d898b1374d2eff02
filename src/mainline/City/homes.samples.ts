import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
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
  MainLineGuajiVo.gInst().setCurGuankaId(2010);
  ViewMgr.open(UIConstEnum.main_bottom);
};

const { first_charge, daily_deals, kaifu_qingdian, XianShiHuoDong, bubugaosheng, ChongZhiPaiHang, kunlun } =
  UIConstEnum;
const TODAY: readonly number[] = [
  first_charge,
  daily_deals,
  kaifu_qingdian,
  XianShiHuoDong,
  bubugaosheng,
  ChongZhiPaiHang,
  kunlun,
];

/** The zone of the samples holds all events at once; a city has a few of them a day. */
function prepareCity(hour?: number): void {
  prepare(hour);
  const activities = CustomActCtrl.gInst();
  for (const id of activities.cityIconData.keys()) if (!TODAY.includes(id)) activities.deleteCityIcon(id);
}

export default {
  MainBottomSkin: { prepare: () => prepare() },
  CityMain: { prepare: () => prepareCity(), id: UIConstEnum.main_city },
  'CityMain.night': { prepare: () => prepareCity(22), id: UIConstEnum.main_city },
  TrialMainView: { prepare: () => prepare(), id: UIConstEnum.trial },
  'TrialMainView.night': { prepare: () => prepare(22), id: UIConstEnum.trial },
  ZhuzhenView: { prepare: () => prepare(), id: UIConstEnum.zhuzhen, seconds: 3 },
} satisfies Samples;
