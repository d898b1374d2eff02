/*
 * Lists travelling pets and lets the player take all rewards at once. Opening asks the server who
 * is away; the answers come back through the store as an event and are merged into listData, which
 * the rows are drawn from. A timer runs while the view is open and passes each second on to the
 * rows.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EverySecond } from '@/core/time/EverySecond';
import { component } from '@/layer/layout/component';
import { kindCalled } from '@/pets/YiShou/kinds';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { TourStruct } from './Youli.messages';
import type * as Youli from './Youli.pkg';
import type { YouliCheckItem } from './YouliCheckItem';
import { YouliCtrl } from './YouliCtrl';

const ALL = 0;
const HERALD = kindCalled('yutu');

/** Lists the pets that are away. */
@OrvaneViewReg(UIConstEnum.youli_check, LayerType.tipsLayer)
export class YouliCheckView extends component<typeof Youli.YouliCheckView>('Youli', 'YouliCheckView') {
  listData: TourStruct[] = [];
  readonly #everySecond = new EverySecond(() => this.#passSecond());

  override onConstruct(): void {
    this.getBtn.onClick(() => YouliCtrl.gInst().CS_30607(ALL));
  }

  open(): void {
    // Rows kept from an earlier opening would otherwise outlast their jobs, because shorter news
    // never removes any.
    this.listData = [];
    this.#draw();
    this.herald.setData({ id: HERALD });
    YouliCtrl.gInst().CS_30609();
    this.#everySecond.start();
  }

  refresh(): void {
    // With an empty list the next answer is taken whole. The old rows stay on the screen until it
    // comes.
    this.listData = [];
    YouliCtrl.gInst().CS_30609();
  }

  close(): void {
    this.#everySecond.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.youli_check, this.#take, this);
    ReddotMgr.registerEvent(on, ReddotEnum.maoxian_youli_check, this.getBtn.redImg);
  }

  /**
   * Whoever is listed stays until the screen closes, also after his reward is taken. News of a single job may come
   * before the list of all.
   */
  #take(jobs: readonly TourStruct[]): void {
    // Length decides: with three rows and one reward taken, the server names two jobs, and all
    // three rows stay. News of one job fills an empty list, and a longer list then replaces it.
    if (jobs.length > this.listData.length) this.listData = [...jobs];
    else {
      this.listData = this.listData.map((job) => {
        const news = jobs.find(({ key }) => key === job.key);
        // Just acceptTime is taken over, as it tells whether the job is running, ended early or
        // paid out.
        return news ? { ...job, acceptTime: news.acceptTime } : job;
      });
    }
    this.#draw();
    this.c1.selectedPage = this.listData.length ? 'list' : 'empty';
  }

  #draw(): void {
    this.list.show(this.listData, (row, job) => row.setData(job));
  }

  #passSecond(): void {
    for (const row of this.list.children) (row as YouliCheckItem).updateTime();
  }
}
