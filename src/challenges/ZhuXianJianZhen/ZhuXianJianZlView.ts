import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const store = () => ZhuXianJianZhenCtrl.gInst();

/** Rewards for the layers cleared in a season, free and paid. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_zl, LayerType.tipsLayer)
export class ZhuXianJianZlView extends component<typeof ZhuXianJianZhen.ZhuXianJianZlView>(
  'ZhuXianJianZhen',
  'ZhuXianJianZlView',
) {
  static readonly uiRes = ['ZhanLing'];

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuxian_zl, this.#draw, this);
  }

  #draw(): void {
    const { curZlId, order, totalFloor, rewardFloor } = store();
    const steps = Object.values(Config.zxzl_219);
    const claims = Handler.create(null, () => store().CS_31017(totalFloor));
    const all = steps.flatMap(({ reward, reward2 }) => CommonUtils.makeItemListArr([...reward, ...reward2]));
    this.comp.setData(
      UIConstEnum.zhuxianjian_zl,
      curZlId,
      CommonUtils.combinItemData(all),
      order.includes(curZlId),
      claims,
      store().getZhanlingEndtime(),
    );
    this.comp.itemList.show(steps.map(tierOf), (row, tier) => row.setData(tier, claims));
    const claimed = steps.filter(({ cs }) => rewardFloor >= cs).length;
    this.comp.itemList.scrollTo(Math.max(0, claimed - 1));
  }
}

function tierOf({ cs, reward, reward2 }: Row<'zxzl_219'>): PassTier {
  const { order, curZlId, totalFloor, rewardFloor, rewardPusFloor } = store();
  const isBought = order.includes(curZlId);
  return {
    free: CommonUtils.makeItemListArr(reward)[0],
    st_Free: claimState(rewardFloor >= cs, totalFloor >= cs),
    num: String(cs),
    awards: CommonUtils.makeItemListArr(reward2),
    st_awards: isBought ? claimState(rewardPusFloor >= cs, totalFloor >= cs) : ClaimState.Idle,
    isBuy: !isBought,
  };
}
