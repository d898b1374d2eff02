import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import type { UIText } from '@/layer/text/UIText';

/** Lets the links of a text explain the terms that they name. */
export function explainTerms(text: UIText): void {
  text.on(UIEvent.LINK, (target: string) => {
    GameWorld.control.notify(MsgType.SuperRichText, { id: Number(target), pos: text.node.worldPosition });
  });
}
