/*
 * Fills those parts of DeployTroopsView that show the two sides: names and power, auras, artefacts
 * and masters. The show functions read BuzhenVo anew at each call and write to the view, so they
 * have to be called again after a change. The other direction is takeArtefacts, which hands the
 * worn artefacts from FabaoCtrl to BuzhenVo but draws nothing.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { FabaoCtrl } from '@/growth/Fabao/FabaoCtrl';
import { countOpenPlaces } from '@/growth/Fabao/places';
import type { UIList } from '@/layer/list/UIList';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { MagicWeaponStruct } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import { BuzhenVo } from './BuzhenVo';
import type { DeployTroopsView } from './DeployTroopsView';
import { showAura } from './showAura';

/** The bar of power is shared as the powers are, but each side has room for its name. */
const BAR = { left: 98, width: 524 };
/**
 * Half of this is taken off, so that the picture is centred on the border between the shares.
 */
const TONGUE = 48;
const AROUND_NAME = 46;

export function showNamesAndPower(view: DeployTroopsView): void {
  const vo = BuzhenVo.gInst();
  const seats = Object.values(vo.getSelfBuzheninfo());
  const power = seats.reduce((sum, { yishouInfo }) => sum + yishouInfo.power, 0);
  const { name, fight } = vo.enemyBuzhenInfo;
  view.ownNames.nameLb.text = RoleCtrl.gInst().getRoleInfo()?.name;
  view.ownNames.powerLb.text = StringUtil.convertNumber(power);
  view.enemyNames.enemyNameLb.text = name;
  view.enemyNames.enemyPowerLb.text = StringUtil.convertNumber(fight);
  // The texts are set before this, since share measures them. Powers of 300 and 100 give 0.75; if
  // both are 0, the 1 keeps 0 from being divided by 0. Without a fight each side gets half.
  share(view, view.isFight ? power / (power + fight || 1) : 0.5);
}

function share(view: DeployTroopsView, own: number): void {
  const { left, width } = BAR;
  const { ownNames, enemyNames } = view;
  const least = ownNames.nameLb.width + ownNames.powerLb.width + AROUND_NAME;
  const most = width - enemyNames.enemyNameLb.width - enemyNames.enemyPowerLb.width - AROUND_NAME;
  // With 0.75 the player would get 393 of 524, but if the enemy's texts take 150, at most 328 are
  // left. The upper bound is applied last, so the enemy's texts keep their room when both don't
  // fit.
  const ownWidth = Math.min(most, Math.max(least, width * own));
  view.ownShare.width = ownWidth;
  view.enemyShare.x = left + ownWidth;
  view.enemyShare.width = width - ownWidth;
  view.img_enemyfigth.x = left + ownWidth - TONGUE / 2;
}

export function showAuras(view: DeployTroopsView): void {
  const vo = BuzhenVo.gInst();
  showAura(view.btn_xuanyuan, vo.getSelfZhenshiId(vo.getCurgamePlayType()));
  showAura(view.btn_xuanyuan1, vo.getEnemyZhenshiId(vo.getCurgamePlayType()));
}

export function showCompanions(view: DeployTroopsView): void {
  const vo = BuzhenVo.gInst();
  const type = vo.getCurgamePlayType();
  // Without a fight the list is empty, and its length of 0 also removes the enemy's master below.
  const foes = view.isFight ? vo.getEnemyFaBaoinfo() : [];
  const hasArtefacts = FuncOpenCtrl.gInst().isOpen(UIConstEnum.fabao);
  view.leftFabaoList.visible = hasArtefacts;
  showArtefacts(view.leftFabaoList, vo.getSelfFaBaoinfo(), countOpenPlaces());
  showArtefacts(view.rightFabaoList, foes, foes.length);
  showFigure(view.selfNode, view.img_selfheidi, hasArtefacts && vo.selfFabao[type]?.zhujueModel);
  showFigure(view.enemyNode, view.img_enemyheidi, foes.length && vo.enemyFabao[type]?.zhujueModel, true);
}

function showArtefacts(
  list: UIList<GridFabao>,
  artefacts: readonly MagicWeaponStruct[],
  places: number,
): void {
  // Set before numItems, so that the cells are drawn from these artefacts. An open place without
  // an artefact gets undefined as its id, and a star level of 0 is shown as 1.
  list.renderer = (index, cell) => cell.setData(artefacts[index]?.weaponId, artefacts[index]?.starLevel || 1);
  list.numItems = places;
}

/** The player has changed which artefacts he takes along. */
export function takeArtefacts(): void {
  const artefacts = FabaoCtrl.gInst();
  const worn = artefacts.fightWeapon.filter(({ weaponId }) => weaponId);
  BuzhenVo.gInst().setSelfFaBaoinfo(
    worn.map(({ weaponId }) => ({ weaponId, starLevel: artefacts.getFabaoInfo(weaponId)?.star ?? 0 })),
  );
}

function showFigure(
  figure: UIRoleSpine,
  shadow: UIImage,
  id: number | boolean | undefined,
  isFoe = false,
): void {
  // The conditions in showCompanions can yield false, 0 or undefined instead of an id; each of
  // them hides the shadow and removes the figure.
  shadow.visible = Boolean(id);
  // A foe is mirrored to face the player.
  if (id) figure.setModel({ id: Number(id), animation: 'Idle2', scaleX: isFoe ? -1 : 1 });
  else figure.removeModel();
}
