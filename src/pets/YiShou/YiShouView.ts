/*
 * Shows one of the player's pets with pages for levels, stars and spirits, and leafs through the
 * pets of a camp. Opening builds the list and starts on the level page; the shown pet is then the
 * list entry at the current page number. Update events run through a redraw that looks the pets up
 * again by id, finds the shown one's new position and hands it to the open page. Drawing the pet
 * also refreshes arrows, tabs, figure and voice, so the list and position must be set first.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainManager } from '@/core/start/MainManager';
import { findClass } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TabController } from '@/ui/framework/tabs/TabController';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { gradeAt, pictureAt } from '@/ui/widgets/pets/petMarks';
import { YiShouSkinCtrl } from '../YiShouSkin/YiShouSkinCtrl';
import { ChildYiShouLevel } from './level/ChildYiShouLevel';
import { petsOfCamp } from './petsOfCamp';
import { hasSpiritPage } from './spiritSlots';
import { ChildYiShouStar } from './stars/ChildYiShouStar';
import type * as YiShou from './YiShou.pkg';
import { YiShouCtrl } from './YiShouCtrl';
import type { YiShouVo } from './YiShouVo';

/**
 * The values are positions in the tab and panel arrays of onConstruct, so all three must keep the
 * same order.
 */
enum Tab {
  Spirits,
  Star,
  Level,
}

const GLORY = 204;

interface Opening {
  readonly vo: YiShouVo;
  /** Only its pets are leafed through; 0 for all. */
  readonly camp: number;
}

/** One of the player's pets, to be raised in many ways. */
@OrvaneViewReg(UIConstEnum.yishou_level)
export class YiShouView extends component<typeof YiShou.YiShouView>('YiShou', 'YiShouView') {
  readonly pages = new TabController();
  #pets: readonly YiShouVo[] = [];
  #page = 0;
  /** The kind that was heard last. */
  #heard = 0;
  /**
   * Null if no class is registered under this name; the spirit tab then stays hidden.
   */
  readonly #spirits = findClass('ChildYsYuanShen') ?? null;

