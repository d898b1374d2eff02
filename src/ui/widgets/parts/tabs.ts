import { image, type Part, row, use } from '@/layer/layout';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { SysTab } from '../tabs/SysTab';

const ROOM = 640;
const HEIGHT = 80;

/**
 * Tabs on dark jade across a paper, each a child of its own that turns the pages of a controller:
 * `...tabs(644, 'tabCtrl', { levelTab: '升级', starTab: '升星' })`.
 */
export function tabs<const Titles extends Readonly<Record<string, string>>>(
  top: number,
  controller: string,
  titles: Titles,
): { channel: Part<UIImage> } & { [Name in keyof Titles]: Part<SysTab> } {
  const entries = Object.entries(titles);
  const size = [ROOM / entries.length, HEIGHT] as const;
  const buttons = entries.map(([name, title], page) => [
    name,
    use<SysTab>('Common/SysTab', { title, size, opens: { [controller]: page } }),
  ]);
  return {
    channel: image('track', { at: [32, top], size: [656, HEIGHT] }),
    ...row({ at: [40, top] }, Object.fromEntries(buttons)),
  };
}
