import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isCovered } from '@/ui/framework/view/isCovered';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const MIDDLE = 1;
const SECONDS = 11;
const WHOLE = 100;
/** Of the cards that are not chosen. */
const BEHIND = 0.9;

/** What a fight has brought: the player keeps one of the buffs on offer. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_buff, LayerType.tipsLayer)
export class ZhuXianJianBuffView extends component<typeof ZhuXianJianZhen.ZhuXianJianBuffView>(
  'ZhuXianJianZhen',
  'ZhuXianJianBuffView',
) {
  static readonly uiRes = ['XiXingZhilu'];

  /** The offer ends with the run in which the enemy was beaten. */
  static checkOpen(): boolean {
    const { ceils, curCeil } = ZhuXianJianZhenCtrl.gInst();
    return ceils.some(({ index, opened }) => index === curCeil && opened);
  }

  declare base: ViewFguiBase;

  #offers: readonly number[] = [];
  #chosen = 0;
  /** Nothing is chosen while something else lies above. */
  readonly #left = new Countdown(
    (seconds) => {
      this.btnSele.title = `选择(${Math.min(seconds, SECONDS - 1)}S)`;
    },
    () => (isCovered(this.btnSele) ? this.#left.start(SECONDS) : this.#choose()),
  );

  override onConstruct(): void {
    this.btnSele.onClick(this.#choose, this);
  }

  /** A single one is chosen by itself. */
  open(offers: readonly number[]): void {
    this.base.maskClickLimit = 1;
    this.#offers = offers;
    this.#select(Math.min(MIDDLE, offers.length - 1));
  }

  refresh(): void {
    this.#draw();
  }

  close(): void {
    this.#left.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.close_view_fixed, this.#startAnew, this);
  }

  /** A new level of the role is celebrated above it first. */
  #startAnew(closed: number): void {
    if (closed === UIConstEnum.levelUp_show) this.#left.start(SECONDS);
  }

  /** Whoever looks at another one gets time to do so. */
  #select(index: number): void {
    this.#chosen = index;
    this.#draw();
    this.#left.start(SECONDS);
  }

  #draw(): void {
    this.list_buff.show(this.#offers, (card, id, index) => {
      const { name = '', ms = '', pic = '', pz = 0 } = Config.zxbuff_219[id] ?? {};
      card.setData({ name, words: ms, icon: pic, quality: pz });
      card.setChosen(index === this.#chosen, BEHIND);
      card.img_touch.onClick(() => this.#select(index));
    });
    this.list_buff.fit();
    this.#drawPets();
  }

  /** Those whom the chosen buff strengthens. */
  #drawPets(): void {
    const store = ZhuXianJianZhenCtrl.gInst();
    const camps = Config.zxbuff_219[this.#offers[this.#chosen] ?? 0]?.sxzy ?? [];
    const pets = store.getYishouData();
    const strengthened = store.generals.filter(({ generals }) =>
      camps.includes(pets.get(generals)?.cfg?.zhenying ?? 0),
    );
    this.list_hero.show(strengthened, (row, { generals, generalHp }) =>
      row.setData(pets.get(generals), generalHp, WHOLE),
    );
  }

  #choose(): void {
    ZhuXianJianZhenCtrl.gInst().CS_31015(this.#offers[this.#chosen] ?? 0);
    this.base.closeView();
  }
}
