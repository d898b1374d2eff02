/*
 * Lists the gifts of the current period and sends the request for the one the player takes. The
 * table rows are turned into the common Pack shape and handed to showPacks with the counts from
 * giftMap; take gets the gift's id. An update message draws the list again with the new counts.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import type { Pack } from '@/tables/Pack';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showPacks } from '@/ui/widgets/packs/showPacks';
import { EventPanel } from '../../container/EventPanel';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';

const DAILY = 1;

/** Gifts, some of them free. */
@panel(UIConstEnum.hundun_libao)
export class HunYuanLiBaoView extends component<typeof HunDunAct.HunYuanLiBaoView, EventPanel>(
  'HunDunAct',
  'HunYuanLiBaoView',
  EventPanel,
) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundunAct_update, this.draw, this);
  }

  override draw(): void {
    const store = HunDunActCtrl.gInst();
    const packs = store.getGiftCfgData(this.activity.qishu).map(packOf);
    // A gift without an entry counts as not bought yet.
    const boughtOf = (id: number) => store.giftMap.get(id) ?? 0;
    showPacks(this.list, packs, boughtOf, take, { titleOf, sellsAtOnce: true });
  }
}

/** What has a price in goods is paid with them, whatever product it names. */
function packOf({ ID, name, type, time, charge, reduce, reward }: Row<'hdzhlb_258'>): Pack {
  // A gift that costs 200 jade gets czsp 0 and shows its goods as cost; one with an empty reduce
  // keeps its charge, which is 0 for a free one.
  const czsp = reduce.length ? 0 : charge;
  return { id: ID, name, czlx: type, xgcs: time, czsp, cost: reduce, reward };
}

function titleOf({ name, czlx, xgcs }: Pack, bought: string): string {
  return `${name}(${czlx === DAILY ? '每日限购' : '每期限购'}${bought}/${xgcs})`;
}

function take(id: number): void {
  const pack = Config.hdzhlb_258[id];
  if (pack && CommonUtils.canPay(pack.reduce, true)) HunDunActCtrl.gInst().CS_23505(pack.qs, id);
}
