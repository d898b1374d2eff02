/*
 * Keeps each player's hall level and element levels in the zone and answers requests about them.
 * Entering sends the whole state; raising the hall or an element then reads the current table row,
 * charges its cost, stores the new level and reports it. The same state feeds the attributes
 * handed to strengthen, and a separate record of pet growth decides which pets bring goods.
 */
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { hundun_realm } from '@/core/enums/ComConst';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GeneralStrut } from '@/protocol/structs';
import type { AttributeList } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { kindOf, petsOf, tellStrength } from '../YiShou/YiShou.zone';
import { CS_535, SC_532, SC_534, SC_536, SC_538 } from './XianLingDian.messages';

const TOO_FAR_AHEAD = 53501;

declare module '@zone/Refusal' {
  interface Places {
    [TOO_FAR_AHEAD]: [level: number];
  }
}

const hall = playerState(() => ({
  level: 1,
  /** The row of each element's level. */
  elements: new Map([1, 2, 3, 4, 5].map((element) => [element, 1000 * element])),
  /** How far each pet had come when it brought something last. */
  seen: new Map<number, number>(),
}));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    const { level, elements } = hall(player);
    const xianLingInfo = [...elements].map(([elementType, xianLingLevel]) => ({
      elementType,
      xianLingLevel,
    }));
    player.send(SC_532, { juLingLevel: level, xianLingInfo });
  });
  zone.on(NProtoNum.CS_533, rise);
  zone.on(CS_535, raiseElement);
  zone.on(NProtoNum.CS_537, bring);
  strengthen(zone, UIConstEnum.xianlingdian, gainsOf);
};

function gainsOf(player: Player): AttributeList[] {
  const { level, elements } = hall(player);
  return [
    rowIn(table('ysling_209'), level).attr,
    ...[...elements.values()].map((id) => rowIn(table('ysxian_209'), id).attr),
  ];
}

function rise(player: Player): void {
  const cost = rowIn(table('ysling_209'), hall(player).level).xh;
  // A row with an empty cost ends the climb, and the level rises only once the charge has
  // succeeded.
  if (!cost.length || !player.charge(cost)) return;
  player.send(SC_534, { juLingLevel: ++hall(player).level });
  tellStrength(player);
}

function raiseElement(player: Player, { elementType }: Of<typeof CS_535>): void {
  const { elements } = hall(player);
  const row = table('ysxian_209')[elements.get(elementType) ?? 0];
  if (!row?.cost.length) return;
  const needed = table('ysxlxz_209')[row.level]?.other_level ?? 0;
  // Tested before the charge, so a refusal costs nothing. With needed at 10, a single element at
  // level 9 is enough to refuse.
  if ([...elements.values()].some((id) => rowIn(table('ysxian_209'), id).level < needed)) {
    player.refuse(TOO_FAR_AHEAD, needed);
    return;
  }
  if (!player.charge(row.cost)) return;
  // The rows of an element follow each other by id: element 2 starts at 2000 and goes on to 2001.
  elements.set(elementType, row.id + 1);
  player.send(SC_536, { elementType, xianLingLevel: row.id + 1 });
  tellStrength(player);
}

/** Each pet brings something when it comes, and again when it has grown. */
function bring(player: Player): void {
  const { seen } = hall(player);
  // A pet not seen before counts as -1, so it qualifies even at growth 0. The comparison is
  // strict, so asking again without growth yields nothing.
  const grown = [...petsOf(player).values()].filter((pet) => growthOf(pet) > (seen.get(pet.guid) ?? -1));
  for (const pet of grown) seen.set(pet.guid, growthOf(pet));
  // With qiangdu 5 and growth 3 the key is 503. A key without a row adds no goods, yet the pet is
  // still listed in the reply.
  player.grant(
    grown.flatMap((pet) => table('ysxlhq_209')[100 * kindOf(pet).qiangdu + growthOf(pet)]?.item ?? []),
  );
  player.send(SC_538, {
    xianLingGetInfo: grown.map(({ gid, star, hundunStage }) => ({
      gid,
      starLevel: star,
      saintLevel: hundunStage,
    })),
  });
}

function growthOf(pet: GeneralStrut): number {
  return kindOf(pet).zhenying === hundun_realm ? pet.hundunStage : pet.star;
}
