import { startActivity } from '@zone/core/activities';
import type { Zone } from '@zone/Zone';
import { ACTIVITIES } from './events';

export default (zone: Zone): void => {
  for (const { id, days } of ACTIVITIES) startActivity(zone, id, () => {}, { days });
};
