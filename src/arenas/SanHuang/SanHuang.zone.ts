import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { passOf } from './pass.zone';
import { historyOf, robsOf } from './robs.zone';
import { SC_10252 } from './SanHuang.messages';
import { meritOf, roomsIn, seatOf, timeOf, watch } from './seats.zone';

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(NProtoNum.CS_10251, (player) => {
    watch(player);
    tell(player);
  });
};

/** The player's whole state, and all rooms. */
function tell(player: Player): void {
  const { zone, zoneId } = player;
  const seat = seatOf(player);
  const time = timeOf(player);
  player.send(SC_10252, {
    ...{ roomId: seat?.roomId, placeIndex: seat?.index, leftTime: time, totalLeftTime: time },
    ...{ meritValue: meritOf(player), serverSection: [zoneId], roomInfo: roomsIn(zone) },
    ...robsOf(player),
    ...historyOf(player),
    ...passOf(player),
  });
}
