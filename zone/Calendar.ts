import { DAY, EAST, HOUR } from '@/core/time/duration';

/** Days are counted from a Thursday on. */
const DAYS_TO_FIRST_MONDAY = 3;

/** The zone's clock, in whole seconds, and its days, weeks and months, which all begin at 08:00. */
export class Calendar {
  openTime = 0;
  #ahead = 0;

  constructor(private readonly now: () => number) {
    this.openDays = 1;
  }

  /** Setting it lets the zone's clock run ahead or behind. */
  get time(): number {
    return Math.floor(this.now() / 1000) + this.#ahead;
  }
  set time(seconds: number) {
    this.#ahead += seconds - this.time;
  }

  /** The number of today, the day of the opening being 1. Setting it moves the opening. */
  get openDays(): number {
    return Math.max(1, dayOf(this.time) - this.#firstDay + 1);
  }
  set openDays(days: number) {
    this.openTime = (dayOf(this.time) - days + 1) * DAY;
  }

  /** When the day of that number since the opening begins. */
  beginOf(openDay: number): number {
    return (this.#firstDay + openDay - 1) * DAY;
  }

  /** The date of the opening, whatever its hour. */
  get #firstDay(): number {
    return dayOf(this.openTime + EAST);
  }

  /** How long it is still until the clock shows this hour. */
  secondsTo(hour: number): number {
    return DAY - ((this.time + EAST - hour * HOUR) % DAY);
  }

  /** 1 is Monday, 7 is Sunday. It alone turns at midnight. */
  get weekday(): number {
    return new Date((this.time + EAST) * 1000).getUTCDay() || 7;
  }

  /** The numbers of this week and this month. */
  get week(): number {
    return Math.floor((dayOf(this.time) + DAYS_TO_FIRST_MONDAY) / 7);
  }
  /** When the next one begins. */
  get weekEnd(): number {
    return (7 * (this.week + 1) - DAYS_TO_FIRST_MONDAY) * DAY;
  }
  get month(): number {
    const today = new Date(this.time * 1000);
    return today.getUTCFullYear() * 12 + today.getUTCMonth();
  }
  get monthEnd(): number {
    return Date.UTC(Math.floor(this.month / 12), (this.month % 12) + 1) / 1000;
  }
}

function dayOf(seconds: number): number {
  return Math.floor(seconds / DAY);
}
