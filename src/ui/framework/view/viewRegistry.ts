import { registered } from '@/layer/classes';
import { LayerType } from './LayerType';
import type { ScreenClass } from './Screen';

/** What stands under one screen id. */
export interface UIVo {
  readonly id: number;
  readonly cls: ScreenClass;
  readonly viewName: string;
  readonly layer: LayerType;
  /** What the screen opens with when the caller gives nothing. */
  readonly data: unknown;
}

const views = new Map<number, UIVo>();

export function registerView(id: number, cls: ScreenClass, data?: unknown, layer?: LayerType | null): void {
  if (views.has(id)) throw new Error(`已经存在注册的界面id=${id}了，请不要重复注册`);
  registered(cls);
  views.set(id, { id, cls, viewName: cls.name, layer: layer || LayerType.uiLayer, data });
}

export function findView(id: number): UIVo | undefined {
  return views.get(id);
}

/** Every registered screen, in the order of registration. */
export function registeredViews(): UIVo[] {
  return [...views.values()];
}
