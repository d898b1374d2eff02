/*
 * Draws one mansion as a list row and sends the request for its next star. setData stores the
 * mansion, and the handlers read it back at the tap, so a reused row acts on the mansion it was
 * last given. Both grow buttons end in one handler, which picks between a tip, paying with
 * materials and offering star dust. Dust is only spent once the player agrees to an alert. Both
 * ways of paying send CS_23601 and differ in the payment they name.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { STAR_DUST } from './constellations';
import { Payment } from './LunarMasion.messages';
import type * as LunarMasion from './LunarMasion.pkg';
import { LunarMasionCtrl } from './LunarMasionCtrl';
import { type Mansion, Stage } from './mansions';

const NEW_STAR = 222;
/** The cells are small, and what is missing has to be read. */
const COUNT_SIZE = 32;
const VEIL = 0.4;

/** A mansion, what each of its stars adds and costs. */
export class LunarMasionItem extends component<typeof LunarMasion.LunarMasionItem>(
  'LunarMasion',
  'LunarMasionItem',
) {
  /**
   * Has no value until setData runs; the handlers and #drawCost read it without a check.
   */
  #mansion!: Mansion;

  override onConstruct(): void {
    this.attrbtn.onClick(() => {
      const { cfg, star } = this.#mansion;
      ViewMgr.open(UIConstEnum.LunarMasion_jiacheng, { id: cfg.ID, star });
    });
    for (const button of [this.upBtn, this.dustBtn]) button.onClick(this.onUpBtnClick, this);
  }

  setData(mansion: Mansion, hasNewStar: boolean): void {
    this.#mansion = mansion;
    const { cfg, star, stage } = mansion;
    const isReady = stage === Stage.Ready || stage === Stage.Growing;
    this.nameLb.text = cfg.name;
    this.contentLb.text = gainsOf(cfg);
    this.starGro.visible = this.attrbtn.visible = stage !== Stage.Locked;
    drawStars(this.starList, star);
    this.#drawCost();
    // The layout shows upBtn on 'ready' and dustBtn on 'short', so one of the two is seen at a
    // time. Both get the same title.
    this.c1.selectedPage = isReady ? 'ready' : 'short';
    this.upBtn.title = this.dustBtn.title = star ? '升 星' : '激 活';
    this.upBtn.checkNotice = isReady;
    this.dustBtn.greyed = star >= cfg.star;
    // The list is virtual and hands its rows on to other mansions, so a row that didn't grow has
    // to drop an effect it may still carry.
    if (hasNewStar) this.effComp.setUIEff(NEW_STAR, false);
    else this.effComp.clearSpineEff();
  }

  onUpBtnClick(): void {
    const { cfg, star, stage } = this.#mansion;
    // Comes first, because a mansion at its top star that can't grow would otherwise fall through
    // to the dust offer.
    if (star >= cfg.star) ViewMgr.gInst().showTips('已满星');
    else if (stage === Stage.Ready || stage === Stage.Growing)
      LunarMasionCtrl.gInst().CS_23601(cfg.ID, Payment.Materials);
    else this.#offerDust();
  }

  #drawCost(): void {
    const { cfg, star } = this.#mansion;
    this.list.show(CommonUtils.makeItemListArr(cfg.reduce), (cell, item) => {
      // At the top star there is nothing left to buy, so no cell is marked as missing there,
      // whatever the player holds.
      const isMissing = star < cfg.star && !CommonUtils.checkCost(item);
      cell.setData(item, isMissing ? ClaimState.Taken : ClaimState.Idle);
      cell.drawGroup.visible = false;
      cell.grid.numLb.visible = true;
      cell.grid.numLb.fontSize = COUNT_SIZE;
      cell.zhezhaoImg.alpha = VEIL;
    });
  }

  #offerDust(): void {
    const { cfg } = this.#mansion;
    const price = priceInDust(cfg);
    // Also catches a price of Infinity: no amount of dust reaches it, so the alert never opens for
    // a material that can't be bought.
    if (CommonUtils.getItemCount(STAR_DUST) < price) {
      ViewMgr.gInst().showTips('道具不足');
      return;
    }
    const { name, quality } = rowIn(Config.daoju_201, STAR_DUST);
    const dust = HtmlUtil.color(name, ColorUtil.ofQuality(quality));
    CommonUtils.openComAlert({
      title: '提示',
      text: `是否消耗${dust}x${price}购买对应星宿并升星该星宿组合`,
      onOK: Handler.create(this, () => LunarMasionCtrl.gInst().CS_23601(cfg.ID, Payment.WithDust)),
    });
  }
}

function gainsOf({ attr, xingli }: Row<'xingxiu_260'>): string {
  const gain = (name: string, value: number | string) =>
    `<nobr>${name}${HtmlUtil.color(`+${value}`, ColorUtil.GREED)}</nobr>`;
  const attributes = attr.map(([id, value]) =>
    gain(AttrNameConst.getAttrName(id), AttrNameConst.getValByType(id, value)),
  );
  return [...attributes, gain('星力值', xingli)].join(' ');
}

/** What the missing materials cost; what has no price can't be made up for. */
function priceInDust({ reduce }: Row<'xingxiu_260'>): number {
  return reduce.reduce((sum, [, id, count]) => {
    // Clamped at 0, so that a surplus of one material doesn't lower the price of another.
    const missing = Math.max(0, count - CommonUtils.getItemCount(id));
    // The price is the third value of the first cost in the material's own row. With 5 needed, 2
    // held and a price of 20, this material adds 3 × 20 = 60.
    const [, , price] = Config.xxhb_260[id]?.reduce[0] ?? [0, 0, Infinity];
    // The test for 0 is needed: 0 × Infinity is NaN, and as no comparison with NaN holds,
    // #offerDust would go on to ask with a broken price.
    return missing ? sum + missing * price : sum;
  }, 0);
}
