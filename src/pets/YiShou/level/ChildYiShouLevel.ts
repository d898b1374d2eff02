/*
 * Draws the level page of one pet and turns its buttons into requests or windows. `open` stores
 * the pet first, since every drawing method and click handler reads it from `#pet`; messages then
 * redraw just the part they concern. `levelOffer` decides what the main button shows and does,
 * once for drawing and again for the click. Chaos pets get the link part in place of that button.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ResonnaceVo } from '../../GongMing/ResonnaceVo';
import { YiShouSkinCtrl } from '../../YiShouSkin/YiShouSkinCtrl';
import { showSkills } from '../showSkills';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import { levelOffer } from './levelOffer';

const LEVEL_UP = 141;
const LEVEL_OF_REBIRTH = 10;

/** A pet's level, what it can do, and what the next level costs. */
export class ChildYiShouLevel extends component<typeof YiShou.ChildYiShouLevel>(
  'YiShou',
  'ChildYiShouLevel',
) {
  /**
   * Set by `open`, which has to come before any message or click. The handlers of `onConstruct`
   * read it when they run, so they are attached once and still act on the pet shown last.
   */
  #pet!: YiShouVo;

  override onConstruct(): void {
    const { yishou_attr_look, yishou_jinhua, yishou_skin, yishou_jiban } = UIConstEnum;
    this.upBt.onClick(this.#rise, this);
    // `lockBt` is the button seen while the pet is locked, so its click sends 0 to release it;
    // `unlockBt` is seen on an unlocked pet and sends 1.
    this.lockBt.onClick(() => YiShouCtrl.gInst().CG521(this.#pet.id, 0));
    this.unlockBt.onClick(() => YiShouCtrl.gInst().CG521(this.#pet.id, 1));
    this.csBt.onClick(this.#askForRebirth, this);
    this.attrBt.onClick(() => ViewMgr.open(yishou_attr_look, this.#pet));
    this.btn_jinhua.onClick(() => ViewMgr.open(yishou_jinhua, this.#pet));
    this.skinBtn.onClick(() => ViewMgr.open(yishou_skin, this.#pet));
    this.jbGroup.onClick(() => ViewMgr.open(yishou_jiban, [this.#pet]));
  }

  open(pet: YiShouVo): void {
    this.#pet = pet;
    // The index follows the order of the pages in the layout: 0 is 'plain', 1 is 'chaos'.
    this.tabCtrl.selectedIndex = Number(pet.isHunDun());
    this.#drawValues();
    this.#drawDoors();
    this.#drawSkin();
    this.#drawLock();
    showSkills(this.skillList, pet);
    this.jbGroup.setData(pet.base_id);
    this.link.setData(pet);
    this.#drawOffer();
  }

  close(): void {
    GuideCtrl.gInst().updateGuide();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yishou_lock_update, this.#drawLock, this);
    GameWorld.control.register(on, MsgType.yishou_skin_update, this.#drawSkin, this);
    GameWorld.control.register(on, MsgType.yishou_show_levelEff, this.#celebrate, this);
    // A guide message does the same as a click on the button, with the same checks.
    GameWorld.control.register(on, MsgType.guide, this.#rise, this);
    this.link.registerEvent(on);
  }

  #drawValues(): void {
    const { attrMap, power, lev, stage, cfg } = this.#pet;
    const { hp_max, att, phy_def, spell_def } = AttrNameConst;
    // An attribute that the map lacks is shown as 0.
    const short = (attribute: number) => StringUtil.convertNumber(attrMap[attribute] ?? 0, 1);
    this.attrLb0.text = short(hp_max);
    this.attrLb1.text = short(att);
    this.attrLb2.text = short(phy_def);
    this.attrLb3.text = short(spell_def);
    this.powerLb.text = StringUtil.convertNumber(power);
    this.levelLb.text = `${lev}级`;
    this.jieImg.title = `${CommonUtils.SectionToChinese(stage) || '零'}阶`;
    this.posLb.text = cfg?.dingwei;
  }

  /** Not every pet can do everything. */
  #drawDoors(): void {
    const pet = this.#pet;
    this.csBt.visible = ResonnaceVo.gInst().isGongMingYishoubyId(pet.id);
    // The button shows only if some row of the table starts from this kind of pet.
    this.btn_jinhua.visible = Object.values(Config.ysjh_209).some(({ old_hero }) => old_hero === pet.base_id);
    this.btn_jinhua.checkNotice = pet.checkJinhuabtnRed();
    this.skinBtn.visible = YiShouSkinCtrl.gInst().skinsOf(pet.base_id).length > 0;
  }

  #drawSkin(): void {
    this.skinBtn.checkNotice = this.#pet.checkSkin();
    this.roleSpine.setModel({ id: YiShouSkinCtrl.gInst().getModelId(this.#pet.base_id) });
  }

  /**
   * Both buttons lie on the same spot, so exactly one of them may be visible.
   */
  #drawLock(): void {
    const isLocked = this.#pet.lock_status > 0;
    this.lockBt.visible = isLocked;
    this.unlockBt.visible = !isLocked;
  }

  /**
   * Has three outcomes: an offer shows the button and its costs, a plain pet without an offer
   * shows `maxLb`, and a chaos pet shows neither.
   */
  #drawOffer(): void {
    const isChaos = this.#pet.isHunDun();
    const offer = isChaos ? null : levelOffer(this.#pet);
    for (const part of [this.upBt, this.costLb0, this.costLb1]) part.visible = offer !== null;
    this.maxLb.visible = !offer && !isChaos;
    if (!offer) return;
    const [first, second] = CommonUtils.makeItemListArr(offer.cost);
    if (first) this.costLb0.setData(first);
    if (second) this.costLb1.setData(second);
    this.upBt.checkNotice = offer.isReady;
    // A step has a count of 0, so it is tested before the count. With 3 levels at once the title
    // reads '升3级', with 1 it is '升 级'.
    if (offer.isStep) this.upBt.title = '升 阶';
    else this.upBt.title = offer.count > 1 ? `升${offer.count}级` : '升 级';
  }

  #rise(): void {
    const pet = this.#pet;
    // Worked out anew, because the player's goods and other pets may have changed since the button
    // was drawn.
    const offer = levelOffer(pet);
    if (!offer || pet.isHunDun()) return;
    // The order matters: `isReady` already covers the limit of the star, the wait for others and
    // the price. The branches after it look for the reason that failed, and the last one is
    // reached only when the price can't be paid.
    if (offer.isReady && offer.isStep) ViewMgr.open(UIConstEnum.yishou_upjie, pet);
    else if (offer.isReady) YiShouCtrl.gInst().CG503(pet.id);
    else if (offer.isHeld) showLimit(pet.lev);
    else if (pet.lev >= (pet.starCfg?.level_max ?? 0)) ViewMgr.gInst().showTips('提升异兽星级可继续升级');
    else CommonUtils.canPay(offer.cost, true);
  }

  /**
   * Two conditions, the player's level first: without role info it counts as 0 and the tip about
   * level 10 appears. A pet at level 1 is turned away too.
   */
  #askForRebirth(): void {
    const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
    if (level < LEVEL_OF_REBIRTH) ViewMgr.gInst().showTips('10级解锁重生功能');
    else if (this.#pet.lev <= 1) ViewMgr.gInst().showTips('异兽1级不能重生');
    else ViewMgr.open(UIConstEnum.yishou_chongsheng, this.#pet);
  }

  /** On a slow line the player may look at another pet by then. */
  #celebrate(id: number): void {
    // The message carries the id of the pet that rose, and the effect plays only if that pet is
    // still on the page.
    if (id === this.#pet.id) this.spineComp.setUIEff(LEVEL_UP, false);
  }
}

function showLimit(level: number): void {
  const limit = Config.ysdjxz_209[level];
  if (limit) ViewMgr.gInst().showTips(`需要升级其他5个异兽达到${limit.other_level}级才能继续升级`);
}
