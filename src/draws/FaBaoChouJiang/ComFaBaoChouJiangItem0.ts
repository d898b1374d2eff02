/*
 * Shows the wished artefact, or an empty page while there is none. The wish is read from the
 * shared Vo at each draw; this component listens for no change itself, so its owner must call draw
 * again after one.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';
import { FaBaoChouJiangVo } from './FaBaoChouJiangVo';

/** The artefact that the player wishes for. */
export class ComFaBaoChouJiangItem0 extends component<typeof FaBaoChouJiang.ComFaBaoChouJiangItem0>(
  'FaBaoChouJiang',
  'ComFaBaoChouJiangItem0',
) {
  override onConstruct(): void {
    // Picture and button share one handler.
    const change = () => ViewMgr.open(UIConstEnum.FaBaoChouJiangTiHuan);
    this.img_touch.onClick(change);
    this.btn_change.onClick(change);
  }

  draw(): void {
    const wish = FaBaoChouJiangVo.gInst().getxinyuanFabao();
    this.c1.selectedPage = wish ? 'wished' : 'empty';
    if (wish) CommonManager.setFabaoIcon(this.img_fabao, wish);
  }
}
