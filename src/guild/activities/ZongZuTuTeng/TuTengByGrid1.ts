/*
 * Draws one jade of the picture book, with its name in the colour of its quality, and opens the
 * jade's tooltip on a tap.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showJade } from './showJade';
import type * as pkg from './ZongZuTuTeng.pkg';

/** A jade of the picture book. */
export class TuTengByGrid1 extends component<typeof pkg.TuTengByGrid1, UIButton>(
  'ZongZuTuTeng',
  'TuTengByGrid1',
  UIButton,
) {
  setData(cfg: Row<'zzttby_217'>): void {
    showJade(this.grid, cfg);
    this.nameLb.text = cfg.name;
    this.nameLb.color = ColorUtil.ofQuality(cfg.colour);
    // No source and no totem are passed, so ZongZuByTips falls back to its plain page, without
    // buttons to compose or replace.
    this.onClick(() => ViewMgr.open(UIConstEnum.zongzu_tuteng_baoyu_tip, { cfg }));
  }
}
