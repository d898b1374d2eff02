import { list } from '@/layer/layout';
import type { StarComp } from './StarComp';

/** The stars at the foot of a cell. */
export const starList = list<StarComp>('Common/StarComp', {
  left: 0,
  right: 0,
  bottom: 9,
  size: [112, 24],
  rows: 'across',
  align: 'middle',
  gap: -6,
  selection: 'none',
  opaque: false,
});
