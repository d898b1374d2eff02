/*
 * Lets the player tick the pets and items to be given for one entry of a cost. Ticks live in a
 * list of this view and reach the shared choice only with the OK button, which then notifies the
 * page below. Taps on pets pass through #ask, which may refuse or put a question first; items go
 * straight to #add. While the view is open, changes to the pets renew the offer and drop ticks
 * that no longer fit.
 */
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { qualityArr } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { Material } from '../Material';
import { PetCost } from '../PetCost';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import { type CostEntry, choose, offerFor } from './chosen';
import { rankOf } from './starGrowth';
import type { YiShouUpStarSelectGrid } from './YiShouUpStarSelectGrid';

interface Opening {
  /**
   * The first value is the kind of material, compared with PetCost; the third is how many are
   * needed.
   */
  readonly arr: CostEntry;
  /** The pet that is raised. */
  readonly vo: YiShouVo;
  /** Which entry of the cost it is. */
  readonly index: number;
}

const CORE = '#078C52';

/** Chooses what a star takes. Only what has its tick is given; everything dear asks before. */
@OrvaneViewReg(UIConstEnum.yishou_star_select, LayerType.tipsLayer)
export class YiShouUpStarSelect extends component<typeof YiShou.YiShouUpStarSelect>(
  'YiShou',
  'YiShouUpStarSelect',
) {
  #opening!: Opening;
  #rank = 0;
  #offer: readonly Material[] = [];
  /**
   * Replaced by a new array at each change, never altered in place.
   */
  #chosen: Material[] = [];

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, ({ vo }: YiShouUpStarSelectGrid) => this.#tap(vo));
    this.cancelBt.onClick(() => ViewMgr.close(UIConstEnum.yishou_star_select));
    this.okBt.onClick(() => {
      // Stored before the notice goes out, since those who hear it draw their slots from the
      // stored choice.
      choose(this.#opening.index, this.#chosen);
      GameWorld.control.notify(MsgType.yishou_up_star_select);
      ViewMgr.close(UIConstEnum.yishou_star_select);
    });
  }

  open(opening: Opening): void {
    const { arr, vo, index } = opening;
    this.#opening = opening;
    this.#rank = rankOf(vo);
    // Copied, so cancelling leaves the stored choice as it was. An entry without a choice yet
    // starts empty.
    this.#chosen = [...(YiShouCtrl.gInst().costData[index] ?? [])];
    this.#offer = offerFor(vo, arr, index, this.#chosen);
    this.list.scroll.toStart();
    this.#draw();
  }

  /** On a slow line the pet may be raised meanwhile, with what had been chosen before. */
  refresh(): void {
    const { arr, vo, index } = this.#opening;
    // With a new rank this entry belongs to a cost already paid, so choosing on would make no
    // sense.
    if (rankOf(vo) !== this.#rank) {
      ViewMgr.close(UIConstEnum.yishou_star_select);
      return;
    }
    this.#offer = offerFor(vo, arr, index, this.#chosen);
    // Compared by identity: a ticked material stays only if the new offer holds the very same
    // object.
    this.#chosen = this.#chosen.filter((one) => this.#offer.includes(one));
    this.#draw();
  }

  close(): void {
    this.list.numItems = 0;
  }

  registerEvent(on: boolean): void {
    // A lock changes only how cells look, so the offer is not gathered again here.
    GameWorld.control.register(on, MsgType.yishou_lock_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.yishou_update, this.refresh, this);
  }

  #draw(): void {
    this.costLb.text = `已选择：${this.#chosen.length}/${this.#opening.arr[2]}`;
    this.shelf.visible = this.#offer.length > 0;
    this.emptyTip.visible = !this.shelf.visible;
    this.list.show(this.#offer, (cell, one) => cell.setData(one, this.#chosen.includes(one)));
  }

  #tap(one: Material): void {
    if (this.#chosen.includes(one)) {
      // Taking a tick away needs no question, even for a dear pet.
      this.#chosen = this.#chosen.filter((other) => other !== one);
      this.#draw();
    } else if (one instanceof ItemVo) this.#add(one);
    else this.#ask(one);
  }

  /** One question at each tap: a pet that needs another one stays where it is. */
  #ask(pet: YiShouVo): void {
    // A core pet is dear only where another kind would do. Where the cost asks for the same kind,
    // no question about it is put.
    const isDear = pet.isHx() && this.#opening.arr[0] !== PetCost.SameKind;
    // The order matters: a link refuses outright, then come the lock, the formation and the worth
    // of the pet.
    if (pet.lianjieId) ViewMgr.gInst().showTips('该异兽已被链接');
    else if (pet.lock_status)
      confirm('该异兽已锁定，是否解除锁定？', () => {
        YiShouCtrl.gInst().CG521(pet.id, 0);
        // Unlocking also ticks the pet if nothing else stands against it. One that is in the
        // formation or dear needs another tap, which then asks the next question.
        if (!pet.pos && !isDear) this.#add(pet);
      });
    else if (pet.pos)
      confirm('该异兽已上阵，是否下阵该异兽？', () => {
        // This only takes the pet out of the formation; it is not ticked yet.
        BuzhenVo.gInst().removeChooseByGameType(BuzhenType.MainStory, pet.id);
      });
    else if (isDear) confirm(`上仙选择的是${coreOf(pet)}，确认作为消耗材料吗？`, () => this.#add(pet));
    else this.#add(pet);
  }

  #add(one: Material): void {
    // With 2 needed and 2 ticked, a third tap brings only the tip. The redraw follows in both
    // cases and sets each tick from #chosen again.
    if (this.#chosen.length >= this.#opening.arr[2]) ViewMgr.gInst().showTips('选择数量已达上限');
    else this.#chosen = [...this.#chosen, one];
    this.#draw();
  }
}

function coreOf({ cfg }: YiShouVo): string {
  return HtmlUtil.color(`${qualityArr[cfg?.qiangdu ?? 0]}核心异兽`, CORE);
}

function confirm(text: string, onOK: () => void): void {
  CommonUtils.openComAlert({ text, onOK: Handler.create(null, onOK) });
}
