/*
 * Keeps the server's last info and last draw result, and derives from them and the table
 * `xynd_626` what the view asks for: the next price, the next step, the ball to show and the red
 * dot. Both replies write `lottyCount`, so the price moves on with the result and needn't wait for
 * the full info.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { SC_31970, SC_31974 } from './NiuDan.messages';

const SKIPS = 1;
/** Multipliers come in ten-thousandths. */
export const ONCE = 10_000;

/** What the server last said of the machine. */
@registered
export class NiuDanVo extends Singleton {
  niudanInfo = SC_31970.create({});
  niudanChouJiangInfo = SC_31974.create({});
  /** Draws made. */
  lottyCount = 0;
  isJump = false;

  setNiuDanInfo(info: Of<typeof SC_31970>): void {
    this.niudanInfo = info;
    this.lottyCount = info.lottyCount;
  }

  getNiuDanInfo(): Of<typeof SC_31970> {
    return this.niudanInfo;
  }

  isJumpState(): boolean {
    this.isJump = this.niudanInfo.skin === SKIPS;
    return this.isJump;
  }

  setchouJiangInfo(result: Of<typeof SC_31974>): void {
    this.niudanChouJiangInfo = result;
    this.lottyCount = result.lottyCount;
  }

  getchouJiangInfo(): Of<typeof SC_31974> {
    return this.niudanChouJiangInfo;
  }

  /** Every draw beyond the table costs as much as its last one. */
  getCostInfo(): Row<'xynd_626'> {
    // The count of draws made is the index of the next row: after two draws, row 2 holds the cost
    // of the third.
    return (rows()[this.lottyCount] ?? rows().at(-1)) as Row<'xynd_626'>;
  }

  /** The next step of the progress, or the last one. */
  getJinduMaxCfg(): Row<'xynd_626'> {
    const next = rows().find(({ lc }) => lc > this.niudanInfo.progress);
    return next ?? rows().reduce((most, row) => (row.lc > most.lc ? row : most));
  }

  /** How often the price comes back. */
  get multiplier(): number {
    return this.#times / ONCE;
  }

  getQiuId(): number {
    const balls = CommonUtils.getConstCfg(Constant.Balls)?.other ?? [];
    // The result carries a multiplier but no ball, so the ball is looked up by it: a row [4,
    // 30_000] gives ball 4. Without a match it is ball 1.
    return balls.find(([, times]) => times === this.#times)?.[0] ?? 1;
  }

  get #times(): number {
    // A zero `beishu`, as before the first result, counts as once.
    return this.niudanChouJiangInfo.beishu || ONCE;
  }

  canLinqu(): 0 | 1 {
    const { progress, rewardProgress } = this.niudanInfo;
    // With steps at 10 and 20, a progress of 15 reaches 10: claimable while `rewardProgress` is 0,
    // no longer once it is 10.
    const reached = progress && rows().findLast(({ lc }) => lc <= progress);
    return reached && rewardProgress < reached.lc ? 1 : 0;
  }

  upLingquRed(): void {
    if (FuncOpenCtrl.gInst().isOpen(UIConstEnum.NiuDang_Main))
      ReddotMgr.setValue(ReddotEnum.niuDan_lingquBi_red, this.canLinqu());
  }
}

/**
 * Integer keys come out in rising order, so the rows stand in the order of their ids.
 */
const rows = () => Object.values(Config.xynd_626);
