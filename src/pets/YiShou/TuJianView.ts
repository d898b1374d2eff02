/*
 * Presents one kind of pet at its highest star and level and lets the player leaf through the
 * others of its camp. Opening settles the list and the page; refresh then redraws everything from
 * these two, and turning a page or a pictorial update leads back to it. Closing may hand over to
 * the first recharge window.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainManager } from '@/core/start/MainManager';
import { Handler } from '@/core/utils/Handler';
import { StringUtil } from '@/core/utils/StringUtil';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { gradeAt, pictureAt } from '@/ui/widgets/pets/petMarks';
import { listedKinds } from '../YiShouBag/pictorialRows';
import { showSkills } from './showSkills';
import type * as YiShou from './YiShou.pkg';
import { YiShouCtrl } from './YiShouCtrl';
import { YiShouVo } from './YiShouVo';

interface Opening {
  readonly vo: YiShouVo;
  /** Only its kinds are leafed through; 0 for all. */
  readonly camp: number;
}

/** A kind of pet at its best, and its neighbours in the pictorial. */
@OrvaneViewReg(UIConstEnum.yishou_tujian_info)
@OrvaneViewReg(UIConstEnum.yishou_tujian_info1, LayerType.tipsLayer)
export class TuJianView extends component<typeof YiShou.TuJianView>('YiShou', 'TuJianView') {
  /**
   * Entries are shared with whoever supplied them, so refresh works on a copy and leaves these as
   * they are.
   */
  #kinds: readonly YiShouVo[] = [];
  #page = 0;
  /** The kind that was heard last. */
  #heard = 0;

  override onConstruct(): void {
    this.leftBt.on(UIEvent.CLICK, () => this.#turn(-1));
    this.rightBt.on(UIEvent.CLICK, () => this.#turn(1));
  }

  open({ vo, camp }: Opening): void {
    CommonManager.setBg(this.bg1, 'comBg');
    this.#kinds = listedKinds(camp);
    this.#page = this.#kinds.findIndex(({ base_id }) => base_id === vo.base_id);
    // A kind that the list lacks gives -1 and is shown alone, with nothing to turn to on either
    // side.
    if (this.#page < 0) [this.#kinds, this.#page] = [[vo], 0];
    this.refresh();
  }

  refresh(): void {
    const pet = this.#kinds[this.#page]?.copy();
    if (!pet?.cfg) return;
    // The star goes first, because the level limit is read from the star's row afterwards.
    pet.star = pet.cfgMaxStar;
    pet.lev = pet.starCfg?.level_max ?? pet.lev;
    this.leftBt.enabled = this.#page > 0;
    this.rightBt.enabled = this.#page < this.#kinds.length - 1;
    this.#speak(pet.cfg);
    this.#showFigure(pet.cfg);
    this.#showValues(pet, pet.cfg);
    this.#showBond(pet.base_id);
    showSkills(this.skillList, pet);
    this.#showReward(pet.base_id, pet.cfg.pic);
  }

  close(): void {
    // Forgetting the kind lets its voice play again at the next opening.
    this.#heard = 0;
    const offer = findInstance('FirstRechargeCtrl');
    if (!offer?.openTujian) return;
    // Cleared before the window opens, so the offer follows one closing and not each later one.
    offer.openTujian = false;
    ViewMgr.open(UIConstEnum.first_charge);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.tujian_update, this.refresh, this);
  }

  #turn(by: number): void {
    // A step past either end finds no entry and is ignored: from page 0, -1 leaves the page at 0.
    if (!this.#kinds[this.#page + by]) return;
    this.#page += by;
    this.refresh();
  }

  #speak({ ID, voice }: Row<'yishou_209'>): void {
    // A refresh of the same page, as after a pictorial update, stays silent; only another kind
    // speaks.
    if (voice && this.#heard !== ID) MainManager.gInst().soundManager.playEffect(`hero/${voice}`);
    this.#heard = ID;
  }

  #showFigure({ bg, lihui, effect, model }: Row<'yishou_209'>): void {
    CommonManager.setHeroPicUrl(this.bg, bg);
    this.roleSpine.setLiHuiById({ id: lihui });
    this.effComp.visible = effect > 0;
    if (effect > 0) this.effComp.setEff({ id: effect });
    else this.effComp.removeModel();
    this.roleSpine1.setModel({ id: model });
  }

  #showValues(pet: YiShouVo, { name, zhenying, zhiye, qiangdu, dingwei }: Row<'yishou_209'>): void {
    this.nameLb.title = name;
    this.nameLb.setMarks({ url: pictureAt(`camp${zhenying}`) }, { url: gradeAt(qiangdu) });
    drawStars(this.starList, pet.star);
    this.levelLb.text = `${pet.lev}级`;
    this.posLb.text = dingwei;
    // The column is chosen by zhiye, so 2 reads attr2. The four labels take their values by
    // position in that list, and a missing one shows as 0.
    const values = pet.levCfg?.[`attr${zhiye}`] ?? [];
    [this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3].forEach((label, index) => {
      label.text = StringUtil.convertNumber(values[index]?.[1] ?? 0);
    });
    this.powerLb.text = StringUtil.convertNumber(pet.levCfg?.power ?? 0);
  }

  #showBond(kind: number): void {
    const bond = YiShouCtrl.gInst().getJiBanCfgById(kind);
    // Without a bond the group is hidden and the list is filled with no members, which clears
    // those of the page before.
    this.jbGroup.visible = Boolean(bond);
    const members = bond?.gouc[0] ?? [];
    this.jbList.show(members, (cell, member) => cell.setData(YiShouVo.create(member)));
    this.jbList.fit();
    this.jbLb.text = bond?.wenben;
  }

  #showReward(kind: number, jade: number): void {
    const store = YiShouCtrl.gInst();
    // The claim is bound to this page's kind. The grid also receives the reward state, where 0
    // stands for a kind that tujianData does not hold.
    const claim = Handler.create(store, () => store.CS_543(kind));
    const reward = CommonUtils.makeItemVo(AttrNameConst.xian_yu, 0, jade);
    this.rewardGrid.setData(reward, Number(store.tujianData.get(kind) ?? 0), false, claim);
  }
}
