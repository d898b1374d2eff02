/*
 * Runs the rain on the server. One end time per zone decides whether it rains, clients hear of it
 * when that changes, and a grab pays jade within a daily limit.
 */
import type { Player } from '@zone/Player';
import { dailyState, loginState, zoneState } from '@zone/states';
import { numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { JADE } from '@/tables/GoodsList';
import { Constant } from './constants';
import { isWarOn } from './season.zone';
import { teamsOnTop } from './summit.zone';
import { CS_31623, SC_31624 } from './XianMoZhiZhan.messages';

/** Rows of the table of status texts. */
const [OVER, ALL_GRABBED] = [31_606, 31_607];
const SECONDS = 40;
/** Somebody always reaches the top again. */
const EVERY = 600;
const JADES = [8, 18, 28, 58, 88];

const rain = zoneState(() => ({ until: 0 }));
const today = dailyState(() => ({ grabbed: 0 }));
/** What the player's client knows. */
const told = loginState(() => ({ isRaining: false }));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    // Noting the opposite of the truth makes `tellRain` see a difference, so whoever enters gets
    // the current state.
    told(player).isRaining = !isRaining(zone);
    tellRain(player);
  });
  zone.onBeat((player) => {
    // The remainder may be 0 or 1, so a beat that misses the exact multiple still starts the rain;
    // a second beat at 1201 merely moves the end from 1240 to 1241.
    if (isWarOn(zone) && zone.time % EVERY < 2) beginRain(zone);
    tellRain(player);
  });
  zone.on(CS_31623, grab);
};

/** Red packets rain over the city, for everybody. */
export function beginRain(zone: Zone): void {
  rain(zone).until = zone.time + SECONDS;
}

export function endRain(zone: Zone): void {
  rain(zone).until = 0;
}

const isRaining = (zone: Zone) => zone.time < rain(zone).until;

function tellRain(player: Player): void {
  const isOn = isRaining(player.zone);
  if (told(player).isRaining === isOn) return;
  told(player).isRaining = isOn;
  player.send(isOn ? NProtoNum.SC_31622 : NProtoNum.SC_31646);
}

function grab(player: Player): void {
  const most = numberIn(Constant.GrabsADay);
  const day = today(player);
  if (!isRaining(player.zone)) player.refuse(OVER);
  else if (day.grabbed >= most) player.refuse(ALL_GRABBED);
  else {
    // The old count picks the amount: 8 first, 88 for the fifth, 8 again for the sixth. `leftNum`
    // below already uses the raised count.
    const reward = JADES[day.grabbed++ % JADES.length] ?? 0;
    player.grant([[JADE, 0, reward]]);
    player.send(SC_31624, { leftNum: most - day.grabbed, reward, team: teamsOnTop(player.zone).at(-1) });
  }
}
