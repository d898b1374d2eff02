import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Reward from '../Reward.pkg';

/** The feature that the player's new level opens, or else the next one. */
@registered
export class comLvelUpbnylBtn extends component<typeof Reward.comLvelUpbnylBtn>(
  'Reward',
  'comLvelUpbnylBtn',
) {
  setData({ tbmc, kqdj, name }: Row<'gnyg_100'>, level: number): void {
    CommonManager.setgnygIcon(this.tbmcImg, tbmc);
    this.label.text = `${kqdj > level ? '即将开启' : '现已开启'} ${name}`;
    this.txt_lvopen.text = `${kqdj}级解锁`;
  }
}
