/*
 * Fills one row of a match list: the caption of the round, then name, power and head of both
 * sides, and the button that replays the fight. A side may be null; its power then reads 0, its
 * name stays blank, and showHead gets undefined.
 */
import type { UIText } from '@/layer/text/UIText';
import type { UIObject } from '@/layer/tree/UIObject';
import { showHead } from '@/player/Rank/showPlayer';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { ChampionBattleData, ChampionTeamData } from './FengShenBang.messages';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { replay } from './replay';
import { showTeam } from './showTeam';

/** A row that has the parts `meeting`. */
interface MeetingRow {
  readonly jdName: UIText;
  readonly head0: HeadCom;
  readonly nameLb0: UIText;
  readonly powerLb0: UIText;
  readonly head1: HeadCom;
  readonly nameLb1: UIText;
  readonly powerLb1: UIText;
  readonly lookBt: UIObject;
}

/** Shows who has met whom, the left side first. */
export function showMeeting(
  row: MeetingRow,
  { round, group, reportId }: ChampionBattleData,
  [left, right]: readonly (ChampionTeamData | null)[],
): void {
  row.jdName.text = FengShenBangCtrl.gInst().getNameByRound(round, group);
  showTeam(row.nameLb0, row.powerLb0, left);
  showTeam(row.nameLb1, row.powerLb1, right);
  showHead(row.head0, left?.baseInfo);
  showHead(row.head1, right?.baseInfo);
  // With a reportId of 0 there is nothing to replay, so the button is hidden.
  row.lookBt.visible = reportId > 0;
  row.lookBt.onClick(() => replay(reportId));
}
