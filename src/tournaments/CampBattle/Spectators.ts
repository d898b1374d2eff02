import { Random } from '@/layer/Random';
import type { UIText } from '@/layer/text/UIText';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';

/** How long they are silent, and how long a bubble stays. */
const PACE = 210_017;

export interface Bubble {
  readonly box: UIObject;
  readonly lb: UIText;
}

/** Two of them talk, one at a time, while others fight. */
export class Spectators {
  #silence = 0;
  #left = 0;
  #speaker: Bubble | undefined;

  constructor(private readonly bubbles: readonly [Bubble, Bubble]) {}

  begin(): void {
    this.#hush();
    this.#silence = 0;
  }

  /** Speaks next, whoever has had the word. */
  say(bubble: Bubble, text: string): void {
    this.#hush();
    this.#silence = 0;
    this.#speaker = bubble;
    bubble.lb.text = text;
  }

  /** Every second. */
  tick(): void {
    if (--this.#silence > 0) return;
    if (!this.#speaker) {
      this.#speaker = Random.gInst().pick(this.bubbles);
      this.#speaker.lb.text = phrase();
    }
    this.#speaker.box.visible = true;
    if (--this.#left <= 0) this.#hush();
  }

  #hush(): void {
    const [[pause = 0, stay = 0] = []] = CommonUtils.getConstCfg(PACE)?.other ?? [];
    for (const { box } of this.bubbles) box.visible = false;
    this.#speaker = undefined;
    this.#silence = pause;
    this.#left = stay;
  }
}

export function phrase(): string {
  const phrases = Config.shuoming_603[CommonUtils.getConstNum(Constant.Phrases)]?.neirong.split('、') ?? [];
  return Random.gInst().pick(phrases) ?? '';
}
