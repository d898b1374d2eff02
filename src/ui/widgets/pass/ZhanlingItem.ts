/*
 * Draws a `PassTier` as a row of the ladder and binds each track's number to the handler of the
 * owner, so that one handler serves the whole list. The free cell gets its claim in every state
 * and decides itself what a tap does.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ClaimState } from '../items/GridComStatue';
import type * as ZhanLing from '../ZhanLing.pkg';
import type { PassTier } from './PassTier';

const FREE = 1;
const PAID = 2;

/** One step of a pass. Its handler runs with 1 for the free reward and with 2 for the paid ones. */
export class ZhanlingItem extends component<typeof ZhanLing.ZhanlingItem>('ZhanLing', 'ZhanlingItem') {
  setData(vo: PassTier, callHandler: Handler): void {
    const claim = (track: number) => Handler.create(callHandler, callHandler.runWith, [track]);
    this.grid.setData(vo.free, vo.st_Free, false, claim(FREE));
    // `isBuy` is true while the track is not bought, so paid cells claim only when it is false and
    // their state is Ready. Otherwise they get null, and a tap shows the item.
    const paidClaim = () => (vo.isBuy || vo.st_awards !== ClaimState.Ready ? null : claim(PAID));
    this.itemList.show(vo.awards, (cell, item) => cell.setData(item, vo.st_awards, vo.isBuy, paidClaim()));
    this.reach.selectedIndex = Number(vo.st_Free !== ClaimState.Idle);
    this.disc.visible = this.cengLb.visible = !vo.isShowImg;
    this.desImg.visible = !!vo.isShowImg;
    if (vo.isShowImg) CommonManager.setIcon(this.desImg, vo.num);
    else this.cengLb.text = vo.num;
  }
}
