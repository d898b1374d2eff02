/*
 * Draws one entry either as an artefact card or as a page of the pictorial, depending on its type.
 * setData stores the entry, draws what both kinds share and then the stars and marks of that kind.
 * A tap on the card reads the entry and the drawn marks to choose a request, a screen or a tip.
 * The requests change nothing here; the card shows the result when setData runs again.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';
import { Activation, type FabaoEntry, ListKind } from './FabaoEntry';

/** How far a card has come. */
enum Reached {
  /**
   * The values are used as the selected index of c2, so their order must match its pages.
   */
  Closed,
  Plain,
  Starred,
}

/** An artefact as a card, or its page of the pictorial. A tap does what can be done with it. */
export class FabaoItem extends component<typeof Fabao.FabaoItem>('Fabao', 'FabaoItem', UIButton) {
  #entry!: FabaoEntry;

  override onConstruct(): void {
    this.onClick(this.#act, this);
    this.searchBtn.on(UIEvent.CLICK, (event: UIEvent) => {
      // Keeps the tap from also reaching the card, whose own handler would act on the artefact.
      event.stop();
      ViewMgr.open(UIConstEnum.fabao_attr, this.#entry);
    });
    this.head.on(UIEvent.CLICK, (event: UIEvent) => {
      event.stop();
      const { cfg, star } = this.#entry;
      ViewMgr.open(UIConstEnum.fabao_skill_detail, { id: cfg.fbid, star });
    });
  }

  setData(entry: FabaoEntry): void {
    this.#entry = entry;
    const { cfg, jie, post, type } = entry;
    // The number of the ListKind is the page index, so reordering that enum would swap the two
    // looks.
    this.c1.selectedIndex = type;
    this.c3.selectedIndex = cfg.pinzhi;
    CommonManager.setFabaoIcon(this.tabIcon, `tab${cfg.pinzhi}`);
    this.nameLb.text = cfg.name;
    this.nameLb.color = ColorUtil.ofQuality(cfg.pinzhi);
    this.jieLb.text = jie ? `${jie}阶` : '';
    this.battleImg.visible = post > 0;
    this.#drawPortrait();
    this.#drawShards();
    if (type === ListKind.Pictorial) this.#drawPage();
    else this.#drawArtefact();
  }

  #drawPortrait(): void {
    const { fbzy, suofang, zypy } = this.#entry.cfg;
    const [posX, posY] = zypy;
    // suofang is a percentage: 80 gives a scale of 0.8.
    const scale = suofang / 100;
    // What stands already goes on moving.
    if (this.spineComp.spineComp.baseId !== fbzy)
      this.spineComp.setLiHui({ id: fbzy, scaleX: scale, scaleY: scale, posX, posY });
    this.spineComp.alpha = this.#entry.statue === Activation.Locked ? 0.5 : 1;
  }

  #drawShards(): void {
    this.bar.visible = this.#entry.statue === Activation.Locked;
    const [shards] = CommonUtils.makeItemListArr(this.#entry.cfg.cost);
    const needed = shards?.count ?? 0;
    this.bar.max = needed;
    // Capped at the need, so 70 shards held of 50 needed show as 50 of 50. Only the first item of
    // the cost is counted.
    this.bar.value = Math.min(needed, CommonUtils.getItemCount(Number(shards?.id)));
  }

  #drawArtefact(): void {
    const { cfg, star, statue } = this.#entry;
    this.head.setData(cfg.skill_icon, FabaoCtrl.gInst().getSkillLv(cfg.fbid));
    // A card has no mark for rising; only the pages of the pictorial use it.
    this.#drawMarks(statue === Activation.Ready, false, FabaoCtrl.gInst().getFabaoItemRed(cfg.fbid));
    this.#drawStars(statue === Activation.Active, star);
  }

  #drawPage(): void {
    const { cfg, statue, star, weaponManualInfo } = this.#entry;
    const level = weaponManualInfo?.manualLevel ?? 0;
    const canOpen = statue === Activation.Active && !weaponManualInfo;
    // A page can rise while its level is below the artefact's star: level 1 at star 3 can, level 3
    // cannot. An unregistered page can only be opened, so the two marks never show together.
    const canRise = weaponManualInfo !== undefined && level < star;
    this.#drawMarks(canOpen, canRise, FabaoCtrl.gInst().getTuJianItemRed(cfg.fbid));
    this.#drawStars(weaponManualInfo !== undefined, level);
  }

  #drawMarks(canOpen: boolean, canRise: boolean, isLit: boolean): void {
    this.activeImg.visible = canOpen;
    this.upImg.visible = canRise;
    this.redImg.visible = isLit;
  }

  #drawStars(isOpen: boolean, count: number): void {
    // Something open without stars gets the plain look, so a count of 0 is not the same as closed.
    if (isOpen) this.c2.selectedIndex = count ? Reached.Starred : Reached.Plain;
    else this.c2.selectedIndex = Reached.Closed;
    drawStars(this.list, count);
  }

  #act(): void {
    const { cfg, type, statue } = this.#entry;
    const store = FabaoCtrl.gInst();
    if (type === ListKind.Pictorial) {
      // The marks from the last drawing decide here, so changing when they show also changes what
      // a tap sends.
      if (this.activeImg.visible) store.CS_10303(cfg.fbid);
      else if (this.upImg.visible) store.CS_10305(cfg.fbid);
    } else if (statue === Activation.Ready) store.CS_10301(cfg.fbid);
    else if (statue === Activation.Active) this.#raise();
    else {
      const [shards] = CommonUtils.makeItemListArr(cfg.cost);
      // Shards are still missing, so the tap shows the item that is needed.
      if (shards) CommonUtils.showTips(shards);
    }
  }

  #raise(): void {
    // Set before opening, because the entry itself is handed to the screen and tells it which page
    // to start on.
    this.#entry.index = UIConstEnum.fabao_temper;
    ViewMgr.open(UIConstEnum.fabao_temper, this.#entry);
    ViewMgr.close(UIConstEnum.fabao);
  }
}
