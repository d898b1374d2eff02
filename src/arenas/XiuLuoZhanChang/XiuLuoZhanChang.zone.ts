import { isMadeUp } from '@zone/arenas/contestants';
import { keepSeasons, seasonOf } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GoodsList } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { clearPlaces, opponentsOf, podiumOf, rankOf, standing } from './places.zone';
import { boughtToday, giveFreeTickets } from './tickets.zone';
import { CS_31751, CS_31755, SC_31740, SC_31752, SC_31756, SC_31788 } from './XiuLuoZhanChang.messages';

const SYSTEM = UIConstEnum.xiuLuoZhanchang_Main;
const DAY = 86_400;
/** The fights, and then a rest. */
const STAGES = [3 * DAY, 600];
const FIGHTS = 0;
/** 21:00, in seconds after the day's beginning at 08:00. */
const EVENING = 13 * 3_600;
const FIGHTS_TO_SKIP = 212308;

const evening = dailyState(() => ({ isPaid: false }));

export default (zone: Zone): void => {
  keepSeasons(zone, SYSTEM, STAGES, tell, ({ stage }) => {
    if (stage === FIGHTS) clearPlaces(zone);
    else paySeason(zone);
  });
  zone.onDay(tell);
  zone.onBeat(payEvening);
  zone.on(NProtoNum.CS_31757, (player) => {
    giveFreeTickets(player);
    tell(player);
  });
  zone.on(CS_31751, skip);
  zone.on(CS_31755, claim);
};

/** The season goes first: without it the client lights no dots. */
function tell(player: Player): void {
  const { zone } = player;
  const season = seasonOf(zone, SYSTEM);
  player.send(SC_31788, { seasonEndTime: season.endOf(FIGHTS), beginTime: season.begin });
  player.send(SC_31740, {
    ...standing(player),
    ...boughtToday(player),
    myRank: rankOf(player),
    enemys: opponentsOf(player),
    rankList: podiumOf(zone),
  });
}

function skip(player: Player, { status }: Of<typeof CS_31751>): void {
  const state = standing(player);
  if (state.totalTime < (table('xtcs_206')[FIGHTS_TO_SKIP]?.num ?? 0)) return;
  state.status = Number(status === 1);
  player.send(SC_31752, { status: state.status });
}

function claim(player: Player, { id }: Of<typeof CS_31755>): void {
  const band = table('xlzcpm_615')[id];
  const { historyRank, ids } = standing(player);
  if (!band || !historyRank || historyRank > band.up || ids.includes(id)) return;
  ids.push(id);
  award(player, band.cj_award);
  player.send(SC_31756, { ids });
}

function payEvening(player: Player): void {
  const state = evening(player);
  if (state.isPaid || player.zone.time % DAY < EVENING) return;
  state.isPaid = true;
  payForRank(player, '修罗战场每日奖励', ({ d_award }) => d_award);
}

function paySeason(zone: Zone): void {
  for (const player of zone.players) {
    if (!isMadeUp(player)) payForRank(player, '修罗战场赛季奖励', (band) => band.award);
  }
}

function payForRank(player: Player, title: string, awardOf: (band: Row<'xlzcpm_615'>) => GoodsList): void {
  const rank = rankOf(player);
  const band = Object.values(table('xlzcpm_615')).find(({ low, up }) => low <= rank && rank <= up);
  if (band) sendMail(player, { title, content: `你在修罗战场位列第${rank}名，特此嘉奖。` }, awardOf(band));
}
