import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import { Random } from '@/layer/Random';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { stopTweens, tween } from '@/layer/tween/tween';
import type { ComPengLaiGeItem13 } from './ComPengLaiGeItem13';
import { FlyingNewsPool } from './FlyingNewsPool';
import { newsText } from './newsText';
import type { PengLaiMsg } from './PengLaiGe.messages';
import type * as PengLaiGe from './PengLaiGe.pkg';

export interface FlyingNews extends PengLaiMsg {
  /** The same news doesn't fly twice at a time. */
  readonly id: string;
}

interface Sky {
  /** How much news flies at once, and how much begins with a new list. */
  readonly maxShowCount: number;
  readonly initMsgCount: number;
  /** Seconds between one and the next. */
  readonly spawnInterval: number;
  /** In units a second. */
  readonly moveSpeedRange: readonly [slowest: number, fastest: number];
  readonly rowCount: number;
  readonly rowHeight: number;
}

/** Below the title. */
const TOP = 200;
/** Behind the last news of a row. */
const GAP = 50;

/** News that flies past the tower, in rows. */
export class PengLaiGeDanMuView extends component<typeof PengLaiGe.PengLaiGeDanMuView>(
  'PengLaiGe',
  'PengLaiGeDanMuView',
) {
  #sky: Sky = {
    maxShowCount: 6,
    initMsgCount: 10,
    spawnInterval: 0.5,
    moveSpeedRange: [100, 150],
    rowCount: 3,
    rowHeight: 45,
  };
  #waiting: FlyingNews[] = [];
  readonly #flying = new Set<ComPengLaiGeItem13>();
  /** The last news of each row. */
  #last: (ComPengLaiGeItem13 | undefined)[] = [];
  #isOpen = true;
  #timer: ScheduleEntry | undefined;

  /** With `reset` the first of this news takes the place of what waits. */
  setData(news: readonly FlyingNews[], reset = false, options: Partial<Sky> = {}): void {
    const { rowCount } = this.#sky;
    this.#sky = { ...this.#sky, ...options };
    if (this.#sky.rowCount !== rowCount) this.#last = [];
    this.#waiting = reset
      ? news.slice(0, this.#sky.initMsgCount)
      : [...this.#waiting, ...news.filter((one) => !this.#knows(one))];
    this.#start();
  }

  openDanMu(): void {
    this.#isOpen = true;
    this.#start();
  }

  /** What waits stays. */
  closeDanMu(): void {
    this.#isOpen = false;
    SchedulerManager.gInst().unschedule(this.#timer);
    for (const item of this.#flying) this.#recycle(item);
  }

  override dispose(): void {
    if (!this.disposed) this.closeDanMu();
    FlyingNewsPool.gInst().clear();
    super.dispose();
  }

  #knows({ id }: FlyingNews): boolean {
    return (
      this.#waiting.some((one) => one.id === id) || [...this.#flying].some(({ name }) => name === nameOf(id))
    );
  }

  #start(): void {
    if (!this.#isOpen || this.#timer?.active) return;
    this.#timer = SchedulerManager.gInst().schedule(() => this.#launch(), this.#sky.spawnInterval);
  }

  #launch(): void {
    const row = this.#freeRow();
    if (!this.#waiting.length || this.#flying.size >= this.#sky.maxShowCount || row < 0) return;
    const news = this.#waiting.shift();
    const text = news && newsText(news);
    if (!text) return;
    const item = FlyingNewsPool.gInst().get();
    item.name = nameOf(news.id);
    item.setText(text);
    this.#last[row] = item;
    this.#flying.add(item);
    this.addChild(item);
    this.#fly(item, row);
  }

  /** The first one with room at its right end, or -1. */
  #freeRow(): number {
    const rows = Array.from({ length: this.#sky.rowCount }, (_, row) => this.#last[row]);
    return rows.findIndex((last) => !last || last.x < this.width - GAP - last.width);
  }

  #fly(item: ComPengLaiGeItem13, row: number): void {
    const { rowHeight, moveSpeedRange } = this.#sky;
    const [slowest, fastest] = moveSpeedRange;
    const speed = slowest + (fastest - slowest) * Random.gInst().next();
    item.setPosition(this.width, TOP + (row + 0.5) * rowHeight - item.height / 2);
    tween(item)
      .to({ x: -item.width }, (this.width + item.width) / speed)
      .onComplete(() => this.#recycle(item));
  }

  #recycle(item: ComPengLaiGeItem13): void {
    stopTweens(item);
    this.#flying.delete(item);
    this.#last = this.#last.map((last) => (last === item ? undefined : last));
    FlyingNewsPool.gInst().recycle(item);
  }
}

const nameOf = (id: string) => `danmu_${id}`;
