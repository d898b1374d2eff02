import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ESubmitType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import type { Of } from '@/protocol/message';
import type { SC_108 } from '@/protocol/role.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { platform } from '../start/platformFront';

/** Something to wear that the player owns. */
export interface DressItem {
  readonly key: number;
}

type OwnedDress = Record<number, DressItem>;

/** The state of what the player wears, as the settings send it. */
export interface DressState {
  readonly hId?: number | string;
  readonly name?: string;
  readonly icon?: number;
  readonly frame?: number;
  readonly chatFrame?: number;
  readonly modelId?: number;
  readonly titleId?: number;
  readonly freeName?: number;
  readonly rtnCode?: number;
  readonly iconObjData?: readonly DressItem[];
  readonly frameObjData?: readonly DressItem[];
  readonly chatFrameObjData?: readonly DressItem[];
  readonly titleObjData?: readonly DressItem[];
  readonly modelObjData?: readonly DressItem[];
}

/** The player's role, filled by name from the server's message. */
export class RoleInfo implements Of<typeof SC_108> {
  heroId = 0;
  name = '';
  level = 0;
  exp = 0;
  vipLevel = 0;
  vip_exp = 0;
  /** How far the player has come on the path of evolution. */
  militaryRank = 1;
  /** Power. */
  totalStrendth = 0;
  totalRecharge = 0;
  totalOnline = 0;
  unionId = 0;
  unionName = '';
  /** The stage of the main line at login. */
  guanqia = 0;
  icon = 0;
  frame = 0;
  chatFrame = 0;
  modelId = 0;
  titleId = 0;
  /** Currencies as they were at login; `moneyData` has them as they are. */
  money = 0;
  coin = 0;
  huobi: Of<typeof SC_108>['huobi'] = [];
  /** Amounts by currency id; the only place where they are kept. */
  moneyData: Record<number, number> = {};
  /** A level-up that has not been shown yet. */
  levelchange = 0;
  /** A recorded battle is being replayed. */
  isHuifang = false;
  rtnCode = 0;
  /** The pet shown as the role's figure on the idle map; 0 or 1 is the role's own. */
  gid = 0;
  /** How often the platform's float ball was tapped. */
  clickNum = 0;
  /** 1: the next change of name costs something. */
  freeName = 12;
  iconObjData: OwnedDress = {};
  frameObjData: OwnedDress = {};
  chatFrameObjData: OwnedDress = {};
  titleObjData: OwnedDress = {};
  modelObjData: OwnedDress = {};

  update(message: Of<typeof SC_108>): void {
    Object.assign(this, message);
    this.moneyData[AttrNameConst.xian_yu] = message.money;
    this.moneyData[AttrNameConst.ling_shi] = message.coin;
    for (const { huobiType, num } of message.huobi) this.moneyData[huobiType] = num;
    this.militaryRank ||= 1;
    GameWorld.control.notify(MsgType.update_role_attribute);
  }

  /** Takes changes by attribute name or currency id. */
  updateRoleAttribute(changes: Readonly<Record<string, number>>): void {
    const { level } = this;
    const currencies: Record<string, string> = {};
    for (const [key, value] of Object.entries(changes)) {
      if (Object.hasOwn(AttrNameConst.huoBiMap, key)) this.#changeAttribute(key, Number(value));
      else {
        this.moneyData[Number(key)] = Number(value);
        currencies[key] = key;
      }
    }
    this.exp = this.moneyData[AttrNameConst.exp] ?? this.exp;
    GameWorld.control.notify(MsgType.update_role_attribute, currencies);
    if (this.level === level) return;
    platform()?.submitRoleInfo({ type: ESubmitType.up_level });
    GameWorld.control.notify(MsgType.role_level_update, changes);
  }

  #changeAttribute(key: string, value: number): void {
    if (key === 'lv') {
      if (value !== this.level) this.#levelUp(value);
      return;
    }
    if (key === 'totalStrendth' && value !== this.totalStrendth) {
      ViewMgr.open(UIConstEnum.change_power, { cur_power: value, last_power: this.totalStrendth });
    }
    this.totalStrendth = value;
  }

  #levelUp(level: number): void {
    this.levelchange = level;
    const { floatData } = LoginParams.gInst();
    if (floatData && level >= Number(floatData.float_guide_level)) platform()?.getFloadConfig();
    this.level = level;
  }

  setPlayerInfo(state: DressState): void {
    this.#wear(state);
    this.name = state.name || this.name;
    this.titleId = state.titleId ?? 0;
    this.freeName = state.freeName ?? 0;
    this.heroId = Number(state.hId) || this.heroId;
    this.iconObjData = byKey(state.iconObjData);
    this.frameObjData = byKey(state.frameObjData);
    this.chatFrameObjData = byKey(state.chatFrameObjData);
    this.setTitles(state.titleObjData);
    this.modelObjData = byKey(state.modelObjData);
  }

  setTitles(titles?: readonly DressItem[]): void {
    this.titleObjData = byKey(titles);
  }

  /** After a change of what the player wears. */
  setIconinfo(state: DressState): void {
    this.icon = state.icon || this.icon;
    this.frame = state.frame || this.frame;
    this.chatFrame = state.chatFrame ?? 0;
    this.modelId = state.modelId ?? 0;
    this.titleId = state.titleId ?? 0;
    this.rtnCode = state.rtnCode ?? 0;
  }

  #wear(state: DressState): void {
    this.icon = state.icon || this.icon;
    this.frame = state.frame || this.frame;
    this.chatFrame = state.chatFrame || this.chatFrame;
    this.modelId = state.modelId || this.modelId;
  }
}

function byKey(items: readonly DressItem[] = []): OwnedDress {
  return Object.fromEntries(items.map((item) => [item.key, item]));
}
