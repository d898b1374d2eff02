import type { UIObject } from '@/layer/tree/UIObject';
import type { ChildYuanShen } from './ChildYuanShen';

const BALLS = 8;
const DEGREES_A_FRAME = 1;
const [WIDTH, HEIGHT] = [200, 100];
const ABOVE_SEAT = 128;
/** The places of the balls among the children of the page: behind the sage, and before him. */
const [BEHIND, BEFORE] = [1, 9];

/** Lets the spirits circle round the sage; the nearer one is, the larger it looks. */
export class Carousel {
  #angle = 0;

  constructor(readonly page: ChildYuanShen) {}

  turn(): void {
    this.#angle = (this.#angle + DEGREES_A_FRAME) % 360;
    for (let index = 0; index < BALLS; index++) this.#place(this.page.getChild(`ball${index}`), index);
  }

  #place(ball: UIObject | null, index: number): void {
    if (!ball) return;
    const { x, y } = this.page.spineComp;
    const angle = ((this.#angle + (360 / BALLS) * index) * Math.PI) / 180;
    const nearness = Math.sin(angle);
    ball.setPosition(x + Math.cos(angle) * WIDTH, y - ABOVE_SEAT + nearness * HEIGHT);
    ball.setScale(0.6 + 0.1 * nearness, 0.6 + 0.1 * nearness);
    this.#layer(ball, nearness > 0);
  }

  /** Only when it changes sides. */
  #layer(ball: UIObject, isNear: boolean): void {
    const { page } = this;
    const isBefore = page.getChildIndex(ball) > page.getChildIndex(page.spineComp);
    if (isBefore !== isNear) page.setChildIndex(ball, isNear ? BEFORE : BEHIND);
  }
}
