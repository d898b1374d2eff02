import { isMadeUp } from '@zone/arenas/contestants';
import { keepSeasons } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31765, SC_31766, SC_31772, SC_31774 } from './DianFengDuiJue.messages';
import { beginSeason, rankOf, standingOf } from './ladder.zone';
import { today } from './matches.zone';
import { pass, passOf, tell } from './tell.zone';
import { TIER } from './tiers';

const DAY = 86_400;
/** The matches, and then a rest. */
const STAGES = [14 * DAY, 600];
const MATCHES = 0;

export default (zone: Zone): void => {
  keepSeasons(zone, UIConstEnum.DianFengDuiJue_Main, STAGES, tell, ({ stage }) => {
    if (stage === MATCHES) beginSeason(zone);
    else paySeason(zone);
  });
  zone.on(CS_31765, claimTier);
  zone.on(NProtoNum.CS_31771, claimBoxes);
  zone.on(NProtoNum.CS_31773, (player) => {
    pass.claim(player);
    tellPass(player);
  });
  pass.serve(zone, tellPass);
};

function claimTier(player: Player, { id }: Of<typeof CS_31765>): void {
  const row = table('dfdw_257')[id];
  const { best, rewardIds } = standingOf(player);
  if (!row || best < id * TIER || rewardIds.includes(id)) return;
  rewardIds.push(id);
  award(player, row.reward);
  player.send(SC_31766, { rewardIds });
}

function claimBoxes(player: Player): void {
  const { count, dayReward } = today(player);
  const due = Object.values(table('dfmrjl_257')).filter(
    ({ win }) => win <= count && !dayReward.includes(win),
  );
  if (!due.length) return;
  dayReward.push(...due.map(({ win }) => win));
  award(
    player,
    due.flatMap(({ reward }) => reward),
  );
  player.send(SC_31772, { dayReward });
}

function tellPass(player: Player): void {
  player.send(SC_31774, { topOrderData: passOf(player) });
}

function paySeason(zone: Zone): void {
  for (const player of zone.players) {
    const rank = rankOf(player);
    const row = Object.values(table('dfpm_257')).find(
      ({ pmqj: [first, last] }) => first <= rank && rank <= last,
    );
    if (!row || isMadeUp(player)) continue;
    const content = `你在巅峰对决位列第${rank}名，特此嘉奖。`;
    sendMail(player, { title: '巅峰对决赛季奖励', content }, row.reward);
  }
}
