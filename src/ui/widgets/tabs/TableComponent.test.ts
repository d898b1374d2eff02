/*
 * Drives a container with tabs through a simulated user and checks which tabs appear, which page
 * opens with what, and what closing or resizing does. Three of the systems share one page class
 * that writes its openings and closings to `heard`, so the order of calls can be compared as text;
 * the fourth has a page with scenery. Each test starts with an empty record and fresh pop-ups.
 */
import { User } from '@test/harness/User';
import { pass } from '@test/pass';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { layout, loader, use } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { providePackages, UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { FrameCom } from '../frames/FrameCom';
import { type TabEntry, TableComponent } from './TableComponent';

const HUB = 990_000;
const [TOWER, RUINS, SHRINE, SCENIC] = [990_001, 990_002, 990_003, 990_004];

const Hub = layout({ size: [720, 1280], children: { baseBg: use<FrameCom>('Common/FrameCom') } });
const Page = layout({ size: [720, 1000], children: {} });
const Scenic = layout({ size: [720, 1280], children: { scenery: loader({ fill: 0 }) } });

@OrvaneViewReg(HUB)
class HubView extends component<typeof Hub, TableComponent>('Hub', 'Hub', TableComponent) {}

const heard: string[] = [];

class HubPage extends component<typeof Page>('Hub', 'Page') {
  open({ sysId, agrs }: TabEntry): void {
    heard.push(`${sysId} opens with ${agrs}`);
  }
  close(): void {
    heard.push('closes');
  }
}
for (const id of [TOWER, RUINS, SHRINE]) OrvaneViewReg(id)(HubPage);

@OrvaneViewReg(SCENIC)
class ScenicPage extends component<typeof Scenic>('Hub', 'Scenic') {}

/**
 * By default the system's number is also its red-dot key; `more` is spread last and can override
 * it, with null for no dot.
 */
const entry = (sysId: number, more: Partial<TabEntry> = {}): TabEntry => ({
  sysId,
  BgName: `of${sysId}`,
  redkey: sysId,
  ...more,
});

const user = new User();
const hub = () => user.get(HubView);

async function open(...entries: TabEntry[]): Promise<void> {
  ViewMgr.open(HUB, entries);
  await user.settle();
}

beforeEach(async () => {
  // Emptied in place, since HubPage writes to this same array.
  heard.length = 0;
  // The last digit makes the name: 990002 becomes 系统2.
  const names = [TOWER, RUINS, SHRINE, SCENIC].map((id) => ({ id, name: `系统${id % 10}` }));
  await startPopUps({ xbq_117: names });
  providePackages({ Hub: async () => ({ Hub, Page, Scenic }) });
  UIPackages.gInst().load('Hub', () => {});
  await pass();
});

test('open systems have a tab, and pages open with their entry', async () => {
  LoginParams.gInst().closeList = [TOWER];
  await open(
    entry(TOWER),
    entry(RUINS, { selectPage: true, agrs: 'ruins' }),
    entry(SHRINE, { selectPage: true, agrs: 'shrine', redkey: null }),
  );
  // Both keys are raised, but the shrine's entry has a null redkey, so only the first row shows a
  // dot.
  ReddotMgr.setValue(RUINS, 1);
  ReddotMgr.setValue(SHRINE, 1);
  expect(user.read('HubView.baseBg.tabList')).toBe('系统2 系统3');
  expect([0, 1].map((index) => hub().tabList.rowAt(index)?.redImg.visible)).toEqual([true, false]);
  await user.tap('HubView.baseBg.tabList[0]');
  // Two entries ask to be first and the later one wins, so the shrine opens before the tap leads
  // to the ruins.
  expect(heard).toEqual([`${SHRINE} opens with shrine`, 'closes', `${RUINS} opens with ruins`]);
  expect(hub().Bg?.url).toBe(`bg/of${RUINS}`);
});

test('a tab whose system has closed meanwhile says so and keeps the page', async () => {
  await open(entry(TOWER), entry(RUINS));
  // Closed only after opening, so the tab exists and the refusal has to come from onTabChange.
  LoginParams.gInst().closeList = [RUINS];
  await user.tap('HubView.baseBg.tabList[1]');
  expect(user.read('FloatTipsView')).toBe('功能暂未开启');
  expect([heard.length, hub().tabList.selectedIndex]).toEqual([1, 0]);
});

test('another opening while it stands open replaces the tabs', async () => {
  await open(entry(TOWER, { agrs: 1 }));
  await open(entry(RUINS, { agrs: 2, redkey: null }));
  // Row 0 was bound to this key before the second opening; the hidden dot shows that the binding
  // was undone.
  ReddotMgr.setValue(TOWER, 1);
  expect(user.read('HubView.baseBg.tabList')).toBe('系统2');
  expect(hub().tabList.rowAt(0)?.redImg.visible).toBe(false);
  expect(heard).toEqual([`${TOWER} opens with 1`, 'closes', `${RUINS} opens with 2`]);
});

test('a page with scenery of its own covers a tall screen, also when it comes in later', async () => {
  // The screen is 280 taller than the page's 1280 and gets so before the container opens; the
  // later resize reaches the page while it is shown.
  UIRoot.gInst().resize(720, 1560);
  await open(entry(TOWER), entry(SCENIC));
  await user.tap('HubView.baseBg.tabList[1]');
  const { scenery } = user.get(ScenicPage);
  const top = () => scenery.toRoot({ x: 0, y: 0 }).y;
  expect([top(), scenery.height]).toEqual([0, 1560]);
  UIRoot.gInst().resize(720, 1400);
  expect([top(), scenery.height]).toEqual([0, 1400]);
});

test('the page that was shown last opens again with its container', async () => {
  await open(entry(TOWER, { agrs: 1 }));
  ViewMgr.close(HUB);
  await open(entry(TOWER, { agrs: 2 }));
  expect(heard).toEqual([`${TOWER} opens with 1`, 'closes', `${TOWER} opens with 2`]);
});
