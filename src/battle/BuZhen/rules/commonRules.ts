/*
 * Gives a default for each of the SeatRules; rulesOf lays a mode's own rules over them, so those
 * need only name what differs.
 */
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { SeatRules } from './SeatRules';

export const commonRules: SeatRules = {
  pets: () => [...YiShouCtrl.gInst().yiShouData.values()],
  limit: () => 6,
  bars: () => undefined,
  refuses: () => undefined,
  fillPasses: () => [() => true],
  fillsByLevel: true,
  fillsAlways: false,
  hasTeams: false,
  life: () => undefined,
  asSeated: (pet) => pet,
  markedSeats: () => [],
};
