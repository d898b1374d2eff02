/*
 * Shows a unit at its present star beside the next one, with the price of the step between them.
 * The star is read from the controller each time, so a raise is only a request, and the page
 * redraws when the unit or the bag reports a change. Fragments are picked on another page, come
 * back through a handler and are kept here until the raise sends them. The arrows walk through the
 * units of the same ability and drop the picks.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { ItemStruct } from '@/protocol/ItemStruct';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { type Picks, pickedIn } from './Picks';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl, scrollsOf } from './ShenTongCtrl';
import { ShenTongSelectItemView } from './ShenTongSelectItemView';
import type { ShenTongStarItem } from './ShenTongStarItem';

/**
 * One shared map, because the check of the picks compares by identity to tell the default from a
 * real pick.
 */
const NONE: Picks = new Map();

interface Opening {
  readonly shengtongId: number;
  readonly zujianId: number;
}

/** Activates the units of an ability and raises their stars. */
@OrvaneViewReg(UIConstEnum.shenTong_star, LayerType.tipsLayer)
export class ShenTongStarView extends component<typeof ShenTong.ShenTongStarView>(
  'ShenTong',
  'ShenTongStarView',
) {
  #ability = 0;
  #unit = 0;
  /** The fragments for a star, if it takes some. A star that was paid meanwhile has used them up. */
  readonly #picks = new Choice(
    this,
    () => NONE,
    (picks) => picks === NONE || this.#pickedFor === this.#star,
  );
  /**
   * The star at which the fragments were picked. Once the unit's star differs, the check of the
   * picks no longer accepts them, so they cannot pay for the next star.
   */
  #pickedFor = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'yishouSkinBg1');
    this.costList.on(UIEvent.CLICK_ITEM, this.#tapCost, this);
    this.upBtn.onClick(this.#raise, this);
    this.skillBtn.onClick(() => ViewMgr.open(UIConstEnum.shenTong_skill_detail, this.#ability));
    this.leftBtn.onClick(() => this.#step(-1));
    this.rightBtn.onClick(() => this.#step(1));
  }

  open({ shengtongId, zujianId }: Opening): void {
    this.#ability = shengtongId;
    this.#unit = zujianId;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.shen_yanxi_zujian_update, MsgType.msg_bag_item_update])
      GameWorld.control.register(on, event, this.refresh, this);
  }

  get #units(): readonly number[] {
    return ShenTongCtrl.gInst().shenTongInfo?.[this.#ability]?.cfg.group ?? [];
  }

  get #star(): number {
    return ShenTongCtrl.gInst().getZujianStar(this.#ability, this.#unit);
  }

  /**
   * Indexed by star: the row at the current star holds the price of the next one, while its attr
   * is what the current star gives.
   */
  get #rows(): readonly Row<'stsx_265'>[] {
    return ShenTongCtrl.gInst().zujianCfg?.get(this.#unit) ?? [];
  }

  refresh(): void {
    const star = this.#star;
    const most = ShenTongCtrl.gInst().shenTongInfo?.[this.#ability]?.cfg.star;
    this.pao1.setData(this.#unit, star);
    this.pao2.setData(this.#unit, star + 1);
    // The first badge works out the dot in its setData, so the button has to copy it before the
    // next line hides it on both badges.
    this.upBtn.checkNotice = this.pao1.redImg.visible;
    this.pao1.redImg.visible = this.pao2.redImg.visible = false;
    this.c1.selectedPage = star === most ? 'finished' : 'raising';
    this.upBtn.title = star ? '升星' : '激活';
    // Row 0 is the state before activation and gives no star to list, so the first row shown is
    // star 1.
    this.starList.show(this.#rows.slice(1), (row, data, index) => row.setData(data, index, star));
    this.#drawCosts();
    const place = this.#units.indexOf(this.#unit);
    this.leftBtn.visible = place > 0;
    this.rightBtn.visible = place < this.#units.length - 1;
  }

  #pick(picks: Picks): void {
    this.#picks.value = picks;
    this.#pickedFor = this.#star;
    this.#drawCosts();
  }

  /** The items come first, then the fragments. */
  #drawCosts(): void {
    const { cost1 = [], cost2 = [] } = this.#rows[this.#star] ?? {};
    this.costList.show([...cost1, ...cost2], (cell, cost) => {
      // The length tells the two prices apart: three numbers carry an item id and amount at 1 and
      // 2, two numbers carry a quality and an amount.
      if (cost.length === 3) cell.showItem(cost[1], cost[2]);
      else cell.showFragments(cost[0], pickedIn(this.#picks.value), cost[1]);
    });
  }

  #tapCost(cell: ShenTongStarItem): void {
    const { cost1 = [], cost2 = [] } = this.#rows[this.#star] ?? {};
    const index = this.costList.indexOf(cell);
    const [item] = CommonUtils.makeItemListArr(cost1.slice(index, index + 1));
    // Undoes the joined order of the list: with one item cost, cell 1 is cost2[0], and cell 0 asks
    // for cost2[-1], which is undefined.
    const fragments = cost2[index - cost1.length];
    if (item) CommonUtils.showTips(item);
    else if (fragments) {
      ShenTongSelectItemView.showByParame({
        itemArr: scrollsOf(fragments[0]),
        maxCount: fragments[1],
        onOK: Handler.create(null, (picks: Picks) => this.#pick(picks)),
      });
    }
  }

  #raise(): void {
    // A row without fragments needs 0, so the test passes with no picks and an empty cost is sent.
    // The amounts in cost1 are not tested here.
    const needed = this.#rows[this.#star]?.cost2[0]?.[1] ?? 0;
    if (pickedIn(this.#picks.value) < needed) {
      ViewMgr.gInst().showTips('材料不足');
      return;
    }
    const cost = [...this.#picks.value].map(([configId, num]) =>
      ItemStruct.create({ type: 1, configId, num }),
    );
    ShenTongCtrl.gInst().CS_31901(this.#ability, this.#unit, cost);
  }

  #step(by: number): void {
    // A step past either end finds no unit and keeps the present one.
    this.#unit = this.#units[this.#units.indexOf(this.#unit) + by] ?? this.#unit;
    this.#picks.forget();
    this.refresh();
  }
}
