/*
 * Prepares the two sheets of a player with made-up data. visit joins a guild and then feeds an
 * SC_192 message straight to RoleCtrl, as if the server had answered; the samples of a pet go on
 * to tap a card.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { join } from '@/guild/core/ZongZuBase/ZongZuBase.samples';
import { attributesAt, powerAt } from '@/pets/YiShou/growth';
import { kindOf } from '@/pets/YiShou/kinds';
import { SC_192 } from '@/protocol/role.messages';
import { GeneralStrut, MagicWeaponInfo, OriginalSpiritInfo, PlayerBaseStrut } from '@/protocol/structs';
import { SPIRITS } from '@/spirits/YuanShen/spirits';
import type { Beast } from '@/ui/figures/beasts/rigOf';

const PETS: readonly (readonly [Beast, level: number, star: number])[] = [
  ['fenghuang', 99, 18],
  ['qinglong', 96, 9],
  ['baize', 95, 8],
  ['jiuwei', 92, 5],
  ['tianma', 90, 4],
  ['kuiniu', 88, 4],
];

/**
 * Only the first pet gets potentials, 1001 for star 17 and 2001 for star 18, which its 18 stars
 * cover. The guid is the index plus one, and the spirits in visit refer to it.
 */
const generals = PETS.map(([beast, level, star], index) => {
  const { id: gid, calling } = kindOf(beast);
  const attrList = attributesAt(level, calling).map(([attrKey, attrValue]) => ({ attrKey, attrValue }));
  const potencyList = index ? [] : [17, 18].map((star) => ({ star, potencyId: 1001 + 1000 * (star - 17) }));
  return GeneralStrut.create({
    guid: index + 1,
    gid,
    level,
    star,
    attrList,
    potencyList,
    strength: powerAt(level),
  });
});

/** A member of the player's guild, whom a leader may remove. */
function visit(): void {
  join();
  const playerBase = PlayerBaseStrut.create({
    rid: 4,
    name: NAMES[3],
    gang: '凌云剑宗',
    head: 2003,
    headIcon: 3003,
    militaryRank: 7,
    fight: 2_519_000,
  });
  // Weapon 1 gets 4 stars and weapon 4 gets 1. All six spirits are worn by guid 1, at posts 1 to
  // 6, so the other pets have none.
  RoleCtrl.gInst().SC_192(
    SC_192.create({
      zoneId: Number(LoginParams.gInst().zoneid),
      playerBase,
      generals,
      magicWeaponInfo: [1, 2, 3, 4].map((weaponId) =>
        MagicWeaponInfo.create({ weaponId, starLevel: 5 - weaponId }),
      ),
      originalSpiritInfo: SPIRITS.slice(0, 6).map(({ id: osId }, index) =>
        OriginalSpiritInfo.create({ osId, generalWear: [{ guid: 1, post: index + 1 }] }),
      ),
    }),
  );
}

/**
 * The first card shows a pet with potentials and spirits, the fourth one with neither.
 */
export default {
  PlayerInfoSkin: { prepare: visit },
  PlayerDetailsSkin: { prepare: visit, taps: ['PlayerInfoSkin.petList[0]'] },
  'PlayerDetailsSkin.fewer': { prepare: visit, taps: ['PlayerInfoSkin.petList[3]'] },
} satisfies Samples;
