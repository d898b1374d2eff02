/*
 * Shows one law form as a button whose tap depends on the state it was last given. setData keeps
 * the entry, and the tap and the details button read it later, so it must have run before either
 * is used. Requests go through the controller, and nothing here changes the entry itself.
 */
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { type FaxiangEntry, FormState } from './FaxiangEntry';
import { isWaiting } from './FaxiangView';

/** A law form: its shards, or how far it has come. */
export class FaxiangItem extends component<typeof Faxiang.FaxiangItem, UIButton>(
  'Faxiang',
  'FaxiangItem',
  UIButton,
) {
  #entry!: FaxiangEntry;

  override onConstruct(): void {
    this.onClick(this.#tap, this);
    this.detailBtn.onClick((event) => {
      // The event ends here, so that pressing the inner button does not also count as a tap on the
      // item.
      event.stop();
      FaxiangCtrl.gInst().CS_10423(this.#entry.cfg.id);
    });
  }

  setData(entry: FaxiangEntry): void {
    this.#entry = entry;
    const { cfg, statue, star, lv } = entry;
    // The state doubles as the page index, so the order of FormState must match the pages of c1.
    this.c1.selectedIndex = statue;
    CommonManager.setFaXiangIcon(this.bg, cfg.id);
    this.nameLb.text = cfg.name;
    this.bar.max = cfg.sl;
    this.bar.value = CommonUtils.getItemCount(cfg.item);
    drawStars(this.starList, star);
    // An active form can still be without a star, and only then is the grey picture shown.
    this.grayImg.visible = statue === FormState.Active && !star;
    this.lvlb.text = `Lv.${lv}`;
    this.redImg.visible = isWaiting(entry);
  }

  #tap(): void {
    const { cfg, statue } = this.#entry;
    // A locked form shows its shard and a ready one asks to be activated; only an active one has a
    // page of its own to open.
    if (statue === FormState.Locked) CommonUtils.showTips(ItemVo.create(cfg.item, 1));
    else if (statue === FormState.Ready) FaxiangCtrl.gInst().CS_10401(cfg.id);
    else {
      ViewMgr.open(UIConstEnum.faxiang_up, cfg.id);
      ViewMgr.close(UIConstEnum.faxiang);
    }
  }
}
