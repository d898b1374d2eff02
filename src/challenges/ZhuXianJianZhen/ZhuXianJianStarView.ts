/*
 * Offers the pets or the spirits that a cell can give a star to. `open` notes the cell and picks
 * the page, `refresh` draws that page, and the rows send the request themselves. Seats matter for
 * pets alone, so news of the formation redraws them while their page is shown. `candidates`
 * decides which pets appear and in what order.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { askForSeats, seatedPets } from './seatedPets';
import type { GeneralTempData } from './ZhuXianJianZhen.messages';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const PETS = 1;
const OFFERED = 5;
/** Chaos pets and those of the highest grade stay as they are. */
const TOO_HIGH = 5;

const byStar = (a: GeneralTempData, b: GeneralTempData) => b.star - a.star;

/** Whose star is to be raised for the run. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_star, LayerType.tipsLayer)
export class ZhuXianJianStarView extends component<typeof ZhuXianJianZhen.ZhuXianJianStarView>(
  'ZhuXianJianZhen',
  'ZhuXianJianStarView',
) {
  static checkOpen(): boolean {
    // Opens only while the current cell still awaits its choice.
    const store = ZhuXianJianZhenCtrl.gInst();
    return store.awaits(store.curCeil);
  }

  /** The cell that gives the star. */
  #cell = 0;

  /** 1 for pets, 2 for spirits. */
  open(kind: number): void {
    // Kept from here on, so the rows name this cell even if `curCeil` changes later. It and the
    // page must be set before `refresh`, which uses both.
    this.#cell = ZhuXianJianZhenCtrl.gInst().curCeil;
    this.c1.selectedIndex = kind - 1;
    this.baseBg.title = kind === PETS ? '异兽升星' : '元神升星';
    this.refresh();
  }

  refresh(): void {
    // The drawing below doesn't wait for an answer; `BuzhenInfo_update` brings the pets up to
    // date.
    askForSeats();
    if (this.c1.selectedPage === 'pets') this.#drawPets();
    else this.#drawSpirits();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.BuzhenInfo_update, this.#drawPets, this);
  }

  #drawPets(): void {
    // The event can also come while spirits are shown, and would otherwise fill their list with
    // pets.
    if (this.c1.selectedPage !== 'pets') return;
    const seated = seatedPets();
    this.emptyTip.visible = false;
    this.list.show(candidates(seated), (row, pet, index) => {
      row.setPet(pet, seated.includes(pet.generals), this.#cell);
      row.upBtn.selected = index === 0;
    });
  }

  #drawSpirits(): void {
    const qualityOf = (star: number) => Config.ysjcdj_110[star]?.yspz ?? 0;
    // Sorted as a copy, so the controller's own order stays. A star without a row has quality 0
    // and goes last.
    const spirits = ZhuXianJianZhenCtrl.gInst().spirts.toSorted(
      (a, b) => qualityOf(b.starSpirtId) - qualityOf(a.starSpirtId),
    );
    this.emptyTip.visible = !spirits.length;
    this.list.show(spirits, (row, spirit, index) => {
      row.setSpirit(spirit, this.#cell);
      row.upBtn.selected = index === 0;
    });
  }
}

/** First those who fight, then those who can still grow. */
function candidates(seated: readonly number[]): GeneralTempData[] {
  const petOf = ({ generals }: GeneralTempData) => YiShouCtrl.gInst().getVo(generals);
  const admitted = ZhuXianJianZhenCtrl.gInst().generals.filter((pet) => {
    // A pet without a row gets 5 for both values and is dropped with the others.
    const { zhenying = TOO_HIGH, qiangdu = TOO_HIGH } = petOf(pet)?.cfg ?? {};
    return zhenying < TOO_HIGH && qiangdu < TOO_HIGH;
  });
  const fights = (pet: GeneralTempData) => seated.includes(pet.generals);
  const grows = (pet: GeneralTempData) => pet.star !== petOf(pet)?.cfgMaxStar;
  const others = admitted.filter((pet) => !fights(pet));
  // The order first decides who is among the five, then the stars decide how they are shown. With
  // seated pets of 3 and 9 stars and others of 7, 6, 5 and 4 that can grow, the 4 is cut and the
  // rows read 9, 7, 6, 5, 3.
  return [
    ...admitted.filter(fights),
    ...others.filter(grows).sort(byStar),
    ...others.filter((pet) => !grows(pet)),
  ]
    .slice(0, OFFERED)
    .sort(byStar);
}
