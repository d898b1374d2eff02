/*
 * Draws one box as open or closed and, when it is tapped, either asks to open it or tells the
 * player that he has had his box of this boss.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { BoxRewardStruct } from './ZongZuLieYao.messages';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

/** One of a boss's boxes. */
export class ComZongZuLieYao4 extends component<typeof ZongZuLieYao.ComZongZuLieYao4>(
  'ZongZuLieYao',
  'ComZongZuLieYao4',
) {
  /** A player opens one box of each boss. */
  setData(boss: number, number: number, box: BoxRewardStruct | undefined, hasOwn: boolean): void {
    // A missing box and one whose member is 0 both show as closed.
    this.c1.selectedPage = box?.memberId ? 'open' : 'closed';
    if (box?.memberId) this.#showContent(box);
    this.img_touch.onClick(() => {
      // Only the player's own box is checked here; a tap on a box that somebody else has opened is
      // still sent, and the zone refuses it.
      if (hasOwn) ViewMgr.gInst().showTips('当前妖王的宝箱已开启');
      else ZongzuLieYaoCtrl.gInst().CG30103(boss, number);
    });
  }

  #showContent({ memberId, name, rewardId }: BoxRewardStruct): void {
    const { reward = [] } = Config.zzlyjc_217[rewardId] ?? {};
    this.txt_name.text = name;
    this.isSelfCtr.selectedPage = ZongzuLieYaoVo.gInst().isMySelf(memberId) ? 'own' : 'other';
    this.com_item.setData(CommonUtils.makeItemListArr(reward)[0]);
  }
}
