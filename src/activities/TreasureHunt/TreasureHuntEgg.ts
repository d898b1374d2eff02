/*
 * Shows one egg as whole or smashed and plays its breaking.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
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

  get isBreaking(): boolean {
    return this.spineEff.pathUrl !== '';
  }

  smash(done: () => void): void {
    // The egg looks broken from the start, while the effects still run on top of it.
    this.isSmashed = true;
    this.spineEff1.setUIEff(SPARKS, false);
    this.spineEff.setUIEff(FLASH, false);
    // The end of the flash finishes both effects, and they are cleared before done is called, so
    // the caller finds the egg at rest.
    this.spineEff.skeleton.listeners.complete = () => {
      for (const effect of [this.spineEff, this.spineEff1]) effect.clearSpineEff();
      done();
    };
  }
}
