/*
 * Makes up the team data of a sample player, with a position for each beast given.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import {
  NpcFeatureStruct,
  NpcStruct,
  type PlayerBaseStrut,
  PositionStruct,
  TeamDataStruct,
} from '@/protocol/structs';
import type { Beast } from '@/ui/figures/beasts/rigOf';

/** The team of a player whom a sample makes up. */
export function lineUp({ name, fight }: PlayerBaseStrut, beasts: readonly Beast[] = []): TeamDataStruct {
  // Seats count from 1: of two beasts the first gets position 1 and the second 2. Without beasts
  // `pointData` is empty.
  return TeamDataStruct.create({
    npc: NpcStruct.create({ name, fight }),
    pointData: beasts.map((beast, seat) =>
      PositionStruct.create({
        position: seat + 1,
        general: kindCalled(beast),
        feature: NpcFeatureStruct.create({ star: 8, level: 120 }),
      }),
    ),
  });
}
