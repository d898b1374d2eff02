/*
 * Lists the chapters on one side and the star boxes of the chosen one on the other. Opening picks
 * a chapter, draws and then scrolls; a click or a box update leads back to refresh, which redraws
 * both lists from #chosen and the shared progress data.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { scaleNearFoot } from './scaleNearFoot';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { Progress, ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const { ZhuluzhizhanBase, ZhuluzhizhanZhangjieReward } = UIConstEnum;
const CHAPTERS_AHEAD = 10;
/**
 * The height is half of a row's 218, so a row resting on the foot of the list has its middle on
 * the line and is drawn at 1.1.
 */
const SIZES = { height: 109, far: 1, near: 1.1 };

/** What the stars of each chapter bring; the chapters climb from the foot of the list. */
@OrvaneViewReg(ZhuluzhizhanZhangjieReward)
export class ZhuluzhizhanZhangjieRewardView extends component<
  typeof Zhuluzhizhan.ZhuluzhizhanZhangjieRewardView
>('Zhuluzhizhan', 'ZhuluzhizhanZhangjieRewardView') {
  #chosen = 1;

  override onConstruct(): void {
    scaleNearFoot(this.list_reward, (row) => row.com_guangquan, SIZES);
  }

  /** On the lowest chapter with something to collect. */
  open(): void {
    const war = ZhuluzhizhanVo.gInst();
    const chapters = shownChapters();
    // The chapters run from highest to lowest, so the last match is the lowest: with boxes waiting
    // in 5 and 2, it finds 2.
    const waiting = chapters.findLast((chapter) => war.hasBox(chapter));
    this.#chosen = waiting ?? war.getChallengeZhangjie();
    this.refresh();
    // Scrolling comes after refresh, which gives the list its rows.
    this.list_reward.scrollTo(waiting ? chapters.indexOf(waiting) : chapters.length - 1);
  }

  refresh(): void {
    this.list_reward.show(shownChapters(), (row, chapter) => {
      row.setData(chapter, chapter === this.#chosen);
      row.onClick(() => this.#choose(chapter));
    });
    this.#drawBoxes();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zhuoluzhizhanBoxReward_update, this.refresh, this);
  }

  #choose(chapter: number): void {
    // Locked chapters are listed too, so a click on one only shows a tip and leaves the choice as
    // it was.
    if (ZhuluzhizhanVo.gInst().getZhangjieState(chapter) === Progress.Locked) {
      ViewMgr.gInst().showTips('未解锁！');
      return;
    }
    this.#chosen = chapter;
    this.refresh();
  }

  #drawBoxes(): void {
    // Held in a constant, so seek keeps the chapter whose boxes were drawn even if the choice
    // changes later.
    const chapter = this.#chosen;
    const seek = () => ViewMgr.open(ZhuluzhizhanBase, { sysId: UIConstEnum.Zhuluzhizhan, zjId: chapter });
    this.txt_zjdesc.text = `第${chapter}章满星`;
    const boxes = ZhuluzhizhanVo.gInst().getConfigZhangBoxReward(chapter);
    this.list_zj.show(boxes, (row, box) => row.setData(box, seek));
  }
}

/** Up to the current one, and some beyond it; the highest first. */
function shownChapters(): number[] {
  const war = ZhuluzhizhanVo.gInst();
  const chapters = [...war.ConfigZhangjieInfo.keys()];
  // Counts on chapters numbered from 1 without gaps: with 3 current, the first 13 are kept and
  // turned to run from 13 to 1.
  return chapters.slice(0, war.getChallengeZhangjie() + CHAPTERS_AHEAD).reverse();
}
