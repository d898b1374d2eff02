/*
 * Plays the server's part of the towers: it keeps each player's floors, claimed gifts, automatic
 * switch and daily challenges, and answers the requests to fight, to switch and to claim. A fight
 * checks for obstacles, picks the team, runs the battle, and only then changes the state and
 * reports it. The full state goes out in one message that also gathers stars, pass and helper from
 * their own modules. Floors count from 1 within a tower, while messages and tables use ids that
 * floorIdOf makes from tower and floor.
 */
import type { Team } from '@zone/battle/Team';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { placesOn, rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { helperOf, lentBy, teamOfHelper } from './helpers.zone';
import { CS_31825, CS_31827, CS_31829, SC_31820, SC_31826, SC_31828, SC_31830 } from './SiXiangTa.messages';
import { gazesOf, passOf } from './stars.zone';
import { campBonusAt, FLOORS, floorIdOf, keeperOf, TOWERS, towerOf } from './towers';

/** Rows of the table of status texts. */
const [NONE_LEFT, CLOSED, AT_TOP] = [31_825, 31_826, 31_827];

/** By tower: the highest floor, and the last row of gifts that is claimed. */
const climbs = playerState(() => TOWERS.map(() => ({ chapter: 0, gift: 0 })));
/**
 * Types count from 1 and the state from 0. This is for types known to exist; handlers that take a
 * type from a message look it up themselves and stop if there is none.
 */
const climbOf = (player: Player, type: number) => rowIn(climbs(player), type - 1);
/**
 * Only remembered, to be told to the client. No fight starts from it here: the client sends each
 * challenge of the climb.
 */
const automatic = playerState(() => ({ isOn: false }));
/**
 * The place is 1 for the first of the board. Whoever is not on it gets 0, because findIndex then
 * gives -1.
 */
const today = dailyState((player) => ({
  challenges: numberIn(Constant.ChallengesADay),
  place:
    1 + placesOn(player.zone, rankType.zhanli).findIndex(({ playerInfo }) => playerInfo.rid === player.id),
}));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    automatic(player).isOn = false;
  });
  zone.onDay(tell);
  setFoe(zone, BuzhenType.sixiangta, (_, floorId) => {
    const floor = table('sxt_261')[floorId];
    return floor && keeperOf(floor.type, floor.chapter);
  });
  // The types of the boards must follow one another in the order of TOWERS, starting at
  // qinglongta. A player on floor 0 gives null and has no entry.
  for (const index of TOWERS.keys()) {
    rankBy(zone, rankType.qinglongta + index, (player) => {
      const chapter = isNeighbour(player) ? neighbourIn(index, player) : climbOf(player, index + 1).chapter;
      return chapter ? { value: floorIdOf(index + 1, chapter) } : null;
    });
  }
  zone.on(CS_31825, fight);
  zone.on(CS_31827, (player, { auto }) => climbByItself(player, auto === 1));
  zone.on(CS_31829, claimGifts);
};

/** Some neighbours stay away from some towers. */
function neighbourIn(index: number, { id, role }: Player): number {
  // Neighbours stand up to 18 floors above their level, capped at FLOORS. Id 8 at index 1 gives 9
  // % 7 = 2, so at level 50 he is on floor 56, unless 9 is a multiple of the number of towers.
  return (id + index) % TOWERS.length ? Math.min(FLOORS, role.level + 3 * ((id + index) % 7)) : 0;
}

/** Lets the player stand on a floor, as if he had come there by himself. */
export function climbTower(player: Player, type: number, chapter: number): void {
  // The floor has to lie between 0 and FLOORS, as obstacleOf recognises the top only by equality.
  climbOf(player, type).chapter = chapter;
  tell(player);
}

function tell(player: Player): void {
  const { challenges, place } = today(player);
  player.send(SC_31820, {
    tower: TOWERS.map((_, index) => stateOf(player, index + 1)),
    leftPassCount: challenges,
    auto: Number(automatic(player).isOn),
    starStruct: gazesOf(player),
    zhuQuanHero: helperOf(player),
    uploadTeam: lentBy(player),
    comOrder: passOf(player),
    todayRank: place,
  });
}

