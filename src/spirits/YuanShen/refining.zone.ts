/*
 * Keeps the refining of a player on the server and answers three requests: to offer, to rise by a
 * star and to break through to the next stage. Stage and star pick one table row, which says what
 * must be offered and which of the two advances applies. Offerings gather until that row is
 * satisfied; then begin moves on to the next row and empties them. On entry the player is sent the
 * whole state.
 */
import { type Goods, ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { AttributeList } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { CS_10511, SC_10510, SC_10512, SC_10514, SC_10516 } from './YuanShen.messages';
import { spiritsOf } from './YuanShen.zone';

/** How far a player has refined his spirits, and what he has offered for the next star, by quality. */
export const refining = playerState(() => ({ stage: 0, star: 0, offered: new Map<number, number>() }));

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    const { stage, star, offered } = refining(player);
    player.send(SC_10510, {
      starLevel: star,
      stageLevel: stage,
      QualityCostInfo: [...offered].map(([quality, num]) => ({ quality, num })),
    });
  });
  zone.on(CS_10511, offer);
  zone.on(NProtoNum.CS_10513, rise);
  zone.on(NProtoNum.CS_10515, breakThrough);
};

/** What refining gives to every pet. */
export function refiningGains(player: Player): AttributeList {
  const { xjsx, tpsx } = stepOf(player);
  return [...xjsx, ...tpsx];
}

function stepOf(player: Player): Row<'lxfx_259'> {
  const { stage, star } = refining(player);
  // Stage 2 with star 3 reads row 1203, and a new player starts at row 1000.
  return rowIn(table('lxfx_259'), 1000 + 100 * stage + star);
}

function isComplete(player: Player): boolean {
  const { offered } = refining(player);
  // A count of zero can never be met, so a row that asks for zero cannot be left, while an empty
  // list passes as complete.
  return stepOf(player).reduce2.every(([quality, count]) => count && (offered.get(quality) ?? 0) >= count);
}

/** All of it is taken, or nothing. */
function offer(player: Player, { itemStruct }: Of<typeof CS_10511>): void {
  const { offered } = refining(player);
  const totals = new Map<number, number>();
  for (const { configId, num } of itemStruct) {
    const quality = qualityOf(player, configId);
    if (!quality || num < 1) return;
    // Totals start from what was offered before, and repeated entries add up: 2 offered earlier
    // and entries of 1 and 3 give 6.
    totals.set(quality, (totals.get(quality) ?? offered.get(quality) ?? 0) + num);
  }
  const needed = new Map(stepOf(player).reduce2);
  // A quality that the step does not ask for has a need of 0, so one such entry refuses the whole
  // request.
  if ([...totals].some(([quality, total]) => total > (needed.get(quality) ?? 0))) return;
  // The charge comes after the checks and before any change, so when it fails the offerings stay
  // as they were.
  if (!player.charge(itemStruct.map(({ configId, num }): Goods => [ITEM, configId, num]))) return;
  for (const [quality, num] of totals) {
    offered.set(quality, num);
    player.send(SC_10512, { quality, num });
  }
}

/** Only who has a perfect spirit of a quality can refine it: with copies of perfect ones, or with its material. */
function qualityOf(player: Player, item: number): number | undefined {
  // A row with an empty sxsl marks a perfect spirit; the others are dropped before the item is
  // compared.
  const perfect = [...spiritsOf(player).values()]
    .map(({ osId }) => rowIn(table('ysjcdj_110'), osId))
    .filter(({ sxsl }) => !sxsl.length);
  const material = allRows('lspzsx_259').find((row) => row.item === item);
  return perfect.find(({ ystb, yspz }) => ystb === item || yspz === material?.id)?.yspz;
}

function rise(player: Player): void {
  // A row with a cost in reduce belongs to breakThrough, so the two requests never serve the same
  // step.
  if (stepOf(player).reduce.length || !isComplete(player)) return;
  const own = refining(player);
  begin(player, own.stage, own.star + 1);
  player.send(SC_10514, { starLevel: own.star });
}

function breakThrough(player: Player): void {
  const { reduce } = stepOf(player);
  if (!reduce.length || !isComplete(player) || !player.charge(reduce)) return;
  const own = refining(player);
  // Stars start again at 1: from stage 1 with star 10, row 1110, the player comes to row 1201.
  begin(player, own.stage + 1, 1);
  player.send(SC_10516, { stageLevel: own.stage });
}

function begin(player: Player, stage: number, star: number): void {
  const own = refining(player);
  // Written in place, because rise and breakThrough read the new numbers from the object they
  // already hold.
  Object.assign(own, { stage, star });
  own.offered.clear();
  tellStrength(player);
}
