/*
 * Lists the event's windows as samples, each under a name with the id to open and, where needed,
 * data, taps or a preparation. The preparations call the controllers' message handlers directly,
 * so the state takes the same path as an answer from the server.
 */
import type { Samples } from '@test/samples';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const { kaifu_qingdian, seven_day, xinfu_tehui, shengji_youli, jubao_haoli } = UIConstEnum;
const { limit_exchange, jubao_haoli_rank } = UIConstEnum;

/** Two prizes are claimed, and the third waits. */
function reachSome(): void {
  KaiFuQingDianCtrl.gInst().SC_31520({ actId: seven_day, point: 130, rewards: [11, 12], buyGift: [1101] });
  const taskList = [
    { id: 1001, state: TaskState.Claimed, progress: 1 },
    { id: 1002, state: TaskState.Done, progress: 10 },
    { id: 1003, state: TaskState.Running, progress: 4 },
  ];
  // The tasks come in a message of their own, one for each state, so that the three looks of a
  // target can be seen together.
  TaskCtrl.gInst().SC_30200({ sysId: seven_day, taskList });
}

export default {
  KaifuView: { id: kaifu_qingdian },
  SevenDayView: { prepare: reachSome, id: seven_day },
  'SevenDayView.gifts': { id: seven_day, taps: ['SevenDayView.baseBg.tabList[0]'] },
  XinFuTeHuiView: { id: xinfu_tehui },
  ShengJiYouLiView: { id: shengji_youli },
  JuBaoHaoLiView: {
    // With a count of 6 and tier 1 claimed, the list has a claimed row, and the others are ready
    // or running depending on whether they need more than 6.
    prepare: () => KaiFuQingDianCtrl.gInst().SC_31400({ time: 6, rewards: [1] }),
    id: jubao_haoli,
  },
  LimitExchangeView: { id: limit_exchange },
  JuBaoHaoLiRankView: { id: jubao_haoli_rank },
  'JuBaoHaoLiRankView.rewards': { id: jubao_haoli_rank, data: 1 },
} satisfies Samples;
