import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { RoleInfo } from '@/core/role/RoleInfo';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { getItemCount } from '@/ui/widgets/common/costs';
import type { DisplayOptions } from '@/ui/widgets/spine/DisplayOptions';

export type Look = Row<'shezhi_210'>;

/** The kinds of looks: the figure, the portrait and its frame, the title and the chat bubble. */
export enum ZhuangBanEnum {
  xingXiang = 1,
  touxiang,
  touxiangKuang,
  chenghao,
  liaotiankuang,
}

interface LookKind {
  /** Where the role's data tell which look is worn, and which are owned. */
  readonly worn: 'modelId' | 'icon' | 'frame' | 'titleId' | 'chatFrame';
  readonly owned: keyof RoleInfo & `${string}ObjData`;
  readonly dot: ReddotEnum;
}

export const LOOK_KINDS: Readonly<Record<ZhuangBanEnum, LookKind>> = {
  [ZhuangBanEnum.xingXiang]: { worn: 'modelId', owned: 'modelObjData', dot: ReddotEnum.setting_model },
  [ZhuangBanEnum.touxiang]: { worn: 'icon', owned: 'iconObjData', dot: ReddotEnum.setting_head },
  [ZhuangBanEnum.touxiangKuang]: {
    worn: 'frame',
    owned: 'frameObjData',
    dot: ReddotEnum.setting_head_frame,
  },
  [ZhuangBanEnum.chenghao]: { worn: 'titleId', owned: 'titleObjData', dot: ReddotEnum.setting_title },
  [ZhuangBanEnum.liaotiankuang]: {
    worn: 'chatFrame',
    owned: 'chatFrameObjData',
    dot: ReddotEnum.setting_chat_frame,
  },
};

/** What the first condition of a look names. */
enum Source {
  Pet = 1,
  Skin = 2,
  Item = 3,
}

/** In the order in which they are listed. */
export enum LookState {
  Activatable = -1,
  Worn,
  Owned,
  Missing,
}

export function looksOfKind(type: ZhuangBanEnum): Look[] {
  return DBRecord.fetchKvs('shezhi_210', { type });
}

export function stateOf(look: Look): LookState {
  if (isWorn(look)) return LookState.Worn;
  if (isOwned(look)) return LookState.Owned;
  return canActivate(look) ? LookState.Activatable : LookState.Missing;
}

export function isWorn({ ID, type }: Look): boolean {
  return RoleCtrl.gInst().getRoleInfo()?.[LOOK_KINDS[type].worn] === ID;
}

export function isOwned({ ID, type }: Look): boolean {
  return RoleCtrl.gInst().getRoleInfo()?.[LOOK_KINDS[type].owned][ID] !== undefined;
}

/** Whether the player has the item that makes the look his own. */
export function canActivate(look: Look): boolean {
  return !isOwned(look) && getItemCount(activatorOf(look)) > 0;
}

/** The item whose use activates a look; 0 when there is none. */
export function activatorOf({ condition }: Look): number {
  const [source, id = 0] = condition[0] ?? [];
  return source === Source.Item ? id : 0;
}

/** The pet, or the skin of one, whose figure the player takes: what displays want, and its row. */
export function beingOf({ condition }: Look) {
  const [source, id = 0] = condition[0] ?? [];
  const display: DisplayOptions = source === Source.Skin ? { id: 0, skinId: id } : { id };
  const row = source === Source.Skin ? Config.yspf_209[id] : Config.yishou_209[id];
  return source === Source.Item || !row ? null : { display, row };
}
