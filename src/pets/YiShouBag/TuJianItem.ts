/*
 * Fills one row of the pictorial with cards and answers taps on them. A tap sends CS_543 if the
 * card's reward shows, and otherwise opens the view of that kind.
 */
import { qualityArr } from '@/core/enums/ComConst';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as YiShouBag from './YiShouBag.pkg';
import type { YsTuJianCard } from './YsTuJianCard';

const HEIGHT = 260;
const TITLE = 50;

/** A row of the pictorial. */
export class TuJianItem extends component<typeof YiShouBag.TuJianItem>('YiShouBag', 'TuJianItem') {
  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, tapped);
  }

  /**
   * A grade of 0 means the row continues the one above: no heading, and a height of 260. With a
   * grade it is 260 + 50 = 310; the card list hangs from the bottom edge, so the added space opens
   * above it.
   */
  setData(pets: readonly YiShouVo[], grade = 0, camp = 0): void {
    this.titleGroup.visible = grade > 0;
    this.streLb.text = `${qualityArr[grade]}异兽`;
    this.height = HEIGHT + (grade > 0 ? TITLE : 0);
    this.list.show(pets, (card, pet) => card.setData1(pet, camp));
  }
}

/** Takes the reward, or tells more. */
function tapped({ card, rewardGroup }: YsTuJianCard): void {
  if (!card.vo) return;
  // The visible reward group doubles as the state here; YsTuJianCard.setData1 sets it from the
  // pictorial's data.
  if (rewardGroup.visible) YiShouCtrl.gInst().CS_543(card.vo.base_id);
  else ViewMgr.open(UIConstEnum.yishou_look, { yihsou: card.vo, isSystem: true });
}
