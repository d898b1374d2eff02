/*
 * Runs the login screen from the update check to the start of the login. Once the server list has
 * come, updateShow picks a zone or renews the chosen one, and selectHD copies it into LoginParams,
 * the state shared with the rest of the login. enterGame then checks consent and whether the zone
 * is open, and directEnterGame starts the login and closes the view. Notices and opening times
 * come from the web server at their own pace, so their callbacks first check that the view is
 * still on the stage.
 */
import { clientEvent, platformName } from '@/core/enums/ComConst';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import { Platform } from '@/core/start/Platform';
import { platform } from '@/core/start/platformFront';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Login from '../Login.pkg';
import { LoginCtrl } from '../LoginCtrl';
import type { Notice } from '../notices/Notice';
import { askNotices, askOpening } from '../notices/webServer';
import { flagOf, hasAddress, type ServerList, type ZoneRecord } from '../zones/ZoneRecord';
import { AGREEMENTS, hasConsented, keepConsent, openLink, recordText } from './consent';
import { rememberedLogin, rememberLogin } from './debugLogin';
import { fetchAhead } from './fetchAhead';
import { fillScreen } from './fillScreen';
import { installedVersion, updatedVersion } from './installedVersion';
import { installUpdate } from './installUpdate';
import { loginBackground } from './loginBackground';

const TAPS_FOR_CONSOLE = 5;
/**
 * The space between the end of the zone's name and its flag.
 */
const FLAG_GAP = 16;
/** The login screen's own pictures come first. */
const AHEAD_SECONDS = 1;

/** Where the player sees the chosen zone and enters it. */
@OrvaneViewReg(UIConstEnum.login)
export class LoginView extends component<typeof Login.LoginView>('Login', 'LoginView') {
  /** The chosen zone. */
  selectData: ZoneRecord | null = null;
  serverdata: ServerList | undefined;
  /**
   * Undefined until the first successful reply, which is then kept: the notice button does nothing
   * before it, and no further request is made after it.
   */
  broadcastData: readonly Notice[] | undefined;
  /** For whom the zone was chosen. */
  #account = '';
  /**
   * Counts on for as long as the view object lives; neither open nor close resets it.
   */
  #consoleTaps = 0;

  /**
   * Names the same picture that open() sets as the background, so both have to go by
   * loginBackground().
   */
  static get uiRes(): readonly string[] {
    return [`fgui#bg/${loginBackground()}`];
  }

  override onConstruct(): void {
    const { miniProgram } = LoginParams.gInst();
    const { isNative } = Platform.gInst();
    this.codeVersion.visible = isNative || miniProgram !== undefined;
    // A native game shows the version of its hot update, or the installed one if there has been no
    // update.
    this.codeVersion.text = isNative ? updatedVersion() || installedVersion() : miniProgram?.version;
    this.#answerControls();
  }