  override onConstruct(): void {
    const { levelTab, starTab, spiritTab } = this.tabList;
    spiritTab.setData(UIConstEnum.bag_miji);
    levelTab.setData(UIConstEnum.yishou_level);
    this.pages.initView(this, this.tabCtrl, [spiritTab, starTab, levelTab]);
    this.pages.setPanelClassMap([this.#spirits, ChildYiShouStar, ChildYiShouLevel]);
    // Hands the tab the pet shown at the moment of the change, as the arrows may have moved on
    // since the last one.
    this.pages.tabChange = (_, tab) => {
      tab.data = this.pet;
      return true;
    };
    this.pages.registerEvent(true);
    this.leftBt.onClick(() => this.#turn(-1));
    this.rightBt.onClick(() => this.#turn(1));
  }

  open({ vo, camp }: Opening): void {
    CommonManager.setBg(this.bg1, 'comBg');
    this.#list(vo, camp);
  }

  refresh(): void {
    // A pet that is no longer owned has nothing to show, so the screen closes instead of drawing.
    if (this.pet && YiShouCtrl.gInst().getVo(this.pet.id)) this.#draw();
    else ViewMgr.close(UIConstEnum.yishou_level);
  }

  close(): void {
    // Forgetting the kind lets the same pet speak again at the next opening.
    this.#heard = 0;
    this.pages.onHide();
    this.roleSpine.clearData();
    this.txComp.clearSpineEff();
    MainManager.gInst().soundManager.stopEffect();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.yishou_update, MsgType.yuanshen_update, MsgType.update_role_attribute])
      GameWorld.control.register(on, event, this.#draw, this);
    GameWorld.control.register(on, MsgType.yishou_skin_update, this.#drawFigure, this);
    GameWorld.control.register(on, MsgType.dashenzhenrong_update, this.#drawVotes, this);
    GameWorld.control.register(on, MsgType.yishoujinhua_update, this.#showEvolved, this);
  }

  get pet(): YiShouVo | undefined {
    return this.#pets[this.#page];
  }

  /** Always begins with the level. */
  #list(pet: YiShouVo, camp: number): void {
    this.#pets = petsOfCamp(camp);
    // The position is -1 if the pet isn't in this camp; no pet is shown then, and #drawPet stops
    // early.
    this.#page = this.#pets.findIndex(({ id }) => id === pet.id);
    this.#drawPet();
    this.pages.forceUpdate(Tab.Level);
  }

  #showEvolved(id: number): void {
    const pet = YiShouCtrl.gInst().getVo(id);
    if (!pet) return;
    // Lists the pets of all camps, so the evolved pet is found whatever camp the screen was opened
    // with.
    this.#list(pet, 0);
    this.txComp.setUIEff(GLORY);
  }

  #turn(by: number): void {
    // Past either end there is no entry, so nothing happens: from position 0, -1 finds none.
    if (!this.#pets[this.#page + by]) return;
    this.#page += by;
    this.txComp.clearSpineEff();
    this.#draw();
  }

  /** Pets that were given for the shown one are gone, and one that has evolved is another. */
  #draw(): void {
    // Read before the list changes, because the getter depends on both the list and the position.
    const shown = this.pet;
    // An empty array makes flatMap drop a pet that is gone. The shown one is kept even then, so
    // that the screen doesn't jump to another pet; closing is left to refresh.
    const now = (pet: YiShouVo) => YiShouCtrl.gInst().getVo(pet.id) ?? (pet === shown ? pet : []);
    this.#pets = this.#pets.flatMap(now);
    // Earlier pets may have gone: if one before position 3 was given away, the shown pet now
    // stands at 2.
    this.#page = shown ? this.#pets.findIndex(({ id }) => id === shown.id) : 0;
    this.#drawPet();
    this.pages.curPanel?.open?.(this.pet);
  }

  #drawPet(): void {
    const pet = this.pet;
    if (!pet?.cfg) return;
    const { name, zhenying, qiangdu } = pet.cfg;
    this.leftBt.enabled = this.#page > 0;
    this.rightBt.enabled = this.#page < this.#pets.length - 1;
    this.nameLb.title = name;
    this.nameLb.setMarks({ url: pictureAt(`camp${zhenying}`) }, { url: gradeAt(qiangdu) });
    drawStars(this.starList, pet.star);
    this.#drawVotes();
    this.#drawTabs(pet);
    this.#drawFigure();
    this.#speak(pet);
  }

  #drawVotes(): void {
    if (this.pet) this.com_heat.setData(this.pet.base_id);
  }

  #drawTabs(pet: YiShouVo): void {
    const { levelTab, starTab, spiritTab } = this.tabList;
    const isChaos = pet.isHunDun();
    // A chaos pet gets its level from its partner, so its level tab has no dot.
    levelTab.checkNotice = !isChaos && (pet.checkLv() || pet.checkJinhuabtnRed());
    starTab.checkNotice = pet.checkQianNeng() || (isChaos ? pet.checkHunDun() : pet.checkStar());
    if (isChaos) starTab.title = '混元';
    else starTab.setData(UIConstEnum.yishou_star);
    spiritTab.visible = this.#spirits !== null && hasSpiritPage(pet);
    spiritTab.checkNotice = spiritTab.visible && (pet.checkMiJi() || pet.checkBookMj());
    // The open page would otherwise stay without a visible tab when the arrows reach a pet that
    // has no spirits.
    if (!spiritTab.visible && this.tabCtrl.selectedIndex === Tab.Spirits)
      this.pages.selectedIndex = Tab.Level;
    const shown = [levelTab, starTab, spiritTab].filter(({ visible }) => visible);
    // The visible tabs share the full width: a third each for three, half each for two.
    for (const tab of shown) tab.width = this.tabList.width / shown.length;
  }

  #drawFigure(): void {
    const pet = this.pet;
    if (!pet?.cfg) return;
    this.roleSpine.setData({ id: pet.base_id, isSkin: true });
    const skin = YiShouSkinCtrl.gInst().getWearSkinId(pet.base_id);
    // The worn skin's background comes first; the kind's own is used if the skin has no row or no
    // background.
    CommonManager.setHeroPicUrl(this.bg, Config.yspf_209[skin]?.bg ?? pet.cfg.bg);
  }

  #speak({ cfg, base_id }: YiShouVo): void {
    // Redraws of the same kind stay silent. Only the last kind is remembered, so going from one
    // kind to another and back speaks again.
    if (cfg?.voice && this.#heard !== base_id)
      MainManager.gInst().soundManager.playEffect(`hero/${cfg.voice}`);
    this.#heard = base_id;
  }
}
