/*
 * Leads from a fragment to the view of what it makes. The kind of the fragment picks an opener;
 * without one, the item is looked up as the fragment of a pet. The question whether there are
 * details and the opening itself share these lookups, so a new kind belongs in the table of
 * openers to reach both.
 */
import { EFragmentType, EItemType } from '@/core/enums/BagConst';
import type { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findClass, findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { getSkinIdByItemId } from '../common/itemLists';

const makePet = (baseId: number) => findClass('YiShouVo')?.create(baseId);

/**
 * Keyed by the second kind of a fragment; cards are left out on purpose of the lookup and fall
 * through to the pet.
 */
const OPENERS: Readonly<Record<number, (itemId: number) => void>> = {
  [EFragmentType.fabao]: openArtefact,
  [EFragmentType.Skin]: openSkin,
  [EFragmentType.faxiang]: openLawForm,
};

/** Whether there is more to see of what an item becomes. */
export function hasDetails(vo: ItemVo | EquipVo): boolean {
  if (!(vo instanceof ItemVo)) return false;
  return opensByKind(vo) !== undefined || petOf(vo) > 0;
}

export function openDetails(vo: ItemVo | EquipVo): void {
  if (!(vo instanceof ItemVo)) return;
  const open = opensByKind(vo) ?? openPet;
  open(Number(vo.id));
}

function opensByKind({ cfg }: ItemVo) {
  // The first kind is checked beforehand, because other items may use the same numbers for their
  // second kind.
  return cfg?.leixing === EItemType.Fragment ? OPENERS[cfg.leixing2] : undefined;
}

function petOf({ id }: Pick<ItemVo, 'id'>): number {
  return Config.hecheng_212[Number(id)]?.hero ?? 0;
}

function openArtefact(itemId: number): void {
  const [row] = DBRecord.fetchKvs('fabao_250', { item: itemId });
  // An artefact is shown without stars; an item with no matching row opens nothing.
  if (row) ViewMgr.open(UIConstEnum.fabao_detail, { id: row.fbid, star: 0, isMaxPreLooks: true });
}

function openSkin(itemId: number): void {
  // The player's own skins are tried first, and a match ends the search before the skins of pets.
  if (getSkinIdByItemId(itemId, Config.zjpf_267)) {
    ViewMgr.gInst().closeTipsLayer();
    ViewMgr.open(UIConstEnum.main_skin);
    return;
  }
  const skin = getSkinIdByItemId(itemId, Config.yspf_209);
  if (!skin) {
    console.log('找不到皮肤配置：', itemId);
    return;
  }
  const pet = makePet(rowIn(Config.yspf_209, skin).dyys);
  // Tells the view which skin to turn to, as the pet may have several.
  if (pet) pet.skin_jump = skin;
  ViewMgr.close(UIConstEnum.itemTips);
  ViewMgr.open(UIConstEnum.yishou_skin, pet);
}

function openLawForm(itemId: number): void {
  const forms = findInstance('FaxiangCtrl');
  const id = forms?.getfxIdByItemId(itemId);
  // The message is for an item that the controller doesn't know; otherwise the view opens if its
  // system is open.
  if (forms && !id) console.log('找不到法相配置：', itemId);
  else if (FuncOpenCtrl.gInst().isOpen(UIConstEnum.faxiang, true)) {
    ViewMgr.open(UIConstEnum.faxiang_detail_tips, id);
  }
}

/** The pet as it will be at its best. */
function openPet(itemId: number): void {
  const pet = makePet(petOf({ id: itemId }));
  if (!pet) return;
  pet.star = pet.cfgMaxStar;
  // Read after the star is set; without a highest level the pet keeps the one it was made with.
  pet.lev = pet.starCfg?.level_max ?? pet.lev;
  ViewMgr.open(UIConstEnum.yishou_look, { yihsou: pet });
}
