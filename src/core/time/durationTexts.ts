/*
 * Writes a remaining time as text, with Chinese units or as clock digits. Each exported function
 * first passes its input through `whole`, directly or by way of formatToMinute, so fractions are
 * dropped and negative times read as zero.
 */
import { clockText, DAY, HOUR, MINUTE, splitSeconds } from './duration';

const UNITS = [
  { size: DAY, name: '天' },
  { size: HOUR, name: '小时' },
  { size: MINUTE, name: '分' },
  { size: 1, name: '秒' },
];

const whole = (seconds: number) => Math.floor(Math.max(0, seconds));

/** Every unit from the largest one needed down to the seconds. */
export function formatSmart(seconds: number): string {
  const { days, hours, minutes, seconds: rest } = splitSeconds(whole(seconds));
  const amounts = [days, hours, minutes, rest];
  // At zero nothing is found and the index is -1, so slice keeps just the last unit: "0秒".
  const first = amounts.findIndex((amount) => amount > 0);
  return UNITS.map(({ name }, index) => `${amounts[index]}${name}`)
    .slice(first)
    .join('');
}

/** The largest unit exceeded and the next one, rounded up. */
export function formatSmartSimple(seconds: number): string {
  const left = whole(seconds);
  for (const [index, { size, name }] of UNITS.entries()) {
    const next = UNITS[index + 1];
    // Exactly one unit is not exceeded, so 3600 gives "60分0秒" while 3601 gives "1小时1分", its single
    // second rounded up to a minute.
    if (next && left > size)
      return `${Math.floor(left / size)}${name}${Math.ceil((left % size) / next.size)}${next.name}`;
  }
  return `${left}秒`;
}

export function formatToHour(seconds: number): string {
  const left = whole(seconds);
  return clockText(Math.floor(left / HOUR), splitSeconds(left).minutes, left % MINUTE);
}

export function formatToHourChinese(seconds: number): string {
  const left = whole(seconds);
  return `${Math.floor(left / HOUR)}小时${splitSeconds(left).minutes}分${left % MINUTE}秒`;
}

export function formatToMinute(seconds: number): string {
  const left = whole(seconds);
  return clockText(Math.floor(left / MINUTE), left % MINUTE);
}

export function formatToMinuteChinese(seconds: number): string {
  // There is one colon to replace: 125 gives "02:05", then "02分05秒".
  return `${formatToMinute(seconds).replace(':', '分')}秒`;
}
