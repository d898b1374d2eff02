/*
 * Runs the duel's season and its reward claims on the zone. The season alternates between the two
 * lengths in STAGES: on the match stage the standings start afresh, and on the rest the places are
 * paid, so payment reads the ladder before the next restart. The three message handlers reply only
 * when a claim took something.
 */
import { keepSeasons } from '@zone/arenas/Season';
import { payPlaces } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31765, SC_31766, SC_31772, SC_31774 } from './DianFengDuiJue.messages';
import { placesIn, standings } from './ladder.zone';
import { boxes, pass, passOf, tell, tiers } from './tell.zone';

/** The matches, and then a rest. */
const STAGES = [14 * DAY, 600];
/**
 * Index into STAGES, so stage 0 is the fourteen days of matches.
 */
const MATCHES = 0;

export default (zone: Zone): void => {
  keepSeasons(zone, UIConstEnum.DianFengDuiJue_Main, STAGES, tell, ({ stage }) => {
    if (stage === MATCHES) standings.restart(zone);
    else paySeason(zone);
  });
  zone.on(CS_31765, (player, { id }) => {
    // Sends the player's claimed tiers as a list because the client replaces its own list with it.
    if (tiers.claim(player, id)) player.send(SC_31766, { rewardIds: tiers.claimedOf(player) });
  });
  zone.on(NProtoNum.CS_31771, (player) => {
    if (boxes.claimAll(player)) player.send(SC_31772, { dayReward: boxes.claimedOf(player) });
  });
  zone.on(NProtoNum.CS_31773, (player) => {
    // An empty result means nothing was claimed, and the client then gets no answer.
    if (pass.claim(player).length) tellPass(player);
  });
  pass.serve(zone, tellPass);
};

function tellPass(player: Player): void {
  player.send(SC_31774, { topOrderData: passOf(player) });
}

function paySeason(zone: Zone): void {
  const prizes = allRows('dfpm_257').map(({ pmqj: places, reward }) => ({ places, reward }));
  payPlaces(placesIn(zone), prizes, { title: '巅峰对决赛季奖励', ladder: '巅峰对决' });
}
