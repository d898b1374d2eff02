/*
 * Puts one picture into `cardImg`; the item of a source passes its `kp` as the picture.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as KunLun from './KunLun.pkg';

/** The picture of a source of points. */
export class KunLunCard extends component<typeof KunLun.KunLunCard>('KunLun', 'KunLunCard') {
  setData(picture: string): void {
    CommonManager.setHeroCardUrl(this.cardImg, picture);
  }
}
