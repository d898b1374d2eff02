import { component } from '@/layer/layout/component';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';

/** One of the three who hurt the bosses most. */
export class ComZongZuLieYao1 extends component<typeof ZongZuLieYao.ComZongZuLieYao1>(
  'ZongZuLieYao',
  'ComZongZuLieYao1',
) {
  setData(rank: number, name = '虚位以待'): void {
    this.txt_rank.text = `${rank}  ${name}`;
  }
}
