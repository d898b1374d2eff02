import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import type { UIObject } from '@/layer/tree/UIObject';

/** Explains the term that a link of a text names. */
export function tellTermTap(text: UIObject, target: string): void {
  GameWorld.control.notify(MsgType.SuperRichText, { id: Number(target), pos: text.node.worldPosition });
}
