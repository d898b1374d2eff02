/*
 * Fills the pass whose steps are earned by gazing at the stars. Each drawing takes the order, the
 * count of gazes and the sorted steps from the store and hands them to the shared pass widget.
 * Opening draws once, and updates of the towers or of the pass draw again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

/**
 * Shown when the order is missing or its qs is 0, since || also passes over 0.
 */
const FIRST_PASS = 12_001;

/** Rewards for gazing at the stars, free and paid. */
@OrvaneViewReg(UIConstEnum.SixiangTa_ZhanLin, LayerType.tipsLayer)
export class SiXiangTaZhanLingView extends component<typeof SiXiangTa.SiXiangTaZhanLingView>(
  'SiXiangTa',
  'SiXiangTaZhanLingView',
) {
  static readonly uiRes = ['ZhanLing'];

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.sixiangtaInfo_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.sixiangta_ZhanLing_update, this.#draw, this);
  }

  #draw(): void {
    const vo = SiXiangTaVo.gInst();
    const { comOrder: order } = vo.getData();
    const count = vo.getGuanXingCount();
    showCountedPass(this.comp, {
      screen: UIConstEnum.SixiangTa_ZhanLin,
      id: order?.qs || FIRST_PASS,
      count,
      order,
      steps: vo.getZlCfgData().map(({ gxcs: need, reward1: free, reward2: paid }) => ({ need, free, paid })),
      // Claims without naming a step or a track.
      claim: () => SiXiangTaCtrl.gInst().CG31841(),
    });
    this.numLb.text = count;
  }
}
