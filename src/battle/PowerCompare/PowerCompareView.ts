/*
 * Puts two players side by side from two sources. The message brings only their powers by system,
 * while names, heads and total powers come from the role controller. The rows follow the text in
 * the table: a system that the message leaves out shows 0, and one that the table leaves out is
 * not shown.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import type { SC_2204 } from '@/protocol/role.messages';
import type { KeyLongValue } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as PowerCompare from './PowerCompare.pkg';
import type { SystemPower } from './PowerCompareItem';

/** The text that names the systems to compare, in their order. */
const SYSTEMS = 1011;

/** The player's power beside that of another player, system by system. */
@OrvaneViewReg(UIConstEnum.power_compare)
export class PowerCompareView extends component<typeof PowerCompare.PowerCompareView>(
  'PowerCompare',
  'PowerCompareView',
) {
  open(powers: Of<typeof SC_2204>): void {
    CommonManager.setBg(this.bg, 'power_compare');
    this.#showPlayer();
    this.#showOther();
    this.list.show(compare(powers), (row, system) => row.setData(system));
  }

  #showPlayer(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    // Each side is filled on its own, so missing data for one player stops neither the other side
    // nor the list.
    if (!role) return;
    this.spineComp0.setSetting({ id: role.modelId });
    this.head0.setData(role.icon, role.frame, role.level);
    this.nameLb0.text = role.name;
    this.powerLb0.text = StringUtil.convertNumber(role.totalStrendth);
  }

  #showOther(): void {
    const other = RoleCtrl.gInst().playerInfo?.playerBase;
    if (!other) return;
    this.spineComp1.setSetting({ id: other.model });
    this.head1.setData(other.head, other.headIcon, other.level);
    this.nameLb1.text = other.name;
    // Unlike its partner on the left, this label sits inside the `power1` line of the layout.
    this.power1.powerLb1.text = StringUtil.convertNumber(other.fight);
  }
}

/**
 * Joins the table's systems with the powers of both sides. If the table names 1 "a", 2 "b" and 1
 * "c", the rows are 2 "b" and then 1 "c".
 */
function compare({ myFight, targetFight }: Of<typeof SC_2204>): SystemPower[] {
  const [own, other] = [powersOf(myFight), powersOf(targetFight)];
  // `||` also replaces an empty text, on which `JSON.parse` would throw. The list is then simply
  // empty.
  const systems = JSON.parse(Config.shuoming_603[SYSTEMS]?.neirong || '[]') as [
    sysId: number,
    name: string,
  ][];
  // One that is named twice has its last name and place.
  const latest = systems.filter(([id], place) => !systems.slice(place + 1).some(([other]) => other === id));
  return latest.map(([sysId, name]) => {
    return { sysId, name, power0: own.get(sysId) ?? 0, power1: other.get(sysId) ?? 0 };
  });
}

function powersOf(powers: readonly KeyLongValue[]): ReadonlyMap<number, number> {
  // If a key comes twice, the later value stays.
  return new Map(powers.map(({ key, value }) => [key, value]));
}
