/*
 * Checks that a refresh brings new data into open screens without losing what the player has done
 * there. The sample screens write their calls to heard, so the tests can compare their order. A
 * screen with its own refresh gets that call, others are opened again with their last data, and
 * one whose checkOpen now fails is closed.
 */
import { pass } from '@test/pass';
import { heard, sampleScreen, startScreens } from '@test/sampleScreens';
import { beforeEach, expect, test } from 'vitest';
import { Requests, SendResult } from '@/core/ctrl/Requests';
import { LoginParams } from '@/core/start/LoginParams';
import { UIEvent } from '@/layer/events/UIEvent';
import { input, layout, list, use } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { PageController } from '@/layer/pages/PageController';
import { LastTap } from '@/layer/touch/LastTap';
import { UIComponent } from '@/layer/tree/UIComponent';
import { NProtoNum } from '@/protocol/NProtoNum';
import { TabController } from '../tabs/TabController';
import { Choice } from './Choice';
import { OrvaneViewReg } from './OrvaneDecorator';
import type { ViewMgr } from './ViewMgr';

enum Id {
  Bag = 900_001,
  Shop,
  Reward,
  Guild,
  Hall,
  Offers,
}

const Pages = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['items', 'gifts'] },
  children: {
    giftsTab: use('Sample/CloseBt', { opens: { tabCtrl: 'gifts' } }),
    rows: list('Sample/CloseBt', { size: [80, 200] }),
    nameInput: input({ size: [300, 40] }),
  },
});

/** The state that the screens show. */
let count: number;

/** Begins anew with each opening. */
@OrvaneViewReg(Id.Bag)
class BagView extends component<typeof Pages>('Sample', 'Pages') {
  /**
   * Page, text and scroll position are reset here, so whatever survives a refresh has been put
   * back by the refresh itself.
   */
  open(page: string): void {
    this.tabCtrl.selectedPage = page;
    this.nameInput.text = '';
    this.rows.numItems = count;
    this.rows.scroll.toStart();
  }
}

@OrvaneViewReg(Id.Shop)
class ShopView extends sampleScreen('Full') {
  refresh(): void {
    heard.push('ShopView refresh');
  }
}

@OrvaneViewReg(Id.Reward)
class RewardView extends sampleScreen('Full') {
  /**
   * A child marked as news keeps a refresh from opening this screen again.
   */
  override onConstruct(): void {
    this.addChild(Object.assign(new UIComponent(), { isNews: true }));
  }
}

@OrvaneViewReg(Id.Guild)
class GuildView extends sampleScreen('Full') {
  /**
   * Asked before an opening, and again on a refresh, where false closes the screen.
   */
  static checkOpen = () => count > 0;
}

class GuildPage extends sampleScreen('Full') {}

@OrvaneViewReg(Id.Hall)
class HallView extends sampleScreen('Full') {
  readonly pages = new TabController();

  /**
   * Writes nothing to heard itself, so the opening lines there come from the page.
   */
  override open(): void {
    this.pages.initView(this, new PageController('pages', ['guild'], -1), [{}]);
    this.pages.setPanelClassMap([GuildPage]);
    this.pages.registerEvent(true);
    this.pages.selectedIndex = 0;
  }
}

let prices: number[];

@OrvaneViewReg(Id.Offers)
class OffersView extends component<typeof Pages>('Sample', 'Pages') {
  /**
   * Falls back to the first price while nothing valid is chosen; the last function tells whether
   * the chosen price is still on offer.
   */
  readonly price = new Choice(
    this,
    () => prices[0] ?? 0,
    (price) => prices.includes(price),
  );

  override onConstruct(): void {
    this.rows.on(UIEvent.CLICK_ITEM, () => heard.push(`row ${this.rows.selectedIndex}`));
  }

  /** Tabs begin with the first one. */
  open(): void {
    // Each opening selects row 0, so a refresh has to select the player's row again afterwards.
    this.rows.show(prices, () => {});
    this.rows.selectedIndex = 0;
    heard.push(`${this.price.value}元`);
  }
}

let views: ViewMgr;

beforeEach(async () => {
  count = 10;
  views = await startScreens({ Pages });
});