function stateOf(player: Player, type: number) {
  const { chapter, gift } = climbOf(player, type);
  // Before the first victory the id is 0 and belongs to no floor. rewardFloor carries the ID of a
  // gift row, not a floor.
  return { type, floorId: chapter && floorIdOf(type, chapter), rewardFloor: gift };
}

function climbByItself(player: Player, isOn: boolean): void {
  automatic(player).isOn = isOn;
  // Answers even if nothing has changed, since the client corrects its own switch by this message.
  player.send(SC_31828, { auto: Number(isOn) });
}

/** Only a victory uses a challenge up. */
function fight(player: Player, { type }: Of<typeof CS_31825>): void {
  const climb = climbs(player)[type - 1];
  if (!climb) return;
  const obstacle = obstacleOf(player, type);
  if (obstacle) {
    player.refuse(obstacle);
    // Also for a client that goes on with its climb after a broken line.
    climbByItself(player, false);
    return;
  }
  const chapter = climb.chapter + 1;
  const floorId = floorIdOf(type, chapter);
  // A helper's team takes the place of the player's own formation.
  const own = teamOfHelper(player) ?? ownTeam(player, BuzhenType.sixiangta);
  const day = today(player);
  const hasWon = startBattle(
    player,
    strengthened(own, type, chapter),
    enemyTeam(player, BuzhenType.sixiangta, floorId),
    {
      system: UIConstEnum.SixiangTa_MainView,
      stage: floorId,
      // Worked out before the day's count is lowered below, so the victory is taken off here: 10
      // becomes 9, and after a defeat stays 10.
      details: (isWon) => ({ floorId, leftCount: day.challenges - Number(isWon) }),
    },
  );
  if (hasWon) {
    climb.chapter = chapter;
    day.challenges--;
    player.grant(rowIn(table('sxt_261'), floorId).reward);
  }
  // Sent after victory and defeat alike, and after the changes above, so that it carries the new
  // floor and count.
  player.send(SC_31826, {
    tower: stateOf(player, type),
    leftPassCount: day.challenges,
    zhuQuanHero: helperOf(player),
  });
}

/**
 * Gives the status text that explains why no fight is possible, or undefined if one is. A closed
 * tower is named first, then the top, then the used-up day.
 */
function obstacleOf(player: Player, type: number): number | undefined {
  const { weekday } = player.zone.calendar;
  if (!towerOf(type).days.includes(weekday)) return CLOSED;
  if (climbOf(player, type).chapter === FLOORS) return AT_TOP;
  return today(player).challenges ? undefined : NONE_LEFT;
}

/** The pets of the tower's camp are stronger there. */
function strengthened(team: Team, type: number, chapter: number): Team {
  // The bonus is in percent: 20 gives a factor of 1.2, and an attack of 1005 becomes 1206. Team
  // and warriors are copied, so the team that was passed in keeps its values.
  const factor = 1 + campBonusAt(chapter) / 100;
  const isOfCamp = (gid: number) => table('yishou_209')[gid]?.zhenying === towerOf(type).camp;
  const warriors = team.warriors.map((warrior) => {
    if (!isOfCamp(warrior.gid)) return warrior;
    const { life, attack } = warrior;
    return { ...warrior, life: Math.round(life * factor), attack: Math.round(attack * factor) };
  });
  return { ...team, warriors };
}

function claimGifts(player: Player, { type }: Of<typeof CS_31829>): void {
  const climb = climbs(player)[type - 1];
  if (!climb) return;
  const reached = allRows('sxcj_261').filter(
    ({ ID, tower, ...row }) =>
      row.type === type && ID > climb.gift && tower <= floorIdOf(type, climb.chapter),
  );
  // The last row becomes the mark below which nothing is paid again, so a tower's rows must stand
  // in the table by rising ID and floor. With rows 1 and 2 reached the mark is 2, and the next
  // claim starts at 3.
  const last = reached.at(-1);
  if (!last) return;
  climb.gift = last.ID;
  award(
    player,
    reached.flatMap(({ reward }) => reward),
  );
  player.send(SC_31830, { tower: stateOf(player, type) });
}
