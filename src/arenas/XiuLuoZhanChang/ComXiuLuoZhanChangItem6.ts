/*
 * Fills the card of one of the first three places from whoever holds it, or marks the card as
 * free. The background, the medal and the tap depend on no holder, so they are set before the
 * early return. Name, power, title and portrait are read from the holder's player data and come
 * after it.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { zoneMark } from '../Ladder/zoneMark';
import { openCard } from './openCard';
import type { XiuLuoEnemy } from './XiuLuoZhanChang.messages';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';

/** The constant that names the titles of the three best. */
const TITLES = 212317;
/** Portraits are larger than models. */
const SCALE = 0.74;

/** One of the first three places of the ladder. */
export class ComXiuLuoZhanChangItem6 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem6>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem6',
) {
  setData(rank: number, holder: XiuLuoEnemy | undefined): void {
    CommonManager.setXiuLuoZhanchangIcon(this.img_rankbg, `xlzc_rank${rank}`);
    CommonManager.setRankIcon(this.medal, rank);
    const player = holder?.playerData;
    // Without a holder, or with one that has no player data, the card is free.
    this.c1.selectedPage = player ? 'held' : 'free';
    this.img_touch.onClick(() => openCard(player));
    // A free card ends here, so its texts and portrait stay as they were; only the page of c1
    // tells the difference.
    if (!player) return;
    this.txt_name.text = zoneMark(player.zoneId) + player.name;
    this.power.lb.text = StringUtil.convertNumber(player.fight);
    // Places begin with 1 and the titles with index 0: of 4001, 4003 and 4002 the second place
    // gets 4003. If the constant has no such entry, 0 stands in.
    const title = CommonUtils.getConstCfg(TITLES)?.other[0]?.[rank - 1] ?? 0;
    CommonManager.setTitleIcon(this.titleIcon, Config.shezhi_210[title]?.resource[1] ?? '');
    const id = CommonUtils.getLihuiIdBysettingcfg(player.model);
    this.spineComp.person.setLiHuiById({ id, scaleX: SCALE, scaleY: SCALE });
  }
}
