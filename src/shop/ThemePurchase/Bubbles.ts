import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ItemPao } from '@/ui/widgets/items/ItemPao';

const ITEMS = 209_001;
const TICK = 0.02;
const DEGREES_A_TICK = 1.2;
/** Half the length and half the height of the way, and how it leans. */
const [LENGTH, HEIGHT] = [80, 25];
const LEAN = (-20 * Math.PI) / 180;
const CENTRES = [
  [230, 360],
  [440, 300],
] as const;

/** Two pairs of items that circle on leaning ways, larger in front than behind. */
export class Bubbles {
  /** Both pairs share the two angles, so the second one is a tick ahead. */
  readonly #angles = [0, 180];
  #turning: ScheduleEntry | undefined;

  constructor(private readonly items: readonly ItemPao[]) {}

  start(): void {
    const goods = CommonUtils.getConstCfg(ITEMS)?.other[0] ?? [];
    this.items.forEach((bubble, index) => {
      const [item] = CommonUtils.makeItemListArr([[1, goods[index >> 1] ?? 0, 1]]);
      if (item) bubble.setData(item);
      bubble.visible = true;
    });
    this.#turning ??= SchedulerManager.gInst().schedule(() => this.#turn(), TICK);
  }

  stop(): void {
    SchedulerManager.gInst().unschedule(this.#turning);
    this.#turning = undefined;
    for (const bubble of this.items) bubble.visible = false;
  }

  #turn(): void {
    CENTRES.forEach((centre, pair) => {
      this.#angles.forEach((angle, place) => {
        this.#angles[place] = (angle + DEGREES_A_TICK) % 360;
        const bubble = this.items[pair + CENTRES.length * place];
        if (bubble) put(bubble, centre, ((this.#angles[place] ?? 0) * Math.PI) / 180);
      });
    });
  }
}

function put(bubble: ItemPao, [left, top]: readonly [number, number], angle: number): void {
  const [x0, y0] = [-Math.cos(angle) * LENGTH, Math.sin(angle) * HEIGHT];
  const x = x0 * Math.cos(LEAN) - y0 * Math.sin(LEAN);
  const y = x0 * Math.sin(LEAN) + y0 * Math.cos(LEAN);
  const scale = 0.7 + (0.4 * (y + HEIGHT)) / (2 * HEIGHT);
  bubble.setScale(scale, scale);
  bubble.setPosition(left + x, top + y);
}
