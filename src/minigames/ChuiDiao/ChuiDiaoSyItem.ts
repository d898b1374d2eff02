/*
 * Draws a water area with its pictures, unlock level and tally of fishes, and sets what a tap
 * does. Whether it is open is decided once in setData and drives the lock, the greying and the tap
 * alike.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Tables';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

/** A water area. A tap leads there, once it is unlocked. */
export class ChuiDiaoSyItem extends component<typeof ChuiDiao.ChuiDiaoSyItem>(
  'ChuiDiao',
  'ChuiDiaoSyItem',
  UIButton,
) {
  setData({ ID, cdlv, pic }: Row<'cdsy_255'>): void {
    const store = ChuiDiaoCtrl.gInst();
    // Reaching the level is enough: with cdlv 5, level 4 is locked and 5 is open. Missing data
    // counts as level 0.
    const isOpen = (store.chuidiaoData?.lv ?? 0) >= cdlv;
    // Area ids start at 1 but this store counts from 0.
    const caught = store.syFishDic[ID - 1]?.length ?? 0;
    CommonManager.setChuiDiaoIcon(this.bgImg, pic);
    CommonManager.setChuiDiaoIcon(this.titleImg, `title_${pic}`);
    this.levelLb.text = `垂钓等级达到${cdlv}级解锁`;
    this.numLb.text = `${caught}/${store.fishesIn(ID).length}`;
    this.lockCtrl.selectedPage = isOpen ? 'open' : 'locked';
    this.bgImg.greyed = !isOpen;
    this.onClick(isOpen ? () => store.CS_23107(ID) : null);
  }
}
