/*
 * Shows one player with level, power and whether he is online, and invites him alone with
 * CS_30033. The id is kept from setData for the click.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { PlayerBaseStrut } from '@/protocol/structs';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { InviteMemberStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** Somebody to invite. */
export class ZongZuYqItem extends component<typeof ZongZuBase.ZongZuYqItem>('ZongZuBase', 'ZongZuYqItem') {
  #rid = 0;

  override onConstruct(): void {
    this.inviteBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30033([this.#rid]));
  }

  setData({ info, lastLoginOut, status }: InviteMemberStruct): void {
    // The message may lack info; an empty struct then supplies the fields, so the row still draws
    // instead of failing on the destructuring.
    const { rid, name, level, fight } = info ?? PlayerBaseStrut.create();
    this.#rid = rid;
    this.nameLb.text = name;
    this.levelLb.text = `Lv.${level}`;
    this.powerLb.text = StringUtil.convertNumber(fight);
    // Zero means that the player is online; another value counts as offline, whatever time it
    // holds.
    this.stateLb.text = lastLoginOut ? '离线' : '在线';
    this.stateLb.color = lastLoginOut ? ColorUtil.TEXT : ColorUtil.GREEN;
    // Used as a page number, so the pages of the controller must follow the values of status.
    this.statusCtrl.selectedIndex = status;
  }
}
