import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { SPECIAL_STARS } from '../common/texts';

const FIRST_SPECIAL = 21;
/** Special stars shine, the upper ones in another way. */
const SHINE = 111;
const UPPER_SHINE = 112;
const FIRST_UPPER = 'h';
/** Stars of the second tier and above are effects, counted from here. */
const TIERS = 99;

/** One star, by its character in a text of `showStar`. */
export class StarComp extends component<typeof Common.StarComp>('Common', 'StarComp') {
  setData(star: string): void {
    const special = SPECIAL_STARS.indexOf(star);
    this.greyed = this.parent?.greyed ?? false;
    if (special >= 0) this.#show(`star${FIRST_SPECIAL + special}`, star < FIRST_UPPER ? SHINE : UPPER_SHINE);
    else if (Number(star) > 1) this.#show(null, TIERS + Number(star));
    else this.#show('star', null);
  }

  #show(picture: string | null, effect: number | null): void {
    this.starIcon.visible = picture !== null;
    if (picture) CommonManager.setStarUrl(this.starIcon, picture);
    this.spineComp.visible = effect !== null;
    if (effect) this.spineComp.setUIEff(effect);
    else this.spineComp.clearSpineEff();
  }
}
