/** What a mode shows and does on its card of the hub. */
export interface CardRule {
  /** When it begins or ends; read every second. Nothing leaves the line as it is. */
  timeLine?(): readonly [caption: string, value: string] | undefined;
  /** For a tap, if it does more than open the mode's screen. */
  enter?(): void;
}

const rules = new Map<number, CardRule>();

/** A mode gives its rule while its module loads. */
export function setCardRule(mode: number, rule: CardRule): void {
  rules.set(mode, rule);
}

export function cardRuleOf(mode: number): CardRule {
  return rules.get(mode) ?? {};
}
