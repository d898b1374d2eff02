/*
 * Puts the two records of an SC_30902 answer into their rows. The view keeps no state of its own:
 * what is shown comes from the message it is opened with, and the rows handle missing records and
 * the replay.
 */
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import type { SC_30902 } from '@/protocol/server.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as VideoView from './VideoView.pkg';

/** How others have cleared a stage: the fastest of them, and the weakest. */
@OrvaneViewReg(UIConstEnum.comVideo, LayerType.tipsLayer)
export class ComVideoView extends component<typeof VideoView.ComVideoView>('VideoView', 'ComVideoView') {
  /**
   * Either record may be missing when nobody has cleared the stage; the row then shows its notice.
   * The flag tells the row which title to carry.
   */
  open({ fastest, lowest, sysId }: Of<typeof SC_30902>): void {
    this.fastItem.setData(fastest, true, sysId);
    this.minZhanItem.setData(lowest, false, sysId);
  }
}
