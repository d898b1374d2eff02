/*
 * Keeps VIP levels, gifts and the daily box on the zone's side. Payments and the box both feed
 * addExperience, which changes the role but sends nothing, so its callers must tell the client
 * afterwards. A new day or a payment sends the whole state through tellAll, while the box and the
 * gifts answer with smaller messages. Requests that don't qualify end without an answer.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { TeQuanType } from '@/core/enums/ComConst';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { VIP_EXPERIENCE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { award, showGains } from '../Bag/Bag.zone';
import { giveLooks } from '../Setting/Setting.zone';
import { CS_30801, SC_30800, SC_30802, SC_30804 } from './Vip.messages';

const GOLDEN_BUBBLE = 5003;
const LEVEL_FOR_BUBBLE = 5;

const vip = playerState(() => ({
  /** The levels whose gift the player has. */
  gifts: [] as number[],
  /** The day on which the player took the box. */
  boxTaken: 0,
}));

/** The value of a privilege at the player's level; 0 without it. */
export function privilegeOf({ role }: Player, type: TeQuanType): number {
  const privileges = allRows('zzvtq_224');
  // The rows of a level repeat the privileges of lower levels with new values, so an exact match
  // on the level is enough.
  return privileges.find(({ zzdj, tqlx }) => zzdj === role.vipLevel && tqlx === type)?.jtsz ?? 0;
}

export default (zone: Zone): void => {
  zone.onDay(tellAll);
  zone.onPayment((player, product) => {
    // Takes the amount, third in the first entry; a product with an empty list adds 0.
    const [[, , experience] = [0, 0, 0]] = product.vip;
    addExperience(player, experience);
    tellAll(player);
  });
  giveLooks(zone, [GOLDEN_BUBBLE], ({ role }) => role.vipLevel >= LEVEL_FOR_BUBBLE);
  zone.on(NProtoNum.CS_30803, takeBox);
  zone.on(CS_30801, (player, { vipLv }) => giveGift(player, vipLv));
};

function tellAll(player: Player): void {
  const { vipLevel, vip_exp } = player.role;
  const { gifts, boxTaken } = vip(player);
  const day = player.zone.calendar.openDays;
  player.send(SC_30800, {
    vipLv: vipLevel,
    vipExp: vip_exp,
    vipBags: gifts,
    day,
    reward: Number(boxTaken === day),
  });
}

function addExperience({ role }: Player, amount: number): void {
  const full = () => rowIn(table('zzvip_224'), role.vipLevel).sjexp;
  role.vip_exp += amount;
  // The need is read again after each step because it grows with the level: 400 at level 0 uses
  // 60, then 300, and leaves 40 at level 2. The 0 of the top level ends the loop, and experience
  // piles up there.
  for (let needed = full(); needed && role.vip_exp >= needed; needed = full()) {
    role.vip_exp -= needed;
    role.vipLevel++;
  }
}

function takeBox(player: Player): void {
  const today = player.zone.calendar.openDays;
  if (vip(player).boxTaken === today) return;
  vip(player).boxTaken = today;
  // Relies on tiers sorted by ts: day 9 passes 1 and 8 but not 15, which gives 20.
  const tier = allRows('zzvexp_224').findLast(({ ts }) => ts <= today);
  const experience = tier?.jyz ?? 0;
  addExperience(player, experience);
  const { vipLevel, vip_exp } = player.role;
  player.send(SC_30804, { vipLv: vipLevel, vipExp: vip_exp, reward: 1 });
  showGains(player, [[VIP_EXPERIENCE, 0, experience]]);
  report(player, TaskKind.OpenVipBox);
}

function giveGift(player: Player, level: number): void {
  const { gifts } = vip(player);
  const row = table('zzvip_224')[level];
  if (!row || player.role.vipLevel < level || gifts.includes(level)) return;
  // Comes after the other checks because it takes the price; a gift that is refused must cost
  // nothing.
  if (!player.charge(row.cost)) return;
  gifts.push(level);
  player.send(SC_30802, { vipBags: gifts });
  award(player, row.reward);
}
