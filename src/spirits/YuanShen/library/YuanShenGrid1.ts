/*
 * Fills one cell of the spirit library from a key, which serves as the book id while the player
 * has no record of that spirit. The record decides both how dark the cell looks and which
 * improvement it announces, and st keeps that choice after the drawing.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { Activation, type YuanShenVo } from '../YuanShenVo';

export enum Improvement {
  None,
  Activation,
  Star,
}

/** A spirit of the library, whether the player has it or not. */
export class YuanShenGrid1 extends component<typeof YuanShen.YuanShenGrid1, UIButton>(
  'YuanShen',
  'YuanShenGrid1',
  UIButton,
) {
  /** The player's record of it. */
  vo: YuanShenVo | undefined;
  /** The row of the star that is shown. */
  book_id = 0;
  st = Improvement.None;

  setData(key: number): void {
    this.vo = YuanShenCtrl.gInst().getVoById(key);
    const isActive = this.vo?.activateState === Activation.Activated;
    this.book_id = this.vo?.book_id ?? key;
    // No record, or a checkNot that is false, gives None. Otherwise an activated spirit gets Star
    // and one not yet activated gets Activation, so the two marks never show together.
    if (!this.vo?.checkNot()) this.st = Improvement.None;
    else this.st = isActive ? Improvement.Star : Improvement.Activation;
    this.comp.setData(this.book_id);
    this.comp.iconImg.greyed = this.maskImg.visible = !isActive;
    this.nameLb.text = Config.ysjcdj_110[this.book_id]?.ysmc;
    this.redImg.visible = this.st !== Improvement.None;
    this.starImg.visible = this.st === Improvement.Star;
    this.activeImg.visible = this.st === Improvement.Activation;
  }
}
