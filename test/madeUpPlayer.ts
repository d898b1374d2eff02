import type { Values } from '@/protocol/MessageType';
import { PlayerBaseStrut } from '@/protocol/structs';

const HOMES = '昆仑 蓬莱 青丘 东海 方丈 瀛洲 归墟 不周 玄洲 炎洲 凤麟 聚窟 员峤'.split(' ');
const PEOPLE =
  '踏雪散人 听雨仙子 青莲剑客 抱琴道人 枕月真君 扫花女冠 问剑狂生 采薇童子 煮茶老翁 观潮渔夫'.split(' ');

/** As long as players' names may be, so that a picture shows where there is no room for them. */
export const NAMES = Array.from(
  { length: HOMES.length * PEOPLE.length },
  (_, index) => `${HOMES[index % HOMES.length]}${PEOPLE[index % PEOPLE.length]}`,
);

/** Somebody for the list of a sample, by his place there: who comes later is weaker. */
export function madeUpPlayer(index: number, own: Values<PlayerBaseStrut> = {}): PlayerBaseStrut {
  return PlayerBaseStrut.create({
    rid: index + 1,
    name: NAMES[index],
    zoneId: 8 + (index % 5),
    level: 90 - index,
    head: 2001 + (index % 8),
    headIcon: 3001 + (index % 3),
    model: 1001 + (index % 8),
    fight: 2_864_000 - 131_000 * index,
    ...own,
  });
}
