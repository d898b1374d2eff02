import { host } from '@/layer/host/currentHost';
import { Singleton } from '@/layer/run';
import type { CtrlClass } from '../ctrl/controller';

/** What the platform's account service says of its float ball. */
export interface FloatData {
  is_float: number;
  float_img: string;
  float_guide_mod: number;
  float_expire: number;
  float_guide_level: number;
  float_pop_img: string;
}

/** The manifest of the hot update that came with the installation. */
export interface InstalledManifest {
  /** JSON. */
  readonly text: string;
  readonly path: string;
}

/** The settings of a run and of its login: defaults, then what the host, the platform and the login say. */
export class LoginParams extends Singleton {
  /** Speed factor of battles. */
  globalSpeed = 1.2;
  /** Seconds of a battle frame. */
  frameTime = 1 / 60;
  isDebugModel = true;
  isShowGm = false;
  /** Server messages are logged. */
  isOpenPro = false;

  /** The platform's code, which the servers are told. */
  platform = 'test_inside';
  /** Chooses the platform adapter. */
  platformName = 'inside';
  /** "release" or "develop". */
  envVersion = '';
  nativeVersion: number | undefined;
  appShowType: number | undefined;
  miniProgram: { appId?: string; version?: string } | undefined;
  manifestUrl: InstalledManifest | undefined;

  /** The server list: an address, or in debug mode the name of a file of the bundle "Login". */
  serverHttpUrl = 'servers';
  account = '';
  uid = '';
  /** The account at the time of the request for the server list. */
  uid_txt = '';
  /** The placeholder is sent where the platform gives no token, and servers may compare it. */
  token = 'qmvz';
  access_token = '';
  ip_info = '';
  cp_storage: string | undefined;
  client_type: string | undefined;
  record_number: string | undefined;
  record_number_url: string | undefined;
  fu_uid: string | undefined;

  /** The WebSocket address of the chosen zone. */
  ip = '';
  zoneid = '';
  zoneName = '';
  /** The state of the chosen zone. */
  state = 0;
  isWhitePlayer = true;
  isBlackPlayer = false;
  /** Without a role yet. */
  newPlayer = false;
  isEnterGame = false;
  /** Tables and shared packages are there. */
  loadResComplete = false;

  /** 1 while the build is under review. */
  audit_state = 0;
  check = 0;
  versionNum = '';
  codeVersion = '';
  /** 1 shows the customer service. */
  keFu = 1;

  itemSettings: Record<string, string> = {};
  floatData: FloatData | undefined;
  unionData: { kq_fusion_appid?: string } | undefined;
  isBytedanceReward = -1;
  feedSubscribeStatus = 0;
  isAddShortcut = false;
  /** Ends the small game that comes before the login. */
  smallGameResolve: (() => void) | undefined;

  /** The controllers, in their order. */
  REGISTER_CTRL_GROUP: CtrlClass[] = [];
  /** Ids of the systems that the server has closed. */
  closeList: number[] = [];

  /** Takes the host's launch parameters, unknown ones too, over the defaults. */
  init(): void {
    this.forIn(host().params, this);
  }

  forIn(source: object, target: object): void {
    Object.assign(target, source);
  }
}
