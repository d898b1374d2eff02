/*
 * Draws the hall from the level held by XianLingDianCtrl and the rows of ysling_209, and asks for
 * the next level when the button is tapped. The view keeps no state of its own: update events run
 * #draw again, which reads the level, the cost and the attributes anew.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as XianLingDian from './XianLingDian.pkg';
import { ELEMENTS, XianLingDianCtrl } from './XianLingDianCtrl';

/**
 * Serves both the tab bar and its red dots.
 */
const TABS = [UIConstEnum.xianlingdian];
const GAIN = ColorUtil.GREEN;

/** The hall of spirits, whose level and elements strengthen all pets. */
@OrvaneViewReg(UIConstEnum.xianlingdian)
export class ViewXianLingDian extends component<typeof XianLingDian.ViewXianLingDian>(
  'XianLingDian',
  'ViewXianLingDian',
) {
  override onConstruct(): void {
    this.baseBg.setData(TABS);
    this.baseBg.tabList.selectedIndex = 0;
    // The type is read at the tap, after #draw has filled the item.
    for (const item of this.#items)
      item.onClick(() => ViewMgr.open(UIConstEnum.xianlingdian_xianyuan, item.row?.type));
    this.upBt.onClick(() => {
      if (CommonUtils.checkCost(this.#cost, true)) XianLingDianCtrl.gInst().send533();
    });
  }

  open(): void {
    CommonManager.setBg(this.bg, 'xianlingdian');
    // What is known is drawn first; then the hall asks what pets have brought.
    this.#draw();
    XianLingDianCtrl.gInst().CS_537();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianlingdian_update, this.#draw, this);
    // What pets bring counts at once.
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#draw, this);
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
  }

  /**
   * The order has to match ELEMENTS, which #draw reads by place.
   */
  get #items() {
    return [this.item0, this.item1, this.item2, this.item3, this.item4];
  }

  /**
   * Worked out at each use, so a tap checks the price of the level reached by then. An empty list
   * stands for the top.
   */
  get #cost() {
    const { level } = XianLingDianCtrl.gInst();
    return CommonUtils.makeItemListArr(Config.ysling_209[level]?.xh.slice(0, 1) ?? []);
  }

  #draw(): void {
    this.levelLb.text = XianLingDianCtrl.gInst().level;
    for (const [place, item] of this.#items.entries()) item.setData(ELEMENTS[place] ?? 0);
    const [cost] = this.#cost;
    // 0 is 'rising' and 1 is 'top', in the order of the layout's controllers.
    this.stateCtrl.selectedIndex = Number(!cost);
    this.costLb.visible = this.upBt.visible = cost !== undefined;
    if (cost) this.costLb.setData(cost);
    this.upBt.checkNotice = cost !== undefined && CommonUtils.checkCost(cost);
    this.#drawAttributes();
  }

  #drawAttributes(): void {
    const { level } = XianLingDianCtrl.gInst();
    // Past the last level there is no next row, and next stays undefined.
    const [now, next] = [Config.ysling_209[level]?.attr ?? [], Config.ysling_209[level + 1]?.attr];
    for (const [place, label] of [this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3].entries()) {
      // The next row names the attributes where it exists, so a level without a row of its own
      // still shows them, counted from 0.
      const [type = 0] = (next ?? now)[place] ?? [];
      const shown = (value: number) => AttrNameConst.getValByType(type, value);
      const [value = 0, nextValue = 0] = [now[place]?.[1], next?.[place]?.[1]];
      // At level 2 life is 400 and the next row has 800, which gives (+400); at the top the gain
      // is left out.
      const gain = next ? `  ${HtmlUtil.font(`(+${shown(nextValue - value)})`, GAIN)}` : '';
      label.text = `${AttrNameConst.getAttrName(type)}：${shown(value)}${gain}`;
    }
  }
}