test.each([
  ['in view', () => {}],
  ['below another one', () => views.open(Id.Shop)],
])('a screen %s opens again with its data, and the player stays where he is', async (_, cover) => {
  views.open(Id.Bag, 'items');
  const bag = views.getViewById(Id.Bag)?.view as BagView;
  bag.tabCtrl.selectedPage = 'gifts';
  bag.rows.scroll.position = 300;
  bag.nameInput.text = '梅';
  count = 20;
  cover();
  // Time passes so that Shop really hides Bag, which is refreshed all the same.
  await pass();
  views.refresh();
  expect(bag.rows.numItems).toBe(20);
  expect([bag.tabCtrl.selectedPage, bag.rows.scroll.position, bag.nameInput.text]).toEqual([
    'gifts',
    300,
    '梅',
  ]);
});

test('a list that is on its way to a row gets there', async () => {
  views.open(Id.Bag, 'items');
  const bag = views.getViewById(Id.Bag)?.view as BagView;
  // A refresh sends the list to its start through open, so the move to row 3 must be taken up
  // again.
  bag.rows.beginAt(3, true);
  await pass();
  views.refresh();
  expect(bag.rows.firstInView).toBe(3);
});

test('what the player has chosen stays until it is gone: then what takes its place is new under his finger', async () => {
  prices = [6, 30, 68];
  views.open(Id.Offers);
  const offers = views.getViewById(Id.Offers)?.view as OffersView;
  offers.price.value = 68;
  offers.rows.selectedIndex = 2;
  const isMeant = () => LastTap.gInst().isMeant({ x: 300, y: 700 });
  // 68 moves from row 2 to row 1: the choice follows it, the row is clicked again, and taps still
  // count as meant.
  prices = [30, 68];
  views.refresh();
  expect([heard.splice(0), isMeant()]).toEqual([['6元', '68元', 'row 1'], true]);
  // Now 68 is gone and 30 takes its place without a click. Taps do not count as meant at first,
  // but do so again 600 ms later.
  prices = [30];
  views.refresh();
  expect([heard.splice(0), isMeant()]).toEqual([['30元'], false]);
  await pass(600);
  expect(isMeant()).toBe(true);
  // 30 has become the choice and is followed to row 1. Opening by id, unlike a refresh, starts
  // anew with the first price, 6.
  prices = [6, 30];
  views.refresh();
  views.open(Id.Offers);
  expect(heard).toEqual(['30元', 'row 1', '6元']);
});

test('what a screen says of itself holds; news stay as they are', () => {
  views.open(Id.Shop);
  views.open(Id.Reward);
  views.refresh();
  expect(heard).toEqual([`${ShopView.name} open`, `${RewardView.name} open`, 'ShopView refresh']);
});

test('a screen closes when what it shows is gone', () => {
  views.open(Id.Guild);
  count = 0;
  views.refresh();
  expect([heard, views.isShowById(Id.Guild)]).toEqual([[`${GuildView.name} open`, 'GuildView close'], false]);
});

test('of a screen with pages the shown one is refreshed', () => {
  views.open(Id.Hall);
  views.refresh();
  // A closed screen gets no refresh, so its closing is the last line heard.
  views.close(Id.Hall);
  views.refresh();
  expect(heard).toEqual([`${GuildPage.name} open`, 'GuildPage open', `${HallView.name} close`]);
});

test('a screen that is seen again shows what is now, once the line stands', async () => {
  LoginParams.gInst().isEnterGame = true;
  views.open(Id.Shop);
  const comeBack = async () => {
    views.open(Id.Bag);
    await pass();
    views.close(Id.Bag);
    await pass();
    return heard.filter((line) => line === 'ShopView refresh').length;
  };
  // With the line down Shop comes back without a refresh. The count runs over all of heard, so the
  // 1 after resume stands for the second return alone.
  Requests.gInst().forget();
  expect(await comeBack()).toBe(0);
  Requests.gInst().resume();
  expect(await comeBack()).toBe(1);
});

test.each([
  ['a late answer is refreshed with it', 400, ['ShopView refresh']],
  ['a quick one is not', 100, []],
])('a screen that opens before %s', async (_, ms, refreshed) => {
  const requests = Requests.gInst();
  requests.channel = { send: () => SendResult.Sent };
  // The request is still unanswered when Shop opens. After 400 ms its answer counts as late and
  // refreshes the screen; after 100 ms it does not.
  requests.send(NProtoNum.CS_193);
  await pass(ms);
  views.open(Id.Shop);
  await pass();
  requests.receive(NProtoNum.SC_210);
  await pass();
  expect(heard.slice(1)).toEqual(refreshed);
});
