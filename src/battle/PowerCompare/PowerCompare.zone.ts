import { isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import { powerFrom } from '@/pets/YiShou/YiShou.zone';
import { CS_2203, SC_2204 } from '@/protocol/role.messages';
import { SYSTEMS } from './systems';

/** Below this level players have no clothes but their own. */
const LEVEL_OF_CLOTHES = 20;

export default (zone: Zone): void => {
  zone.on(CS_2203, (player, { hid }) => {
    const other = zone.find(hid);
    if (other) player.send(SC_2204, { myFight: powersOf(player), targetFight: powersOf(other) });
  });
};

function powersOf(player: Player) {
  return isMadeUp(player) ? madeUpPowers(player) : ownPowers(player);
}

/** The pets have what no system of the list has brought. */
function ownPowers(player: Player) {
  const [pets, ...systems] = SYSTEMS.map(({ id: key }) => ({ key, value: powerFrom(player, key) }));
  const raised = systems.reduce((sum, { value }) => sum + value, 0);
  return [{ ...pets, value: player.role.totalStrendth - raised }, ...systems];
}

/** Everybody has a strong and a weak side. */
function madeUpPowers({ id, role }: Player) {
  const systems = role.level < LEVEL_OF_CLOTHES ? SYSTEMS.slice(0, -1) : SYSTEMS;
  const shares = systems.map(({ share }, index) => share * (1 + ((id + index * 3) % 5) / 10));
  const all = shares.reduce((sum, share) => sum + share, 0);
  return systems.map(({ id: key }, index) => {
    return { key, value: Math.round((role.totalStrendth * (shares[index] ?? 0)) / all) };
  });
}
