import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { drawEvent } from '../QianChou/drawEvents';
import { offerChoice } from '../QianChou/requestDraw';
import type { RewardStruct } from './FuHua.messages';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType, isEventType } from './IncubationType';

/** All others belong to the event of a server's first days. */
const EVENTS: Partial<Record<IncubationType, number>> = {
  [IncubationType.Tianmingqianchou]: UIConstEnum.TianMingQianChou,
  [IncubationType.Fuyunqianchou]: UIConstEnum.FuYunQianChou,
};

/** The latest result of a kind of hatching, or of an event. */
export function drawnCards(type: IncubationType): RewardStruct[] {
  if (!isEventType(type)) return fuhuaVo.gInst().getCardRewardArr(type);
  const { latest } = drawEvent(EVENTS[type]);
  return latest.map((configId) => ({ item: { type: 1, configId, num: 1 }, isNewOne: 0 }));
}

/** An event lets the player choose between its fifth result and a former one. */
export function offerExchange(type: IncubationType): void {
  if (isEventType(type)) offerChoice(drawEvent(EVENTS[type]));
}
