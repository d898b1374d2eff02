/*
 * Explains a jade: its picture, name and power, and the effects of the grades of its kind, with
 * its own grade marked. Where it was opened from decides which buttons it has: a jade in a slot
 * can be replaced, one in the bag can be composed, and one shown elsewhere has neither. open keeps
 * the opening with its defaults filled in, and the buttons pass it on to the composing screen or
 * the chooser through #goOn.
 */
import { EItemSource } from '@/core/enums/BagConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { JadeOpening } from './JadeOpening';
import type * as pkg from './ZongZuTuTeng.pkg';
import { ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * The full height, with buttons. The plain page drops their place and is 880 - 104 = 776 high.
 */
const HEIGHT = 880;
/** The place of the buttons. */
const FOOT = 104;

/** Explains a jade, wherever one is shown. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_baoyu_tip, LayerType.tipsLayer)
export class ZongZuByTips extends component<typeof pkg.ZongZuByTips>('ZongZuTuTeng', 'ZongZuByTips') {
  #opening!: JadeOpening;

  override onConstruct(): void {
    this.composeBtn.onClick(() => this.#goOn(UIConstEnum.zongzu_tuteng_baoyu_hc, this.#opening));
    this.replaceBtn.onClick(() => {
      const { type, cfg } = this.#opening;
      // The chooser wants the kind of the slot, which is the kind of the jade in it.
      this.#goOn(UIConstEnum.zongzu_tuteng_baoyu_equip, { type, bsType: cfg.type, cfg });
    });
  }

  open({ source = EItemSource.none, type = 0, cfg }: JadeOpening): void {
    // Stored with the defaults, so the composing screen gets totem 0 for a jade that is in no
    // slot.
    this.#opening = { source, type, cfg };
    this.pageCtrl.selectedPage = pageFor(source, cfg.next > 0);
    // Read after the page has been chosen, since the height depends on it.
    this.height = this.pageCtrl.selectedPage === 'plain' ? HEIGHT - FOOT : HEIGHT;
    CommonManager.setItemIconUrl(this.jadeImg, Config.daoju_201[cfg.gem]?.icon ?? '');
    this.nameLb.text = cfg.name;
    this.nameLb.color = ColorUtil.ofQuality(cfg.colour);
    this.powerLb.title = `战力：${cfg.power}`;
    const grades = ZongZuTuTengCtrl.gInst().getByCfgDataByType(cfg.type) ?? [];
    this.list.show(grades, (row, grade) => row.setData(grade, grade.gem === cfg.gem));
    // Brings the marked grade into view; it has to follow show, which fills the list.
    this.list.scrollTo(grades.findIndex(({ gem }) => gem === cfg.gem));
  }

  /**
   * Leaves the tooltip for another screen, so that it does not stay open beside it.
   */
  #goOn(screen: number, data: object): void {
    ViewMgr.open(screen, data);
    ViewMgr.close(UIConstEnum.zongzu_tuteng_baoyu_tip);
  }
}

/** What can be done with a jade in the bag, and with one in a slot. */
function pageFor(source: EItemSource, canGrow: boolean) {
  // The highest grade, with `next` at 0, can still be replaced but not composed.
  if (source === EItemSource.equip) return canGrow ? 'both' : 'replace';
  // Being able to grow is not enough here: a jade of the picture book gets the plain page even if
  // it has a next grade.
  return source === EItemSource.bag && canGrow ? 'compose' : 'plain';
}
