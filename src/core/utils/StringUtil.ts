import { arabicToChineseNumber } from './chineseNumber';
import { MathUtils } from './MathUtils';
import { printf } from './printf';

const TEN_THOUSAND = 10000;
const HUNDRED_THOUSAND = 100000;
const HUNDRED_MILLION = 100000000;

export class StringUtil {
  static readonly format1 = printf;
  static readonly arabicToChineseNumber = arabicToChineseNumber;

  /** Fills "[0]", "[1]" and so on; an empty value leaves nothing. */
  static format(text: string, ...values: unknown[]): string {
    return StringUtil.format2(text, values);
  }

  static format2(text: string, values: readonly unknown[]): string {
    return fill(text, /\[(\d+)\]/g, values, (value) => String(value ?? ''));
  }

  /** Fills "{0}", "{1}" and so on, from the values or from one list of them. */
  static reTxt(text: string, ...values: unknown[]): string {
    const [first] = values;
    return fill(text, /\{(\d+)\}/g, values.length === 1 && Array.isArray(first) ? first : values, String);
  }

  /** Finds one placeholder of `reTxt` everywhere. */
  static getPattern(index: number): RegExp {
    return new RegExp(`\\{${index}\\}`, 'g');
  }

  /** Shortened with 万 and 亿, as amounts are shown. */
  static convertNumber(value: number | string, decimals = 2): string {
    const number = Number(value);
    if (number >= HUNDRED_MILLION) return `${(number / HUNDRED_MILLION).toFixed(decimals)}亿`;
    if (number >= HUNDRED_THOUSAND)
      return `${(number / TEN_THOUSAND).toFixed(decimals).replace(/\.0+$/, '')}万`;
    return String(number);
  }

  /** Shortened with w and y, as power is shown. */
  static powerConvertNumber(value: number): string {
    if (value >= HUNDRED_MILLION) return `${Math.floor(value / HUNDRED_MILLION)}y`;
    if (value >= HUNDRED_THOUSAND) return `${Math.floor(value / TEN_THOUSAND)}w`;
    return String(value);
  }

  static renewZero(text: string, width: number): string {
    return text.padStart(width, '0');
  }

  static formatColorString(text: string, color?: string): string {
    return color ? `[color=${color}]${text}[/color]` : text;
  }

  static getSizeString(text: string | number, size?: string | number): string {
    return size ? `[size=${size}]${text}[/size]` : String(text);
  }

  /** Shuffles in place. */
  static fisherYatesShuffle<T>(list: T[]): T[] {
    MathUtils.mix(list);
    return list;
  }
}

/** In one pass, so that a value which looks like a placeholder stays as it is. */
function fill(
  text: string,
  placeholders: RegExp,
  values: readonly unknown[],
  write: (value: unknown) => string,
): string {
  return text.replace(placeholders, (whole, index) => (index in values ? write(values[index]) : whole));
}
