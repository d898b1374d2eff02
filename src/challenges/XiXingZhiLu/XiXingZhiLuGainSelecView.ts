/*
 * Offers the buffs of `XiXingZhiLuVo` as cards and shows the health of the pets below them. The
 * choice is held as an index, not as a buff id, so it can be set before any offer has arrived;
 * `#chosen` turns it into an id when one is needed. Confirming sends that id, lets the run go on
 * and closes the screen, in this order.
 */
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/**
 * Counted from 0, so the second card is marked when the screen opens.
 */
const MIDDLE = 1;

/** Between two waves: the player picks one of the buffs on offer, and goes on. */
@OrvaneViewReg(UIConstEnum.XiXingZhiLuGainSelec, LayerType.tipsLayer)
export class XiXingZhiLuGainSelecView extends component<typeof XiXingZhilu.XiXingZhiLuGainSelecView>(
  'XiXingZhilu',
  'XiXingZhiLuGainSelecView',
) {
  declare base: ViewFguiBase;
  seleIdex = MIDDLE;

  override onConstruct(): void {
    this.btn_sele.onClick(this.#goOn, this);
  }

  open(): void {
    this.seleIdex = MIDDLE;
    this.base.maskClickLimit = 1;
    this.refresh();
    FightCtrl.gInst().removeTimeH();
  }

  refresh(): void {
    this.#drawBuffs();
    this.#drawPets();
  }

  close(): void {
    this.seleIdex = 0;
  }

  /** The offers may come later than the screen. */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xixizhiluTuiJianBuffShow_up, this.#drawBuffs, this);
  }

  /** Nothing without an offer. */
  get #chosen(): number | undefined {
    const offers = XiXingZhiLuVo.gInst().getBuffInfo();
    // Keeps the index within the offers: with index 1 and a single offer it takes 0. With no
    // offers the index is -1, which reads as undefined.
    return offers[Math.min(this.seleIdex, offers.length - 1)];
  }

  #drawBuffs(): void {
    this.list_buff.show(XiXingZhiLuVo.gInst().getBuffInfo(), (card, id, index) => {
      // A buff without a table row still gets a card, with empty texts and quality 0.
      const { xgmc = '', ms = '', tb = '', pz = 0 } = Config.xxbuff_216[id] ?? {};
      card.setData({ name: xgmc, words: ms, icon: tb, quality: pz });
      card.setChosen(id === this.#chosen);
      card.img_touch.onClick(() => {
        // The mark is drawn from `seleIdex`, so the index has to change before the cards are
        // redrawn.
        this.seleIdex = index;
        this.#drawBuffs();
      });
    });
    this.list_buff.fit();
  }

  #drawPets(): void {
    this.list_hero.show(XiXingZhiLuVo.gInst().getYishouBuffInfo(), (row, { gid, curHp, maxHp }) =>
      row.setData(YiShouCtrl.gInst().getVo(gid), curHp, maxHp),
    );
  }

  #goOn(): void {
    // Without an offer no pick is sent, but the run goes on all the same, so the player is not
    // held up here.
    if (this.#chosen) XiXingZhiLuCtrl.gInst().CS20007(this.#chosen);
    XiXingZhiLuVo.gInst().goOn();
    this.base.closeView();
  }
}
