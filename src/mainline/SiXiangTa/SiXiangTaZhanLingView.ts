import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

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
    const { comOrder } = vo.getData();
    const isBought = comOrder?.buy === 1;
    const steps = vo.getZlCfgData();
    const claims = Handler.create(null, () => SiXiangTaCtrl.gInst().CG31841());
    const all = steps.flatMap(({ reward1, reward2 }) =>
      CommonUtils.makeItemListArr([...reward1, ...reward2]),
    );
    this.comp.setData(
      UIConstEnum.SixiangTa_ZhanLin,
      comOrder?.qs || FIRST_PASS,
      CommonUtils.combinItemData(all),
      isBought,
      claims,
      comOrder?.endTime,
    );
    const tiers = steps.map(tierOf);
    this.comp.itemList.show(tiers, (row, tier) => row.setData(tier, claims));
    const next = tiers.findIndex(({ st_Free }) => st_Free !== ClaimState.Taken);
    this.comp.itemList.scrollTo(Math.max(0, next), true);
    this.numLb.text = vo.getGuanXingCount();
  }
}

function tierOf({ gxcs, reward1, reward2 }: Row<'gxzl_262'>): PassTier {
  const vo = SiXiangTaVo.gInst();
  const { freeFloor, pubFloor, buy } = vo.getData().comOrder ?? {};
  const stateOf = (claimed?: number) => vo.getZLLingquState(claimed, vo.getGuanXingCount(), gxcs);
  return {
    free: CommonUtils.makeItemListArr(reward1)[0],
    st_Free: stateOf(freeFloor),
    num: String(gxcs),
    awards: CommonUtils.makeItemListArr(reward2),
    st_awards: stateOf(pubFloor),
    isBuy: buy !== 1,
  };
}
