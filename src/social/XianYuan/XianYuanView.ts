/*
 * Shows the player, his partner and their rings, and opens the screens of the bond. Each draw
 * reads the store afresh, and whether a partner is found decides the page, the title and the right
 * side. open sends CG31965 and draws what is there already, and the bond message runs #draw again
 * later. Tasks, gifts and the tree need a partner, while the wall and the attributes open without
 * one.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ChatCtrl } from '../Chat/ChatCtrl';
import { FriendCtrl } from '../Friend/FriendCtrl';
import { ownPerson } from './ownPerson';
import type { FormPlayerStruct } from './XianYuan.messages';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { XianYuanVo } from './XianYuanVo';

/** After this ring there is none better. */
const BEST_RING = 3;

const { xianYuan_Main, xianYuan_Task, xianYuan_lizeng, xianYuan_xuyuanshu } = UIConstEnum;
const { xianYuan_Qiang, xianYuan_attr, xianYuan_yuanjieshengji } = UIConstEnum;

const store = () => XianYuanVo.gInst();

/** The player and his partner, and the way to all that they share. */
@OrvaneViewReg(xianYuan_Main, LayerType.uiLayer)
export class XianYuanView extends component<typeof XianYuan.XianYuanView>('XianYuan', 'XianYuanView') {
  override onConstruct(): void {
    CommonManager.setXianYuan(this.bg, xianYuan_Main);
    // Only the player's own ring leads to the view of the rings, so the partner's ring shows no
    // touch area and gets no handler.
    this.com_rightRing.img_touch.visible = false;
    this.btn_task.onClick(() => openForTwo(xianYuan_Task));
    this.btn_lizeng.onClick(() => openForTwo(xianYuan_lizeng));
    this.btn_xuyuanshu.onClick(() => openForTwo(xianYuan_xuyuanshu));
    this.btn_qiang.onClick(() => ViewMgr.open(xianYuan_Qiang));
    // The right side has two areas: this one leads to the wall, img_openplayer to the partner's
    // card.
    this.com_right.img_touch.onClick(() => ViewMgr.open(xianYuan_Qiang));
    this.btn_attr.onClick(() => ViewMgr.open(xianYuan_attr));
    this.btn_jieyuan.onClick(askToPart);
    this.btn_chat.onClick(openChat);
    this.com_leftRing.img_touch.onClick(() => ViewMgr.open(xianYuan_yuanjieshengji));
    // The member is looked up at the click, because the bond can change after the view has been
    // built.
    this.com_left.img_openplayer.onClick(() => openCard(store().getLeftInfo()));
    this.com_right.img_openplayer.onClick(() => openCard(store().getRightInfo()));
  }

  open(): void {
    XianYuanCtrl.gInst().CG31965();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianYuan_update, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.xianyuan_jiezhishengji_red, this.com_leftRing.redImg);
    // This dot stands for the way to the tasks; inside, the task view gives its two tabs dots of
    // their own.
    ReddotMgr.registerEvent(on, ReddotEnum.xianyuan_renwu_red, this.btn_task.img_red);
    ReddotMgr.registerEvent(on, ReddotEnum.xianyuan_lizeng_red, this.btn_lizeng.img_red);
    ReddotMgr.registerEvent(on, ReddotEnum.xianyuan_xuyuanshu_red, this.btn_xuyuanshu.img_red);
  }

  #draw(): void {
    const own = store().getLeftInfo();
    const partner = store().getRightInfo();
    this.c1.selectedPage = partner ? 'bonded' : 'alone';
    // A bond of level 3 reads 仙缘3级, and without a partner only 仙缘 remains.
    this.baseBg.title = partner ? `仙缘${store().getJieYuanLv()}级` : '仙缘';
    // own is null without a bond, so the person comes from ownPerson and only the logout time from
    // the bond.
    this.com_left.setData(ownPerson(), own?.logoutTime);
    this.com_right.setData(partner?.person, partner?.logoutTime);
    this.com_leftRing.setData(own);
    // Rings 0, 1 and 2 show the arrow and ring 3 does not. A player without a bond counts as 0 and
    // sees it too.
    this.com_leftRing.img_jiantou.visible = store().getYuanjieLv() < BEST_RING;
    this.com_rightRing.setData(partner);
  }
}

/**
 * The partner is checked at each click, so the screens open as soon as the store has one, without
 * another draw.
 */
function openForTwo(screen: UIConstEnum): void {
  if (store().getRightInfo()) ViewMgr.open(screen);
  else ViewMgr.gInst().showTips('结缘后开启');
}

/**
 * Nothing is sent before the player confirms: CG31959 goes out only from onOK, since parting
 * resets the level of the bond.
 */
function askToPart(): void {
  CommonUtils.openComAlert({
    text: '分道扬镳后，仙缘等级将重置，缘戒将返还，是否确认？',
    onOK: Handler.create(null, () => XianYuanCtrl.gInst().CG31959()),
  });
}

function openChat(): void {
  const partner = store().getRightRid();
  FriendCtrl.gInst().CG841(partner);
  ChatCtrl.gInst().addPartner(partner);
}

/**
 * A click on a place without a person does nothing.
 */
function openCard(member: FormPlayerStruct | null): void {
  if (member?.person) RoleCtrl.gInst().CS_191(member.person.rid, member.person.zoneId);
}
