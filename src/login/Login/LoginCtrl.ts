import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { CtrlManager } from '@/core/ctrl/CtrlManager';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { clientEvent, ESubmitType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { askForLogin } from '@/core/net/connectionLost';
import { Http } from '@/core/net/http/Http';
import { NetChannelManager } from '@/core/net/NetChannelManager';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Renewal } from '@/core/server/Renewal';
import { loadFeatures } from '@/core/start/featureDownload';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { Platform } from '@/core/start/Platform';
import { platform } from '@/core/start/platformFront';
import { settings } from '@/core/start/settings';
import { MathUtils } from '@/core/utils/MathUtils';
import { Clock, type Timer } from '@/layer/time/Clock';
import { restart } from '@/platform/restart';
import type * as messages from '@/protocol/login.messages';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { GameConfig } from '@/tables/GameConfig';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { AppShowType } from './AppShowType';
import { loginData } from './loginData';
import { askToRetry, insist } from './notices/askToRetry';
import { fetchAhead } from './screen/fetchAhead';
import { currentVersion } from './screen/installedVersion';
import { isTestBuild, serverListAddress } from './zones/serverList';
import type { ServerList } from './zones/ZoneRecord';

declare module '@/layer/classes' {
  interface Classes {
    LoginCtrl: typeof LoginCtrl;
  }
}

/** Addresses of the user agreement and of the privacy policy. */
export interface Agreements {
  readonly user_protocol: string;
  readonly privacy_protocol: string;
}

/** Names that the zone may refuse before the player hears of it. */
const MOST_REFUSALS = 5;
/** How long the zone may say nothing before it lets the player in. */
const ENTRY_LIMIT_MS = 20_000;

/** Carries the player from the end of the start to the first screen of the game. */
@controller
export class LoginCtrl extends CtrlBase<typeof messages> {
  /** The latest reply; it stays until the next one is here. */
  serverData: ServerList | undefined;
  yingsiData: Agreements | undefined;
  /** A hot update is looked for before the zones are. */
  checkUpdate = false;
  roleName = '';
  #appearance = 1;
  #refusals = 0;
  #entryLimit: Timer | null = null;

  override regNetLit(): void {
    this.onGlobal(NProtoNum.SC_102, this.GC102);
    this.onGlobal(NProtoNum.SC_104, this.GC104);
    this.onGlobal(NProtoNum.SC_106, this.GC106);
  }

  async init(): Promise<void> {
    if (Platform.gInst().isNative) {
      await this.#logIntoPlatform();
      if (!Platform.gInst().isHarmonyOS) this.nativeLogin();
      return;
    }
    if (this.#isGameFirst()) await this.openSmallGame();
    ViewMgr.open(UIConstEnum.login);
    await platform()?.curPlatform.init();
    await this.#logIntoPlatform();
    this.getphpData();
  }

  #logIntoPlatform(): Promise<void> {
    return insist(async () => platform()?.curPlatform.login(), '账号登录失败，请重试');
  }

  /** On phones, once the host has logged the account in. */
  nativeLogin(): void {
    const { audit_state, versionNum, codeVersion } = LoginParams.gInst();
    this.checkUpdate = audit_state !== 1 && currentVersion() !== `${versionNum}.${codeVersion}`;
    if (this.checkUpdate) GameWorld.control.once(MsgType.START_LOGIN, this.getphpData, this);
    else this.getphpData();
    ViewMgr.open(UIConstEnum.login);
  }

