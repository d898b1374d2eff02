/*
 * Shows the numbered boxes of one defeated boss and lets two buttons step through the others.
 * Opening fixes a list of boss ids and a position in it; each redraw looks the boss up afresh in
 * ZongzuLieYaoVo. The buttons and the box update event end in the same redraw, so the player stays
 * at his boss after opening a box.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoBox } from './ZongzuLieYaoBox';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

interface ChosenBoss {
  readonly openType: ZongzuLieYaoBox;
  readonly BossId: number;
}

/** The boxes of defeated bosses, one boss at a time. */
@OrvaneViewReg(UIConstEnum.zongzu_dtLieYaoBx, LayerType.tipsLayer)
export class ZongZuLieYaoBaoxiangView extends component<typeof ZongZuLieYao.ZongZuLieYaoBaoxiangView>(
  'ZongZuLieYao',
  'ZongZuLieYaoBaoxiangView',
) {
  /** They stay while the player is here, whatever he opens. */
  #bossArr: readonly number[] = [];
  #curIndex = 0;

  override onConstruct(): void {
    this.leftBt.onClick(() => this.#upToggleBtn(-1));
    this.rightBt.onClick(() => this.#upToggleBtn(1));
  }

  /**
   * An object with openType1 takes the current stage's dead bosses and starts at BossId; a bare
   * enum value takes those with a box left for the player. Among ids 5, 6 and 8, BossId 8 gives
   * position 2; an unlisted id gives -1, raised to 0.
   */
  open(data: ChosenBoss | ZongzuLieYaoBox): void {
    const hunt = ZongzuLieYaoVo.gInst();
    const isChosen = data instanceof Object && data.openType === ZongzuLieYaoBox.openType1;
    const bosses = isChosen
      ? hunt.getStageByConfig().filter(({ id }) => hunt.getBossIsDie(id))
      : hunt.getBossBoxLingquArr();
    // Ids are kept rather than structs, as an update can replace a boss's struct in the map.
    this.#bossArr = bosses.map(({ id }) => id);
    this.#curIndex = isChosen ? Math.max(0, this.#bossArr.indexOf(data.BossId)) : 0;
    this.refresh();
  }

  refresh(): void {
    const boss = this.#bossArr[this.#curIndex];
    if (boss) this.#initList(boss);
    this.#showToggleBtn();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_dtlyLingqu_Box_update, this.refresh, this);
  }

  #upToggleBtn(step: number): void {
    // Of three bosses, a step on from 2 gives 3, cut back to 2.
    this.#curIndex = Math.min(Math.max(0, this.#curIndex + step), this.#bossArr.length - 1);
    this.refresh();
  }

  #showToggleBtn(): void {
    this.leftBt.visible = this.#curIndex > 0;
    this.rightBt.visible = this.#curIndex < this.#bossArr.length - 1;
  }

  #initList(boss: number): void {
    const hunt = ZongzuLieYaoVo.gInst();
    const { ywmz, jdm, ywtp = '' } = Config.zzdtly_217[boss] ?? {};
    const rewards = hunt.getBossInfoByid(boss)?.rewards ?? [];
    const [boxes] = hunt.getLingquMap(rewards);
    const numbers = fromTo(1, CommonUtils.getConstNum(Constant.Boxes));
    this.txt_ywmz.text = ywmz;
    this.txt_desc.text = jdm;
    this.head.setIcon(ywtp);
    // A number without an entry passes undefined to its slot.
    this.list_box.show(numbers, (slot, number) => {
      slot.setData(boss, number, boxes.get(number), hunt.hasOwnBox(rewards));
    });
  }
}
