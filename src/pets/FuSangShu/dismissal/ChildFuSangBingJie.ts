/*
 * Lists the pets of a camp that may be dismissed, lets the player choose several and sends their
 * ids. #begin rebuilds #pets and empties the choice; taps and the quick button pass through
 * #choose, which redraws the list and the gains. Nothing is removed here when the request goes
 * out: the controller's fusangshu_update leads to refresh, which reads the pets again and keeps
 * those chosen that are still listed.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Constant as FuHuaConstant } from '@/draws/FuHua/constants';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { callHome } from '../callHome';
import { petsBelow, showCamps } from '../camps';
import { Constant } from '../constants';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import { showHost } from '../showHost';

const HOST = 1;
const RULES = 1102;

/** Dismisses pets of few stars. */
export class ChildFuSangBingJie extends component<typeof FuSangShu.ChildFuSangBingJie>(
  'FuSangShu',
  'ChildFuSangBingJie',
) {
  #pets: readonly YiShouVo[] = [];
  #chosen: readonly YiShouVo[] = [];

  override onConstruct(): void {
    this.campList.on(UIEvent.CLICK_ITEM, this.#begin, this);
    // A tap on a deployed pet does not choose it. Whatever the player answers, the list is merely
    // redrawn, and once the pet has left the formation a second tap chooses it.
    this.heroList.on(UIEvent.CLICK_ITEM, ({ vo }: YiShouSelectComp) => {
      if (vo?.pos) callHome(vo, () => this.#draw());
      else if (vo) this.#toggle(vo);
    });
    // Whoever has locked a pet wants to keep it.
    this.quickBt.onClick(() =>
      this.#choose(this.#pets.filter(({ pos, lock_status }) => pos <= 0 && !lock_status)),
    );
    this.bjBt.onClick(() => FuSangShuCtrl.gInst().CS_1373({ guidList: this.#chosen.map(({ id }) => id) }));
    // Sends the state that the box shows, while #begin sets the box from fenjieSt, the state the
    // controller has been told.
    this.boxBt.onClick(() => FuSangShuCtrl.gInst().CS_1375({ state: Number(this.boxBt.selected) }));
    this.shop_btn.onClick(() => ViewMgr.open(UIConstEnum.shop_bingjie));
    this.help_btn.on(UIEvent.CLICK, () => RuleView.showRule(RULES));
  }

  open(): void {
    showHost(this.bg, this.spineComp, FuSangShuCtrl.gInst().getTabIndexModel(HOST));
    showCamps(this.campList);
    this.#begin();
  }

  refresh(): void {
    // Has to be noted before #begin, which empties the choice. Pets are compared as objects, not
    // by id, and the kept ones take the order of the list.
    const chosen = this.#chosen;
    this.#begin();
    this.#choose(this.#pets.filter((pet) => chosen.includes(pet)));
  }

  close(): void {
    this.spineComp.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fusangshu_update, this.refresh, this);
  }

  /** Pets that can evolve are too good for it. */
  #begin(): void {
    this.boxBt.selected = FuSangShuCtrl.gInst().fenjieSt === 1;
    const most = CommonUtils.getConstNum(Constant.MostStars);
    this.#pets = petsBelow(this.campList)
      .filter(({ star, base_id }) => star <= most && !Config.ysjh_209[base_id])
      .sort((a, b) => a.id - b.id);
    this.#choose([]);
  }

  #toggle(pet: YiShouVo): void {
    // A shorter list means that the pet was chosen. From [A, B] a tap on B leaves [A], which is
    // shorter and stays; a tap on C leaves both, so C is added at the end.
    const others = this.#chosen.filter((other) => other !== pet);
    this.#choose(others.length < this.#chosen.length ? others : [...others, pet]);
  }

  #choose(pets: readonly YiShouVo[]): void {
    this.#chosen = pets;
    this.#draw();
  }

  #draw(): void {
    const count = this.#chosen.length;
    this.emptyTip.visible = !this.#pets.length;
    this.heroList.show(this.#pets, (cell, pet) => {
      cell.setData(pet);
      cell.selected = this.#chosen.includes(pet);
    });
    this.numLb.text = `已选择：${count}`;
    this.getGroup.visible = count > 0;
    // The gain is the same for each pet, whatever its stars: 10 for one makes 30 for three. With
    // none chosen the group is hidden.
    const gains = CommonUtils.getConstItems(FuHuaConstant.GainOfAPet);
    this.getList.show(gains, (cell, gain) =>
      cell.setData(Object.assign(gain, { count: gain.count * count })),
    );
  }
}
