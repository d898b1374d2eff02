/*
 * Fills the prompt from the next stage, which already belongs to the new chapter, and from that
 * chapter's row in guajimap_601. Closing it removes the portrait and tells listeners that the
 * prompt is gone.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { nextStage } from './progress';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

/** Announces the next chapter. */
@OrvaneViewReg(UIConstEnum.MainLineChapterPrompt, LayerType.tipsLayer)
export class MainLineChapterPromptView extends component<typeof ZhuxianGuaji.MainLineChapterPromptView>(
  'ZhuxianGuaji',
  'MainLineChapterPromptView',
) {
  open(): void {
    const stage = nextStage();
    const chapter = Config.guajimap_601[stage?.chapter ?? 0];
    // With no next stage or no row for its chapter, the view stays as it was.
    if (!stage || !chapter) return;
    this.txt_zhangjie.text = `第${stage.chapter}章`;
    this.txt_zjname.text = stage.chap_name;
    this.txt_zjdesc.text = chapter.wb;
    this.com_mask.spineComp.setLiHuiById({ id: chapter.lihui });
    this.com_mask.spineComp.setPosition(...chapter.zb);
  }

  close(): void {
    this.com_mask.spineComp.removeModel();
    // Sent at every close, even if open found nothing to draw.
    GameWorld.control.notify(MsgType.mainlineGuajia_rewardViewClose);
  }
}
