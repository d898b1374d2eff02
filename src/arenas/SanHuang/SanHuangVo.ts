import { MathUtils } from '@/core/utils/MathUtils';
import { Singleton } from '@/layer/run';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';

/** Orders and picks what the search shows. */
export class SanHuangVo extends Singleton {
  /** Free seats, written as "room-seat": the best seats first, and of equal ones the lower room. */
  sortWith1MaxPriority(keys: readonly string[] = []): string[] {
    const parts = (key: string) => key.split('-').map(Number) as [room: number, seat: number];
    return keys.toSorted((a, b) => {
      const [[roomA, seatA], [roomB, seatB]] = [parts(a), parts(b)];
      return seatA - seatB || roomA - roomB;
    });
  }

  /** As many as the search shows, chosen by chance. */
  getRandomElements<T>(list: readonly T[] = []): T[] {
    const mixed = [...list];
    MathUtils.mix(mixed);
    return mixed.slice(0, CommonUtils.getConstNum(Constant.MostFound));
  }
}
