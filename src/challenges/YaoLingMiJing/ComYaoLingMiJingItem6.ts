/*
 * Fills one spirit's place from its table row and the player's progress; type is the realm, spirit
 * the row's id.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

/** A spirit in its realm, with the level that comes next. */
export class ComYaoLingMiJingItem6 extends component<
  typeof YaoLingMiJing.ComYaoLingMiJingItem6,
  NoticeButton
>('YaoLingMiJing', 'ComYaoLingMiJingItem6', NoticeButton) {
  setData(type: number, spirit: number): void {
    const { name, spine } = rowIn(Config.yllx_268, spirit);
    this.effComp.setModel({ id: spine });
    this.sign.lab_name.text = name;
    // A spirit with level 0 is shown at level 1, the lowest there is. The notice below asks about
    // this spirit alone.
    this.sign.txt_lv.text = `${Math.max(1, YaoLingMiJingVo.gInst().getGuaiLv(type, spirit))}级`;
    this.checkNotice = YaoLingMiJingVo.gInst().canSweep(type, [spirit]);
  }
}