  #answerControls(): void {
    this.btnEnter.on(UIEvent.CLICK, this.enterGame, this);
    // Until the server list has come there is nothing to choose from, and a tap does nothing.
    this.btnChange.on(UIEvent.CLICK, () => {
      if (LoginCtrl.gInst().serverData) ViewMgr.open(UIConstEnum.server_list);
    });
    this.btnNotice.on(UIEvent.CLICK, () => {
      if (this.broadcastData) ViewMgr.open(UIConstEnum.login_gonggao, this.broadcastData);
    });
    this.btnAge.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.login_age));
    this.btn_qiehuan.on(UIEvent.CLICK, this.#askForSwitch, this);
    this.btn_yingsiCheckBox.on(UIEvent.CLICK, () => keepConsent(this.btn_yingsiCheckBox.selected));
    for (const text of [this.txt_yonghuxieyi, this.txt_beihanhao]) text.on(UIEvent.LINK, openLink);
    // The hidden place is a text with a link in it, hence LINK and not CLICK.
    this.consoleBt.on(UIEvent.LINK, this.#switchConsole, this);
  }

  open(): void {
    const { checkUpdate, serverData } = LoginCtrl.gInst();
    platform()?.clientEvent(clientEvent.selectServer);
    CommonManager.setBg(this.bg, loginBackground());
    // Large pictures that nobody sees would only delay it.
    ViewMgr.gInst().bg.visible = false;
    // Listening starts before any request is made here, and close() ends it with the same list of
    // messages.
    this.#listen(true);
    this.loadGroup.visible = checkUpdate;
    this.loginGroup.visible = false;
    // With an update to look for, the zones stay hidden and the login starts only after the check.
    // Otherwise a list that is already there is shown at once, and a later one arrives through
    // server_list_update.
    if (checkUpdate) void this.checkHotUpdate();
    else if (serverData) this.updateShow();
    this.#showChannel();
    this.openKaifuTime();
    SchedulerManager.gInst().scheduleOnce(AHEAD_SECONDS, fetchAhead);
  }

  close(): void {
    ViewMgr.gInst().bg.visible = true;
    this.#listen(false);
  }

  resize(): void {
    fillScreen(this, this.figures);
  }

  /**
   * One method registers and unregisters, so a message added here is also released on close.
   */
  #listen(on: boolean): void {
    MsgCenter.register(on, MsgType.server_list_update, this.updateShow, this);
    MsgCenter.register(on, MsgType.select_server_show, this.selectHD, this);
    MsgCenter.register(on, MsgType.app_back_update, this.#returned, this);
  }

  /** The maker's own channel wants the player's consent and lets him switch the account. */
  #showChannel(): void {
    const isChannel = LoginParams.gInst().platformName === platformName.kova_qudao;
    this.agreeGroup.visible = isChannel;
    this.btn_yingsiCheckBox.selected = hasConsented();
    this.txt_yonghuxieyi.text = AGREEMENTS;
    this.txt_beihanhao.text = recordText();
    this.btn_qiehuan.visible = isChannel && FuncOpenCtrl.gInst().isOpen(UIConstEnum.qiehuanzhanghao_QuDao);
  }

  /** Shows the server list that has come. */
  updateShow(): void {
    this.serverdata = LoginCtrl.gInst().serverData;
    this.loginGroup.visible = this.serverdata !== undefined;
    if (!this.serverdata) return;
    // Has to come before the look at selectData, or the former account's zone would be renewed for
    // the new account.
    this.#forgetFormerAccount();
    if (this.selectData) this.#renewChoice(this.serverdata);
    else this.#chooseZone(this.serverdata);
    this.requestNoticeData();
  }

  /** The chosen zone may have opened since. */
  #renewChoice({ formal = [] }: ServerList): void {
    // Only the formal list is searched. A zone that isn't in it stays chosen with the data it had.
    const zone = formal.find(({ zoneid }) => zoneid === this.selectData?.zoneid);
    if (zone) this.selectHD(zone);
  }

  #forgetFormerAccount(): void {
    const { uid_txt } = LoginParams.gInst();
    if (uid_txt === this.#account) return;
    this.#account = uid_txt;
    this.selectData = null;
    // An empty field lets selectHD fill in the new uid, since it writes only where nothing stands.
    this.lbAccounts.text = '';
  }

  #chooseZone({ flowServer, recent = [], formal = [] }: ServerList): void {
    const params = LoginParams.gInst();
    const remembered = rememberedLogin();
    if (remembered) {
      this.lbAccounts.text = remembered.account;
      params.uid = remembered.account;
    }
    // The first that exists wins: the developer's remembered zone, the suggested one, the latest
    // played, the last formal one. With recent zones 2 and 3 and formal zone 1, zone 2 is chosen.
    const zone = remembered?.zone ?? flowServer ?? recent[0] ?? formal.at(-1);
    if (!zone) return;
    this.selectHD(zone);
    const { isDebugModel, newPlayer, isWhitePlayer, isBlackPlayer } = params;
    // New players skip the screen and go straight in, except in debug mode or when they are marked
    // white or black.
    if (!isDebugModel && newPlayer && !isWhitePlayer && !isBlackPlayer) this.enterGame();
  }

  /**
   * Makes a zone the chosen one, whether it comes from updateShow or from the select_server_show
   * message. Everything that depends on the zone is set here, so selectData shouldn't be given a
   * zone elsewhere.
   */
  selectHD(zone: ZoneRecord): void {
    const params = LoginParams.gInst();
    const { clienturl, zoneid, serverName, state } = zone;
    this.lbAccounts.text ||= params.uid;
    Object.assign(params, { ip: clienturl, zoneid, zoneName: serverName, state });
    this.lbServer.text = serverName;
    this.newSign.url = flagOf(zone);
    // The width is that of the name just set, so this has to follow the text. With the label at
    // 164 and a name 60 wide, the flag stands at 164 + 60 + 16 = 240.
    this.newSign.x = this.lbServer.x + this.lbServer.textWidth + FLAG_GAP;
    this.accSelGrp.visible = params.isWhitePlayer || params.isDebugModel;
    this.selectData = zone;
  }

  enterGame(): void {
    const params = LoginParams.gInst();
    if (params.platformName === platformName.kova_qudao && !hasConsented()) {
      this.txt_tips.visible = true;
      this.t0.play();
      return;
    }
    // The field also holds a uid filled in by selectHD, so it counts as typed only while the
    // account row is visible.
    const typed = this.accSelGrp.visible ? this.lbAccounts.text : '';
    if (typed) params.uid = typed;
    // A typed account gets in whatever the state is, others need state 1, and loginstate 0 stops
    // both. A white player passes in any case.
    const isOpen = (typed || params.state === 1) && this.selectData?.loginstate !== 0;
    if (isOpen || params.isWhitePlayer) this.directEnterGame();
    else ViewMgr.open(UIConstEnum.loginMaintainServer, '服务器正在维护中，详情请关注公告');
  }

  directEnterGame(): void {
    if (!LoginParams.gInst().uid || !this.selectData) return;
    // A zone without an address can't be connected to. The list is asked for again and the screen
    // stays open, so the player can try once more.
    if (!hasAddress(this.selectData)) {
      LoginCtrl.gInst().askAgain();
      return;
    }
    rememberLogin(this.selectData);
    platform()?.clientEvent(clientEvent.finishServer);
    platform()?.clientEvent(clientEvent.xcx_start_login);
    void LoginCtrl.gInst().startLogin();
    ViewMgr.close(UIConstEnum.login);
  }

  requestNoticeData(): void {
    // A failed request never calls back and leaves this undefined, so the next server list tries
    // again.
    if (this.broadcastData) return;
    askNotices((notices) => {
      this.broadcastData = notices;
      // New players aren't interrupted by urgent notices; they can still open them with the
      // button.
      const isUrgent = notices.some(({ popUp }) => popUp === 1) && !LoginParams.gInst().newPlayer;
      if (isUrgent && this.#isStanding) ViewMgr.open(UIConstEnum.login_gonggao, notices);
    });
  }

  /** Zones that open later are counted down to. */
  openKaifuTime(): void {
    askOpening((opening) => {
      if (!this.#isStanding) return;
      const data = { ...opening, broadcastData: this.broadcastData };
      // A countdown that is over by now ends.
      if (this.#countsDown) MsgCenter.notify(MsgType.kaifu_time_update, data);
      else if (opening.openTime && opening.openTime >= opening.currentTime)
        ViewMgr.open(UIConstEnum.kaifu_time, data);
    });
  }

  /** Replies may come when the player has entered. */
  get #isStanding(): boolean {
    return this.parent !== null;
  }

  get #countsDown(): boolean {
    return ViewMgr.gInst().isShowById(UIConstEnum.kaifu_time);
  }

  /** The countdown stood still in the background. */
  #returned(): void {
    if (this.#countsDown) this.openKaifuTime();
  }

  /** Without an update the login goes on; an update restarts the game. */
  async checkHotUpdate(): Promise<void> {
    if (await installUpdate(this.loadingBar, this.loadLb)) return;
    this.loadGroup.visible = false;
    MsgCenter.notify(MsgType.START_LOGIN);
  }

  #askForSwitch(): void {
    // The platform logs out only if the player confirms.
    const onOK = Handler.create(null, () => platform()?.logout());
    CommonUtils.openComAlert({ text: '是否切换账号', onOK });
  }

  /** Every fifth tap on a hidden place opens the console or closes it. */
  #switchConsole(): void {
    this.#consoleTaps++;
    // Taps 5 to 9 make one round and send true, taps 10 to 14 make two and send false. Taps within
    // a round repeat its state.
    const rounds = Math.floor(this.#consoleTaps / TAPS_FOR_CONSOLE);
    if (rounds) platform()?.openConsole(rounds % 2 === 1);
  }
}
