/*
 * Draws one battle record as two opposing sides and lets the player watch it again. setData sorts
 * the two players by hid, so the own one stands on the left whoever attacked. showSide fills in a
 * player and showMoved the amounts, once for each side with opposite signs.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { RecordInfo, RpPlayerInfo } from './SanHuang.messages';
import type * as SanHuang from './SanHuang.pkg';

const GAIN = '#00B143';
const LOSS = ColorUtil.CRIMSON;

/** A battle for a seat: the player stands on the left. */
export class SanHuangReportItem extends component<typeof SanHuang.SanHuangReportItem>(
  'SanHuang',
  'SanHuangReportItem',
) {
  /**
   * The click handler is attached once, whereas a row can be given another record. The handler
   * reads this field at the click and thus gets the record now shown.
   */
  #record: RecordInfo | null = null;

  override onConstruct(): void {
    this.videoBtn.onClick(() => {
      if (this.#record) GlobalCtrl.gInst().CS_707(UIConstEnum.sanhuang, this.#record.recordUid);
    });
  }

  setData(record: RecordInfo): void {
    this.#record = record;
    const ownId = RoleCtrl.gInst().getRoleInfo()?.heroId;
    const isWon = record.winnerId === ownId;
    // Tells who began the battle and is independent of who won it.
    this.c1.selectedPage = record.attackState === 1 ? 'attack' : 'defence';
    CommonManager.setYijieIcon(this.leftIcon, isWon ? 'win' : 'fail');
    CommonManager.setYijieIcon(this.rightIcon, isWon ? 'fail' : 'win');
    const own = record.rpPlayerInfo.find(({ hid }) => hid === ownId);
    const other = record.rpPlayerInfo.find(({ hid }) => hid !== ownId);
    showSide(own, this.lefthead, this.leftNameLb, this.leftZhanLb);
    showSide(other, this.rightHead, this.rightNameLb, this.rightZhanLb);
    const { meritValue, itemNum } = record;
    // The same amounts go to both sides. If the player won 30 merit and 2 items, the left reads
    // +30 and +2 in green, the right -30 and -2 in crimson; if he lost, the sides change roles.
    showMoved([this.leftDe1, this.leftDe2], isWon, [meritValue, itemNum]);
    showMoved([this.rightDe1, this.rightDe2], !isWon, [meritValue, itemNum]);
  }
}

/**
 * A player missing from the record leaves the name and the strength blank, so nothing remains from
 * the record that the row showed before.
 */
function showSide(player: RpPlayerInfo | undefined, head: HeadCom, nameLb: UIText, powerLb: UIText): void {
  head.setData2(player?.icon, player?.frame, player?.level);
  nameLb.text = player?.name;
  powerLb.text = player ? `战力：${player.strength}` : '';
}

/**
 * Label and amount belong together by their position, so both lists need the same order and
 * length.
 */
function showMoved(labels: readonly UIText[], isGain: boolean, amounts: readonly number[]): void {
  for (const [index, label] of labels.entries()) {
    label.text = `${isGain ? '+' : '-'}${amounts[index]}`;
    label.color = isGain ? GAIN : LOSS;
  }
}
