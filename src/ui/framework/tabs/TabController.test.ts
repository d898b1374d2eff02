/*
 * The tests select tabs on a TabController with a real list as its strip and read from `heard`
 * which pages opened and closed, in what order. The setup has an order of its own: the strip needs
 * its items before they serve as buttons, the classes are given to tabs that `initView` has made,
 * and `registerEvent` makes a selection open a page. The controller starts at -1, so choosing tab
 * 0 is a change.
 */
import { pass } from '@test/pass';
import { heard, LATE_MS, sampleScreen, startScreens } from '@test/sampleScreens';
import { beforeEach, expect, test, vi } from 'vitest';
import { Requests, SendResult } from '@/core/ctrl/Requests';
import { list } from '@/layer/layout';
import { makePart } from '@/layer/layout/parts';
import type { UIList } from '@/layer/list/UIList';
import { PageController } from '@/layer/pages/PageController';
import { UIComponent } from '@/layer/tree/UIComponent';
import { NProtoNum } from '@/protocol/NProtoNum';
import { TabController } from './TabController';

class BagPage extends sampleScreen('Full') {}
class LatePage extends sampleScreen('Full', 'Late') {}
class LockedPage extends sampleScreen('Full') {
  static checkOpen = () => false;
}
class BrokenPage extends sampleScreen('Full') {
  override onConstruct(): void {
    throw new Error('broken');
  }
}

/**
 * Tests choose tabs by their place here. BagPage stands at 0 and 2 so that two tabs share one
 * page.
 */
const CLASSES = [BagPage, LatePage, BagPage, LockedPage, BrokenPage];
let tabs: TabController;
let strip: UIList;

beforeEach(async () => {
  await startScreens();
  const host = new UIComponent();
  strip = host.addChild(makePart(list('Sample/CloseBt', { size: [720, 80] })) as UIList);
  strip.numItems = CLASSES.length;
  tabs = new TabController();
  tabs.initView(host, new PageController('tabCtrl', CLASSES.map(String), -1), strip.children);
  tabs.setPanelClassMap(CLASSES);
  tabs.registerEvent(true);
});

test('a page opens with the data of its tab; tabs of one class share it', () => {
  tabs.tabChange = (index, tab) => {
    tab.data = index;
    return true;
  };
  tabs.selectedIndex = 0;
  const page = tabs.curPanel;
  tabs.selectedIndex = 2;
  tabs.forceUpdate(2);
  // Going from tab 0 to 2 closes the shared page and opens it again. The forced update stays on
  // the same tab, so the page opens with new data and no close between.
  expect(heard).toEqual(['BagPage open 0', 'BagPage close', 'BagPage open 2', 'BagPage open 2']);
  expect([tabs.curPanel, page?.parent?.numChildren]).toEqual([page, 1]);
});

test('a page that arrives late is shown only if its tab is still wanted, and once', async () => {
  tabs.selectedIndex = 1;
  tabs.selectedIndex = 0;
  await pass(LATE_MS + 100);
  expect(heard.splice(0)).toEqual([`${BagPage.name} open`]);
  tabs.onHide();
  tabs.forceUpdate(1);
  expect(heard).toEqual(['BagPage close', `${LatePage.name} open`]);
});

test('a host that closes and opens again while a page loads gets it once', async () => {
  tabs.selectedIndex = 1;
  tabs.onHide();
  // Both loads are for tab 1, so the index couldn't tell them apart. Each has its own object in
  // `#coming`, and only the answer to the latest one shows the page.
  tabs.forceUpdate(1);
  await pass(LATE_MS + 100);
  expect(heard).toEqual(['LatePage open']);
  tabs.forceUpdate(1);
  tabs.onHide();
  await pass();
  expect(tabs.curPanel).toBeNull();
});

test.each<[string, number, () => void]>([
  ['the page', CLASSES.indexOf(LockedPage), () => {}],
  ['the host', 1, () => vi.spyOn(tabs, 'tabChange', 'get').mockReturnValue((index) => index !== 1)],
])('a tab that %s refuses leaves everything as it was', (_, index, prepare) => {
  tabs.selectedIndex = 0;
  prepare();
  // The strip is moved by hand because it has its own selection, which a refusal must set back
  // along with the controller's.
  strip.selectedIndex = index;
  tabs.selectedIndex = index;
  expect([tabs.selectedIndex, strip.selectedIndex, heard]).toEqual([0, 0, ['BagPage open']]);
});

test('a tab that refuses goes back to the page that is on its way', async () => {
  tabs.selectedIndex = 1;
  // The refusal leaves `#coming` alone and returns to its index, 1, instead of the last shown tab,
  // so the late page still appears.
  tabs.selectedIndex = CLASSES.indexOf(LockedPage);
  await pass(LATE_MS + 100);
  expect([tabs.selectedIndex, heard]).toEqual([1, ['LatePage open']]);
});

test('a page that cannot be made leaves its tab empty', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  tabs.selectedIndex = 0;
  tabs.selectedIndex = CLASSES.indexOf(BrokenPage);
  // The old page is closed and `curPanel` emptied before the new one is made, so a failure leaves
  // neither on show.
  expect([tabs.curPanel, heard.at(-1)]).toEqual([null, 'BagPage close']);
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('a page that is shown before a late answer is refreshed with it', async () => {
  const requests = Requests.gInst();
  requests.channel = { send: () => SendResult.Sent };
  tabs.selectedIndex = 1;
  await pass(LATE_MS + 100);
  requests.send(NProtoNum.CS_193);
  await pass(400);
  tabs.selectedIndex = 0;
  await pass();
  // Drops what the switch of tabs reported; the one opening heard below comes from the refresh,
  // which doesn't close the page first.
  heard.length = 0;
  requests.receive(NProtoNum.SC_210);
  await pass();
  expect(heard).toEqual(['BagPage open']);
});
