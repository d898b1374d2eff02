import { beginOf, rowsNow, startActivity } from '@zone/core/activities';
import { PackShop } from '@zone/kit/PackShop';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31702, SC_31704 } from './SkinZg.messages';

const { skin_zhigou } = UIConstEnum;

const shop = new PackShop(
  ({ zone: { calendar } }) =>
    allRows('pfsc_613')
      .filter(({ time }) => time <= calendar.openDays)
      .map(({ id, xg: limit, cz: product, reward1, reward2 }) => {
        return { id, limit, period: 0, product, reward: [...reward1, ...reward2] };
      }),
  tellShop,
);

const event = new PackShop(
  ({ zone }) =>
    rowsNow(zone, skin_zhigou, allRows('yshj_612')).map(({ id, xg: limit, cz: product, reward2: reward }) => {
      return { id, limit, period: beginOf(zone, skin_zhigou), product, reward };
    }),
  tellEvent,
);

export default (zone: Zone): void => {
  zone.onEnter(tellShop);
  startActivity(zone, skin_zhigou, tellEvent, { from: 43 });
  shop.serve(zone);
  event.serve(zone);
};

function tellShop(player: Player): void {
  player.send(SC_31704, { buyList: listOf(shop, player) });
}

function tellEvent(player: Player): void {
  player.send(SC_31702, { buyList: listOf(event, player) });
}

const listOf = (packs: PackShop, player: Player) =>
  packs.countsOf(player).map(([key, value]) => ({ key, value }));
