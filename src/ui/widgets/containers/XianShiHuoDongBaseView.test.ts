/*
 * Opens the container on a small sample page and checks what a user meets: the name on the tab,
 * the page itself, and the frame and currency bar above it. Both layout packages are provided by
 * the test.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { expect, test } from 'vitest';
import { layout, text } from '@/layer/layout';
import { component } from '@/layer/layout/component';
import { providePackages, UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import * as UIPublic from '../UIPublic.pkg';
import { XianShiHuoDongBaseView } from './XianShiHuoDongBaseView';

const Page = layout({ size: [720, 1000], children: { words: text({ text: '累计充值' }) } });

/**
 * Registered under the id that the container's tab carries, so that opening the tab leads to this
 * page.
 */
@OrvaneViewReg(UIConstEnum.LeiJiChongZhi)
class RechargePage extends component<typeof Page>('Sample', 'Page') {}

test('the summed recharge is a page under the tab and the currency bar', async () => {
  const user = new User();
  // The tab takes its label from this row.
  await startPopUps({ xbq_117: [{ id: UIConstEnum.LeiJiChongZhi, name: '累充' }] });
  providePackages({ Sample: async () => ({ Page }), UIPublic: async () => UIPublic });
  for (const name of ['Sample', 'UIPublic']) UIPackages.gInst().load(name, () => {});
  // The packages load asynchronously, so the container is created only after they have settled.
  await user.settle();
  const container = UIRoot.gInst().view.addChild(XianShiHuoDongBaseView.createInstance());
  container.open({ sysId: UIConstEnum.LeiJiChongZhi });
  await user.settle();
  expect(user.read('XianShiHuoDongBaseView.baseBg.tabList')).toBe('累充');
  expect(user.sees(RechargePage.name)).toBe(true);
  // Later children lie above earlier ones, so the page must not be among the last two.
  expect(container.children.slice(-2)).toEqual([container.baseBg, container.topItem]);
});
