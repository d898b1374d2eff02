import { EItemSource } from '@/core/enums/BagConst';
import { bsNameArr } from '@/core/enums/ComConst';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as pkg from './ZongZuTuTeng.pkg';
import { JadeDot, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/** A slot for jades of one kind. */
export class TuTengByGrid extends component<typeof pkg.TuTengByGrid, UIButton>(
  'ZongZuTuTeng',
  'TuTengByGrid',
  UIButton,
) {
  #explain = () => {};

  override onConstruct(): void {
    this.onClick(() => this.#explain());
  }

  setData(type: number, bsType: number, cfgId: number): void {
    const cfg = cfgId ? Config.zzttby_217[cfgId] : undefined;
    // An empty slot borrows the picture of the first jade in the list of its kind, to show what
    // fits.
    const [smallest] = ZongZuTuTengCtrl.gInst().getByCfgDataByType(bsType) ?? [];
    this.stateCtrl.selectedPage = cfg ? 'filled' : 'empty';
    // An empty slot has the frame of quality 1.
    CommonManager.setQualityGridUrl(this.frameImg, `pz${cfg?.colour ?? 1}`);
    CommonManager.setItemIconUrl(this.jadeImg, Config.daoju_201[(cfg ?? smallest)?.gem ?? 0]?.icon ?? '');
    // Set in both cases, so that a slot loses the grey once it is filled.
    this.jadeImg.greyed = !cfg;
    this.levelLb.text = cfg && `${cfg.level}级`;
    // An empty slot is labelled with the kind of jade instead of a jade's name.
    this.nameLb.text = cfg?.name ?? bsNameArr[bsType];
    this.redImg.visible = ZongZuTuTengCtrl.gInst().checkBsNot(bsType, cfgId, JadeDot.Any);
    // A filled slot opens the tooltip, and its source `equip` makes that offer a replacement. An
    // empty one has nothing to explain and goes straight to the chooser.
    this.#explain = () => {
      if (cfg) ViewMgr.open(UIConstEnum.zongzu_tuteng_baoyu_tip, { source: EItemSource.equip, type, cfg });
      else ViewMgr.open(UIConstEnum.zongzu_tuteng_baoyu_equip, { type, bsType });
    };
  }
}
