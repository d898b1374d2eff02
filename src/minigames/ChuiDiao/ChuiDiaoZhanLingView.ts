/*
 * Feeds the season's pass into a shared component: a summary of all rewards first, then a tier for
 * each configured row. Both are rebuilt from the controller's data on opening and on each update,
 * so claimed or bought states follow the data. Claims go back through one small function,
 * whichever part they come from.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

const ALL = 0;

/**
 * A function, so the controller is fetched at each use and not while the module loads.
 */
const store = () => ChuiDiaoCtrl.gInst();

/** The season's rewards for casts, free and paid. */
@OrvaneViewReg(UIConstEnum.chuidiao_zhanling, LayerType.tipsLayer)
export class ChuiDiaoZhanLingView extends component<typeof ChuiDiao.ChuiDiaoZhanLingView>(
  'ChuiDiao',
  'ChuiDiaoZhanLingView',
) {
  static readonly uiRes = ['ZhanLing'];

  static checkOpen(): boolean {
    return !!store().chuidiaoData?.tokenInfo;
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.chuidiao_update, this.#draw, this);
  }

  #draw(): void {
    const pass = store().chuidiaoData?.tokenInfo;
    // An update can arrive while there is no pass; the view then stays as it was.
    if (!pass) return;
    const { qs, token, num, tokenTime } = pass;
    const rows = store().getZlCfgData();
    const all = CommonUtils.makeItemListArr(rows.flatMap(({ reward, reward2 }) => [...reward, ...reward2]));
    // Takes the track as its argument: the summary's handler has ALL bound to it, the tiers'
    // handler leaves it to the caller.
    const claim = (track: number) => store().CS_23113(track, 0);
    this.comp.setData(
      UIConstEnum.chuidiao_zhanling,
      qs,
      CommonUtils.combinItemData(all),
      token === 1,
      Handler.create(null, claim, [ALL]),
      tokenTime,
    );
    const tiers = rows.map((row) => {
      const { free, paid } = store().statesOf(row);
      // A tier shows a single free reward, the first, but the whole list of paid ones.
      return {
        free: CommonUtils.makeItemListArr(row.reward)[0],
        st_Free: free,
        num: String(row.cs),
        awards: CommonUtils.makeItemListArr(row.reward2),
        st_awards: paid,
        isBuy: token !== 1,
      };
    });
    this.comp.showTiers(tiers, Handler.create(null, claim));
    this.numLb.text = num;
  }
}
