/*
 * Fills up to three stands with pets for one job and sends them out. Opening a job clears the
 * choice, draws what the job asks for and lists the pets at home; taps and the automatic choice
 * then change yishouId and the stands together. Cells and grey marks are derived from yishouId, so
 * they are drawn again after such a change. Sending checks the choice, passes the ids to YouliCtrl
 * and closes the dialog.
 */
import type { BuZhenGridCom } from '@/battle/BuZhen/BuZhenGridCom';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { petsBelow, showCamps } from '@/pets/FuSangShu/camps';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { choosePets } from './choosePets';
import { TourConst } from './TourConst';
import type { TourStruct } from './Youli.messages';
import type * as Youli from './Youli.pkg';
import { NO_PETS, YouliCtrl } from './YouliCtrl';

/**
 * Equals the number of stands: with a higher limit #toggle would push a fourth id that no stand
 * shows.
 */
const MOST_PETS = 3;
const [SHORT, ENOUGH] = [ColorUtil.RED1, '#DBE4DD'];

/** Chooses pets for a job of the board. */
@OrvaneViewReg(UIConstEnum.youli_detail, LayerType.tipsLayer)
export class YouliDetailView extends component<typeof Youli.YouliDetailView>('Youli', 'YouliDetailView') {
  pData: TourStruct | undefined;
  cfg: Row<'yljc_221'> | undefined;
  listData: YiShouVo[] = [];
  /** The chosen pets, in the order chosen. */
  yishouId: number[] = [];
  campSelectListData: readonly number[] = [];

  override onConstruct(): void {
    this.campList.on(UIEvent.CLICK_ITEM, this.#listPets, this);
    this.list.on(UIEvent.CLICK_ITEM, this.#toggle, this);
    this.yijianBtn.onClick(this.#chooseAll, this);
    this.challengeBtn.onClick(this.#sendOut, this);
  }

  open(job: TourStruct): void {
    this.pData = job;
    this.cfg = Config.yljc_221[job.id];
    // Cleared before the row is checked, so pets picked for an earlier job don't stay when there
    // is no row.
    this.#choose([]);
    if (!this.cfg) {
      console.log('没有找到配置', job.id);
      return;
    }
    // #showJob sets the needed camps and draws the icons that #updateGrey marks, so it must run
    // before it; #listPets reads campList and therefore follows showCamps.
    this.#showJob(job, this.cfg);
    showCamps(this.campList);
    this.#listPets();
    this.#updateGrey();
  }

  /** Pets that are still at home stay chosen. */
  refresh(): void {
    // #remove assigns a filtered copy to yishouId, so this loop goes on over the old array and
    // skips no pet.
    for (const id of this.yishouId) if (YouliCtrl.gInst().isAway(id)) this.#remove(id);
    this.#listPets();
    this.#updateGrey();
  }

  close(): void {
    for (const stand of this.#stands) stand.setData(0);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.youli_detail, this.#onSentBack, this);
    GameWorld.control.register(on, MsgType.youli, this.#followBoard, this);
  }

  /** The chosen pets would leave for the job that has taken the place of this one. */
  #followBoard(): void {
    // The key tells the two jobs apart; the index, which is what #sendOut passes on, can be the
    // same for both.
    const isOffered = YouliCtrl.gInst().infoList.some(({ key }) => key === this.pData?.key);
    if (!isOffered) ViewMgr.close(UIConstEnum.youli_detail);
  }

  /**
   * A roleid of 0 marks a free stand. Stands and yishouId can differ in order: with 7 and 8
   * chosen, taking out 7 and adding 9 puts 9 on the first stand, while yishouId becomes [8, 9].
   */
  get #stands() {
    return [this.addGrid1, this.addGrid2, this.addGrid3];
  }

  get #chosen(): YiShouVo[] {
    return this.yishouId.flatMap((id) => YiShouCtrl.gInst().getVo(id) ?? []);
  }

  #showJob({ zyList, reward }: TourStruct, { name, ylsc, xj }: Row<'yljc_221'>): void {
    this.baseBg.title = name;
    this.timeLB.text = `${ylsc}分钟`;
    this.starLb.text = xj;
    this.campSelectListData = zyList;
    this.campSelectList.show(zyList, (icon, camp) => {
      icon.icon = CommonManager.getCommonUrl(`camp${camp}`) ?? '';
    });
    this.itemGrid.setData(reward && CommonUtils.makeItemVo(reward.type, reward.configId, reward.num));
    this.numLb.text = pointsOfJob();
    this.numLb.color = YouliCtrl.gInst().tourNum < pointsOfJob() ? SHORT : ENOUGH;
  }

  /** Those in the formation first, then the strongest. */
  #listPets(): void {
    const atHome = petsBelow(this.campList).filter(({ id }) => !YouliCtrl.gInst().isAway(id));
    // A pet with pos 2 and power 10 comes before one with pos 0 and power 900; equal power falls
    // back to the lower base_id, which keeps the order steady between redraws.
    this.listData = atHome.sort(
      (a, b) => Number(b.pos > 0) - Number(a.pos > 0) || b.power - a.power || a.base_id - b.base_id,
    );
    this.#drawPets();
  }

  #drawPets(): void {
    this.list.show(this.listData, (cell, pet) => {
      cell.setData(pet);
      cell.c1.selectedPage = this.yishouId.includes(pet.id) ? 'seated' : 'free';
    });
  }

