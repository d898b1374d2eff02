import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import { YiShouVo } from '../YiShouVo';

/** The star with which a pet needs no partner. */
const STAR_ALONE = 101008;

/** The pets of a bond, and what it gives; those that the player lacks lie under a veil while the bond sleeps. */
export class BondCard extends component<typeof YiShou.BondCard>('YiShou', 'BondCard', UIButton) {
  /** Hidden for a kind without a bond. */
  setData(kind: number): void {
    const bond = YiShouCtrl.gInst().getJiBanCfgById(kind);
    this.visible = Boolean(bond);
    const members = bond?.gouc[0] ?? [];
    const isActive = isBondActive(members);
    this.jbList.show(members, (cell, member) => {
      cell.setData(YiShouVo.create(member));
      cell.maskImg.visible = !isActive && !isOwned(member);
    });
    this.jbLb.text = bond?.wenben;
  }
}

function isBondActive(members: readonly number[]): boolean {
  const starAlone = CommonUtils.getConstNum(STAR_ALONE);
  const [...pets] = YiShouCtrl.gInst().yiShouData.values();
  const isStrong = pets.some(({ base_id, star }) => members.includes(base_id) && star >= starAlone);
  return isStrong || members.every(isOwned);
}

function isOwned(kind: number): boolean {
  return YiShouCtrl.gInst().getYsDataById(kind).length > 0;
}
