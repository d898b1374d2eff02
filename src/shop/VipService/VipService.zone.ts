import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { contactCode } from './contactCode';
import { SC_22700 } from './VipService.messages';

/** Who logs in under this name has a contact of his own. */
const GUEST = 'vip';

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_22701, (player) => {
    const isGuest = player.connection?.account === GUEST;
    player.send(SC_22700, {
      isOpenPanel: Number(isGuest),
      panelData: JSON.stringify(isGuest ? { photo: contactCode() } : {}),
      contactData: '{}',
    });
  });
};