  #toggle(cell: BuZhenGridCom): void {
    const pet = cell.vo;
    if (!pet) return;
    // Tested before the limit, so that a full choice can still be reduced by a tap.
    if (this.yishouId.includes(pet.id)) this.#remove(pet.id);
    else if (this.yishouId.length >= MOST_PETS) ViewMgr.gInst().showTips('上阵已满');
    else {
      this.#stands.find(({ roleid }) => !roleid)?.setData(pet.id, pet);
      this.yishouId.push(pet.id);
    }
    this.#drawPets();
    this.#updateGrey();
  }

  #onSentBack([pet]: readonly [number, object]): void {
    this.#remove(pet);
    this.#drawPets();
    this.#updateGrey();
  }

  #remove(pet: number): void {
    this.yishouId = this.yishouId.filter((id) => id !== pet);
    this.#stands.find(({ roleid }) => roleid === pet)?.setData(0);
  }

  #choose(pets: readonly YiShouVo[]): void {
    this.yishouId = pets.map(({ id }) => id);
    for (const [index, stand] of this.#stands.entries())
      stand.setData(this.yishouId[index] ?? 0, pets[index]);
  }

  #chooseAll(): void {
    if (!this.cfg) return;
    const pets = choosePets(this.listData, this.campSelectListData, this.cfg.xj);
    // An empty result still goes on to #choose, so a failed attempt also clears the pets picked by
    // hand.
    if (!pets.length) ViewMgr.gInst().showTips(NO_PETS);
    this.#choose(pets);
    this.#drawPets();
    this.#updateGrey();
  }

  #sendOut(): void {
    const missing = this.#whatIsMissing();
    if (missing) ViewMgr.gInst().showTips(missing);
    else if (this.pData) {
      YouliCtrl.gInst().CS_30603(this.pData.index, this.yishouId);
      ViewMgr.close(UIConstEnum.youli_detail);
    }
  }

  /**
   * Gives the first reason that applies, or undefined when the pets may leave. Without a row the
   * needed stars count as 0, yet at least one pet must be chosen.
   */
  #whatIsMissing(): string | undefined {
    const { campSelectListData: camps, cfg } = this;
    const chosen = this.#chosen;
    if (YouliCtrl.gInst().tourNum < pointsOfJob()) return '游历值不足';
    if (chosen.length < camps.length) return '派遣异兽数量不足';
    if (!chosen.some(({ star }) => star >= (cfg?.xj ?? 0))) return '派遣异兽星级不匹配';
    if (camps.some((camp) => !chosen.some(({ realm }) => realm === camp))) return '派遣异兽阵营不匹配';
    return undefined;
  }

  /** What the job asks for stays grey until it is met. */
  #updateGrey(): void {
    // Each pet meets one entry at most: for camps [1, 1, 2], pets of realms 1 and 2 light the
    // first and third icons, and the second stays grey.
    const needed = this.campSelectListData.map((camp) => ({ camp, isMet: false }));
    for (const { realm } of this.#chosen) {
      const place = needed.find(({ camp, isMet }) => camp === realm && !isMet);
      if (place) place.isMet = true;
    }
    needed.forEach(({ isMet }, index) => {
      const icon = this.campSelectList.rowAt(index);
      if (icon) icon.greyed = !isMet;
    });
    const isStrong = this.#chosen.some(({ star }) => star >= (this.cfg?.xj ?? 0));
    this.starImg.greyed = !isStrong || needed.some(({ isMet }) => !isMet);
  }
}

function pointsOfJob(): number {
  // The price is the third number of the first entry; a missing entry makes it 0, so the check for
  // points then stops nobody who has 0 or more.
  return CommonUtils.getConstCfg(TourConst.Points)?.other[0]?.[2] ?? 0;
}
