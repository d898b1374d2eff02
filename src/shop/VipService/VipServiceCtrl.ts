/*
 * Asks for the player's contact, keeps the answer and decides what is shown. A readable answer
 * fills the fields; if the panel is open, it also brings the icon, the dialog and the red dot. The
 * dialog then reads its picture from `panel_data`, so the fields must be set before it opens.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { afterBattle } from '@/core/server/afterBattle';
import { parseJson } from '@/core/utils/parseJson';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './VipService.messages';

const { vip_service } = UIConstEnum;

/** Asks at every entry whether the player has a contact of his own, and shows it. */
@controller
export class VipServiceCtrl extends CtrlBase<typeof messages> {
  is_open_panel = 0;
  panel_data: { readonly photo?: string } = {};
  is_open_contact = 0;
  contact_data: unknown = {};
  is_fall = 0;
  mp_link = '';
  is_remind = 0;

  override reqDataBeforeEnter(): void {
    // The old icon goes before the question is sent, because an answer with a closed panel removes
    // nothing.
    CustomActCtrl.gInst().deleteCityIcon(vip_service);
    this.sendSocket(NProtoNum.CS_22701);
  }

  SC_22700(message: Of<typeof messages.SC_22700>): void {
    CommonUtils.print({ title: 'SC_22700', arg: message });
    const panel = parseJson(message.panelData);
    const contact = parseJson(message.contactData);
    // Both texts are checked before a field is written, so an unreadable one leaves the former
    // state whole.
    if (panel === undefined || contact === undefined) return;
    this.is_open_panel = message.isOpenPanel;
    // A parsed `null` passes the check above; the empty object keeps later reads of `photo` from
    // throwing.
    this.panel_data = panel ?? {};
    this.is_open_contact = message.isOpenContact;
    this.contact_data = contact;
    this.is_fall = message.isFall;
    this.mp_link = message.mpLink;
    this.is_remind = message.isRemind;
    if (message.isOpenPanel !== 1) return;
    CustomActCtrl.gInst().addCityIcon({ sysId: vip_service });
    afterBattle(() => ViewMgr.open(vip_service));
    ReddotMgr.setValue(vip_service, 1);
  }
}
