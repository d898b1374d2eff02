import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type DrawEvent, drawEvent } from '../QianChou/drawEvents';
import { FiveQianChouVo } from '../QianChou/FiveQianChouVo';
import { offerChoice } from '../QianChou/requestDraw';
import { TianMingQianChouVo } from '../QianChou/TianMingQianChouVo';
import type { RewardStruct } from './FuHua.messages';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType } from './IncubationType';

/** The latest result of a kind of hatching, or of an event. */
export function drawnCards(type: IncubationType): RewardStruct[] {
  const event = eventOf(type);
  if (!event) return fuhuaVo.gInst().getCardRewardArr(type);
  return event.latest.map((configId) => ({ item: { type: 1, configId, num: 1 }, isNewOne: 0 }));
}

/** An event lets the player choose between its fifth result and a former one. */
export function offerExchange(type: IncubationType): void {
  const event = eventOf(type);
  if (event) offerChoice(event);
}

function eventOf(type: IncubationType): DrawEvent | undefined {
  const { TianMingQianChou, FuYunQianChou } = UIConstEnum;
  if (TianMingQianChouVo.gInst().isTianMingQianchouType(type))
    return drawEvent(type === IncubationType.Tianmingqianchou ? TianMingQianChou : FuYunQianChou);
  return FiveQianChouVo.gInst().isFiveQianchouType(type) ? drawEvent() : undefined;
}
