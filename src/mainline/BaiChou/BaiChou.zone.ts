/*
 * Keeps the server's side of the early gifts: seconds online, days of login, and which gifts and
 * stages a player has claimed. Each beat moves the time on, and the claim handlers check against
 * that state before they award anything. The client gets the stage claims on entering, but the
 * gifts only when it asks or when a new day begins.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { MINUTE } from '@/core/time/duration';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { CS_21103, CS_21201, SC_21102, SC_21104, SC_21200 } from './BaiChou.messages';

const MINUTES_ONLINE = 1;
/** A new role's first day of login begins after so many seconds online. */
const FIRST_DAY_AFTER = 300;
/** After a longer silence the player was away. */
const BEAT = 10;

const early = playerState(({ zone }) => ({
  online: 0,
  heardAt: zone.time,
  days: 1,
  day: zone.calendar.openDays,
  gifts: new Set<number>(),
  stages: new Set<number>(),
}));

export default (zone: Zone): void => {
  zone.onEnter((player) => player.send(SC_21200, { getList: [...early(player).stages] }));
  zone.onBeat(passTime);
  zone.on(NProtoNum.CS_21101, tellGifts);
  zone.on(CS_21103, claimGift);
  zone.on(CS_21201, claimStages);
};

function passTime(player: Player): void {
  const state = early(player);
  const { time, openDays } = player.zone.calendar;
  // A longer gap adds nothing, yet heardAt still moves on, so counting resumes with the next beat.
  if (time - state.heardAt <= BEAT) state.online += time - state.heardAt;
  state.heardAt = time;
  if (state.day === openDays) return;
  state.day = openDays;
  // Days are counted by change, not by distance: after five days away the count rises by one.
  state.days++;
  tellGifts(player);
}

function loginDays(player: Player): number {
  const { online, days } = early(player);
  // With 299 seconds online the first day gives 0, with 300 it gives 1. From the second day on,
  // the seconds no longer matter.
  return days === 1 && online < FIRST_DAY_AFTER ? 0 : days;
}

function tellGifts(player: Player): void {
  const { online, gifts } = early(player);
  player.send(SC_21102, { onlineTime: online, loginDay: loginDays(player), getList: [...gifts] });
}

function claimGift(player: Player, { cfgId }: Of<typeof CS_21103>): void {
  const { gifts } = early(player);
  const gift = table('bchl_226')[cfgId];
  if (gift && !gifts.has(cfgId) && isDue(player, gift)) {
    gifts.add(cfgId);
    award(player, gift.reward);
  }
  // The answer goes out even when nothing was awarded, so the client's list is set right after a
  // refused claim.
  player.send(SC_21104, { getList: [...gifts] });
}

/** The client counts the seconds itself, and may be a beat ahead. */
function isDue(player: Player, { ly, value }: Row<'bchl_226'>): boolean {
  // A gift for one minute is granted from 50 seconds on, because 50 + 10 reaches 60.
  if (ly === MINUTES_ONLINE) return early(player).online + BEAT >= MINUTE * value;
  return loginDays(player) >= value;
}

function claimStages(player: Player, { chapterId }: Of<typeof CS_21201>): void {
  const { stages } = early(player);
  const rows = allRows('zjjl_227').filter(
    ({ gk }) => (!chapterId || gk === chapterId) && gk <= player.role.guanqia && !stages.has(gk),
  );
  if (!rows.length) return;
  const getList = rows.map(({ gk }) => gk);
  for (const stage of getList) stages.add(stage);
  award(
    player,
    rows.flatMap(({ reward }) => reward),
  );
  // Holds just the stages claimed now, since the client adds them to those it already knows.
  player.send(SC_21200, { getList });
}
