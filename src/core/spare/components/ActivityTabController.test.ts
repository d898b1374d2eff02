/*
 * Builds a strip from four activities and checks which get a button, which buttons show, and which
 * pages open and close.
 */
import { User } from '@test/harness/User';
import { heard, sampleScreen, startScreens } from '@test/sampleScreens';
import { expect, test } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { image, layout, list } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { makePart } from '@/layer/layout/parts';
import { UIPackages } from '@/layer/layout/UIPackages';
import type { UIList } from '@/layer/list/UIList';
import { PageController } from '@/layer/pages/PageController';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIButton } from '@/layer/widgets/UIButton';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { type ActivityButton, ActivityTabController } from './ActivityTabController';

const ActivityBt = layout({ kind: 'button', size: [80, 80], children: { redImg: image('dot') } });

class ActivityBtView extends component<typeof ActivityBt>('Sample', 'ActivityBt', UIButton) {
  setData(sysId: number): void {
    this.data = sysId;
  }
}

class DrawPage extends sampleScreen('Full') {}
class GiftPage extends sampleScreen('Full') {}

test('activities that run have a tab, which their system id selects', async () => {
  await startScreens({ ActivityBt });
  UIPackages.gInst().attach(ActivityBtView.URL, ActivityBtView);
  const host = UIRoot.gInst().view;
  const tabList = host.addChild(
    makePart(list('Sample/ActivityBt', { rows: 'across' })) as UIList<ActivityButton>,
  );
  tabList.setSize(720, 80);
  const tab = (uiconst: number, clsView = DrawPage, runs = true) => ({
    uiconst,
    clsView,
    isShow: () => runs,
    redPoint: uiconst,
  });
  const tabs = new ActivityTabController();
  // 502 does not run and gets no tab, so 501, 503 and 504 have the positions 0, 1 and 2.
  const uidList = [tab(501), tab(502, DrawPage, false), tab(503, GiftPage), tab(504)];
  // 504 runs but is closed: its button exists and stays hidden.
  LoginParams.gInst().closeList = [504];
  tabs.initView({ pBaseView: host, tabList, tabCtrl: new PageController('tabCtrl', [], -1), uidList });
  tabs.registerEvent(true);
  // Set after the events are registered, so the dot must follow the change.
  ReddotMgr.setValue(503, 1);

  expect(tabList.children.map(({ data, visible }) => `${data} ${visible}`)).toEqual([
    '501 true',
    '503 true',
    '504 false',
  ]);
  expect(tabList.children.map((button) => (button as ActivityBtView).redImg.visible)).toEqual([
    false,
    true,
    false,
  ]);
  // The setter takes a system id, the tap a row: the first opens GiftPage, the second closes it
  // for DrawPage.
  tabs.selectedIndex = 503;
  await new User().tap(tabList.children[0] as ActivityBtView);
  // A closed system cannot be selected, so no page event follows and the position stays 0, that of
  // 501.
  tabs.selectedIndex = 504;
  expect(heard).toEqual([`${GiftPage.name} open`, 'GiftPage close', `${DrawPage.name} open`]);
  expect(tabs.selectedIndex).toBe(0);
  // With the first button hidden, that of 503 moves up to the left edge.
  tabs.showOrHideTabBtnByIndex(0, false);
  expect(tabList.children[1]?.x).toBe(0);
});
