import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';

const REACHED = ColorUtil.GREEN;

/** How far something has come, behind its name. */
export function countText(count: number, goal: number): string {
  return `（${HtmlUtil.color(count, REACHED)}/${goal}）`;
}
