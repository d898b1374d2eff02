/*
 * Shows the red packet whose id is the content of the message, and asks for a share on a tap. The
 * state is read in `setData` alone, so the item must be set again to show a packet that has
 * changed.
 */
import { isUsedUp } from '@/guild/core/ZongZuHongBao/isUsedUp';
import { ZongZuHongBaoCtrl } from '@/guild/core/ZongZuHongBao/ZongZuHongBaoCtrl';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Chat from './Chat.pkg';
import type { ChatVo } from './ChatVo';
import { showWriter } from './showWriter';

/** A red packet of the guild; a tap grabs a share. */
export class ChatPacktItem extends component<typeof Chat.ChatPacktItem>('Chat', 'ChatPacktItem') {
  setData(vo: ChatVo): void {
    showWriter(this, vo);
    const packets = ZongZuHongBaoCtrl.gInst();
    const id = Number(vo.content);
    const packet = packets.getRecData(id);
    const isTaken = packets.getPackIsRec(id);
    // A packet without a record counts as emptied.
    const isGone = !packet || isUsedUp(packet);
    this.tipsLb.text = Config.zzhb_217[packet?.configId ?? 0]?.tips;
    this.packetImg.url = CommonManager.getUrl('Chat', isTaken || isGone ? 'yi_kai' : 'wei_kai') ?? '';
    // Taken goes before gone: who got his share of an emptied packet reads '已领取'.
    if (isTaken) this.stateLb.text = '已领取';
    else this.stateLb.text = isGone ? '已被抢完' : '领取红包';
    // Uses the state found above; only a packet neither taken nor gone sends a request.
    const grab = () => {
      if (isTaken) ViewMgr.gInst().showTips('红包已被领取');
      else if (isGone) ViewMgr.gInst().showTips('红包已被抢完');
      else packets.CS_30135(id);
    };
    this.card.onClick(grab);
    this.packetImg.onClick(grab);
  }
}
