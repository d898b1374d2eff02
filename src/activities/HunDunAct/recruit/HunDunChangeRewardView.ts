import { during } from '@/activities/container/during';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import type { HunDunActGrid } from './HunDunActGrid';
import { petOf } from './petOf';

const { hundun_zhaohuan_change } = UIConstEnum;

interface Opening {
  readonly activity: CustomActVo;
  /** The pool. */
  readonly jc: number;
}

/** Chooses the grand prize that the draws lead to. */
@OrvaneViewReg(hundun_zhaohuan_change, LayerType.tipsLayer)
@during(UIConstEnum.hundun_zhaohuan)
export class HunDunChangeRewardView extends component<typeof HunDunAct.HunDunChangeRewardView>(
  'HunDunAct',
  'HunDunChangeRewardView',
) {
  #period = 0;
  /** 0 until the player touches one. */
  #picked = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'hundun_change');
    this.list.on(UIEvent.CLICK_ITEM, ({ row }: HunDunActGrid) => {
      this.#picked = row.ID;
      this.#showPet(row.ID);
    });
    this.okBt.onClick(this.#confirm, this);
    this.escBt.onClick(() => ViewMgr.close(hundun_zhaohuan_change));
  }

  open({ activity, jc }: Opening): void {
    const { selectId = 0 } = HunDunActCtrl.gInst().data23550 ?? {};
    const prizes = HunDunActCtrl.gInst().getDjCfgData(jc);
    this.#period = activity.qishu;
    this.#picked = 0;
    this.list.show(prizes, (cell, row) => cell.setData(row));
    this.list.selectedIndex = prizes.findIndex(({ ID }) => ID === selectId);
    this.#showPet(selectId);
  }

  /** The player's pick stays. */
  refresh(): void {}

  close(): void {
    this.spineComp.clearData();
  }

  #showPet(prize: number): void {
    const pet = petOf(prize);
    if (!pet) return;
    this.spineComp.setData({ id: pet, isShowEff: false });
    this.nameLb.title = rowIn(Config.yishou_209, pet).name;
  }

  #confirm(): void {
    if (this.#picked) HunDunActCtrl.gInst().CS_23503(this.#period, this.#picked);
    ViewMgr.close(hundun_zhaohuan_change);
  }
}
