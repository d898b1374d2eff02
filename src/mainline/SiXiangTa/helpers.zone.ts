/*
 * Handles the requests about helpers: listing candidates, inviting one, turning his help on or
 * off, and lending one's own team. An invitation and a lent team are kept per player, while the
 * fights left and the invitations left are counted per day. Inviting stores the helper and refills
 * the fights; teamOfHelper then spends them one by one when a battle asks for a team. The other
 * exported functions only read this state.
 */
import { chooseSome, contestantsOf } from '@zone/arenas/contestants';
import type { Team } from '@zone/battle/Team';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { goodsIn, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { teamWith } from '@/battle/Fight/Fight.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Constant } from './constants';
import {
  CS_31833,
  CS_31837,
  type IvoryTeam,
  SC_31834,
  SC_31836,
  SC_31838,
  SC_31840,
  type ZhuQuanHeroInfo,
} from './SiXiangTa.messages';

const INVITATIONS_A_DAY = 3;
const OFFERED = 12;
/** Rows of the table of status texts. */
const [NO_FIGHT_LEFT, NO_INVITATION_LEFT] = [31_833, 31_837];

/**
 * `fights` is the player's wish to use the helper; the daily count is kept apart, and both must
 * allow a fight.
 */
const invited = playerState(() => ({ helper: null as Player | null, fights: false }));
/** How often the helper still fights, and how often the player himself can still be invited. */
const today = dailyState(() => ({ fights: numberIn(Constant.HelpsADay), invitations: INVITATIONS_A_DAY }));
const lent = playerState(() => ({ team: null as Values<IvoryTeam> | null }));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_31835, (player) => {
    player.send(SC_31836, { zhuQuanHeroInfo: offeredTo(player).map((helper) => infoOf(helper)) });
  });
  zone.on(CS_31837, invite);
  zone.on(CS_31833, (player, { zhuZhan }) => {
    const canFight = today(player).fights > 0;
    // The refusal doesn't end the handler: the switch is still stored as off and the reply tells
    // the client so.
    if (zhuZhan && !canFight) player.refuse(NO_FIGHT_LEFT);
    invited(player).fights = zhuZhan === 1 && canFight;
    player.send(SC_31834, { zhuQuanHero: helperOf(player) });
  });
  zone.on(NProtoNum.CS_31839, (player) => {
    const { teamList, magicWeaponStruct } = formationOf(player, BuzhenType.MainStory);
    const npc = { name: player.role.name, fight: player.role.totalStrendth };
    // The spread makes a new object, so `npc` isn't written into the formation itself. Name and
    // strength stay as they were at this upload.
    lent(player).team = { teamData: { ...teamList[0], npc }, magicWeaponStruct };
    player.send(SC_31840, { team: lentBy(player) });
  });
};

/** The team that the player lends to others. */
export const lentBy = (player: Player) => lent(player).team;

/** Whom the player has invited. */
export function helperOf(player: Player): Values<ZhuQuanHeroInfo> | null {
  const { helper, fights } = invited(player);
  if (!helper) return null;
  // The later keys win: infoOf gives the full daily number of fights, which is replaced here by
  // what this player has left.
  return { ...infoOf(helper), leftZhuTime: today(player).fights, zhuZhan: Number(fights) };
}

/** Those who fight in place of the player's own; each time counts. */
export function teamOfHelper(player: Player): Team | undefined {
  const invitation = invited(player);
  const day = today(player);
  if (!invitation.helper || !invitation.fights || !day.fights) return undefined;
  day.fights--;
  // With one fight left, the count falls to 0 and the switch goes off, yet this battle still gets
  // its team. The switch isn't daily, so it stays off until the player turns it on or invites
  // anew.
  invitation.fights = day.fights > 0;
  return teamWith(invitation.helper, teamOf(invitation.helper)?.pointData ?? []);
}

/** Everybody who has lent his team, and some made-up players, others each day. */
function offeredTo({ zone }: Player): Player[] {
  const lenders = zone.players.filter(lentBy);
  // The day seeds the choice, so the same day yields the same made-up players. The invitation
  // relies on this, as it builds the list again to find the id.
  return [...lenders, ...chooseSome(contestantsOf(zone), OFFERED, zone.calendar.openDays)];
}

function infoOf(helper: Player): Values<ZhuQuanHeroInfo> {
  return {
    playerBase: helper.card,
    leftZhuTime: numberIn(Constant.HelpsADay),
    leftBeInvite: today(helper).invitations,
    teamData: teamOf(helper),
  };
}

function teamOf(helper: Player) {
  // Whoever has lent nothing is represented by the first team of his main story formation. The
  // team is looked up at each use, so a new upload also reaches those who invited him before.
  return lentBy(helper)?.teamData ?? formationOf(helper, BuzhenType.MainStory).teamList[0];
}

function invite(player: Player, { hid }: Of<typeof CS_31837>): void {
  const helper = offeredTo(player).find(({ id }) => id === hid);
  const invitation = invited(player);
  // The player's own team may be among the lent ones, so he is ruled out here. Inviting the
  // present helper again is ignored too, before anything is paid.
  if (!helper || helper === player || helper === invitation.helper) return;
  if (!today(helper).invitations) {
    player.refuse(NO_INVITATION_LEFT);
    return;
  }
  // Payment comes after all the checks and before any change, so a refused or unpaid invitation
  // alters nothing.
  if (!player.charge(goodsIn(Constant.Invitation))) return;
  // This count belongs to the helper, the next one to the player, whose fights are set to the full
  // number whatever was left.
  today(helper).invitations--;
  today(player).fights = numberIn(Constant.HelpsADay);
  Object.assign(invitation, { helper, fights: true });
  player.send(SC_31838, { zhuQuanHeroInfo: helperOf(player) });
}
