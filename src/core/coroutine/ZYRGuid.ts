import { Random } from '@/layer/Random';

export class ZYRGuid {
  /** From 65536 up to, but without, twice as much: five hexadecimal digits, the first of them 1. */
  static S4(): number {
    return Math.floor((1 + Random.gInst().next()) * 0x10000);
  }

  /** 32 hexadecimal digits. */
  static GuidStr(): string {
    return Array.from({ length: 8 }, () => ZYRGuid.S4().toString(16).slice(1)).join('');
  }

  /** A whole number of 32 bits, with its sign. */
  static Guid(): number {
    return [1, 2, 3, 4].reduce((id) => (id << 16) | ZYRGuid.S4(), 0);
  }
}
