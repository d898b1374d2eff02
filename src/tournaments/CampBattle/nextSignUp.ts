/*
 * Turns the end of the present stage into a line of text with the time coloured; without a stage
 * the time is formatted from 0.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CampBattleCtrl } from './CampBattleCtrl';

/** When the next battle can be joined. */
export function nextSignUp(): string {
  const time = DateUtil.formatTime(CampBattleCtrl.gInst().stage?.stageEnd ?? 0);
  return `下次报名时间:${HtmlUtil.color(time, ColorUtil.GREED1)}`;
}
