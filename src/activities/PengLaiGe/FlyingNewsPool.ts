/*
 * Supplies ComPengLaiGeItem13 instances through ObjectPool, making new ones with createInstance
 * and setting maxSize to 10.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { ComPengLaiGeItem13 } from './ComPengLaiGeItem13';

export class FlyingNewsPool extends ObjectPool<ComPengLaiGeItem13> {
  protected override readonly maxSize = 10;

  protected override make(): ComPengLaiGeItem13 {
    return ComPengLaiGeItem13.createInstance();
  }
}
