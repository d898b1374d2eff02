/*
 * Shows the six best pets with the master's level, attributes and next goal. Opening the screen
 * and both events lead to the same full redraw from ResonnaceVo. The button changes nothing by
 * itself: it sends the request through ResonnaceCtrl, and the screen follows once the answer has
 * set the level and its event has gone out.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as GongMing from './GongMing.pkg';
import { ResonnaceCtrl } from './ResonnaceCtrl';
import { ResonnaceVo } from './ResonnaceVo';

/**
 * The five places take, in this order: the word for pets twice, the level they need, the word for
 * the master and the level it would reach.
 */
const GOAL = '点击%s可前往升级,所有%s达到%s级时激活%s%s级';
const WORD = '#f66767';
const NUMBER = '#bbd970';

/** The six pets that resonate, and the master who rises with them. */
@OrvaneViewReg(UIConstEnum.gongming)
export class ResonanceView extends component<typeof GongMing.ResonanceView>('GongMing', 'ResonanceView') {
  override onConstruct(): void {
    this.btn_uplevel.onClick(() => ResonnaceCtrl.gInst().CG527());
    // The handler reads the pet at the tap, not here, so it leads to the one that the latest
    // drawing put on the seat.
    for (const seat of this.#seats)
      seat.onClick(() => ViewMgr.open(UIConstEnum.yishou_level, { vo: seat.pet, camp: 0 }));
  }

  open(): void {
    CommonManager.setBg(this.bg, 'gongmingmBg');
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // The same method and owner are passed for on and off, so both calls mean the same listener.
    for (const event of [MsgType.gongmingdashilevel_update, MsgType.yishou_update])
      GameWorld.control.register(on, event, this.#draw, this);
    ReddotMgr.registerEvent(on, UIConstEnum.gongming, this.btn_uplevel.redImg);
  }

  /**
   * In the order of the ranking: the best pet goes to hero0.
   */
  get #seats() {
    return [this.hero0, this.hero1, this.hero2, this.hero3, this.hero4, this.hero5];
  }

  #draw(): void {
    this.#drawPets();
    this.#drawMaster();
  }

  #drawPets(): void {
    const pets = ResonnaceVo.gInst().resonating;
    // With fewer than six pets the places left over get undefined, which hides their seats.
    for (const [place, seat] of this.#seats.entries()) seat.setData(pets[place]);
    // Level is the first key of the ranking, so the last pet has the lowest level of the six.
    this.txt_gongminglevel.text = pets.at(-1)?.lev ?? 0;
  }

  #drawMaster(): void {
    const master = ResonnaceVo.gInst();
    const level = master.gmdashilevel;
    this.txt_gongmingdashi.text = `共鸣大师: ${level}级`;
    // At level 0 the first row lends its attributes, which are then listed with the value 0.
    const shown = Config.ysgm_209[level || 1];
    this.list_attr.show(shown?.attr ?? [], (row, [attribute, value]) => {
      row.setData(attribute, level ? value : 0);
    });
    // At the highest level there is no next row, so the goal stays at the row already reached: 21,
    // with pets at 320.
    const goal = Config.ysgm_209[level + 1] ?? shown;
    const coloured = StringUtil.formatColorString;
    const pets = coloured('异兽', WORD);
    this.txt_leveldesc.text = StringUtil.format1(
      GOAL,
      pets,
      pets,
      coloured(String(goal?.gmdj ?? 0), NUMBER),
      coloured('共鸣大师', WORD),
      coloured(String(goal?.id ?? 0), NUMBER),
    );
    this.btn_uplevel.title = master.isMaxLv() ? '已满级' : '升级';
  }
}
