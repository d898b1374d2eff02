import { component } from '@/layer/layout/component';
import { Popups } from '@/layer/touch/Popups';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Of } from '@/protocol/message';
import type * as messages from './Chat.messages';
import type * as Chat from './Chat.pkg';
import { ChatCtrl } from './ChatCtrl';

/** A bubble that was tapped, and what its message would be reported as. */
export interface Exposure {
  readonly bubble: UIObject;
  readonly vo: Of<typeof messages.CS_465>;
}

/** Reports a message. */
export class ChatExposeView extends component<typeof Chat.ChatExposeView>(
  'Chat',
  'ChatExposeView',
  UIButton,
) {
  #record: Of<typeof messages.CS_465> | null = null;

  override onConstruct(): void {
    this.onClick(() => {
      if (this.#record) ChatCtrl.gInst().CS_465(this.#record);
      Popups.gInst().hide(this);
    });
  }

  /** On the lower edge of the bubble. */
  showAt({ bubble, vo }: Exposure): void {
    this.#record = vo;
    const x = (bubble.width - this.width) / 2;
    Popups.gInst().show(this, { x, y: bubble.height - this.height / 2 }, bubble);
  }
}
