/*
 * Shows what a jade can be composed into, which pieces that takes and how many the player owns,
 * and sends the request on confirmation. open looks up the next jade and reads the pieces from its
 * condition. Whether the jade lies in the bag or in a totem's slot follows from the opening's type
 * alone: above 0 it names the totem, and 0 means the bag. That choice goes into both the check and
 * the request.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { JadeOpening } from './JadeOpening';
import { showJade } from './showJade';
import type * as pkg from './ZongZuTuTeng.pkg';
import { canMake, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/** Makes a better jade of several; the one in a slot is a piece, too. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_baoyu_hc, LayerType.tipsLayer)
export class TuTengByHcView extends component<typeof pkg.TuTengByHcView>('ZongZuTuTeng', 'TuTengByHcView') {
  #opening!: JadeOpening;

  override onConstruct(): void {
    this.confirmBtn.onClick(this.#confirm, this);
  }

  open(opening: JadeOpening): void {
    this.#opening = opening;
    const { cfg } = opening;
    // `next` has to name a row. The tooltip that leads here offers composing when `next` is above
    // 0.
    const made = rowIn(Config.zzttby_217, cfg.next);
    // The condition belongs to the jade that is made, not to the one that is used up: first the
    // piece, then how many of it.
    const [piece = 0, count = 0] = made.condition;
    for (const grid of [this.firstGrid, this.otherGrid]) showJade(grid, rowIn(Config.zzttby_217, piece));
    showJade(this.madeGrid, made);
    this.firstLb.text = cfg.name;
    // One piece stands alone in the first grid, so this label counts the rest: a count of 3 gives
    // "x2".
    this.otherLb.text = `${cfg.name}x${count - 1}`;
    this.madeLb.text = made.name;
    this.firstLb.color = this.otherLb.color = ColorUtil.ofQuality(cfg.colour);
    this.madeLb.color = ColorUtil.ofQuality(made.colour);
    this.ownLb.text = `拥有：${CommonUtils.getItemCount(piece)}`;
    this.confirmBtn.checkNotice = this.#isPossible;
  }

  /**
   * Worked out at each reading, so the confirmation tests the present bag and not the one at
   * opening.
   */
  get #isPossible(): boolean {
    const { type = 0, cfg } = this.#opening;
    return canMake(cfg, type > 0);
  }

  #confirm(): void {
    const { type = 0, cfg } = this.#opening;
    // For a jade in a slot of totem 3 this sends 3, 1 and the id of the next jade; for one in the
    // bag it sends 0, 0 and that id.
    if (this.#isPossible) ZongZuTuTengCtrl.gInst().CS_30183(type, Number(type > 0), cfg.next);
    else ViewMgr.gInst().showTips('合成所需材料不足');
    // Closes after a refusal too, so the player has to open the screen again to retry.
    ViewMgr.close(UIConstEnum.zongzu_tuteng_baoyu_hc);
  }
}
