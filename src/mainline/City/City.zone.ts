import { startActivity } from '@zone/core/activities';
import type { Zone } from '@zone/Zone';
import { ACTIVITIES } from './events';

export default (zone: Zone): void => {
  // Their screens are still to come, so no day of the server brings them.
  for (const { id, days } of ACTIVITIES) startActivity(zone, id, () => {}, { days, from: Infinity });
};
