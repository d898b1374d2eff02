/*
 * Keeps the daily aid requests of guild members on the server: one member asks for two resources,
 * others raise the count of that request, and its goods are paid out once the count is high
 * enough. The request itself lives in each player's daily state, while the time of asking and the
 * number of helps given sit in the record that todayOf returns. A record is created in ask,
 * changed in place by help and closed by takeAid, which serves both the player's own claim and the
 * mail for what was left unclaimed.
 */
import { mailRest } from '@zone/kit/mailRest';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { speak } from '@/social/Chat/Chat.zone';
import { ChatGid } from '@/social/Chat/ChatConst';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { type Guild, guildOf, onMember, todayOf } from '../ZongZuBase/Guilds.zone';
import { inGuild } from '../ZongZuBase/ZongZuBase.zone';
import { Constant } from './constants';
import {
  type AssistData,
  CS_30081,
  CS_30085,
  SC_30080,
  SC_30082,
  SC_30084,
  SC_30086,
  SC_30088,
} from './ZongZuYuanZhu.messages';

/** Rows of the table of status texts. */
const NO_HELP_LEFT = 30081;
const HAS_ENOUGH = 30082;
const ASKS_NO_MORE = 30083;

/** What each player asks for today. */
const requests = dailyState(
  () => ({ current: null as AssistData | null }),
  (player, { current }) => mailRest(player, '宗族援助', takeAid(current)),
);

export default (zone: Zone): void => {
  onMember(zone, tellRequests);
  zone.onDay((player) => {
    const guild = guildOf(player);
    if (guild) tellRequests(player, guild);
  });
  zone.on(CS_30081, inGuild(ask));
  zone.on(NProtoNum.CS_30083, inGuild(tellRequests));
  zone.on(CS_30085, inGuild(help));
  zone.on(NProtoNum.CS_30087, inGuild(takeResources));
};

export function requestOf(player: Player): AssistData | null {
  return requests(player).current;
}

const needed = () => numberIn(Constant.HelpsNeeded);

/**
 * Members without a request add nothing to the list. An empty list is sent too, and the client
 * then clears the requests it still holds.
 */
function tellRequests(player: Player, guild: Guild): void {
  player.send(SC_30084, { assistData: guild.members.flatMap((member) => requestOf(member) ?? []) });
}

export function ask(player: Player, guild: Guild, { ids }: Of<typeof CS_30081>): void {
  // The order counts: the first id must be a row of kind 1 and the second a row of kind 2. Ids of
  // kinds 2 and 1 join to '2,1' and are dropped without an answer, and so is an unknown id, which
  // leaves a gap as in '1,'.
  const kinds = ids.map((id) => table('zzyz_217')[id]?.jc);
  if (requestOf(player) || kinds.join() !== '1,2') return;
  const assistData = { memberId: player.id, ids, count: 0, isReward: 0 };
  requests(player).current = assistData;
  todayOf(player).assistTime = player.zone.time;
  player.send(SC_30082, { assistData });
  guild.tell(SC_30080, { assistData }, player);
  speak(player, ChatChannel.Gang, String(player.id), ChatGid.ZongZuYuanZhu);
}

export function help(player: Player, guild: Guild, { memberId }: Of<typeof CS_30085>): void {
  const member = guild.members.find(({ id }) => id === memberId);
  const assistData = member && requestOf(member);
  // The checks that cost nothing come first and payHelp last, since it may charge the player. A
  // request that is gone, his own or already full therefore never takes a payment.
  if (!assistData) player.refuse(ASKS_NO_MORE);
  else if (member === player) return;
  else if (assistData.count >= needed()) player.refuse(HAS_ENOUGH);
  else if (payHelp(player)) {
    assistData.count++;
    player.send(SC_30086, { helpCount: ++todayOf(player).helpCount });
    guild.tell(SC_30080, { assistData });
    report(player, TaskKind.GuildAid);
  }
}

/**
 * Decides by the helps already given today. If the table allowed 2 free and 3 paid ones, counts 0
 * and 1 would pass, 2 to 4 would be charged, and 5 would be refused.
 */
function payHelp(player: Player): boolean {
  const { helpCount } = todayOf(player);
  const free = numberIn(Constant.FreeHelps);
  if (helpCount < free) return true;
  if (helpCount < free + numberIn(Constant.PaidHelps)) return player.charge(goodsIn(Constant.Price));
  player.refuse(NO_HELP_LEFT);
  return false;
}

function takeResources(player: Player): void {
  const assistData = requestOf(player);
  // This has already set isReward when the record is sent below, so the client sees the request as
  // taken and puts its dot out.
  const goods = takeAid(assistData);
  if (!assistData || !goods.length) return;
  player.send(SC_30088, { assistData });
  award(player, goods);
}

/** What a request brings, once, when enough have helped. */
function takeAid(request: AssistData | null): GoodsList {
  if (!request || request.count < needed() || request.isReward) return [];
  // Marked before the goods are handed back, so a second call, by claim or by mail, gets an empty
  // list.
  request.isReward = 1;
  return request.ids.flatMap((id) => rowIn(table('zzyz_217'), id).reward);
}
