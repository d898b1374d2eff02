import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as Youli from './Youli.pkg';

/** A quality of jobs, with a tick when pets leave for them by themselves. */
export class YouliAutoItem extends component<typeof Youli.YouliAutoItem>('Youli', 'YouliAutoItem', UIButton) {
  setData(quality: number, isChosen: boolean): void {
    this.c1.selectedIndex = quality;
    this.selectBtn.selected = isChosen;
  }
}
