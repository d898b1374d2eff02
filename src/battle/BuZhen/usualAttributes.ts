import { attributesAt, powerOf } from '@/pets/YiShou/growth';
import { Calling, KINDS } from '@/pets/YiShou/kinds';
import type { Values } from '@/protocol/MessageType';
import type { PositionStruct } from '@/protocol/structs';
import type { AttributeList } from '@/tables/attributeLists';

type Seat = Values<PositionStruct>;

const GAIN_OF_A_STAR = 0.05;

/** What a pet has that no player has raised: life, attack and the two defences. */
export function usualAttributes({ general, feature }: Seat): AttributeList {
  const { level = 1, star = 1 } = feature ?? {};
  const calling = KINDS.find(({ id }) => id === general)?.calling ?? Calling.Fighter;
  const growth = 1 + GAIN_OF_A_STAR * (star - 1);
  return attributesAt(level, calling).map(([key, value]) => [key, Math.round(value * growth)]);
}

/** How strong such pets are together. */
export function usualPower(seats: readonly Seat[]): number {
  const powers = seats.map((seat) => powerOf(usualAttributes(seat).map(([, value]) => value)));
  return powers.reduce((sum, power) => sum + power, 0);
}
