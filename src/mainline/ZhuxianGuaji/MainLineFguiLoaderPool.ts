/*
 * Lends pictures and resets visibility, alpha, rotation and scale each time one is taken, so a
 * reused picture shows no trace of its last flight.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { FguiLoader } from '@/ui/framework/binding/FguiLoader';

/** The pictures that fly to the pile. */
export class MainLineFguiLoaderPool extends ObjectPool<FguiLoader> {
  protected maxSize = 10;

  protected make(): FguiLoader {
    return new FguiLoader();
  }

  override get(): FguiLoader {
    const picture = super.get();
    Object.assign(picture, { visible: true, alpha: 1, rotation: 0 });
    picture.setScale(1, 1);
    return picture;
  }
}
