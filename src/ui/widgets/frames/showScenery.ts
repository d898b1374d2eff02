import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { SpineCom } from '../spine/SpineCom';

interface Scenery {
  readonly bg?: UILoader;
  /** Its layout says where the portrait stands, and how large. */
  readonly spineComp?: SpineCom;
}

/** The background and the portrait that adorn the screen of a system, as far as the table has them. */
export function showScenery({ bg, spineComp }: Scenery, sysId: number): void {
  const { bjt, lhid } = Config.h_124[sysId] ?? {};
  if (bg && bjt) CommonManager.setBg(bg, bjt);
  if (lhid) spineComp?.setData({ id: lhid });
}
