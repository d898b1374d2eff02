/*
 * Shows the city screen and keeps it in step with the state of the game. Opening runs refresh,
 * which sets the background, fills the two edge lists, decides on each temporary button, opens the
 * activity icons and asks for news. Later messages call the same small show methods again, so the
 * state of each part is worked out in one place. registerEvent adds or removes touches, messages
 * and red dots by one flag, and bareness hides the lists and the icons on top of all that.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { EventUtil } from '@/core/utils/EventUtil';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { FriendCtrl } from '@/social/Friend/FriendCtrl';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as City from './City.pkg';
import { isBare } from './isBare';
import { isDay } from './isDay';
import { hasLandAlert, showLandAlert } from './landAlert';
import { latestWords } from './latestWords';
import { offerGift } from './offerGift';
import { PLACES } from './places';
import { BELONGINGS, SOCIAL } from './systems';

const TREE_LIGHTS = 171;
const LANTERNS = 172;

/** When these are told, the button of the war team may come or go. */
const TEAM_CHANGES = [
  MsgType.xianmozhizhan_zuduilist_jion_update,
  MsgType.xianmozhizhan_cjduiwu_update,
  MsgType.xianmozhizhan_tuichuduiwuSuc_update,
  MsgType.xianmozhizhan_tichuduiwu_update,
  MsgType.xianmozhizhan_zuduilist_update,
];

/** The city: five buildings, the systems at its edges, and what is on at the moment. */
@OrvaneViewReg(UIConstEnum.main_city, LayerType.towerLayer)
export class CityMain extends component<typeof City.CityMain>('City', 'CityMain') {
  open(): void {
    this.refresh();
    offerGift();
    this.spineComp.setUIEff(TREE_LIGHTS);
    this.spineComp1.setUIEff(LANTERNS);
    // Told last, so listeners find the city filled and its effects set.
    GameWorld.control.notify(MsgType.main_city_isShow);
  }

  refresh(): void {
    // The hour is looked at here alone, so an open city changes its picture with the next refresh.
    CommonManager.setBg(this.bg, isDay() ? 'cityBg' : 'cityBg1');
    this.#showSystems();
    this.#showInvitations();
    this.#showLandAlert();
    this.#showTeam();
    this.mainAct.open();
    this.#showChat();
    askForNews();
    this.#showButtons();
  }

  /**
   * The activity icons have a clock and listeners of their own, which end only through their own
   * close.
   */
  close(): void {
    this.mainAct.close();
    this.spineComp.clearSpineEff();
    this.spineComp1.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    // A place has two components, its building and its sign, whose name is the building's with a 1
    // added, such as zongzuBt and zongzuBt1. Both lead in by the same handler, but only the sign
    // carries the dot.
    for (const { area, dot, enter } of PLACES) {
      EventUtil.register(on, this[area], EventUtil.TOUCH, enter);
      EventUtil.register(on, this[`${area}1`], EventUtil.TOUCH, enter);
      ReddotMgr.registerEvent(on, dot, this[`${area}1`].redImg);
    }
    // The dots are given in the order of SOCIAL, the same array from which #showSystems fills this
    // list, so a row and its dot belong together only while both use that order.
    ReddotMgr.registerRows(
      on,
      SOCIAL.map(({ dot }) => dot),
      this.leftList,
    );
    ReddotMgr.registerRows(
      on,
      BELONGINGS.map(({ dot }) => dot),
      this.rightList,
    );
    // Here the whole component stands in for a dot: it is visible only while the value is set.
    ReddotMgr.registerEvent(on, ReddotEnum.fuhua_zhujiemianjiantou, this.com_10lianani);
    this.jinHuaBtn.registerEvent(on);
    this.#registerNews(on);
  }

  #registerNews(on: boolean): void {
    const { control } = GameWorld;
    EventUtil.register(on, this.zzyqBt, EventUtil.TOUCH, openInvitations);
    EventUtil.register(on, this.zzldbaoBt, EventUtil.TOUCH, showLandAlert);
    EventUtil.register(on, this.xianMozzZhuduiBt, EventUtil.TOUCH, openTeam);
    EventUtil.register(on, this.chatBt, EventUtil.TOUCH, openChat);
    control.register(on, MsgType.zongzu_shouyao, this.#showInvitations, this);
    control.register(on, MsgType.ZongZuLinDiBaoIconUpdate, this.#showLandAlert, this);
    control.register(on, MsgType.zongzu_update, this.#showLandAlert, this);
    for (const change of TEAM_CHANGES) control.register(on, change, this.#showTeam, this);
    control.register(on, MsgType.chat_update, this.#showChat, this);
    control.register(on, MsgType.gm_yingchangUI, this.#hearOfBareness, this);
  }

  #showSystems(): void {
    this.leftList.show(SOCIAL, (entry, system) => {
      entry.setData(system);
      // A locked system is hidden rather than left out, so the rows still match the order in which
      // their dots were registered.
      entry.visible = FuncOpenCtrl.gInst().isOpen(system.id);
    });
    this.rightList.show(BELONGINGS, (entry, system) => {
      entry.setData(system);
      // Only the shop can be hidden here; for the other systems the first half is already true.
      entry.visible = system.id !== UIConstEnum.shop || !CommonUtils.isIosHide();
    });
  }

  #showInvitations(): void {
    this.zzyqBt.visible = ZongZuBaseCtrl.gInst().syData.length > 0;
  }

  /**
   * The place of the invitations is computed from the alert's x, not from where they stand, so
   * repeated calls do not push them further. With the alert visible they stand their own width
   * plus 4 to its left, otherwise at the same x.
   */
  #showLandAlert(): void {
    this.zzldbaoBt.visible = hasLandAlert();
    // The invitations make room for it.
    this.zzyqBt.x = this.zzldbaoBt.x - (this.zzldbaoBt.visible ? this.zzyqBt.width + 4 : 0);
  }

  #showTeam(): void {
    // Without an instance to ask, the player counts as being in no team.
    this.xianMozzZhuduiBt.visible = findInstance('XianMoZhiZhanVo')?.isInTeam ?? false;
  }

  #showChat(): void {
    // The text is set first because the band goes by it: no words, no band.
    this.chatLb.text = latestWords();
    this.chatBand.visible = Boolean(this.chatLb.text);
  }

  /** The bar of currencies itself knows whether it has a debug button. */
  #hearOfBareness(): void {
    // This must come before #showButtons, which takes the button away again in a bare city.
    this.topItem.gmBt.visible = LoginParams.gInst().isShowGm;
    this.#showButtons();
  }

  #showButtons(): void {
    this.leftList.visible = !isBare();
    this.rightList.visible = !isBare();
    this.mainAct.visible = !isBare();
    // The button is only ever switched off here; showing it is left to #hearOfBareness.
    if (isBare()) this.topItem.gmBt.visible = false;
  }
}

/**
 * A system that is still locked is not asked about, and the ranks are also skipped while RankCtrl
 * has no instance.
 */
function askForNews(): void {
  const unlocks = FuncOpenCtrl.gInst();
  if (unlocks.isOpen(UIConstEnum.friend)) FriendCtrl.gInst().CG821();
  if (unlocks.isOpen(UIConstEnum.rank)) findInstance('RankCtrl')?.init();
}

/**
 * Each of these is one function for the life of the module, so #registerNews names the same
 * handler when it registers and when it takes it back.
 */
const openInvitations = () => ViewMgr.open(UIConstEnum.zongzu_shouyao);
const openTeam = () => ViewMgr.open(UIConstEnum.XianMoZhiZhan_cjzhudui);
const openChat = () => ViewMgr.open(UIConstEnum.chat_world);
