import { Color, type ColorSource } from 'pixi.js';
import { guarded } from '../guarded';

/** The colour as a number; black for what is no colour, as tables and messages may hold anything. */
export function tintOf(color: ColorSource): number {
  return guarded(() => Color.shared.setValue(color).toNumber()) ?? 0;
}

/** As bright, but without colour. */
export function greyOf(tint: number): number {
  const light = Math.round(0.299 * (tint >> 16) + 0.587 * ((tint >> 8) & 0xff) + 0.114 * (tint & 0xff));
  return light * 0x010101;
}
