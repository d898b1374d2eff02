import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { ladderOf } from '@/arenas/TiandiBang/ladder.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { purseOf } from './bets.zone';
import { CS_31107, SC_31104, SC_31108 } from './FengShenBang.messages';
import { isRunning } from './FengShenBang.zone';
import { PLACES } from './FengShenBangConst';
import { wordsIn } from './talk.zone';

const CANDIDATES = 16;
const COINS_A_HIT = 300;
/** Rows of the table of status texts. */
const [TAKEN, TOO_LATE] = [31_107, 31_108];

/** By place, from 0 on. */
const guessesOf = playerState(() => ({
  now: [] as (Player | undefined)[],
  last: [] as (Player | undefined)[],
}));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31103, tellGuesses);
  // From now on the podium can be guessed.
  zone.onMorning(tellGuesses);
  zone.on(CS_31107, guess);
};

const candidatesIn = (zone: Zone) => ladderOf(zone).slice(0, CANDIDATES);

/** One for each place, until the tournament begins. */
function guess(player: Player, { hid, rank }: Of<typeof CS_31107>): void {
  const { zone } = player;
  const { now } = guessesOf(player);
  const candidate = candidatesIn(zone).find(({ id }) => id === hid);
  const isFree = candidate && PLACES[rank - 1] && !now[rank - 1] && !now.includes(candidate);
  if (isRunning(zone)) player.refuse(TOO_LATE);
  else if (!isFree) player.refuse(TAKEN);
  else {
    now[rank - 1] = candidate;
    player.send(SC_31108, { myGuss: structsOf(now) });
  }
}

/** Strong ones have many who believe in them, each for another place. */
function candidateOf(candidate: Player) {
  const { zone, id, role } = candidate;
  const guessNum = PLACES.map((_, place) => {
    const own = zone.players.filter((player) => guessesOf(player).now[place] === candidate).length;
    return {
      guessRank: place + 1,
      num: Math.round(role.totalStrendth / 9000 / (1 + ((id + place) % 4))) + own,
    };
  });
  return { guessPeronData: candidate.card, guessNum };
}

const structsOf = (guesses: readonly (Player | undefined)[]) =>
  Array.from(guesses, (candidate, place) =>
    candidate ? [{ guessRank: place + 1, guess: { guessPeronData: candidate.card } }] : [],
  ).flat();

export function tellGuesses(player: Player): void {
  const { zone } = player;
  const { now, last } = guessesOf(player);
  player.send(SC_31104, {
    myGuss: structsOf(now),
    // Here the places are told by the order.
    myOldGuss: Array.from(last, (guessed, place) => ({
      guessRank: place + 1,
      guess: guessed ? { guessPeronData: guessed.card } : null,
    })),
    gussList: candidatesIn(zone).map(candidateOf),
    chatMsg: wordsIn(zone),
  });
}

/** Those of the former tournament say who was right; new ones can be made. */
export function payGuesses(zone: Zone, podium: readonly Player[]): void {
  for (const player of zone.players) {
    const guesses = guessesOf(player);
    const hits = podium.filter((one, place) => guesses.now[place] === one).length;
    const purse = purseOf(player);
    purse.earned = hits * COINS_A_HIT;
    purse.coins += purse.earned;
    Object.assign(guesses, { last: PLACES.map((_, place) => guesses.now[place]), now: [] });
  }
}
