import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { SpineCom } from '../spine/SpineCom';

interface Scenery {
  readonly bg: UILoader;
  /** Its layout says where the portrait stands, and how large. */
  readonly spineComp: SpineCom;
}

/** The background and the portrait that adorn the screen of a system. */
export function showScenery({ bg, spineComp }: Scenery, sysId: number): void {
  const { bjt, lhid } = rowIn(Config.h_124, sysId);
  CommonManager.setBg(bg, bjt);
  spineComp.setData({ id: lhid });
}
