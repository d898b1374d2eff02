/*
 * Runs the login screen: it checks for an update when one is due, shows the chosen zone and takes
 * the player into it. While checkUpdate is set, open starts the check, and a rejected check posts
 * START_LOGIN; otherwise a server list already held by LoginCtrl is shown at once. Later lists
 * come through server_list_update. A list leads to a choice of zone, which selectHD writes into
 * LoginParams, and enterGame reads it from there. Message listeners last from open to close, so
 * the two must stay paired.
 */
import { clientEvent, platformName } from '@/core/enums/ComConst';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import { Platform } from '@/core/start/Platform';
import { settings } from '@/core/start/settings';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Handler } from '@/core/utils/Handler';
import { Utils } from '@/core/utils/Utils2';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { rememberedLogin, rememberLogin } from './debugLogin';
import { fetchAhead } from './fetchAhead';
import { fillScreen } from './fillScreen';
import { HotUpdateManager, PlatformMgr } from './front';
import { installedVersion, updatedVersion } from './installedVersion';
import type * as Login from './Login.pkg';
import { LoginCtrl } from './LoginCtrl';
import { loginBackground } from './loginBackground';
import type { Notice } from './Notice';
import { openAgreement } from './openAgreement';
import { askNotices, askOpening } from './webServer';
import { flagOf, type ServerList, type ZoneRecord } from './ZoneRecord';

/**
 * The url values inside the tags are the strings that openLink compares, so change them in both
 * places.
 */
const AGREEMENTS =
  '我已详细阅读并同意[color=#13e26f][u][url=qudaoyonghuxieyi]《用户服务协议》[/url][/u][/color]和[color=#13e26f][u][url=qudaoyinshi]《隐私政策》[/url][/u][/color]';
const TAPS_FOR_CONSOLE = 5;
const FLAG_GAP = 16;

/** Where the player sees the chosen zone and enters it. */
@OrvaneViewReg(UIConstEnum.login)
export class LoginView extends component<typeof Login.LoginView>('Login', 'LoginView') {
  /** The chosen zone. */
  selectData: ZoneRecord | null = null;
  serverdata: ServerList | undefined;
  /**
   * Undefined means no answer yet. An empty array counts as an answer: it is not asked for again,
   * and the notice button then opens the view.
   */
  broadcastData: readonly Notice[] | undefined;
  /** For whom the zone was chosen. */
  #account = '';
  #consoleTaps = 0;

  /**
   * A getter, so loginBackground() is asked at each read and not once when the class loads.
   */
  static get uiRes(): readonly string[] {
    return [`fgui#bg/${loginBackground()}`];
  }

  override onConstruct(): void {
    const { miniProgram } = LoginParams.gInst();
    const { isNative } = Platform.gInst();
    this.codeVersion.visible = isNative || miniProgram !== undefined;
    this.codeVersion.text = isNative ? updatedVersion() || installedVersion() : miniProgram?.version;
    this.#answerControls();
  }

