import { isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { continueClimb, endBattle, startClimb } from './climb.zone';
import { challengesOf, isWarOn } from './season.zone';
import { addPartner, captainOf, leave, type Team, teamOf, tellMembers } from './teams.zone';
import { SC_31636 } from './XianMoZhiZhan.messages';

const SPEED = 2;
/** In beats of two seconds: how long a captain waits with a climb, watches a battle and rests after it. */
const [BEFORE_CLIMB, BEFORE_SKIP, BEFORE_NEXT] = [8, 8, 2];
/** How soon others join a team, whether it has called for them or not, and how long they stay for nothing. */
const [BEFORE_JOINING, BEFORE_LOOKING_IN, PATIENCE] = [2, 15, 90];

/** Made-up players join, lead and leave, so that one person alone can play the war. */
export default (zone: Zone): void => {
  zone.onBeat((player) => {
    const team = teamOf(player);
    if (!team || !isWarOn(zone) || firstPlayerIn(team) !== player) return;
    team.idle++;
    if (isMadeUp(captainOf(team))) lead(team);
    else follow(team);
  });
};

/** Two who play in one team bring it one beat. */
const firstPlayerIn = ({ members }: Team): Player | undefined =>
  members.find(({ player }) => player.connection)?.player;

function lead(team: Team): void {
  const { climb, idle } = team;
  if (climb && !climb.isPlayed) {
    if (idle > BEFORE_SKIP) endBattle(team, NProtoNum.SC_31640);
  } else if (climb && !climb.isOver) {
    if (idle > BEFORE_NEXT) continueClimb(team);
  } else if (idle > BEFORE_CLIMB) beginAsCaptain(team);
}

function beginAsCaptain(team: Team): void {
  const captain = captainOf(team);
  if (!challengesOf(captain).left) {
    leave(captain);
    return;
  }
  startClimb(team);
  tellMembers(team, (player) => player.send(SC_31636, { rate: SPEED }));
}

function follow(team: Team): void {
  const { climb, idle, isSought, members } = team;
  if (climb && !climb.isOver) return;
  const partner = members.findLast(({ player }) => isMadeUp(player))?.player;
  if (idle > (isSought ? BEFORE_JOINING : BEFORE_LOOKING_IN) && members.length < 3) addPartner(team);
  else if (partner && idle > PATIENCE) leave(partner);
}
