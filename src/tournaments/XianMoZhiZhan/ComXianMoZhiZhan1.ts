/*
 * Fills the card of one support task from two sources: the table row gives its texts, icon and
 * target, while XianMoZhiZhanVo gives the state and progress for the row's id.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

const EACH_FLOOR = 2;
const REACHED = 1;
const [LIGHT, INK] = ['#ABFF86', '#723000'];

/** A support task: its blessing, what to do, and what that brings. */
export class ComXianMoZhiZhan1 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan1>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan1',
) {
  setData({ id, bt, ms, jf, jflx, cs, icon, jm }: Row<'xmzl_247'>): void {
    const state = XianMoZhiZhanVo.gInst().getXianMoZhiZhanZhuliItemState(id);
    const { progress = 0 } = XianMoZhiZhanVo.gInst().getTaskById(id);
    // The last entry of cs is the target, so a progress of 2 with cs ending in 5 reads (2/5). A
    // task without progress counts as 0.
    const count = StringUtil.format1('(%s/%s)', progress, cs.at(-1));
    this.txt_jindu.text = StringUtil.formatColorString(count, state === REACHED ? LIGHT : INK);
    // The state is itself the page index, so the page order of c1 must follow the state values.
    this.c1.selectedIndex = state;
    this.txt_desc1.text = bt;
    this.txt_desc2.text = ms;
    this.txt_desc3.text = StringUtil.format1(jflx === EACH_FLOOR ? '积分+%s/层' : '助力积分+%s', jf);
    this.com_zhuli.setData(icon);
    this.btn_qianwang.onClick(() => ViewMgr.open(jm));
  }
}
