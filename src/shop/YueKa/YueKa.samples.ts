/*
 * Puts the card view into fixed states by handing the controller a message as if the server had
 * sent it. Card 1 runs and card 2 is still being paid for.
 */
import type { Samples } from '@test/samples';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { YueKaCtrl } from './YueKaCtrl';

/**
 * The half day keeps the label at 23 days, since the view rounds down.
 */
const DAYS = 23.5 * DAY;
const id = UIConstEnum.yue_ka;
const card = (reward: number, charge: number) => (): void => {
  const endTime = ServerTime.gInst().serverTime + DAYS;
  YueKaCtrl.gInst().SC_31200({
    cards: [
      { id: 1, endTime, reward, charge: 0 },
      { id: 2, endTime: 0, reward: 0, charge },
    ],
  });
};

export default {
  YueKaView: { prepare: card(0, 30), id },
  'YueKaView.claimed': { prepare: card(1, 97), id },
} satisfies Samples;
