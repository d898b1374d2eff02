/*
 * Answers a request for a player's card with his base data and the belongings of the pets in his
 * main formation. Real players get what they own, gathered from the other zone modules. Made-up
 * ones get belongings computed from id, level and seats, so repeated visits show the same as long
 * as these stay the same.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { usualAttributes, usualPower } from '@/battle/BuZhen/usualAttributes';
import { artefactsOf } from '@/growth/Fabao/Fabao.zone';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { skinWornBy } from '@/pets/YiShouSkin/YiShouSkin.zone';
import { CS_191, SC_192 } from '@/protocol/role.messages';
import { GeneralStrut, type OriginalSpiritInfo, type PositionStruct } from '@/protocol/structs';
import { SPIRITS } from '@/spirits/YuanShen/spirits';
import { spiritsOf } from '@/spirits/YuanShen/YuanShen.zone';

const ARTEFACTS = 3;
/**
 * Level 45 gives 2 stars, and a level below 20 gives 0.
 */
const LEVELS_AN_ARTEFACT_STAR = 20;

/** What a player sees of another one. */
export default (zone: Zone): void => {
  zone.on(CS_191, (player, { playerId }) => {
    const asked = zone.find(playerId);
    // An unknown id gets no answer at all.
    if (!asked) return;
    const seats = formationOf(asked, BuzhenType.MainStory).teamList[0]?.pointData ?? [];
    const belongings = isMadeUp(asked) ? madeUpBelongings(asked, seats) : belongingsOf(asked, seats);
    player.send(SC_192, { zoneId: asked.zoneId, playerBase: asked.card, ...belongings });
  });
};

function belongingsOf(player: Player, seats: readonly PositionStruct[]) {
  // A seat whose pet is not found adds nothing to generals, while wearSkinId keeps an entry for
  // every seat.
  return {
    generals: seats.flatMap(({ generalOnlyKey }) => petsOf(player).get(generalOnlyKey) ?? []),
    wearSkinId: seats.map(({ general }) => skinWornBy(player, general).skin),
    magicWeaponInfo: artefactsOf(player),
    originalSpiritInfo: [...spiritsOf(player).values()],
  };
}

/** As much as befits the level. */
function madeUpBelongings({ id, role }: Player, seats: readonly PositionStruct[]) {
  const generals = seats.map(madeUpPet);
  const kinds = allRows('fabao_250').length;
  // The weapons step by 3 and wrap round: with id 4 and 10 kinds they are 5, 8 and 1.
  return {
    generals,
    magicWeaponInfo: Array.from({ length: ARTEFACTS }, (_, index) => ({
      weaponId: 1 + ((id + index * 3) % kinds),
      starLevel: Math.floor(role.level / LEVELS_AN_ARTEFACT_STAR),
    })),
    originalSpiritInfo: generals.flatMap((pet) => spiritsFor(pet)),
  };
}

function madeUpPet(seat: PositionStruct): GeneralStrut {
  // The position of the seat serves as guid, which spiritsFor then uses to tie spirits to this
  // pet.
  const { position: guid, general: gid, feature } = seat;
  const { level = 1, star = 1 } = feature ?? {};
  const attrList = usualAttributes(seat).map(([attrKey, attrValue]) => ({ attrKey, attrValue }));
  const strength = usualPower([seat]);
  return GeneralStrut.create({ guid, gid, level, star, attrList, strength, hundunStage: 1 });
}

/** One in each slot that the pet's stars have opened. */
function spiritsFor({ guid, star }: GeneralStrut): OriginalSpiritInfo[] {
  // Rows whose xytj is 0 are left out, whatever the stars.
  const open = allRows('yscw_108').filter(({ xytj }) => xytj && xytj <= star);
  return open.map(({ yswz: post }) => {
    // Pet 2 at post 3 gives 13, which among 10 spirits would be index 3. Neighbouring posts take
    // neighbouring spirits.
    const osId = SPIRITS[(guid * 5 + post) % SPIRITS.length]?.id ?? 0;
    return { osId, activateState: 1, generalWear: [{ guid, post }] };
  });
}
