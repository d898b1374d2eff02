/*
 * Shows the top place of the ranking with the player's model, name, power and points. The rank
 * icon is set once at construction, as this place is always the first. Without a player the vacant
 * page appears, the model is hidden and only the points limit is filled in.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { limitText, pointsText } from './pointsText';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

const FIRST = 1;
const APART = ColorUtil.GREED1;

/** The first of the season, or what it takes to become him. */
export class ComXianMoZhiZhan7 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan7>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan7',
) {
  override onConstruct(): void {
    CommonManager.setRankIcon(this.indxeImg, FIRST);
  }

  setData(entry: RankStruct | null, leastPoints: number | undefined): void {
    const player = entry?.playerInfo;
    this.c1.selectedPage = player ? 'held' : 'vacant';
    // Hidden explicitly for a vacant place, since the early return below leaves the last model
    // set.
    this.spineComp.visible = Boolean(player);
    this.txt_limitdesc.text = limitText(leastPoints);
    // Set before the return, so that a place which falls vacant also gives up the former player's
    // handler.
    this.onClick(player ? () => RoleCtrl.gInst().CS_191(player.rid, player.zoneId) : null);
    if (!player) return;
    this.txt_name.text = player.name;
    this.powerLb.lb.text = player.fight;
    this.txt_jifen.text = pointsText(entry, APART);
    this.spineComp.setSetting({ id: player.model });
  }
}
