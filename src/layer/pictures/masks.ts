import { AlphaMask, Graphics } from 'pixi.js';
import { UIEvent } from '../events/UIEvent';
import type { LayoutSpec } from '../layout/layout';
import type { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import { UIPicture } from './UIPicture';

/**
 * Shows of the object only what the mask covers, or only what it leaves free; null shows all again.
 * Pictures mask by their opacity, all else by its outline.
 */
export function maskWith(object: UIObject, mask: UIObject | null, inverted = false): void {
  if (object.disposed) return;
  const { container } = object.node;
  container.mask = null;
  for (const effect of [...(container.effects ?? [])])
    if (effect instanceof AlphaMask) container.removeEffect(effect);
  container.setMask({ inverse: inverted, channel: 'alpha' });
  if (mask instanceof UIPicture) container.addEffect(new AlphaMask({ mask: mask.node.container }));
  else if (mask) container.mask = mask.node.container;
}

/** Draws nothing of the component outside its box, whatever size that takes. */
export function clipToBox(component: UIComponent): void {
  component._clips = true;
  const shape = new Graphics();
  const trim = () => shape.clear().rect(0, 0, component.width, component.height).fill(0xffffff);
  trim();
  component.on(UIEvent.SIZE_CHANGED, trim);
  component.node.container.addChild(shape);
  component.node.container.mask = shape;
}

/** What the layout says of clipping and masking. */
export function applyMask(component: UIComponent, { clip, mask }: LayoutSpec): void {
  if (clip) clipToBox(component);
  if (mask) maskWith(component, component.getChild(mask.replace('!', '')), mask.startsWith('!'));
}
