/*
 * Shows the spirits of one quality at a time, beside the level, experience and gains of the
 * library. Opening, changing the tab and yuanshen_update all lead to refresh(), which redraws the
 * tabs, the list and then the library. Taps either send a request through YuanShenCtrl or open
 * another window, and the page waits for the next update to show a change. Apart from that,
 * onUpdate keeps the spirits circling round the sage.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { fillTabs } from '@/ui/widgets/frames/showTabs';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { YuanShenVo } from '../YuanShenVo';
import { Carousel } from './Carousel';
import { libraryGains } from './libraryGains';
import { showSage } from './showSage';
import { Improvement, type YuanShenGrid1 } from './YuanShenGrid1';

const RULES = 1901;
/**
 * Goes by the position of the tab, not by the number of the quality; a fifth quality would get a
 * name made from that of its colour.
 */
const TAB_NAMES = ['橙色元神', '红色元神', '白金元神', '炫绿元神'];

/** All spirits by quality, and what their library gives. */
export class ChildYuanShen extends component<typeof YuanShen.ChildYuanShen>('YuanShen', 'ChildYuanShen') {
  readonly #carousel = new Carousel(this);

  override onConstruct(): void {
    const { yuanshen_level_attr, yuanshen_gongming, YuanShengChoujiang } = UIConstEnum;
    CommonManager.setBg(this.bg, 'yuanshen1');
    this.cjgBt.visible = !CommonUtils.isIosHide();
    this.lookBt.onClick(() => ViewMgr.open(yuanshen_level_attr));
    this.gmBt.onClick(() => ViewMgr.open(yuanshen_gongming));
    this.cjgBt.onClick(() => ViewMgr.open(YuanShengChoujiang));
    this.helpBt.onClick(() => RuleView.showRule(RULES));
    this.levelBt.onClick(this.#rise, this);
    this.tabList.on(UIEvent.CLICK_ITEM, this.refresh, this);
    this.list.on(UIEvent.CLICK_ITEM, this.#tap, this);
  }

  open(): void {
    // Has to come before refresh(), which picks the spirits by this index.
    this.tabList.selectedIndex = 0;
    this.refresh();
    this.list.scroll.toStart();
    showSage(this.spineComp);
  }

  refresh(): void {
    // Sorted from low to high, so that tabs and names meet in the same order; the spread keeps the
    // source untouched.
    const byQuality = [...YuanShenCtrl.gInst().getBaseColorData()].sort(([a], [b]) => a - b);
    fillTabs(this, byQuality, (tab, [quality], index) => {
      tab.title = TAB_NAMES[index] ?? `${ColorUtil.getColorName(quality)}元神`;
      tab.checkNotice = YuanShenCtrl.gInst().checkNoticeByColor(quality);
    });
    // A tab without a quality falls back to an empty list.
    const [, spirits = []] = byQuality[this.tabList.selectedIndex] ?? [];
    this.list.show(
      spirits.toSorted((a, b) => a - b),
      (cell, key) => cell.setData(key),
    );
    this.#drawLibrary();
  }

  close(): void {
    // The counterpart of showSage() in open().
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yuanshen_update, this.refresh, this);
    // This dot is kept by ReddotMgr, whereas the notice on levelBt is set anew with each
    // refresh().
    ReddotMgr.registerEvent(on, UIConstEnum.yuanshen_gongming, this.gmBt.redImg);
  }

  override onUpdate(): void {
    this.#carousel.turn();
  }

  #drawLibrary(): void {
    const { attrLb0, attrLb1, attrLb2, attrLb3, attrLb4, attrLb5 } = this;
    const gains = libraryGains();
    // There are six labels: gains after the sixth aren't shown, and a label without a gain gets no
    // text.
    [attrLb0, attrLb1, attrLb2, attrLb3, attrLb4, attrLb5].forEach((label, index) => {
      label.text = gains[index] && AttrNameConst.getValByType(...gains[index]);
    });
    const { level, exp, canRaiseLibrary } = YuanShenCtrl.gInst();
    const needed = Config.ysdj_109[level]?.jyz;
    this.levelLb.text = `${level}级`;
    // At the last level nothing is needed, and the bar is its own maximum and looks full: 320 of
    // 320 instead of, say, 320 of 500.
    this.expBar.max = needed || exp;
    this.expBar.value = exp;
    this.levelBt.checkNotice = canRaiseLibrary;
    this.levelBt.title = needed ? '升 级' : '已满级';
  }

  #rise(): void {
    // When the level can't be raised, a missing or zero jyz tells the last level from a mere lack
    // of experience.
    const { level, canRaiseLibrary } = YuanShenCtrl.gInst();
    if (canRaiseLibrary) YuanShenCtrl.gInst().CS_10117();
    else if (!Config.ysdj_109[level]?.jyz) ViewMgr.gInst().showTips('已满级');
    else ViewMgr.gInst().showTips('升级经验不足，请激活或升星元神');
  }

  /**
   * A spirit ready for activation is activated by the tap itself. One that the player has opens
   * the star window, and for any other a spirit without activateState is made just to be shown.
   */
  #tap({ st, vo, book_id }: YuanShenGrid1): void {
    if (st === Improvement.Activation) YuanShenCtrl.gInst().CS_10103(book_id);
    else if (vo) ViewMgr.open(UIConstEnum.yuanshen_upstar, vo);
    else ViewMgr.open(UIConstEnum.yuanshen_tips, { vo: YuanShenVo.create(book_id) });
  }
}
