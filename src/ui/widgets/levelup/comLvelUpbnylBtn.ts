import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Reward from '../Reward.pkg';

/** The next feature that the player's level will open. */
@registered
export class comLvelUpbnylBtn extends component<typeof Reward.comLvelUpbnylBtn>(
  'Reward',
  'comLvelUpbnylBtn',
) {
  setData({ tbmc, kqdj, name }: Row<'gnyg_100'>): void {
    CommonManager.setgnygIcon(this.tbmcImg, tbmc);
    this.label.text = `即将开启 ${name}`;
    this.txt_lvopen.text = `${kqdj}级解锁`;
  }
}
