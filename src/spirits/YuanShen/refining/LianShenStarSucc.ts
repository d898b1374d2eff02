/*
 * Compares the refining step before a success with the present one, by stage seals, stars and a
 * list of attributes. The caller gives the id of the old step, while the new one is read from
 * YuanShenCtrl, which must therefore hold the new state before the window opens.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { popInRows } from '@/ui/widgets/growth/popInRows';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { drawStarsSoFar } from '../drawStarsSoFar';
import type * as YuanShen from '../YuanShen.pkg';
import { RefiningSuccess, YuanShenCtrl } from '../YuanShenCtrl';
import { stageName } from './stageName';

/** The titles of the banner. */
const [NEW_STAR, NEW_STAGE] = [5, 18];

interface Opening {
  readonly type: RefiningSuccess;
  /** The step before. */
  readonly lastId: number;
}

/** Celebrates a new star or stage of refining. */
@OrvaneViewReg(UIConstEnum.lianshen_fanxu_upsucc, LayerType.tipsLayer)
export class LianShenStarSucc extends component<typeof YuanShen.LianShenStarSucc>(
  'YuanShen',
  'LianShenStarSucc',
) {
  /**
   * The layout takes its banner from this package.
   */
  static readonly uiRes = ['Reward'];

  static checkOpen({ lastId }: Opening): boolean {
    // The method open looks the old row up by this id, so an id outside the table is turned down
    // here first.
    return lastId in Config.lxfx_259;
  }

  open({ type, lastId }: Opening): void {
    const before = rowIn(Config.lxfx_259, lastId);
    const after = YuanShenCtrl.gInst().refiningStep ?? before;
    // The enum's number is used as the page index, so it must follow the layout's order of star,
    // then stage.
    this.typeCtrl.selectedIndex = type;
    this.comp.setData(type === RefiningSuccess.Stage ? NEW_STAGE : NEW_STAR);
    this.numIcon0.title = stageName(before.lscs);
    this.numIcon1.title = stageName(after.lscs);
    drawStarsSoFar(this.starList0, before.xj);
    drawStars(this.starList1, after.xj);
    // Star attributes come before stage attributes, as in the new list, because values are paired
    // by place and not by id. A place without an old value starts from 0.
    const old = [...before.xjsx, ...before.tpsx];
    this.list.show([...after.xjsx, ...after.tpsx], (row, [id, value], place) => {
      row.setData(id, old[place]?.[1] ?? 0, value);
    });
    popInRows(this.list);
  }
}
