const CHINESE_NUMBERS = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
/** By place, from the last digit on. */
const CHINESE_UNITS = ['', '十', '百', '千', '万', '十', '百', '千', '亿', '十', '百', '千'];

/** 10086 as "一万零八十六". Right up to 99999. */
export function arabicToChineseNumber(number: number): string {
  if (number === 0) return '零';
  let text = '';
  let afterZero = true;
  for (const [place, digit] of [...String(number)].reverse().map(Number).entries()) {
    if (digit) text = `${CHINESE_NUMBERS[digit]}${CHINESE_UNITS[place]}${text}`;
    else if (!afterZero) text = `零${text}`;
    afterZero = digit === 0;
  }
  return text.replace('一十', '十');
}
