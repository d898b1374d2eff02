import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { kaifu_qingdian, seven_day, xinfu_tehui, shengji_youli, jubao_haoli } = UIConstEnum;
const { limit_exchange, jubao_haoli_rank } = UIConstEnum;

export default {
  KaifuView: { id: kaifu_qingdian },
  SevenDayView: { id: seven_day },
  'SevenDayView.gifts': { id: seven_day, taps: ['SevenDayView.baseBg.tabList[0]'] },
  XinFuTeHuiView: { id: xinfu_tehui },
  ShengJiYouLiView: { id: shengji_youli },
  JuBaoHaoLiView: { id: jubao_haoli },
  LimitExchangeView: { id: limit_exchange },
  JuBaoHaoLiRankView: { id: jubao_haoli_rank },
  'JuBaoHaoLiRankView.rewards': { id: jubao_haoli_rank, data: 1 },
} satisfies Samples;
