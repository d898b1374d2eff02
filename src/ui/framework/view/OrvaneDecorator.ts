import type { LayerType } from './LayerType';
import type { ScreenClass } from './Screen';
import { registerView } from './viewRegistry';

/** Registers a screen under an id. Several on one class open the same screen with other data. */
export function OrvaneViewReg(id: number, layer?: LayerType | null, data?: unknown, cls?: ScreenClass) {
  return <C extends ScreenClass>(Class: C): void => registerView(id, cls ?? Class, data, layer);
}
