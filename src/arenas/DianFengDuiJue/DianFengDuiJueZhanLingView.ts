import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

const FIRST_PASS = 9001;

/** Rewards for the season's challenges, free and paid. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_ZhanLing, LayerType.tipsLayer)
export class DianFengDuiJueZhanLingView extends component<typeof DianFengDuiJue.DianFengDuiJueZhanLingView>(
  'DianFengDuiJue',
  'DianFengDuiJueZhanLingView',
) {
  static readonly uiRes = ['ZhanLing'];

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.DianFengDuiJue_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.DianFengDuiJue_ZhanlingUpdate, this.#draw, this);
  }

  #draw(): void {
    const vo = DianFengDuiJueVo.gInst();
    const { topOderData } = vo.getInfo();
    const steps = vo.getZlCfgData();
    const claims = Handler.create(null, () => DianFengDuiJueCtrl.gInst().CG31773());
    const all = steps.flatMap(({ reward, reward2 }) => CommonUtils.makeItemListArr([...reward, ...reward2]));
    this.comp.setData(
      UIConstEnum.DianFengDuiJue_ZhanLing,
      topOderData?.qs || FIRST_PASS,
      CommonUtils.combinItemData(all),
      topOderData?.buy === 1,
      claims,
      topOderData?.endTime,
    );
    const tiers = steps.map(tierOf);
    this.comp.itemList.show(tiers, (row, tier) => row.setData(tier, claims));
    const next = tiers.findIndex(({ st_Free }) => st_Free !== ClaimState.Taken);
    this.comp.itemList.scrollTo(Math.max(0, next), true);
    this.txt_count.text = vo.getTiaoZhanCount();
  }
}

function tierOf({ tzcs, reward, reward2 }: Row<'dfzl_257'>): PassTier {
  const vo = DianFengDuiJueVo.gInst();
  const { freeFloor, pubFloor, buy } = vo.getInfo().topOderData ?? {};
  const stateOf = (floor?: number) => vo.getZLLingquState(floor, vo.getTiaoZhanCount(), tzcs);
  return {
    free: CommonUtils.makeItemListArr(reward)[0],
    st_Free: stateOf(freeFloor),
    num: String(tzcs),
    awards: CommonUtils.makeItemListArr(reward2),
    st_awards: stateOf(pubFloor),
    isBuy: buy !== 1,
  };
}
