import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { RewardStruct } from './FuHua.messages';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType, isEventType } from './IncubationType';

interface DrawEvent {
  isFiveCount(id?: number): boolean;
  getTiHuanList(id?: number): readonly unknown[];
}

interface FirstEvent extends DrawEvent {
  getFiveQianChou(): readonly (number | string)[];
}

interface LaterEvent extends DrawEvent {
  getTianMingQianChou(id: number): readonly (number | string)[];
}

const { Tianmingqianchou, Fuyunqianchou } = IncubationType;
const { TianMingQianChou_TiHuan, FuYunQianChou_TiHuan, FiveQianChou_TiHuan } = UIConstEnum;

/** Events of one form, by their systems, with the screen on which their latest result can take the place of another. */
const LATER_EVENTS: Partial<Record<IncubationType, readonly [sysId: number, exchange: UIConstEnum]>> = {
  [Tianmingqianchou]: [UIConstEnum.TianMingQianChou, TianMingQianChou_TiHuan],
  [Fuyunqianchou]: [UIConstEnum.FuYunQianChou, FuYunQianChou_TiHuan],
};

const firstEvent = () => findInstance<FirstEvent>('FiveQianChouVo');
const laterEvent = () => findInstance<LaterEvent>('TianMingQianChouVo');

/** The latest result of a kind of hatching, or of an event. */
export function drawnCards(type: IncubationType): RewardStruct[] {
  if (!isEventType(type)) return fuhuaVo.gInst().getCardRewardArr(type);
  const [sysId] = LATER_EVENTS[type] ?? [];
  const kinds = sysId ? laterEvent()?.getTianMingQianChou(sysId) : firstEvent()?.getFiveQianChou();
  return (kinds ?? []).map((kind) => ({ item: { type: 1, configId: Number(kind), num: 1 }, isNewOne: 0 }));
}

/** An event lets the player choose between its fifth result and a former one. */
export function offerExchange(type: IncubationType): void {
  if (!isEventType(type)) return;
  const [sysId, exchange] = LATER_EVENTS[type] ?? [undefined, FiveQianChou_TiHuan];
  const event = sysId ? laterEvent() : firstEvent();
  if (event?.isFiveCount(sysId) && event.getTiHuanList(sysId).length) ViewMgr.open(exchange, sysId);
}
