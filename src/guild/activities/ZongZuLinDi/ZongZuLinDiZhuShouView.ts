/*
 * Asks for confirmation and then moves the player into a territory that is not fought for. open
 * must run first, since it stores the id that the button's handler sends. leavePostFirst asks the
 * question just when the player already has a post; otherwise the move goes ahead at once.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { leavePostFirst } from './leavePostFirst';
import type { TerritoryStruct } from './ZongZuLinDi.messages';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';

const ANYWHERE = -1;

/** Moves into a territory that nobody fights for. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_ZhuShou, LayerType.tipsLayer)
export class ZongZuLinDiZhuShouView extends component<typeof ZongZuLinDi.ZongZuLinDiZhuShouView>(
  'ZongZuLinDi',
  'ZongZuLinDiZhuShouView',
) {
  /**
   * The handler is set once, on construction, and reads this field when it sends, so it follows
   * the territory opened last.
   */
  #id = 0;

  override onConstruct(): void {
    this.txt_zhushou.onClick(() =>
      leavePostFirst('入驻领地将放弃当前的驻守或协助状态，确认入驻？', () => {
        ZongZuLinDiCtrl.gInst().CG21305(this.#id, ANYWHERE);
        // Closes right after sending, without waiting for an answer.
        ViewMgr.close(UIConstEnum.ZongZuLinDi_ZhuShou);
      }),
    );
  }

  open({ id, type }: TerritoryStruct): void {
    this.#id = id;
    CommonManager.setZongZuIcon(this.img_city, `zongzuLindi_${type}`);
    this.txt_jifen.text = `驻守积分:${Config.zzld_217[type]?.zsjf}积分/10分钟`;
  }
}
