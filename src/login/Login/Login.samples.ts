/*
 * Describes how each login screen is opened as a sample: its id, and where needed its data, taps
 * or seconds.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const broadcastData = [
  { title: '欢迎', content: '山海初开，诸位仙友请多关照。', orderNum: 1, popUp: 0 },
  { title: '更新', content: '本次更新开放了妖塔的新楼层，\n并修复了若干问题。', orderNum: 2, popUp: 1 },
];

/**
 * `openTime` lies 100,000 seconds after `currentTime`, which is 27 hours, 46 minutes and 40
 * seconds.
 */
export default {
  LoginView: { id: UIConstEnum.login },
  ViewServerList: { id: UIConstEnum.server_list, taps: ['ViewServerList.list0[1]'] },
  ViewLoginBroadcast: { id: UIConstEnum.login_gonggao, data: broadcastData },
  ViewLoginAge: { id: UIConstEnum.login_age },
  ViewMaintainServer: { id: UIConstEnum.loginMaintainServer },
  ViewKaifuTime: {
    sweep: 'once',
    id: UIConstEnum.kaifu_time,
    data: { openTime: 1_772_600_000, currentTime: 1_772_500_000, sqUrl: '', broadcastData },
    seconds: 2,
  },
  GameLoadingView: { id: UIConstEnum.login_loading },
} satisfies Samples;
