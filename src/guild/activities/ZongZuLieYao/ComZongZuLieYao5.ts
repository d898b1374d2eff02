import { component } from '@/layer/layout/component';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import type { HurtStruct } from './ZongZuLieYao.messages';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';

/** A member's place by his damage. Of who has left the guild only the place is known. */
export class ComZongZuLieYao5 extends component<typeof ZongZuLieYao.ComZongZuLieYao5>(
  'ZongZuLieYao',
  'ComZongZuLieYao5',
) {
  setData(rank: number | string, { memberId, hurt }: HurtStruct): void {
    const member = ZongZuBaseCtrl.gInst().getMemDataById(memberId)?.info;
    this.indexLb.text = rank;
    this.head.visible = !!member;
    if (member) this.head.setData(member.head, member.headIcon);
    this.txt_name.text = member?.name;
    this.txt_num.text = member && hurt;
  }
}
