import { LastTap } from '@/layer/touch/LastTap';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIObject } from '@/layer/tree/UIObject';

/** What can hold choices: a screen, or a part of one. */
export interface Chooser extends UIObject {
  choices?: readonly Choice<unknown>[];
}

/**
 * What the player chooses on a screen: a page, a price, a pet. At first it is what the screen proposes, and from then on
 * neither a refresh nor a late message changes it, unless it is gone; then what replaces it is new under the finger.
 * Each opening begins anew.
 */
export class Choice<T> {
  #kept: { readonly value: T } | null = null;

  constructor(
    private readonly owner: Chooser,
    private readonly propose: () => T,
    private readonly isThere: (value: T) => boolean = () => true,
  ) {
    owner.choices = [...(owner.choices ?? []), this as Choice<unknown>];
  }

  get value(): T {
    if (this.#kept && this.isThere(this.#kept.value)) return this.#kept.value;
    const value = this.propose();
    if (this.#kept && this.#kept.value !== value) LastTap.gInst().renew(this.owner);
    this.#kept = { value };
    return value;
  }
  set value(value: T) {
    this.#kept = { value };
  }

  forget(): void {
    this.#kept = null;
  }
}

/** A screen opens, and with it all that is on it. */
export function forgetChoices(object: Chooser): void {
  for (const choice of object.choices ?? []) choice.forget();
  if (object instanceof UIComponent) for (const child of object.children) forgetChoices(child);
}
