/*
 * Lets the player pick a rarity and a quality, and stores the pair as the target of one spirit in
 * one refine mode. Opening fills both choices from the target stored before. A new quality arrives
 * as a message and is kept only in this view, until saving finds both choices made and writes
 * them.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { storedTarget, storeTarget } from './targets';
import type * as YaoLing from './YaoLing.pkg';
import type { YaoLingBtn1 } from './YaoLingBtn1';
import { YaoLingCtrl } from './YaoLingCtrl';

interface Opening {
  /** The page of the refine mode. */
  readonly index: number;
  readonly id: number;
}

/**
 * The five choices stand for the qualities 3 to 7 in order, so the one at index 2 is quality 5.
 */
const LOWEST = 3;

/** Chooses the talent at which an automatic refining stops. */
@OrvaneViewReg(UIConstEnum.yaoLingRefined, LayerType.tipsLayer)
export class YaoLingRefinedView extends component<typeof YaoLing.YaoLingRefinedView>(
  'YaoLing',
  'YaoLingRefinedView',
) {
  #id = 0;
  #quality = 0;

  override onConstruct(): void {
    this.btn_save.onClick(this.#save, this);
    this.#choices.forEach((choice, index) => {
      choice.setData(LOWEST + index);
    });
  }

  open({ index, id }: Opening): void {
    this.#id = id;
    this.typeCtrl.selectedIndex = index;
    // Pages count from 0 and refine modes from 1. Without a stored target both values are 0, which
    // marks no choice and which saving turns down.
    const { quality, rarity } = storedTarget(id, index + 1) ?? { quality: 0, rarity: 0 };
    this.rarity.selectedIndex = rarity;
    this.#choose(quality);
  }

  /** What is chosen is nobody else's before it is stored. */
  refresh(): void {}

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yaoling_onClickItem, this.#choose, this);
  }

  get #choices(): YaoLingBtn1[] {
    return [
      this.quality_item_3,
      this.quality_item_4,
      this.quality_item_5,
      this.quality_item_6,
      this.quality_item_7,
    ];
  }

  #choose(quality: number): void {
    this.#quality = quality;
    this.#choices.forEach((choice, index) => {
      // Exactly the matching choice is marked and the others are cleared; a quality of 0 matches
      // none.
      choice.setSelect(LOWEST + index === quality);
    });
  }

  #save(): void {
    const rarity = this.rarity.selectedIndex;
    if (!rarity) ViewMgr.gInst().showTips('请选择属性稀有度');
    else if (!this.#quality) ViewMgr.gInst().showTips('请选择词条品质');
    else {
      // The rarity is stored as the index of its controller, so open can put it back unchanged.
      // The order of its pages must therefore stay as it is, or stored targets change their
      // meaning.
      storeTarget(this.#id, this.typeCtrl.selectedIndex + 1, { quality: this.#quality, rarity });
      ViewMgr.close(UIConstEnum.yaoLingRefined);
      YaoLingCtrl.gInst().updateSetting();
    }
  }
}
