/*
 * Frames the pages for members, applicants and log under a header with the guild's name, emblem,
 * power and growth. Each zongzu_update redraws the header and checks the player's position again,
 * as that decides whether renaming and the applicants' tab are offered. The pages themselves are
 * turned by the tab controller.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showSomeTabs } from '@/ui/widgets/frames/showTabs';
import { ChildZongZuLog } from './ChildZongZuLog';
import { ChildZongZuMember } from './ChildZongZuMember';
import { ChildZongZuShenHe } from './ChildZongZuShenHe';
import { emblemOf } from './emblemOf';
import { guildOrJoin } from './guildOrJoin';
import { showGrowth } from './showGrowth';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';
import { leads, ZongZuConst } from './ZongZuConst';

/**
 * MEMBERS and REVIEW are indices into this list, and the page classes are given in the same order.
 */
const TABS = [UIConstEnum.zongzu_member, UIConstEnum.zongzu_shenhe, UIConstEnum.zongzu_log];
const MEMBERS = 0;
const REVIEW = 1;

/** The guild's affairs: its members, who wants to join, and what has happened. */
@OrvaneViewReg(UIConstEnum.zongzu_member)
export class ZongZuMainInfo extends component<typeof ZongZuBase.ZongZuMainInfo>(
  'ZongZuBase',
  'ZongZuMainInfo',
) {
  static checkOpen = guildOrJoin;

  readonly pages = new TabController();

  override onConstruct(): void {
    this.baseBg.setData(TABS, 'zongzuBg');
    this.baseBg.tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, this.baseBg.tabList.children);
    this.pages.setPanelClassMap([ChildZongZuMember, ChildZongZuShenHe, ChildZongZuLog]);
    this.pages.registerEvent(true);
    this.renameBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_change_name));
    this.rewardBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_level_reward));
  }

  open(): void {
    // Drawing first settles which tabs the player may see before a page is chosen.
    this.#draw();
    this.pages.forceUpdate(MEMBERS);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_update, this.#draw, this);
    ReddotMgr.registerRows(on, TABS, this.baseBg.tabList);
    ReddotMgr.registerEvent(on, UIConstEnum.zongzu_level_reward, this.rewardBt.redImg);
  }

  #draw(): void {
    const { myData } = ZongZuBaseCtrl.gInst();
    // Leaving the guild clears the data and then sends zongzu_update, so a draw can come without a
    // guild.
    if (!myData) return;
    const { union, personData } = myData;
    this.baseBg.title = union.name;
    CommonManager.setZongZuIcon(this.emblem, emblemOf(union.flag));
    this.power.lb.text = StringUtil.convertNumber(union.fight);
    showGrowth(this, union);
    // Renaming is for position 1 alone, while positions 1 and 2 both see the applicants.
    this.renameBt.visible = personData.job === ZongZuConst.zuzhang;
    this.#showReview(leads(personData.job));
  }

  /** Who loses his position while he reviews is led back to the members. */
  #showReview(isLeader: boolean): void {
    // Leaders see tabs 0, 1 and 2, others 0 and 2. Indices keep their meaning, since a tab is
    // hidden and not taken out of the list.
    showSomeTabs(this.baseBg, (index) => isLeader || index !== REVIEW);
    // When the server changes the player's job from 2 to 0, the controller's notification leads
    // here through the draw, and page 1 gives way to page 0.
    if (!isLeader && this.pages.selectedIndex === REVIEW) this.pages.selectedIndex = MEMBERS;
  }
}
