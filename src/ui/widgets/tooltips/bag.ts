import { findInstance } from '@/layer/classes';

/** What tooltips ask of the bag. */
interface BagRequests {
  /** Uses items. */
  CG203(id: number, num: number): void;
  /** Opens packs of which one thing is chosen. */
  CG205(id: number, num: number, index: number): void;
  /** Makes pets of their cards. */
  CG213(id: number, num: number): void;
}

export function bag(): BagRequests | undefined {
  return findInstance<BagRequests>('BagCtrl');
}