  /** A mini-game under review shows a small game before the login. */
  #isGameFirst(): boolean {
    const { appShowType, audit_state } = LoginParams.gInst();
    const isSpecial = appShowType === AppShowType.DEFAULT || appShowType === AppShowType.SPECIAL;
    return (isSpecial || this.byteDanceShow() !== 0) && audit_state === 1 && isTestBuild();
  }

  /** Ends when the player leaves the small game. */
  async openSmallGame(): Promise<void> {
    await downloadFeatures();
    const isPuzzle = LoginParams.gInst().appShowType === AppShowType.DEFAULT || this.byteDanceShow() === 2;
    await new Promise<void>((resolve) => {
      LoginParams.gInst().smallGameResolve = resolve;
      if (!ViewMgr.open(isPuzzle ? UIConstEnum.xiaoxiaole : UIConstEnum.faxiang_game_wal3)) resolve();
    });
  }

  /** Which of the two mini-games of Douyin with a look of its own this is; 0 for all others. */
  byteDanceShow(): number {
    return settings().douyinAppIds.indexOf(LoginParams.gInst().miniProgram?.appId ?? '') + 1;
  }

  /** Asks for the zones. */
  getphpData(): void {
    const params = LoginParams.gInst();
    if (params.isDebugModel && !params.serverHttpUrl.includes('http')) {
      this.#readServerFile(params.serverHttpUrl);
      return;
    }
    platform()?.clientEvent(clientEvent.xcx_start_request_server);
    params.uid_txt = params.uid;
    Http.Get_pro<ServerList | null>(
      serverListAddress(),
      (list) => (list ? this.#takeServerList(list) : this.askAgain()),
      () => this.askAgain(),
    );
  }

  /** There is no way into any zone, or into the chosen one. */
  askAgain(): void {
    askToRetry('获取区服列表失败，请检查网络后重试', () => this.getphpData());
  }

  #readServerFile(name: string): void {
    const { resManager } = MainManager.gInst();
    resManager.loadAsset(ModuleDef.GAME_Login, name, 'data', null, (_error, file) => {
      if (!file) {
        this.askAgain();
        return;
      }
      this.serverData = file.data as ServerList;
      this.notifyGlobal(MsgType.server_list_update);
    });
  }

  #takeServerList(list: ServerList): void {
    platform()?.clientEvent(clientEvent.xcx_load_server_success);
    this.serverData = list;
    Object.assign(LoginParams.gInst(), {
      isWhitePlayer: list.white === 1,
      isBlackPlayer: list.black === 1,
      newPlayer: list.newPlayer === 1,
    });
    if (list.black === 1) ViewMgr.open(UIConstEnum.loginMaintainServer, '账号封禁中，请联系客服');
    this.notifyGlobal(MsgType.server_list_update);
  }

  /** Enters the chosen zone. */
  async startLogin(): Promise<void> {
    platform()?.clientEvent(clientEvent.xcx_start_connect_server);
    ViewMgr.open(UIConstEnum.login_loading);
    fetchAhead();
    await downloadFeatures();
    NetChannelManager.gInst().gameCreate();
    NetChannelManager.gInst().gameConnect(LoginParams.gInst().ip);
    this.registerAllNetLinstener();
    GameWorld.control.once(MsgType.config_load_complete, this.cs_loginInfo, this);
    GameConfig.gInst().StartloadConfigs();
  }

  /** Before the first message can arrive. */
  registerAllNetLinstener(): void {
    CtrlManager.instance.callEach((ctrl) => ctrl.regNetLit());
  }

  /** Logs in to the zone, again after each reconnection. */
  cs_loginInfo(): void {
    this.#limitEntry();
    this.sendSocket(NProtoNum.CS_101, { loginData: JSON.stringify(loginData()) });
  }

  /** Until the zone lets the player in, he can't leave the screen that stands. A lost line comes back by itself. */
  #limitEntry(ms = ENTRY_LIMIT_MS): void {
    const clock = Clock.gInst();
    clock.cancel(this.#entryLimit);
    this.#entryLimit = clock.after(ms, () => {
      const channel = NetChannelManager.gInst();
      if (!channel.game?.isWorking) return;
      const left = channel.game.heardAt + ENTRY_LIMIT_MS - clock.now;
      if (left > 0) {
        this.#limitEntry(left);
        return;
      }
      channel.gameClose();
      askForLogin('登录超时,请重新登录');
    });
  }

  /** What the zone tells next is judged by its own time. */
  GC102({ rtn }: Of<typeof messages.SC_102>): void {
    GlobalCtrl.gInst().CG_Global_getServerTime_251();
    if (LoginParams.gInst().isEnterGame) this.CS_107();
    else if (rtn) this.sendSocket(NProtoNum.CS_103);
    else this.CS_105(1);
  }

  CS_107(): void {
    this.sendSocket(NProtoNum.CS_107);
  }

  /** Creates the role, with this appearance and a random name. */
  CS_105(type: number): void {
    this.#limitEntry();
    this.#appearance = type;
    this.roleName = this.getRandomNamedNodeMap();
    this.sendSocket(NProtoNum.CS_105, { type, name: this.roleName });
  }

  getRandomNamedNodeMap(): string {
    const { xing, ming } = Config.cjue_202[1] ?? { xing: '', ming: '' };
    return [xing, ming].map((names) => oneOf(names.split(','))).join('');
  }

  GC106({ rtn, heroId, currentTime, betweenOpen }: Of<typeof messages.SC_106>): void {
    if (rtn !== 1) {
      this.#createAgain();
      return;
    }
    const report = { type: ESubmitType.create, roleId: heroId, roleName: this.roleName };
    platform()?.submitRoleInfo(report);
    Object.assign(GlobalCtrl.gInst(), { serverTime: currentTime, openDays: betweenOpen });
    platform()?.clientEvent(clientEvent.create_role);
    this.sendSocket(NProtoNum.CS_103);
  }

  /** Another name mostly helps. */
  #createAgain(): void {
    const create = () => this.CS_105(this.#appearance);
    if (++this.#refusals % MOST_REFUSALS) {
      create();
      return;
    }
    Clock.gInst().cancel(this.#entryLimit);
    askToRetry('创建角色失败，请重试', create);
  }

  /** The role's data are complete. */
  GC104(): void {
    Clock.gInst().cancel(this.#entryLimit);
    if (ViewMgr.gInst().isShowById(UIConstEnum.reconnect)) ViewMgr.close(UIConstEnum.reconnect);
    Requests.gInst().resume();
    if (LoginParams.gInst().isEnterGame) Renewal.gInst().renewScreens();
    else GameWorld.instance.enterGame();
  }

  /** Calls back once the agreements' addresses are known. */
  getYingsiHttpData(done: () => void): void {
    if (this.yingsiData) {
      done();
      return;
    }
    const address = `${settings().accountServer}/uc/user/get_protocol`;
    const appid = LoginParams.gInst().unionData?.kq_fusion_appid;
    Http.Post<{ ret: number; data: Agreements }>(address, { appid }, ({ ret, data }) => {
      if (ret !== 0) return;
      this.yingsiData = data;
      done();
    });
  }
}

/** Ends only when they are here. Browsers remember a module that has failed; a fresh page asks for it again. */
async function downloadFeatures(): Promise<void> {
  try {
    await loadFeatures();
  } catch {
    await new Promise(() => {
      askToRetry('下载游戏资源失败，请检查网络后重试', restart);
    });
  }
}

function oneOf(names: readonly string[]): string {
  return names[MathUtils.randomInt(0, names.length)] ?? '';
}
