/*
 * Shows abilities one tab at a time, with the units, level text and holders of the chosen card,
 * and opens the dialogs for a unit's stars, the skill and the choice of a pet. #list rebuilds
 * #entries from ShenTongCtrl for the open tab and the cards are drawn from that array, so the
 * selected index leads back to an entry through #chosen. The details are drawn from #chosen, which
 * means #entries and selectedIndex must be set before #showChosen runs. A new binding redraws the
 * holders, a bag change the cards, units and dots, while a unit update lists the tab afresh from
 * its first card.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import { rankFigure } from '@/player/JinHua/rankFigure';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Holders } from './abilities';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';
import type { ShenTongEntry } from './ShenTongEntry';
import type { ShenTongPao } from './ShenTongPao';
import { NOBODY } from './ShenTongRole';

const TABS = [10_830_003, 10_830_002, 10_830_001];
const RULES = 3801;

/** The divine abilities: their units, their skills, and the pets that hold them. */
@OrvaneViewReg(UIConstEnum.shenTong)
export class ShenTongView extends component<typeof ShenTong.ShenTongView>('ShenTong', 'ShenTongView') {
  #entries: readonly ShenTongEntry[] = [];

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'shentongBg');
    this.baseBg.setData(TABS);
    this.baseBg.tabList.on(UIEvent.CLICK_ITEM, this.#list, this);
    this.cardList.on(UIEvent.CLICK_ITEM, this.#showChosen, this);
    this.unitList.on(UIEvent.CLICK_ITEM, this.#openUnit, this);
    this.skillBtn.onClick(() => ViewMgr.open(UIConstEnum.shenTong_skill_detail, this.#chosen?.cfg.ID));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.drawBtn.onClick(() => ViewMgr.open(UIConstEnum.shenYanxi));
    this.role1.onClick(() => this.#openPets(1));
    this.role2.onClick(() => this.#openPets(2));
  }

  open(): void {
    this.baseBg.tabList.selectedIndex = 0;
    this.#list();
  }

  /** The chosen ability may have moved. */
  refresh(): void {
    // This must be read before #list, which replaces #entries and selects card 0. The row is then
    // found again by identity: an ability that slid from place 0 to place 3 gets index 3, and one
    // that is gone gives -1, which Math.max turns into 0.
    const shown = this.#chosen?.cfg;
    this.#list();
    this.cardList.selectedIndex = Math.max(
      0,
      this.#entries.findIndex(({ cfg }) => cfg === shown),
    );
    this.#showChosen();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.shen_yanxi_zujian_update, this.#list, this);
    GameWorld.control.register(on, MsgType.shen_yanxi_bind_update, this.#showHolders, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#followBag, this);
    ReddotMgr.registerEvent(on, ReddotEnum.shentong_yanxi, this.drawBtn.redImg);
  }

  get #chosen(): ShenTongEntry | undefined {
    return this.#entries[this.cardList.selectedIndex];
  }

  /** Those that can rise come first. */
  #list(): void {
    const ofType = abilitiesOf(this.baseBg.tabList.selectedIndex);
    // The Set iterates in insertion order, so both halves keep the order of the store. If B and D
    // out of A, B, C, D can rise, the cards read B, D, A, C.
    const red = new Set(ofType.filter(canRise));
    this.#entries = [...red, ...ofType.filter((entry) => !red.has(entry))];
    this.#showCards();
    this.cardList.scroll.toStart();
    this.cardList.selectedIndex = 0;
    this.#showChosen();
  }

  /** The cards keep their places while one looks. */
  #followBag(): void {
    this.#showCards();
    this.#showUnits();
    this.#showDots();
  }

  #showCards(): void {
    this.cardList.show(this.#entries, (card, entry) => card.setData(entry, canRise(entry)));
  }

  #showUnits(): void {
    // #followBag comes here without checking for a chosen entry, and the defaults then give an
    // empty list.
    const { ID = 0, group = [] } = this.#chosen?.cfg ?? {};
    this.unitList.show(group, (badge, unit) => {
      badge.setData(unit, ShenTongCtrl.gInst().getZujianStar(ID, unit));
    });
  }

  #showChosen(): void {
    const entry = this.#chosen;
    if (!entry) return;
    const { cfg, star } = entry;
    this.#showUnits();
    // The number doubles as a page index, so the pages all, one and two of the layout must stay in
    // the order of Holders.
    this.c1.selectedIndex = holdersOf(cfg);
    this.nameLb.text = cfg.name;
    const levels = DBRecord.fetchKvs('stjn_265', { st: cfg.ID });
    // Levels count from 1, the array from 0. Stars 0 and 1 both give levels[0], so an ability
    // without a star shows its first level; 3 stars give levels[2]. The rows must come in order of
    // level.
    this.contentLb.text = levels[Math.max(1, star) - 1]?.tips;
    this.skillBtn.setData(cfg.skill_icon, star);
    this.#showHolders();
    this.#showDots();
  }

  #showHolders(): void {
    const entry = this.#chosen;
    if (!entry) return;
    const { cfg, star, generalIds } = entry;
    this.prizeGro.visible = !star;
    this.prize.showPrize(cfg);
    // An ability for all has no pet to show, so the player's own figure appears once it has a
    // star. role2 is filled in any case, as the layout hides it unless c1 stands on two.
    if (holdersOf(cfg) === Holders.All) this.role1.setData(star ? rankFigure() : NOBODY);
    else this.role1.setData(modelOf(generalIds[0]));
    this.role2.setData(modelOf(generalIds[1]));
  }

  #showDots(): void {
    TABS.forEach((_, index) => {
      const tab = this.baseBg.tabList.rowAt(index);
      if (tab) tab.redImg.visible = abilitiesOf(index).some(canRise);
    });
  }

  #openUnit(badge: ShenTongPao): void {
    const { cfg } = this.#chosen ?? {};
    // The badges were filled from group in order, so the place of a badge is also the place of its
    // unit's id.
    const zujianId = cfg?.group[this.unitList.indexOf(badge)];
    if (cfg && zujianId) ViewMgr.open(UIConstEnum.shenTong_star, { shengtongId: cfg.ID, zujianId });
  }

  #openPets(type: number): void {
    const { cfg } = this.#chosen ?? {};
    if (!cfg || holdersOf(cfg) === Holders.All) return;
    if (type === 1 && !ShenTongCtrl.gInst().isActive(cfg.ID)) ViewMgr.gInst().showTips('神通未激活');
    else ViewMgr.open(UIConstEnum.shenTong_skill_select_yishou, { shenTongId: cfg.ID, type });
  }
}

const holdersOf = ({ num }: Row<'st_265'>) => (num > Holders.Two ? Holders.All : num);

const canRise = ({ cfg }: ShenTongEntry) => ShenTongCtrl.gInst().chaeckCardRed(cfg.ID);

/** The tabs begin with the last type. */
function abilitiesOf(tab: number): ShenTongEntry[] {
  const all = Object.values(ShenTongCtrl.gInst().shenTongInfo ?? {});
  // Of three tabs, tab 0 takes type 3, tab 1 type 2 and tab 2 type 1. Another entry in TABS would
  // shift the type of every tab.
  return all.filter(({ cfg }) => cfg.type === TABS.length - tab);
}

function modelOf(pet: number | undefined): number {
  // An empty place asks for pet 0; whenever no pet is found, the model is 0.
  const kind = YiShouCtrl.gInst().yiShouData.get(pet ?? 0)?.base_id;
  return kind ? YiShouSkinCtrl.gInst().getModelId(kind) : 0;
}
