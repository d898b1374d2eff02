/*
 * Shows one packet of the guild as a card and lets the player grab a share of it. setData keeps
 * the id and picks the page of stateCtrl; a tap sends that id to the controller. The card does not
 * change itself after the tap but waits for the next setData.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { PlayerBaseStrut } from '@/protocol/structs';
import { isUsedUp } from './isUsedUp';
import { showSum } from './showSum';
import type { RedPacket } from './ZongZuHongBao.messages';
import type * as ZongZuHongBao from './ZongZuHongBao.pkg';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

/** A packet that somebody of the guild has handed out. */
export class HongBaoRecItem extends component<typeof ZongZuHongBao.HongBaoRecItem>(
  'ZongZuHongBao',
  'HongBaoRecItem',
) {
  #id = 0;

  override onConstruct(): void {
    // The id is read at the time of the tap, so a row that is filled again asks for its present
    // packet.
    this.grabBtn.on(UIEvent.CLICK, () => ZongZuHongBaoCtrl.gInst().CS_30135(this.#id));
  }

  setData(packet: RedPacket): void {
    this.#id = packet.id;
    const { name, head, headIcon } = packet.menber ?? PlayerBaseStrut.create();
    const share = ZongZuHongBaoCtrl.gInst().shareOf(packet.id);
    this.head.setData(head, headIcon);
    this.nameLb.text = `${name}的红包`;
    showSum(this, packet.configId);
    this.shareImg.setWithBundle(this.itemImg.url, 'icon');
    this.shareLb.text = StringUtil.convertNumber(share ?? 0);
    // Being used up comes first, even if the player has a share. Otherwise only undefined means
    // not grabbed.
    if (isUsedUp(packet)) this.stateCtrl.selectedPage = 'gone';
    else this.stateCtrl.selectedPage = share === undefined ? 'open' : 'grabbed';
  }
}
