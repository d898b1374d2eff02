import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { fishPeriod } from '@/minigames/NorthFish/fishPeriod';
import { isSpiritDay } from '@/shop/XianDingYuanShen/isSpiritDay';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FIRST_DAYS } from './entryPicture';
import { openEntry } from './openEntry';

/** What takes turns on the large icon of the city. */
export interface GreatEvent {
  readonly system: number;
  /** The entry that it stands for. */
  readonly entry: number;
  /** They change with the days of the server, and with the fish's period. */
  looks(): { readonly picture: string; readonly effect: number };
  open(): void;
}

const { kaifu_qingdian, north_fish_main, north_fish, seven_day, XianDingYuanShen } = UIConstEnum;

const BRIGHT_GLOW = 216;
const FIRST_LOOKS = { picture: `${kaifu_qingdian}`, effect: 215 };
const LATE_LOOKS = { picture: `${kaifu_qingdian}_1`, effect: BRIGHT_GLOW };

const activities = () => CustomActCtrl.gInst();

/** Whether an entry belongs to the large icon and needs no small one. */
export function isGreat(entry: number): boolean {
  return entry === kaifu_qingdian || entry === north_fish_main;
}

/** Whether one of them is on, and the small icons make room. */
export function hasGreatEvent(): boolean {
  const tabs = activities().getEntryActs(kaifu_qingdian) ?? activities().getEntryActs(north_fish_main);
  return Boolean(tabs?.length);
}

export function greatEvents(): readonly GreatEvent[] {
  const events: GreatEvent[] = [];
  if (activities().getEntryActs(kaifu_qingdian)?.length) events.push(celebration);
  if (isSpiritDay() && activities().getActVoBySysId(XianDingYuanShen).length) events.push(limitedSpirit);
  if (activities().getEntryActs(north_fish_main)?.length) events.push(greatFish);
  return events;
}

const celebration: GreatEvent = {
  system: seven_day,
  entry: kaifu_qingdian,
  looks: () => (GlobalCtrl.gInst().open08Days > FIRST_DAYS ? LATE_LOOKS : FIRST_LOOKS),
  open: () => openEntry(kaifu_qingdian),
};

/** Opens the celebration with nothing but the spirit. */
const limitedSpirit: GreatEvent = { ...celebration, system: XianDingYuanShen, looks: () => LATE_LOOKS };

const greatFish: GreatEvent = {
  system: north_fish,
  entry: north_fish_main,
  looks: () => ({ picture: `${north_fish_main}_${fishPeriod()}`, effect: BRIGHT_GLOW }),
  open: () => ViewMgr.open(north_fish_main),
};
