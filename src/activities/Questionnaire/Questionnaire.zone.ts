/*
 * Starts the questionnaire in the zone for five days, with a callback that does nothing.
 */
import { startActivity } from '@zone/core/activities';
import type { Zone } from '@zone/Zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default (zone: Zone): void =>
  startActivity(zone, UIConstEnum.questionnaire, () => {}, { days: 5, from: 64 });
