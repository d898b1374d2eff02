/*
 * Builds the page from the layouts shared by goal pages, with a plate for the remaining time and a
 * list of tasks. The shared row is exported under the name that the list's path uses.
 */
import { foot, layout, list, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { goalRows, goalsNote, goalsPlace } from '../LeijiChongZhi/goals.layout';
import type { ComXiandingYuanshenItem as Task } from './ComXiandingYuanshenItem';

export { goalRow as ComXiandingYuanshenItem } from '../LeijiChongZhi/goals.layout';

export const XianDingYuanShenView = layout({
  size: [720, 1280],
  children: {
    ...goalsPlace,
    ...foot({
      txt_reminTime: use<UILabel>('Common/TextPlate', goalsNote),
      list: list<Task>('XianDingYuanShen/ComXiandingYuanshenItem', goalRows),
    }),
  },
});
