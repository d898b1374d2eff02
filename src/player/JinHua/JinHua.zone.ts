/*
 * Runs the server side of the path: it keeps the tasks, raises the rank, pays the pass and reports
 * the state on entry. The rank on the role links these, since it decides which tasks are listed,
 * which steps of the pass are reached and which attributes count. A player claims the tasks of a
 * rank first and only then asks to rise.
 */
import { FREE, Pass } from '@zone/kit/Pass';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { giveSkinsOf } from '../MainSkin/MainSkin.zone';
import { areClaimed, claimTasks, keepTasks, type Task, tellTasks } from '../Task/taskBook.zone';
import { CS_185, CS_187, PassTrack, SC_180, SC_184, SC_188 } from './JinHua.messages';

const { jinhua } = UIConstEnum;
/**
 * The client adds the same 3000 to a term, so both must agree with the ids in `zl_010`.
 */
const FIRST_PASS = 3000;

/** The path is bought term by term. */
const terms = () => [...new Set(allRows('jhzl_115').map(({ term_id }) => FIRST_PASS + term_id))];
const pass = new Pass({
  name: '进化战令',
  state: playerState,
  pointsOf: ({ role }) => role.militaryRank,
  offersFor: () => terms().map((term) => rowIn(table('zl_010'), term)),
  stepsFor: () =>
    allRows('jhzl_115').map(({ jhid: at, term_id, award: free, award2 }) => {
      // Paid rewards are keyed by the pass that unlocks them: term 1 gives 3001.
      return { at, free, paid: { [FIRST_PASS + term_id]: award2 } };
    }),
});

export default (zone: Zone): void => {
  keepTasks(zone, jinhua, tasksSoFar);
  zone.onEnter(tell);
  pass.serve(zone, tell);
  zone.on(NProtoNum.CS_183, rise);
  zone.on(CS_185, (player, { taskId }) => {
    if (claimTasks(player, jinhua, taskId).length) tellTasks(player, jinhua);
  });
  zone.on(CS_187, claimPass);
  strengthen(zone, jinhua, ({ role }) => [rowIn(table('jhrw_113'), role.militaryRank).jhsx]);
};

function tell(player: Player): void {
  const bought = terms().filter((term) => pass.isOpen(player, term));
  player.send(SC_180, {
    militaryRank: player.role.militaryRank,
    reward: pass.claimedOf(player),
    puReward: bought.flatMap((term) => pass.claimedOf(player, term)),
    zlIds: bought,
  });
}

/** Those of former ranks stay: the client counts them. */
function tasksSoFar({ role }: Player): Task[] {
  const ranks = allRows('jhrw_113').filter(({ id }) => id <= role.militaryRank);
  return ranks.flatMap(({ jd }) =>
    jd.map((id) => {
      const { type: kind, mbz, sl: reward } = rowIn(table('jhrwdy_114'), id);
      return { id, kind, goal: mbz.at(-1) ?? 0, reward };
    }),
  );
}

function rise(player: Player): void {
  const { role } = player;
  const rank = rowIn(table('jhrw_113'), role.militaryRank);
  // A request at the last rank, or with tasks of this rank unclaimed, is dropped without an
  // answer.
  if (!table('jhrw_113')[role.militaryRank + 1] || !areClaimed(player, jinhua, rank.jd)) return;
  // Comes before the sends, since tasksSoFar and SC_184 read the new rank.
  role.militaryRank++;
  tellTasks(player, jinhua);
  player.send(SC_184, { militaryRank: role.militaryRank });
  giveSkinsOf(player, role.militaryRank);
  tellStrength(player);
}

function claimPass(player: Player, { type }: Of<typeof CS_187>): void {
  // Both differs from Paid and Free alike and lets either track through; Free admits only the free
  // one.
  const isAsked = (isFree: boolean) => type !== (isFree ? PassTrack.Paid : PassTrack.Free);
  const gifts = pass.claim(player, (gift) => isAsked(gift.track === FREE));
  // The client files type 0 under reward and 1 under puReward.
  for (const { at, track } of gifts) player.send(SC_188, { type: Number(track !== FREE), militaryRank: at });
}
