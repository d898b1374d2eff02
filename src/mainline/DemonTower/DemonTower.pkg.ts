import { layout } from '@/layer/layout';
import { ZhanlingItem } from '@/ui/widgets/pass/pass.layout';

const { paper, cengLb, grid, itemList } = ZhanlingItem.children;

/** One step of the tower's pass, in the look of all passes. */
export const DemonZhanlingItem = layout({
  size: ZhanlingItem.size,
  children: { paper, cengLb, grid, itemList: { ...itemList, virtual: true } },
});
