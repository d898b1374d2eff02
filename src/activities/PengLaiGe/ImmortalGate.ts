import { component } from '@/layer/layout/component';
import { Random } from '@/layer/Random';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { IMMORTALS } from './immortals';
import type * as PengLaiGe from './PengLaiGe.pkg';

const MIST = 246;

/** Somebody waits in the mist, until it parts. */
export class ImmortalGate extends component<typeof PengLaiGe.ImmortalGate>('PengLaiGe', 'ImmortalGate') {
  /** It is somebody else each time the mist comes back. */
  show(page: 'closed' | 'open'): void {
    if (this.mist.selectedPage !== page || !this.who.url)
      CommonManager.setPengLaiGe(this.who, Random.gInst().pick(IMMORTALS).portrait);
    this.mist.selectedPage = page;
  }

  get isParting(): boolean {
    return this.com_texiao.visible;
  }

  /** Closes the mist over a search, and parts it before who was found. */
  part(done: () => void): void {
    this.com_texiao.visible = true;
    this.com_texiao.setUIEff(MIST, false);
    this.com_texiao.skeleton.listeners.complete = done;
  }

  clear(): void {
    this.com_texiao.clearSpineEff();
    this.com_texiao.visible = false;
  }
}