  #answerControls(): void {
    this.btnEnter.on(UIEvent.CLICK, this.enterGame, this);
    this.btnChange.on(UIEvent.CLICK, () => {
      // Until the list has come there is nothing to choose from, and the tap does nothing.
      if (LoginCtrl.gInst().serverData) ViewMgr.open(UIConstEnum.server_list);
    });
    this.btnNotice.on(UIEvent.CLICK, () => {
      if (this.broadcastData) ViewMgr.open(UIConstEnum.login_gonggao, this.broadcastData);
    });
    this.btnAge.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.login_age));
    this.btn_qiehuan.on(UIEvent.CLICK, this.#askForSwitch, this);
    this.btn_yingsiCheckBox.on(UIEvent.CLICK, () =>
      Utils.getManager().saveDataManager.set(
        LOCAL_STORE_KEY.qudao_yingsibaohu,
        this.btn_yingsiCheckBox.selected,
      ),
    );
    for (const text of [this.txt_yonghuxieyi, this.txt_beihanhao]) text.on(UIEvent.LINK, openLink);
    this.consoleBt.on(UIEvent.LINK, this.#switchConsole, this);
  }

  open(): void {
    const { checkUpdate, serverData } = LoginCtrl.gInst();
    PlatformMgr.gInst().clientEvent(clientEvent.selectServer);
    CommonManager.setBg(this.bg, loginBackground());
    this.#listen(true);
    this.loadGroup.visible = checkUpdate;
    // Must come before updateShow below, which turns the group visible again when there is a list.
    this.loginGroup.visible = false;
    if (checkUpdate) void this.checkHotUpdate();
    else if (serverData) this.updateShow();
    this.#showChannel();
    this.openKaifuTime();
    fetchAhead();
  }

  close(): void {
    this.#listen(false);
  }

  resize(): void {
    fillScreen(this, this.figures);
  }

  /**
   * Adding and removing share one list of messages, so a message added here is also taken off in
   * close.
   */
  #listen(on: boolean): void {
    MsgCenter.register(on, MsgType.server_list_update, this.updateShow, this);
    MsgCenter.register(on, MsgType.select_server_show, this.selectHD, this);
    MsgCenter.register(on, MsgType.app_back_update, this.#returned, this);
  }

  /** The maker's own channel wants the player's consent and lets him switch the account. */
  #showChannel(): void {
    const isChannel = LoginParams.gInst().platformName === platformName.kova_qudao;
    const record = settings().recordNumber;
    this.agreeGroup.visible = isChannel;
    this.btn_yingsiCheckBox.selected = this.#hasConsent;
    this.txt_yonghuxieyi.text = AGREEMENTS;
    // The link beianhao matches neither agreement in openLink and so falls through to the record
    // page.
    this.txt_beihanhao.text = `ICP备案号：[color=#ffffff][u][url=beianhao]${record}[/url][/u][/color]`;
    this.btn_qiehuan.visible = isChannel && FuncOpenCtrl.gInst().isOpen(UIConstEnum.qiehuanzhanghao_QuDao);
  }

  get #hasConsent(): boolean {
    // Only a stored true is consent; a missing value or any other one is not.
    return Utils.getManager().saveDataManager.getJson(LOCAL_STORE_KEY.qudao_yingsibaohu) === true;
  }

  /** Shows the server list that has come. */
  updateShow(): void {
    this.serverdata = LoginCtrl.gInst().serverData;
    this.loginGroup.visible = this.serverdata !== undefined;
    if (!this.serverdata) return;
    // Must run before the check of selectData: a changed account clears the old choice, so that a
    // zone is chosen afresh. For the same account the choice survives a new list.
    this.#forgetFormerAccount();
    if (!this.selectData) this.#chooseZone(this.serverdata);
    this.requestNoticeData();
  }

  #forgetFormerAccount(): void {
    const { uid_txt } = LoginParams.gInst();
    if (uid_txt === this.#account) return;
    this.#account = uid_txt;
    this.selectData = null;
    // Emptied so that selectHD, which fills only an empty field, puts in the new uid.
    this.lbAccounts.text = '';
  }

  #chooseZone({ flowServer, recent = [], formal = [] }: ServerList): void {
    const params = LoginParams.gInst();
    const remembered = rememberedLogin();
    if (remembered) {
      this.lbAccounts.text = remembered.account;
      params.uid = remembered.account;
    }
    // The first zone found wins: the remembered one, flowServer, the first recent one, then the
    // last formal one. With no recent zones and three formal ones it is formal[2]. If all are
    // missing, selectData stays null and directEnterGame does nothing.
    const zone = remembered?.zone ?? flowServer ?? recent[0] ?? formal.at(-1);
    if (!zone) return;
    this.selectHD(zone);
    const { isDebugModel, newPlayer, isWhitePlayer, isBlackPlayer } = params;
    // Needs selectHD first, since enterGame reads the state and zone set there. A new player
    // without any of the three flags skips the button, but the consent check in enterGame still
    // holds him.
    if (!isDebugModel && newPlayer && !isWhitePlayer && !isBlackPlayer) this.enterGame();
  }

  selectHD(zone: ZoneRecord): void {
    const params = LoginParams.gInst();
    const { clienturl, zoneid, serverName, state } = zone;
    // Fills only an empty field, so an id typed by hand survives the choice of another zone.
    this.lbAccounts.text ||= params.uid;
    Object.assign(params, { ip: clienturl, zoneid, zoneName: serverName, state });
    this.lbServer.text = serverName;
    this.newSign.url = flagOf(zone);
    // The name must be set before its width is read. With the label at x 200 and a text 120 wide,
    // the flag stands at 336.
    this.newSign.x = this.lbServer.x + this.lbServer.textWidth + FLAG_GAP;
    this.accSelGrp.visible = params.isWhitePlayer || params.isDebugModel;
    this.selectData = zone;
  }

  enterGame(): void {
    const params = LoginParams.gInst();
    if (params.platformName === platformName.kova_qudao && !this.#hasConsent) {
      this.txt_tips.visible = true;
      this.t0.play();
      return;
    }
    // The field counts only while its group is shown; selectHD shows it to white players and in
    // debug mode.
    const typed = this.accSelGrp.visible ? this.lbAccounts.text : '';
    if (typed) params.uid = typed;
    // A typed id replaces the need for state 1, but loginstate 0 still closes the zone. State 2
    // with loginstate 1 opens for a typed id and otherwise leads to the maintenance view. A white
    // player passes in each case.
    const isOpen = (typed || params.state === 1) && this.selectData?.loginstate !== 0;
    if (isOpen || params.isWhitePlayer) this.directEnterGame();
    else ViewMgr.open(UIConstEnum.loginMaintainServer, '服务器正在维护中，详情请关注公告');
  }

  directEnterGame(): void {
    // Without an account or a zone it returns silently, and the login view stays open.
    if (!LoginParams.gInst().uid || !this.selectData) return;
    rememberLogin(this.selectData);
    PlatformMgr.gInst().clientEvent(clientEvent.finishServer);
    PlatformMgr.gInst().clientEvent(clientEvent.xcx_start_login);
    // Not awaited: the view closes at once, while the login is still under way.
    void LoginCtrl.gInst().startLogin();
    ViewMgr.close(UIConstEnum.login);
  }

  requestNoticeData(): void {
    if (this.broadcastData) return;
    askNotices((notices) => {
      this.broadcastData = notices;
      const isUrgent = notices.some(({ popUp }) => popUp === 1);
      // One notice with popUp 1 is enough to open the whole list, though not for a new player.
      if (isUrgent && !LoginParams.gInst().newPlayer) ViewMgr.open(UIConstEnum.login_gonggao, notices);
    });
  }

  /** Zones that open later are counted down to. */
  openKaifuTime(): void {
    askOpening((opening) => {
      // An absent or zero openTime means no countdown, and so does one that has passed. Equal
      // times still pass and give a countdown of 0 seconds.
      if (!opening.openTime || opening.openTime < opening.currentTime) return;
      const data = { ...opening, broadcastData: this.broadcastData };
      // A countdown already on screen gets the new times by message; otherwise the view is opened
      // with them.
      if (this.#countsDown) MsgCenter.notify(MsgType.kaifu_time_update, data);
      else ViewMgr.open(UIConstEnum.kaifu_time, data);
    });
  }

  get #countsDown(): boolean {
    return ViewMgr.gInst().isShowById(UIConstEnum.kaifu_time);
  }

  /** The countdown stood still in the background. */
  #returned(): void {
    // A fresh answer brings a new currentTime, from which the open countdown works out its seconds
    // again.
    if (this.#countsDown) this.openKaifuTime();
  }

  /** Without an update the login goes on; an update restarts the game. */
  async checkHotUpdate(): Promise<void> {
    const { manifestUrl, versionNum } = LoginParams.gInst();
    const updates = HotUpdateManager.getInstance();
    this.loadingBar.value = 0;
    this.loadLb.text = '正在检查更新...';
    updates.init(manifestUrl?.path ?? '', versionNum);
    try {
      await updates.checkUpdate();
    } catch {
      // Any rejection of checkUpdate lands here and lets the login go on. The login group stays
      // hidden until updateShow gets a list.
      this.loadGroup.visible = false;
      MsgCenter.notify(MsgType.START_LOGIN);
      return;
    }
    const progress = (done: number, total: number) => this.#showUpdate(done, total);
    // Runs on updates when the player confirms the alert below.
    const retry = Handler.create(updates, updates.retryUpdate);
    const complete = () => {
      this.loadLb.text = '更新失败';
      CommonUtils.openComAlert({ text: '更新失败,点击重试', option: CommonUtils.OK, onOK: retry });
    };
    // The check has just been made above, hence skipCheck.
    updates.startUpdate({ skipCheck: true, progress, complete });
  }

  #showUpdate(done: number, total: number): void {
    // A total of 0 leaves the bar's maximum alone and shows 0%, which avoids a division by zero.
    // 37 of 120 gives 30%, rounded down.
    if (total > 0) this.loadingBar.max = total;
    this.loadingBar.value = done;
    this.loadLb.text = `版本更新中${total > 0 ? Math.floor((done / total) * 100) : 0}%`;
  }

  #askForSwitch(): void {
    const onOK = Handler.create(null, () => PlatformMgr.gInst().logout());
    CommonUtils.openComAlert({ text: '是否切换账号', onOK });
  }

  /** Every fifth tap on a hidden place opens the console or closes it. */
  #switchConsole(): void {
    this.#consoleTaps++;
    // Taps 1 to 4 give 0 and do nothing. Taps 5 to 9 give 1 and ask for an open console, taps 10
    // to 14 give 2 and ask for a closed one.
    const rounds = Math.floor(this.#consoleTaps / TAPS_FOR_CONSOLE);
    if (rounds) PlatformMgr.gInst().openConsole(rounds % 2 === 1);
  }
}

function openLink(link: string): void {
  if (link === 'qudaoyonghuxieyi') openAgreement('user_protocol');
  else if (link === 'qudaoyinshi') openAgreement('privacy_protocol');
  else PlatformMgr.gInst().openWeb(settings().recordPage);
}
