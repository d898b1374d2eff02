/*
 * Lets the player decide about a latest result that has no free place. The latest stands on top,
 * the kept ones below it. Either choice gives something up: drawing again loses the latest,
 * replacing loses the kept one in that row. Both go through the same check, which asks first if
 * the loss includes one of the best pets, then acts and closes the screen.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { type DrawEvent, drawEvent } from './drawEvents';
import type * as FiveQianChou from './FiveQianChou.pkg';
import { hasBestCore } from './topPets';

/**
 * Colour markup that goes into both questions.
 */
const BEST = '[color=#078C52]S+核心异兽[/color]';

/** The latest result has no place: it takes that of another, or the player draws again. */
@OrvaneViewReg(UIConstEnum.FiveQianChou_TiHuan, LayerType.tipsLayer)
export class FiveQianChouTiHuanView extends component<typeof FiveQianChou.FiveQianChouTiHuanView>(
  'FiveQianChou',
  'FiveQianChouTiHuanView',
) {
  /**
   * Typed only: declare emits no field, so whatever the framework puts there is not overwritten.
   */
  declare base: ViewFguiBase;
  #event!: DrawEvent;

  /** The morning takes all results away. */
  static checkOpen(id?: number): boolean {
    const { isOn, vo } = drawEvent(id);
    return isOn && vo.isChoosing(id);
  }

  override onConstruct(): void {
    this.btn_jixuChouka.onClick(() => {
      // Read at the click, since the event is set in open, after this handler was made.
      const { latest } = this.#event;
      this.#giveUp(latest, `当前为${BEST}，确定不保留抽卡结果？`, () => this.#event.draw());
    });
  }

  open(id?: number): void {
    this.#event = drawEvent(id);
    const { latest, screens, vo } = this.#event;
    this.com_topcard.setData({ ids: latest, screen: screens.result });
    this.list_card.show(vo.getCurBaoCunCardList(id), (row, { gid }, index) => {
      // Places count from 1, rows from 0: the second row replaces place 2.
      const replace = () => this.#event.replace(index + 1);
      row.btn_lingqu.title = '替换';
      row.setData({
        ids: gid,
        screen: screens.result,
        // The row's own pets are checked here, not the latest ones, because they are what a
        // replacement loses.
        choose: () => this.#giveUp(gid, `替换的抽卡结果包含${BEST},确认替换？`, replace),
      });
      row.btn_lingqu.checkNotice = false;
    });
  }

  /** Asks before one of the best pets is lost. */
  #giveUp(ids: readonly number[], text: string, goOn: () => void): void {
    // Shared by both ways out. Unless the player confirms the question, neither the action nor the
    // closing happens.
    const leave = () => {
      goOn();
      this.base.closeView();
    };
    if (hasBestCore(ids)) CommonUtils.openComAlert({ text, onOK: Handler.create(null, leave) });
    else leave();
  }
}
