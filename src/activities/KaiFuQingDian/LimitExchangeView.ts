/*
 * Lists the exchanges of the running event's period and names the token they cost. The period
 * selects both the token and the rows of the table, while the event's id goes to each card for its
 * request. Any change of the exchanges or of the bag draws everything again.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { EventPanel } from '../container/EventPanel';
import { tokenOf } from './celebration';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const SECOND_PERIOD = 2;
const SECOND_FIGURE = 104030;

/** Takes the tokens of its period for goods. */
@panel(UIConstEnum.limit_exchange)
export class LimitExchangeView extends component<typeof KaiFuQingDian.LimitExchangeView, EventPanel>(
  'KaiFuQingDian',
  'LimitExchangeView',
  EventPanel,
) {
  override timePrefix = '';

  override open(activity: CustomActVo): void {
    super.open(activity);
    // The first period sets no figure here and keeps what is already there.
    if (activity.qishu === SECOND_PERIOD) this.spineComp.setData({ id: SECOND_FIGURE });
  }

  registerEvent(on: boolean): void {
    // The bag matters because each card shows how many tokens are held and derives its notice from
    // that.
    for (const event of [MsgType.limit_exchange, MsgType.msg_bag_item_update])
      GameWorld.control.register(on, event, this.draw, this);
  }

  override draw(): void {
    const { cfgId, qishu } = this.activity;
    const token = Config.daoju_201[tokenOf(qishu)];
    this.tokenLb.text = token ? `【${token.name}】` : '';
    const exchanges = DBRecord.fetchKvs('xsdh_243', { qs: qishu });
    this.list.show(exchanges, (card, exchange) =>
      card.setData(exchange, KaiFuQingDianCtrl.gInst().getLimitExchangeTimes(exchange.bh), cfgId),
    );
  }
}
