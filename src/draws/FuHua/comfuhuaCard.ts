import { MathUtils } from '@/core/utils/MathUtils';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import type * as FuHua from './FuHua.pkg';

const BEST = 5;
const GLOW = 212;
/** What plays around the better cards, by their stars. */
const SHINES: Readonly<Record<number, number>> = { 4: 219, 5: 218 };

const TURN_SECONDS = 0.25;
const SHAKES = 20;
const SHAKE_SECONDS = 0.05;
const SHAKE_WIDTH = 20;
const CALM_SECONDS = 0.1;

/** A pet on a card that lies on its face until it is turned. The best ones glow and shake before. */
@registered
export class comfuhuaCard extends component<typeof FuHua.comfuhuaCard>('FuHua', 'comfuhuaCard') {
  #stars = 0;
  #hasFace = false;

  override onConstruct(): void {
    this.img_card.form.selectedPage = 'small';
    this.img_card.isShowlevelorRace(false);
  }

  /** Without a kind, or with one that no table knows yet, it keeps its back for good. */
  cover(kind = 0): void {
    this.#calm();
    this.#show(false);
    this.#hasFace = kind in Config.yishou_209;
    if (!this.#hasFace) return;
    const pet = YiShouVo.create(kind);
    pet.lev = 1;
    this.#stars = pet.cfg?.star ?? 0;
    this.img_card.setData(pet);
  }

  turn(done: () => void): void {
    const turn = () => this.#turn(done);
    if (!this.#hasFace) done();
    else if (this.#stars === BEST) this.#shake(turn);
    else turn();
  }

  /** At once, whatever it does at the moment. */
  showFace(): void {
    if (!this.#hasFace) return;
    this.#calm();
    this.#show(true);
    const shine = SHINES[this.#stars];
    if (shine) this.com_pztx.setUIEff(shine);
  }

  /** Stops all movement and lies down where it belongs. */
  #calm(): void {
    for (const moving of [this, this.img_bg, this.img_card]) stopTweens(moving);
    this.setPosition(this.laidOut.x, this.laidOut.y);
    this.img_bg.scaleX = this.img_card.scaleX = 1;
    this.sortingOrder = 0;
    this.com_guang.clearSpineEff();
    this.com_pztx.clearSpineEff();
  }

  #show(hasTurned: boolean): void {
    this.img_bg.visible = !hasTurned;
    this.img_card.visible = hasTurned;
  }

  #shake(done: () => void): void {
    const { x, y } = this.laidOut;
    const aside = () => MathUtils.random(0.5, -0.5) * SHAKE_WIDTH;
    this.sortingOrder = 1;
    this.com_guang.setUIEff(GLOW, false);
    const shaking = tween<comfuhuaCard>(this);
    for (let shake = 0; shake < SHAKES; shake++)
      shaking.to({ x: x + aside(), y: y + aside() }, SHAKE_SECONDS);
    shaking.to({ x, y }, CALM_SECONDS).onComplete(done);
  }

  /** The back grows as narrow as a card seen from its side, and the face as wide again. */
  #turn(done: () => void): void {
    tween(this.img_bg)
      .to({ scaleX: 0 }, TURN_SECONDS / 2, 'sineIn')
      .onComplete(() => {
        this.#show(true);
        this.img_card.scaleX = 0;
        tween(this.img_card)
          .to({ scaleX: 1 }, TURN_SECONDS / 2, 'quadOut')
          .onComplete(() => {
            this.showFace();
            done();
          });
      });
  }
}
