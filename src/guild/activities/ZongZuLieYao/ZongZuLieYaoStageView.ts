/*
 * Lists the stages with the state of their rewards and leads to the pop-up with the boxes. It
 * sends no request itself: it draws what ZongzuLieYaoVo holds and draws again on each of three
 * events.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoBox } from './ZongzuLieYaoBox';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

const { zongzu_dtlyLingqu_Stage_update, zongzu_dtlyBoss_Hp_update, zongzu_dtlyView_update } = MsgType;
/**
 * A stage's state depends on the stage reached, the rewards claimed and the health of its bosses,
 * so these events suffice; opening a box alters none of them.
 */
const CHANGES = [zongzu_dtlyLingqu_Stage_update, zongzu_dtlyBoss_Hp_update, zongzu_dtlyView_update];

/** What the stages bring, and the way to all boxes. */
@OrvaneViewReg(UIConstEnum.zongzu_dtLieYaojdjl, LayerType.tipsLayer)
export class ZongZuLieYaoStageView extends component<typeof ZongZuLieYao.ZongZuLieYaoStageView>(
  'ZongZuLieYao',
  'ZongZuLieYaoStageView',
) {
  override onConstruct(): void {
    this.btn_box.onClick(onOpenBoxView);
  }

  open(): void {
    this.#initStageList();
  }

  registerEvent(on: boolean): void {
    for (const event of CHANGES) GameWorld.control.register(on, event, this.#initStageList, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zongzu_dtlieyaoBoxRed1, this.btn_box.redImg);
  }

  #initStageList(): void {
    this.list_stage.show(ZongzuLieYaoVo.gInst().getStageInfo(), (row, stage) => row.setData(stage));
  }
}

/**
 * Checks the same list that the pop-up will show for openType2, so that a tip appears instead of a
 * pop-up without bosses.
 */
function onOpenBoxView(): void {
  if (ZongzuLieYaoVo.gInst().getBossBoxLingquArr().length)
    ViewMgr.open(UIConstEnum.zongzu_dtLieYaoBx, ZongzuLieYaoBox.openType2);
  else ViewMgr.gInst().showTips('暂无奖励可领取');
}
