/*
 * Draws a territory in two steps: the building by its type, then the holder, if a player holds it.
 * `ZongZuLinDiVo` tells how the land stands to the player, and the colours follow from that.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LingdiType } from './LingdiType';
import type { TerritoryStruct } from './ZongZuLinDi.messages';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

const OWN = ColorUtil.GREED1;
const ALLY = ColorUtil.TEXT1;
const FOE = ColorUtil.RED1;

/** The page, and how large the building is. */
const LOOKS: Readonly<Record<number, readonly [page: 'high' | 'middle' | 'own', scale: number]>> = {
  [LingdiType.gaoji]: ['high', 1],
  [LingdiType.zhongji]: ['middle', 0.8],
  [LingdiType.zhuanshu]: ['own', 0.75],
};

/** A territory on the map: colours tell whose it is. */
export class ComZongZuLinDiItem1 extends component<typeof ZongZuLinDi.ComZongZuLinDiItem1, UIButton>(
  'ZongZuLinDi',
  'ComZongZuLinDiItem1',
  UIButton,
) {
  setData({ id, type, clanId, player: holder, maxHp, curHp }: TerritoryStruct): void {
    // An unlisted type gets the page `own` at full size, unlike `zhuanshu`, which has that page at
    // 0.75.
    const [page, scale] = LOOKS[type] ?? ['own', 1];
    this.c2.selectedPage = page;
    this.img_city.setScale(scale, scale);
    CommonManager.setZongZuIcon(this.img_city, `zongzuLindi_${type}`);
    // Set before the early return, so the arrow is also right for land without a holder.
    this.img_jiantou.visible = ZongZuLinDiVo.gInst().isMyLingdi(id);
    const player = holder?.player;
    this.c1.selectedPage = player ? 'held' : 'free';
    // The holder's texts, head and bar are not touched here, so only the page `free` marks the
    // land as unheld.
    if (!player) return;
    const isAlly = ZongZuLinDiVo.gInst().isSameGang(clanId);
    const isOwn = ZongZuLinDiVo.gInst().isMyCity(player.rid);
    this.txt_gh.text = `${zoneMark(player.zoneId)}${player.gang}`;
    this.txt_name.text = player.name;
    this.powerLb.text = StringUtil.convertNumber(player.fight);
    this.txt_gh.color = isAlly || isOwn ? OWN : FOE;
    // The player's own land is tested first, as it may also count as his guild's. Land of a guild
    // mate shows the guild in `OWN` and the holder in `ALLY`.
    this.txt_name.color = isOwn ? OWN : isAlly ? ALLY : FOE;
    this.head.setData(player.head, player.headIcon, player.level);
    this.bar_jindu.max = maxHp;
    this.bar_jindu.value = curHp;
  }
}
