/*
 * Gathers two choices, a level from a configured list and a ring held by the RingChoice, and sends
 * them as an offer. Opening clears the level and puts the ring choice back to its start, while a
 * refresh only redraws the rings. Publishing reads both choices at the click and sends CG31941
 * only after its checks have passed.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RingChoice } from './RingChoice';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

const VIP_LEVELS = 215008;

/** Publishes an offer: whom the player wants, and which ring he gives. */
@OrvaneViewReg(UIConstEnum.xianYuan_fabu, LayerType.tipsLayer)
export class XianYuanFbView extends component<typeof XianYuan.XianYuanFbView>('XianYuan', 'XianYuanFbView') {
  #rings!: RingChoice;

  override onConstruct(): void {
    this.#rings = new RingChoice(this.list_jiezhi, (row) => row);
    this.btn_fabu.onClick(this.#publish, this);
  }

  open(): void {
    this.list_limit.show(vipLevels(), (button, level) => {
      button.txt_limit.text = `至尊等级≥${level}级`;
    });
    this.list_limit.selectedIndex = -1;
    this.#rings.choose(0);
  }

  /** What the player has chosen stays. */
  refresh(): void {
    this.#rings.draw();
  }

  #publish(): void {
    // After opening, the index is -1, which gives undefined here and ends at the second tip. With
    // levels [100, 200] and index 1, 200 is sent.
    const level = vipLevels()[this.list_limit.selectedIndex];
    if (XianYuanVo.gInst().getRightInfo()) tell('你已经结缘');
    else if (level === undefined) tell('未选择结缘目标要求');
    else if (!this.#rings.ring) tell('未选择缘戒');
    else XianYuanCtrl.gInst().CG31941(level, this.#rings.ring);
  }
}

/**
 * A missing config row gives an empty list, so no index yields a level and nothing can be
 * published.
 */
function vipLevels(): readonly number[] {
  return CommonUtils.getConstCfg(VIP_LEVELS)?.other[0] ?? [];
}

function tell(tip: string): void {
  ViewMgr.gInst().showTips(tip);
}
