/*
 * Builds the hall with its four tabs and leaves their content to a TabController, which gets one
 * panel class for each tab. The tab list follows tabCtrl, so both agree on the page. The panels
 * are set up once in onConstruct, chosen in open, hidden in close and destroyed in dispose.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TabController } from '@/ui/framework/tabs/TabController';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { Child_FengShenBang_Jc } from './Child_FengShenBang_Jc';
import { Child_FengShenBang_My } from './Child_FengShenBang_My';
import { Child_FengShenBang_SC } from './Child_FengShenBang_SC';
import { Child_FengShenBang_Zs } from './Child_FengShenBang_Zs';
import type * as FengShenBang from './FengShenBang.pkg';

const {
  fengshenbang,
  fengshenbang_bisai,
  fengshenbang_saicheng,
  fengshenbang_jingcai,
  fengshenbang_zhanshi,
} = UIConstEnum;
/**
 * The order here, that of the panel classes in onConstruct, and the indexes BETS and PODIUM have
 * to agree; moving a tab means changing all of them.
 */
const TABS = [fengshenbang_bisai, fengshenbang_saicheng, fengshenbang_jingcai, fengshenbang_zhanshi];
const [BETS, PODIUM] = [2, 3];

/** The hall of the tournament. Its second id leads to the bets. */
@OrvaneViewReg(fengshenbang)
@OrvaneViewReg(fengshenbang_jingcai, LayerType.uiLayer, { tabIndex: BETS })
export class FengShenBangSkin extends component<typeof FengShenBang.FengShenBangSkin>(
  'FengShenBang',
  'FengShenBangSkin',
) {
  readonly pages = new TabController();

  override onConstruct(): void {
    const { tabList } = this.baseBg;
    this.baseBg.setData(TABS);
    tabList.selection.follow(this.tabCtrl);
    this.pages.initView(this, this.tabCtrl, tabList.children, 0);
    this.pages.setPanelClassMap([
      Child_FengShenBang_My,
      Child_FengShenBang_SC,
      Child_FengShenBang_Jc,
      Child_FengShenBang_Zs,
    ]);
    // Registered once on construction, apart from this view's own registerEvent, which cares only
    // for the red dot.
    this.pages.registerEvent(true);
  }

  open(data?: { readonly tabIndex?: number }): void {
    // Opened by its own id without data the hall starts on the podium, tab 3; the bets id brings
    // tabIndex 2. The ?? lets a tabIndex of 0 through.
    this.pages.forceUpdate(data?.tabIndex ?? PODIUM);
  }

  close(): void {
    this.pages.onHide();
  }

  registerEvent(on: boolean): void {
    // The red dot of the bets hangs on the third tab's image.
    ReddotMgr.registerEvent(on, fengshenbang_jingcai, this.baseBg.tabList.rowAt(BETS)?.redImg);
  }

  override dispose(): void {
    // The panels go first, while the view they were set up with still stands.
    this.pages.destroy();
    super.dispose();
  }
}
