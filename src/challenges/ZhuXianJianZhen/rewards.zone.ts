/*
 * Keeps what players earn by clearing layers: a count for the season, which feeds the pass, and a
 * count of clears, which feeds the achievements. `countLayer` raises them, the two handlers turn
 * them into rewards, and `standingOf` gathers the result for the client. The season is the pass
 * that `seasonIn` finds for the zone's open days.
 */
import { claimOnce } from '@zone/kit/claimOnce';
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { periodStates, playerState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { USUAL_LAST } from './layers';
import { CS_31013, CS_31017, SC_31014, SC_31018 } from './ZhuXianJianZhen.messages';

const achievements = playerState(() => ({ clears: 0, claimed: [] as number[] }));
/**
 * The period is the id of the running pass, or 0 while none runs. Layers and pass claims share it,
 * so they belong to the same season.
 */
const seasonState = periodStates(({ zone }) => seasonIn(zone)?.id ?? 0);
const season = seasonState(() => ({ layers: 0 }));

export const pass = new Pass({
  name: '诛仙战令',
  state: seasonState,
  pointsOf: (player) => season(player).layers,
  offersFor: ({ zone }) => {
    const running = seasonIn(zone);
    return running ? [running] : [];
  },
  // The paid reward is filed under the id of the running pass, the same that `offersFor` offers.
  stepsFor: ({ zone }) =>
    allRows('zxzl_219').map(({ cs: at, reward: free, reward2 }) => {
      return { at, free, paid: { [seasonIn(zone)?.id ?? 0]: reward2 } };
    }),
});

export default (zone: Zone): void => {
  zone.on(CS_31013, claimAchievement);
  zone.on(CS_31017, (player) => {
    if (pass.claim(player).length) player.send(SC_31018, claimedOf(player));
  });
};

export function countLayer(player: Player, layer: number): void {
  season(player).layers++;
  // Layer 3 alone makes a clear, so going on to layer 4 adds to the pass but not a second clear.
  if (layer === USUAL_LAST) achievements(player).clears++;
}

/** What the client knows of pass and achievements. */
export function standingOf(player: Player) {
  const { clears, claimed } = achievements(player);
  const running = seasonIn(player.zone);
  const bought = running && pass.isOpen(player, running.id) ? [running] : [];
  return {
    totalFloor: season(player).layers,
    ...claimedOf(player),
    orders: bought.map(({ id }) => id),
    dueTime: bought.map(({ id, jsts }) => {
      // The time is the beginning of the day after `jsts`: for 7, that of day 8.
      return { orderId: id, durTime: player.zone.calendar.beginOf(jsts + 1) };
    }),
    passCont: clears,
    passRewards: claimed,
  };
}

const seasonIn = ({ calendar }: Zone) =>
  passOn(calendar.openDays, PassKind.SwordFormation, allRows('zl_010'));

function claimedOf(player: Player) {
  return {
    rewardFloor: pass.claimedUpTo(player),
    rewardPusFloor: pass.claimedUpTo(player, seasonIn(player.zone)?.id),
  };
}

function claimAchievement(player: Player, { passCont }: Of<typeof CS_31013>): void {
  const { clears, claimed } = achievements(player);
  // The client names the number of clears, but it must have been reached: asking for 5 with 3
  // clears finds no row and gets no answer.
  const row = allRows('zxcj_219').find(({ tgcs }) => tgcs === passCont && tgcs <= clears);
  if (row && claimOnce(player, claimed, row.id, row.reward)) player.send(SC_31014, { passRewards: claimed });
}
