import { ObjectUtils } from '@/core/utils/ObjectUtils';
import type { Listener } from '@/layer/events/Emitter';
import { Singleton } from '@/layer/run';
import type { UIObject } from '@/layer/tree/UIObject';
import { LongPress } from './LongPress';

class Registrations extends Singleton {
  threshold = 1000;
  readonly byKey = new Map<string, LongPress>();
}

/** Lets rows and buttons tell a long press, which shows a tip, from a tap, which selects. */
export class LongPressHelper {
  /** Off with the same target, owner and a long-press callback of the same code, if not the same function. */
  static register(
    on: boolean,
    target: UIObject | null | undefined,
    onLongPress: Listener,
    onClick: Listener | null = null,
    owner: object | null = null,
  ): void {
    if (!target) return;
    const key = `${ObjectUtils.getObjectUniqueId(target)}_${onLongPress}_${ObjectUtils.getObjectUniqueId(owner)}`;
    const { byKey, threshold } = Registrations.gInst();
    LongPressHelper.unregister(key);
    if (!on) return;
    const press = new LongPress(
      target,
      threshold,
      () => onLongPress.call(owner),
      () => onClick?.call(owner),
    );
    byKey.set(key, press);
  }

  static unregister(key: string): void {
    const { byKey } = Registrations.gInst();
    byKey.get(key)?.dispose();
    byKey.delete(key);
  }

  static clearEventsByTarget(target: UIObject): void {
    for (const [key, press] of Registrations.gInst().byKey)
      if (press.target === target) LongPressHelper.unregister(key);
  }

  static clearAllEvents(): void {
    for (const key of Registrations.gInst().byKey.keys()) LongPressHelper.unregister(key);
  }

  static setLongPressThreshold(ms: number): void {
    Registrations.gInst().threshold = ms;
  }
}
