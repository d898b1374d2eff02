/*
 * Shows one racer in its lane: setData fills in speed, name, model and title picture, and
 * playRoleIdle puts the creature to rest. setData leaves c1 alone, so whoever starts a race sets
 * the page itself.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as NorthFish from '../NorthFish.pkg';
import type { Racer } from './Race';
import { speedText } from './speedText';

/** A creature in a race. */
export class NorthFishRunItem extends component<typeof NorthFish.NorthFishRunItem>(
  'NorthFish',
  'NorthFishRunItem',
) {
  setData({ speed, player, model, pic }: Racer): void {
    this.speedLb.text = speedText(speed);
    this.nameLb.text = player ? player.name : RoleCtrl.gInst().getRoleInfo()?.name;
    this.spineComp.setModel({ id: model, animation: 'Move' });
    CommonManager.setNorthFish(this.titleIcon, pic);
  }

  playRoleIdle(): void {
    this.spineComp.play('Idle');
    // The layout shows no wake on this page.
    this.c1.selectedPage = 'resting';
  }
}
