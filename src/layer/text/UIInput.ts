import { type TextOptions, UIText } from './UIText';

export interface InputOptions extends TextOptions {
  hint?: string;
  /** Binds what is typed, not what code sets. */
  maxLength?: number;
}

/** A text that the player can edit. */
export class UIInput extends UIText {}
