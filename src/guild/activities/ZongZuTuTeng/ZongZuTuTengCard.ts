/*
 * Draws one card in the row of totems and works out why a totem is still locked. The controller
 * supplies level, star and dot, while refusalOf yields a text or an empty string, which decides
 * the lock as well.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type * as pkg from './ZongZuTuTeng.pkg';
import { type TotemTab, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/** A totem to choose. */
export class ZongZuTuTengCard extends component<typeof pkg.ZongZuTuTengCard, UIButton>(
  'ZongZuTuTeng',
  'ZongZuTuTengCard',
  UIButton,
) {
  /** What a locked totem wants, else nothing. */
  refusal = '';

  /**
   * A totem not told yet shows as level 1 but gets no dot, since checkCardNot wants its real data.
   */
  setData(kind: Row<'zzttlx_217'>, tab: TotemTab): void {
    const store = ZongZuTuTengCtrl.gInst();
    const { level, star } = store.totemOf(kind.lx);
    this.refusal = refusalOf(kind);
    this.lockCtrl.selectedPage = this.refusal ? 'locked' : 'open';
    this.grid.setData(kind.lx, star);
    this.levelLb.text = `Lv.${level}`;
    this.nameLb.text = kind.mz;
    this.redImg.visible = store.checkCardNot(kind.lx, tab);
  }
}

/**
 * Gives only the first unmet need, other totems before the player's level. A totem not told yet
 * counts as level 0 here: with qzdj [[1, 5]] and totem 1 at level 4, 4 < 5 refuses.
 */
function refusalOf({ qzdj, jsdj }: Row<'zzttlx_217'>): string {
  const { tutengData } = ZongZuTuTengCtrl.gInst();
  const unmet = qzdj.find(([kind, level]) => (tutengData.get(kind)?.level ?? 0) < level);
  if (unmet) return `需${rowIn(Config.zzttlx_217, unmet[0]).mz}达到${unmet[1]}级可解锁`;
  return (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) < jsdj ? `主角达到${jsdj}级可解锁` : '';
}
