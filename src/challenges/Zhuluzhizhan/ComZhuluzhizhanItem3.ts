/*
 * Shows a chapter with its stars out of those possible, and takes its height from the list of
 * stages below.
 */
import { component } from '@/layer/layout/component';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const HIGHEST = 440;

/** A chapter that lacks stars, and its stages while it is expanded. */
export class ComZhuluzhizhanItem3 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem3>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem3',
) {
  setData(chapter: number, stages: readonly number[]): void {
    const war = ZhuluzhizhanVo.gInst();
    this.txt_zj.text = `第${chapter}章`;
    this.txt_zjstar.text = `${war.getZhangjieStar(chapter)}/${war.getZhangjieMaxStar(chapter)}`;
    this.list_guanka.show(stages, (row, stage) => row.setData(stage));
    this.list_guanka.fit();
    // Fitted to its rows first, then cut: 300 stays 300, 600 becomes 440. The row's own height
    // comes last because it builds on this one.
    this.list_guanka.height = Math.min(HIGHEST, this.list_guanka.height);
    this.height = this.list_guanka.y + this.list_guanka.height;
  }
}
