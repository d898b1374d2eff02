/*
 * Draws a pet, any pet of a camp, or nothing into one cell. The public setters pass plain values
 * to private helpers, and a value that is left out clears its mark or brings the frame back to
 * that of an empty cell. This matters because one cell may show different pets in turn. For a real
 * pet setData leaves the count alone, so setVoNumber writes it as well.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { drawStars } from '../heads/drawStars';
import { gradeAt, pictureAt, showLinkedHead } from './petMarks';

/** The frame of an empty cell. */
const EMPTY = 4;
/** The head that stands for any pet. */
const ANYONE = 0;

/** The cell for a pet. Taps belong to whoever holds it. */
export class YiShouCom extends component<typeof Common.YiShouCom>('Common', 'YiShouCom', UIButton) {
  vo: YiShouVo | null = null;
  /** While it is false, the owner chooses the head. */
  isReset = true;

  override onConstruct(): void {
    this.resetGrid();
  }

  /** By itself a pet shows its own stars and the skin that it wears. */
  setData(vo: YiShouVo | null | undefined, star = 0, skinId = 0, showChaos = false): void {
    this.vo = vo ?? null;
    if (!vo) {
      this.resetGrid();
      return;
    }
    // A star from the caller beats the pet's own: 21 with colour 6 gives grid6. If the table has
    // no such star, the frame is that of an empty cell.
    this.#showFrame(star ? Config.ysstar_209[star]?.color : vo.starCfg?.color);
    this.#showHead(vo, skinId);
    this.#showMarks(vo.cfg?.zhenying, vo.cfg?.qiangdu, vo.isHx());
    drawStars(this.starList, star || vo.star);
    this.lvLb.text = vo.lev;
    if (showChaos) this.#showChaos(vo.hy_lv, vo.lianjieId);
    else this.#showChaos();
  }

  setVoNumber(vo: YiShouVo | null | undefined, count: number): void {
    // The count goes first: without a pet, setData resets the cell and the count with it. The
    // other way round, an empty cell would keep its number.
    this.#showCount(count);
    this.setData(vo);
  }

  /** Any pet of a camp with so many stars. */
  setData1(camp: number, star: number, count: number): void {
    this.#showFrame(Config.ysstar_209[star]?.color);
    CommonManager.setHeroHeadUrl(this.iconImg, ANYONE);
    this.#showMarks(camp);
    drawStars(this.starList, star);
    this.#showCount(count);
    this.#showChaos();
  }

  showLv(isShown: boolean): void {
    this.lvCtrl.selectedIndex = Number(isShown);
  }

  resetGrid(): void {
    this.#showFrame(EMPTY);
    this.iconImg.url = '';
    this.#showMarks();
    drawStars(this.starList, 0);
    this.lvLb.text = '';
    this.#showCount(0);
    this.#showChaos();
  }

  #showFrame(quality = EMPTY): void {
    this.gridBg.url = pictureAt(`grid${quality}`);
  }

  #showHead(vo: YiShouVo, skinId: number): void {
    const own = this.isReset ? (Config.yspf_209[vo.skin_id]?.head ?? vo.cfg?.head) : undefined;
    // The skin from the caller wins even when the owner chooses the head; then come the worn skin
    // and the pet's own head. If none is found, the loader keeps the picture it has.
    const head = Config.yspf_209[skinId]?.head ?? own;
    if (head !== undefined) CommonManager.setHeroHeadUrl(this.iconImg, head);
  }

  #showMarks(camp?: number, grade?: number, isCore = false): void {
    this.realmImg.url = camp === undefined ? '' : pictureAt(`camp${camp}`);
    this.strengthImg.url = gradeAt(grade);
    this.hxImg.visible = isCore;
  }

  #showCount(count: number): void {
    // A count above 0 also moves the grade and the stars up, to make room for the number.
    this.foot.selectedIndex = Number(count > 0);
    this.numLb.text = count;
  }

  #showChaos(stage = 0, linkedId = 0): void {
    this.jieComp.visible = stage > 0;
    if (stage > 0) this.jieComp.setData(stage);
    showLinkedHead(this.head, linkedId);
  }
}
