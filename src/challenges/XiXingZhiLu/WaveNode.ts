import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** A node on the bar of a stage's waves; one that is passed has a tick. */
export class WaveNode extends component<typeof XiXingZhilu.WaveNode, UILabel>(
  'XiXingZhilu',
  'WaveNode',
  UILabel,
) {
  setData(wave: number, isPassed: boolean): void {
    this.title = wave;
    this.state.selectedPage = isPassed ? 'passed' : 'ahead';
  }
}
