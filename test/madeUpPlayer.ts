import type { Values } from '@/protocol/MessageType';
import { PlayerBaseStrut } from '@/protocol/structs';

export const NAMES = [
  ...['云中鹤', '墨染山河', '赤霞仙子', '听雨客', '昆仑散人', '青莲剑客', '踏雪翁', '月下客'],
  ...['太白', '碧梧', '红绡', '月瑶'],
];

/** Somebody for the list of a sample, by his place there: who comes later is weaker. */
export function madeUpPlayer(index: number, own: Values<PlayerBaseStrut> = {}): PlayerBaseStrut {
  return PlayerBaseStrut.create({
    rid: index + 1,
    name: NAMES[index % NAMES.length],
    zoneId: 8 + (index % 5),
    level: 90 - index,
    head: 2001 + (index % 8),
    headIcon: 3001 + (index % 3),
    model: 1001 + (index % 8),
    fight: 2_864_000 - 131_000 * index,
    ...own,
  });
}
