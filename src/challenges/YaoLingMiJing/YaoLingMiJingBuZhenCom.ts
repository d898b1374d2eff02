/*
 * Fills the small panel beside the formation with the camp of the realm and its description, both
 * taken from the realm's row when the panel opens.
 */
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';

declare module '@/layer/classes' {
  interface Classes {
    YaoLingMiJingBuZhenCom: typeof YaoLingMiJingBuZhenCom;
  }
}

/** Which camp the realm admits, on the formation screen. */
@registered
export class YaoLingMiJingBuZhenCom extends component<typeof YaoLingMiJing.YaoLingMiJingBuZhenCom>(
  'YaoLingMiJing',
  'YaoLingMiJingBuZhenCom',
) {
  open(): void {
    const opening = BuzhenVo.gInst().getMapConfigByBuzhenType(BuzhenType.yaolingMijing);
    // The main view passes its realm number as agrs when it opens the formation, and that number
    // is the key of the row.
    const { zdzy, dyms } = rowIn(Config.ylmjlx_271, Number(opening?.agrs));
    this.img_icon.url = CommonManager.getCommonUrl(`camp${zdzy}`) ?? '';
    this.txt_desc.text = dyms;
  }
}
