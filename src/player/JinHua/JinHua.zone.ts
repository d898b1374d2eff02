import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { award } from '../Bag/Bag.zone';
import { giveSkinsOf } from '../MainSkin/MainSkin.zone';
import { areClaimed, claimTasks, keepTasks, type Task, tellTasks } from '../Task/taskBook.zone';
import { CS_185, CS_187, PassTrack, SC_180, SC_184, SC_188 } from './JinHua.messages';

const { jinhua } = UIConstEnum;
const FIRST_PASS = 3000;
const POWER_OF_A_RANK = 1_200;

const pass = playerState(() => ({ reward: [] as number[], puReward: [] as number[], zlIds: [] as number[] }));

export default (zone: Zone): void => {
  keepTasks(zone, jinhua, tasksSoFar);
  zone.onEnter(tell);
  zone.onPurchase((player, chargeId) => {
    const term = Object.values(table('zl_010')).find(({ id, cz }) => id > FIRST_PASS && cz === chargeId);
    if (!term || pass(player).zlIds.includes(term.id)) return;
    pass(player).zlIds.push(term.id);
    tell(player);
  });
  zone.on(NProtoNum.CS_183, rise);
  zone.on(CS_185, (player, { taskId }) => {
    if (claimTasks(player, jinhua, taskId).length) tellTasks(player, jinhua);
  });
  zone.on(CS_187, claimPass);
};

function tell(player: Player): void {
  player.send(SC_180, { ...pass(player), militaryRank: player.role.militaryRank });
}

/** Those of former ranks stay: the client counts them. */
function tasksSoFar({ role }: Player): Task[] {
  const ranks = Object.values(table('jhrw_113')).filter(({ id }) => id <= role.militaryRank);
  return ranks.flatMap(({ jd }) =>
    jd.map((id) => {
      const { type: kind, mbz, sl: reward } = table('jhrwdy_114')[id];
      return { id, kind, goal: mbz.at(-1) ?? 0, reward };
    }),
  );
}

function rise(player: Player): void {
  const { role } = player;
  const rank = table('jhrw_113')[role.militaryRank];
  if (!table('jhrw_113')[role.militaryRank + 1] || !areClaimed(player, jinhua, rank.jd)) return;
  role.militaryRank++;
  tellTasks(player, jinhua);
  player.send(SC_184, { militaryRank: role.militaryRank });
  giveSkinsOf(player, role.militaryRank);
  player.setPower(role.totalStrendth + POWER_OF_A_RANK * role.militaryRank);
}

function claimPass(player: Player, { type }: Of<typeof CS_187>): void {
  const { reward, puReward, zlIds } = pass(player);
  const reached = Object.values(table('jhzl_115')).filter(({ jhid }) => jhid <= player.role.militaryRank);
  const isBought = ({ term_id }: Row<'jhzl_115'>) => zlIds.includes(FIRST_PASS + term_id);
  const free = type === PassTrack.Paid ? [] : reached.filter(({ jhid }) => !reward.includes(jhid));
  const paid =
    type === PassTrack.Free ? [] : reached.filter((row) => isBought(row) && !puReward.includes(row.jhid));
  const goods: Goods[] = [...free.flatMap((row) => row.award), ...paid.flatMap((row) => row.award2)];
  if (!goods.length) return;
  award(player, goods);
  for (const { jhid } of free) take(player, reward, 0, jhid);
  for (const { jhid } of paid) take(player, puReward, 1, jhid);
}

function take(player: Player, claimed: number[], type: number, militaryRank: number): void {
  claimed.push(militaryRank);
  player.send(SC_188, { type, militaryRank });
}
