import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';

const REACHED = '#0b6000';

/** How far something has come, behind its name. */
export function countText(count: number, goal: number): string {
  return `（${HtmlUtil.color(count, REACHED)}/${goal}）`;
}
