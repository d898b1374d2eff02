/*
 * Shows the player's figure, name, id and formation, and leads to the dialogs for what can be set.
 * Building the screen wires the buttons and hides what is not unlocked; each opening fills in the
 * data and checks the platform. While the screen is registered, global messages redraw just the
 * part that changed. The deletion buttons are the exception: they are redrawn by a callback handed
 * to the dialogs.
 */
import { platformName } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { openAgreement } from '@/login/Login/screen/consent';
import { PlatformMgr } from '@/platform/PlatformMgr';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { beingOf } from '../ZhuangBan/looks';
import { askToDelete, askToStay, isDeletionPending } from './deletion';
import { petsInFormation, requestFormation } from './formation';
import type * as Setting from './Setting.pkg';

/** The player's profile, and the way to all that can be set. */
@OrvaneViewReg(UIConstEnum.SettingMain)
export class SettingMain extends component<typeof Setting.SettingMain>('Setting', 'SettingMain') {
  override onConstruct(): void {
    // Reads the formation afresh for each cell, so the index is valid only while the item count
    // matches that formation.
    this.zhenRongList.renderer = (index, cell) => {
      cell.setData(petsInFormation()[index]);
      cell.showLv(true);
    };
    // Runs once when the screen is built, unlike the platform checks, which run at each opening.
    this.#showWhatIsOpen();
    this.#answerControls();
  }

  #showWhatIsOpen(): void {
    const isOpen = (system: UIConstEnum) => FuncOpenCtrl.gInst().isOpen(system);
    // Needs both the unlocked system and the login parameter; either one alone leaves the button
    // hidden.
    this.kefuBtn.visible = isOpen(UIConstEnum.kefu) && LoginParams.gInst().keFu === 1;
    this.yinLiangBtn.visible = isOpen(UIConstEnum.YinLiang);
    this.duiHuanmaBtn.visible = isOpen(UIConstEnum.DuihuanCode);
    this.zhuangBanBtn.visible = isOpen(UIConstEnum.ZhuangBan);
  }

  #answerControls(): void {
    const opens = [
      [this.editNameBtn, UIConstEnum.ChangeName],
      [this.duiHuanmaBtn, UIConstEnum.DuihuanCode],
      [this.yinLiangBtn, UIConstEnum.YinLiang],
      [this.zhuangBanBtn, UIConstEnum.ZhuangBan],
    ] as const;
    for (const [button, screen] of opens) button.on(UIEvent.CLICK, () => ViewMgr.open(screen));
    // Wrapped in an arrow function, because the bare method would lose its `this` when a dialog
    // calls it later.
    const showDeletion = () => this.#showDeletion();
    this.backBtn.on(UIEvent.CLICK, () => ViewMgr.close(UIConstEnum.SettingMain));
    // The id is read at the click, so it is that of the role present then.
    this.copyBtn.on(UIEvent.CLICK, () => PlatformMgr.gInst().copyText(this.#roleId));
    this.kefuBtn.on(UIEvent.CLICK, () => PlatformMgr.gInst().kefuDialog());
    this.btn_qiehuan.on(UIEvent.CLICK, askToSwitch);
    this.zhuxiaozhanghaoBtn.on(UIEvent.CLICK, () => askToDelete(showDeletion));
    this.quxiaozhuxiaozhanghaoBtn.on(UIEvent.CLICK, () => askToStay(showDeletion));
    this.txt_yinshizhencei.on(UIEvent.LINK, () => openAgreement('privacy_protocol'));
  }

  open(): void {
    // The answer comes later, through the formation message; the next line shows what is known
    // until then.
    requestFormation();
    this.#showFormation();
    this.#showRole();
    this.setBtn.setData(UIConstEnum.SettingMain);
    // While this system is locked, neither deletion button is touched and both keep the state they
    // had.
    if (FuncOpenCtrl.gInst().isOpen(UIConstEnum.ZhuxiaoZhangHao_QuDao)) this.#showDeletion();
    const isChannel = LoginParams.gInst().platformName === platformName.kova_qudao;
    this.txt_yinshizhencei.visible = isChannel;
    // The channel platform alone is not enough for the account switch: its system must be unlocked
    // too.
    this.btn_qiehuan.visible = isChannel && FuncOpenCtrl.gInst().isOpen(UIConstEnum.qiehuanzhanghao_QuDao);
  }

  close(): void {
    // Figure and effect are taken down on closing; the next opening puts them back by showing the
    // role.
    this.roleSpine.removeModel();
    this.effComp.removeModel();
  }

  /**
   * The same calls serve for both directions: true adds the handlers and false removes them, so
   * each needs the same method and `this` both times.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.BuzhenInfo_update, this.#showFormation, this);
    GameWorld.control.register(on, MsgType.ZhuangBanChange, this.#showRole, this);
    GameWorld.control.register(on, MsgType.Setting_ChangeNameComplete, this.#showName, this);
    ReddotMgr.registerEvent(on, UIConstEnum.ZhuangBan, this.zhuangBanBtn.redImg);
  }

  get #roleId(): string {
    // Gives an empty text while there is no role.
    return String(RoleCtrl.gInst().getRoleInfo()?.heroId ?? '');
  }

  #showFormation(): void {
    const { length } = petsInFormation();
    this.zhenRongList.numItems = length;
    // The list and the notice follow from one reading of the formation, so they cannot disagree.
    this.noPets.visible = length === 0;
  }

  #showRole(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    // Without role information the screen keeps what it showed before.
    if (!role) return;
    this.head.setData(role.icon, role.frame, role.level);
    this.#showName(role.name);
    this.idText.text = `ID:${this.#roleId}`;
    this.#showFigure(role.modelId);
  }

  #showName(name: string): void {
    // An empty name does not wipe the one on show.
    if (name) this.nameText.text = name;
  }

  #showFigure(lookId: number): void {
    const look = Config.shezhi_210[lookId];
    const being = look && beingOf(look);
    // A look without a row, or without a being behind it, leaves the figure, effect and background
    // as they are.
    if (!being) return;
    this.roleSpine.setLiHui(being.display);
    // The old effect goes first, before the one of the new figure is set.
    this.effComp.removeModel();
    this.effComp.setEff({ id: being.row.effect });
    CommonManager.setHeroPicUrl(this.bg, being.row.bg);
  }

  #showDeletion(): void {
    // Read once for both buttons, so exactly one of them is visible.
    const isPending = isDeletionPending();
    this.quxiaozhuxiaozhanghaoBtn.visible = isPending;
    this.zhuxiaozhanghaoBtn.visible = !isPending;
  }
}

function askToSwitch(): void {
  // The logout runs only from the OK button of the question.
  const onOK = Handler.create(null, () => PlatformMgr.gInst().logout());
  CommonUtils.openComAlert({ text: '是否切换账号', onOK });
}
