import { image, type Part, row, use } from '@/layer/layout';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { SysTab } from '../tabs/SysTab';

const [MIDDLE, EDGE] = [360, 8];
const HEIGHT = 80;

/**
 * Tabs on dark jade across a paper, each a child of its own that turns the pages of a controller:
 * `...tabs(644, 'tabCtrl', { levelTab: '升级', starTab: '升星' })`.
 */
export function tabs<const Titles extends Readonly<Record<string, string>>>(
  top: number,
  controller: string,
  titles: Titles,
  width = 656,
): { channel: Part<UIImage> } & { [Name in keyof Titles]: Part<SysTab> } {
  const entries = Object.entries(titles);
  const size = [(width - 2 * EDGE) / entries.length, HEIGHT] as const;
  const buttons = entries.map(([name, title], page) => [
    name,
    use<SysTab>('Common/SysTab', { title, size, opens: { [controller]: page } }),
  ]);
  const left = MIDDLE - width / 2;
  return {
    channel: image('track', { at: [left, top], size: [width, HEIGHT] }),
    ...row({ at: [left + EDGE, top] }, Object.fromEntries(buttons)),
  };
}
