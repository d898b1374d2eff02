import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type * as TreasureHunt from './TreasureHunt.pkg';

const [SPARKS, FLASH] = [239, 240];

/** An egg of the board. */
export class TreasureHuntEgg extends component<typeof TreasureHunt.TreasureHuntEgg, UIButton>(
  'TreasureHunt',
  'TreasureHuntEgg',
  UIButton,
) {
  get isSmashed(): boolean {
    return this.c1.selectedPage === 'smashed';
  }
  set isSmashed(isSmashed: boolean) {
    this.c1.selectedPage = isSmashed ? 'smashed' : 'whole';
  }

  /** It breaks; then the caller says what has really become of it. */
  smash(done: () => void): void {
    this.isSmashed = true;
    this.spineEff1.setUIEff(SPARKS, false);
    playOnce(this.spineEff, FLASH, () => {
      this.settle();
      done();
    });
  }

  settle(): void {
    for (const effect of [this.spineEff, this.spineEff1]) effect.clearSpineEff();
  }
}

function playOnce(effect: SpineEffComp, id: number, done: () => void): void {
  effect.setUIEff(id, false);
  effect.skeleton.listeners.complete = done;
}
