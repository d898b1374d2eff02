import { keepSeasons } from '@zone/arenas/Season';
import { claimAll, claimOnce } from '@zone/kit/claims';
import { payPlaces } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31765, SC_31766, SC_31772, SC_31774 } from './DianFengDuiJue.messages';
import { placesIn, standingOf, standings } from './ladder.zone';
import { today } from './matches.zone';
import { pass, passOf, tell } from './tell.zone';
import { TIER } from './tiers';

const DAY = 86_400;
/** The matches, and then a rest. */
const STAGES = [14 * DAY, 600];
const MATCHES = 0;

export default (zone: Zone): void => {
  keepSeasons(zone, UIConstEnum.DianFengDuiJue_Main, STAGES, tell, ({ stage }) => {
    if (stage === MATCHES) standings.restart(zone);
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
  const isReached = row && best >= id * TIER;
  if (isReached && claimOnce(player, rewardIds, id, row.reward)) player.send(SC_31766, { rewardIds });
}

function claimBoxes(player: Player): void {
  const { count, dayReward } = today(player);
  const reached = Object.values(table('dfmrjl_257')).filter(({ win }) => win <= count);
  const boxes = reached.map(({ win: id, reward }) => ({ id, reward }));
  if (claimAll(player, dayReward, boxes)) player.send(SC_31772, { dayReward });
}

function tellPass(player: Player): void {
  player.send(SC_31774, { topOrderData: passOf(player) });
}

function paySeason(zone: Zone): void {
  const prizes = Object.values(table('dfpm_257')).map(({ pmqj: places, reward }) => ({ places, reward }));
  payPlaces(placesIn(zone), prizes, { title: '巅峰对决赛季奖励', ladder: '巅峰对决' });
}
