import { EventPanel } from '../container/EventPanel';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

/** Each panel is an activity of its own, but the hunt ends with the one that its state names. */
export class TreasureHuntPanel extends EventPanel {
  override get endTime(): number {
    return TreasureHuntCtrl.gInst().endTime || super.endTime;
  }
}
