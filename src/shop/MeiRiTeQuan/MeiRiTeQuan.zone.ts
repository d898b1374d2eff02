import { giveDailyPrivilege } from '@zone/core/role';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';

export default (zone: Zone): void => {
  zone.onPurchase((player, chargeId) => {
    const privilege = Object.values(table('mrtq_616')).find(({ czsp }) => czsp === chargeId);
    if (!privilege) return;
    giveDailyPrivilege(player);
    award(player, privilege.reward);
  });
};
