/*
 * Fills a battle report's row with the time, the result, both sides with their health, and a
 * button that asks for the replay. A defender without player data is shown as the territory's
 * guard, whose looks come from a table.
 */
import { showFoes } from '@/arenas/Ladder/showFoes';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import type { UIBar } from '@/layer/widgets/UIBar';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { TerritoryPlayerBaseStrut, TerritoryReportStruct } from './ZongZuLinDi.messages';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

const UNKNOWN = 100;

/** A battle for a territory, which can be seen again. */
export class ComZongZuLinDiItem0 extends component<typeof ZongZuLinDi.ComZongZuLinDiItem0>(
  'ZongZuLinDi',
  'ComZongZuLinDiItem0',
) {
  setData({ time, isWin, reportId, player, bePlayer }: TerritoryReportStruct): void {
    this.txt_time.text = DateUtil.formatTime(time);
    this.c1.selectedPage = isWin ? 'won' : 'lost';
    showFoes(this, player?.playerInfo ?? null, bePlayer?.playerInfo ?? null);
    // Comes after `showFoes`, which gets null for this side, so the guard's values are written
    // last. Without any `bePlayer` no guard is shown.
    if (bePlayer && !bePlayer.playerInfo) this.#showGuard(bePlayer.type);
    showHealth(this.bar_leftHp, player);
    showHealth(this.bar_rightHp, bePlayer);
    this.btn_huifang.onClick(() => GlobalCtrl.gInst().CS_707(UIConstEnum.ZongZuLinDi_Main, reportId));
  }

  #showGuard(kind: number): void {
    const { head, name, zhanli } = Config.zzld_217[kind] ?? {};
    this.head1.setIcon(head ?? '');
    this.txt_rightName.text = name;
    this.txt_rightpower.text = `战力:${zhanli}`;
  }
}

function showHealth(bar: UIBar, side: TerritoryPlayerBaseStrut | null): void {
  // With `||` a maximum of 0 is replaced as well as a missing one. A missing side thus gives 0 of
  // 100, an empty bar.
  bar.max = side?.maxHp || UNKNOWN;
  bar.value = side?.curHp ?? 0;
}
