const DAY = 86_400;
const HOUR = 3_600;
/** Days turn by this time zone, wherever the zone runs. */
const EAST = 8 * HOUR;
/** Days are counted from a Thursday on. */
const DAYS_TO_FIRST_MONDAY = 3;

/** The zone's clock and the days since its opening, all in whole seconds. */
export class Calendar {
  /** At 08:00 of its first day. */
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
    return dayOf(this.time + EAST) - dayOf(this.openTime + EAST) + 1;
  }
  set openDays(days: number) {
    this.openTime = (dayOf(this.time + EAST) - days + 1) * DAY;
  }

  /** The same for features whose day turns at 08:00. */
  get open08Days(): number {
    return Math.max(1, dayOf(this.time) - dayOf(this.openTime) + 1);
  }

  /** 1 is Monday, 7 is Sunday; turns at midnight. */
  get weekday(): number {
    return new Date((this.time + EAST) * 1000).getUTCDay() || 7;
  }

  /** The numbers of this week and this month, which begin at 08:00 too. */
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
