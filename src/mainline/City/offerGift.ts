import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Shows one of the gifts for a limited time that have come since the last visit. */
export function offerGift(): void {
  const gifts = findInstance('TimeLimitedCtrl');
  if (!gifts) return;
  const { timeLimited, wakeUpLimited } = UIConstEnum;
  const offers = [
    [timeLimited, gifts.newGift],
    [wakeUpLimited, gifts.newWakeUpGift],
  ] as const;
  const offer = offers.find(
    ([system, gift]) => gift && gifts.giftData.has(gift.giftId) && FuncOpenCtrl.gInst().isOpen(system),
  );
  if (offer) ViewMgr.open(offer[0]);
}
