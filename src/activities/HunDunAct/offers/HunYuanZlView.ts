/*
 * Shows the pass of the current period: its steps, the points held, the purchase of the paid track
 * and, in the last hours, a button to buy points. The token in data23552 says what is bought and
 * claimed, and draw does nothing until it is there. Activity updates and changes of the points
 * draw again, while showTime alone decides when the points button is visible. Claims and purchases
 * only send requests; nothing here changes the token.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { HOUR } from '@/core/time/duration';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ShopBuyDlg } from '@/ui/widgets/dialogs/ShopBuyDlg';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { EventPanel } from '../../container/EventPanel';
import { Constant } from '../constants';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import { POINTS } from '../items';
import { Claim } from './Claim';

const { hundun_zhanling } = UIConstEnum;
const RULES = 3601;
/**
 * The paid pass of period 2, say, is row 10002 of zl_010.
 */
const FIRST_PASS = 10_000;
/**
 * The zone counts with the same 100; were they to differ, the dialog could offer more packs than
 * buyPoints accepts.
 */
const POINTS_IN_PACK = 100;

const store = () => HunDunActCtrl.gInst();
const points = () => CommonUtils.getItemCount(POINTS);

/** The pass, free and paid. In its last hours points are for sale. */
@panel(UIConstEnum.hundun_zhanling)
export class HunYuanZlView extends component<typeof HunDunAct.HunYuanZlView, EventPanel>(
  'HunDunAct',
  'HunYuanZlView',
  EventPanel,
) {
  override onConstruct(): void {
    this.drawBtn.onClick(this.#claim, this);
    this.jfBt.onClick(this.#offerPoints, this);
    this.helpBt.onClick(() => RuleView.showRule(RULES));
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundunAct_update, this.draw, this);
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#hearPoints, this);
    ReddotMgr.registerEvent(on, hundun_zhanling, this.drawBtn.redImg);
  }

  override showTime(): void {
    super.showTime();
    this.jfBt.visible = this.activity.surTime <= CommonUtils.getConstNum(Constant.LastHours) * HOUR;
  }

  override draw(): void {
    const { token } = store().data23552 ?? {};
    if (!token) return;
    const steps = store().getZlCfgData(this.activity.qishu);
    if (!steps.length) {
      console.log('没有配置数据');
      return;
    }
    const isBought = token.buy === 1;
    // The list opens at the first step that has something due or is not reached yet. With steps at
    // 150, 300 and 450, nothing due and 320 points, that is the third; with none found it opens at
    // the last.
    const next = steps.findIndex((step) => store().isStepDue(step) || points() < step.jf);
    this.list.show(steps, (row, step) => row.setData(step, token));
    this.list.beginAt(next < 0 ? steps.length - 1 : next);
    this.lockImg.visible = !isBought;
    this.buyCtrl.selectedPage = isBought ? 'bought' : 'locked';
    this.buyBtn.setProduct(Config.zl_010[FIRST_PASS + this.activity.qishu]?.cz ?? 0, '元解锁');
    this.jfLb.text = points();
  }

  #hearPoints(changed?: Readonly<Record<string, string>>): void {
    if (changed && POINTS in changed) this.draw();
  }

  #claim(): void {
    // For Claim.All the zone does not go by the step id, hence 0.
    if (ReddotMgr.getValue(hundun_zhanling)) store().CS_23507(this.activity.qishu, Claim.All, 0);
    else ViewMgr.gInst().showTips('没有可领取奖励');
  }

  /** As many packs as the pass still asks for. */
  #offerPoints(): void {
    const { qishu } = this.activity;
    // The last step sets the goal. If it stands at 1800 and 1640 points are held, 160 are missing,
    // which makes at most 2 packs.
    const missing = (store().getZlCfgData(qishu).at(-1)?.jf ?? 0) - points();
    const [price] = CommonUtils.getConstItems(Constant.PriceOfPoints);
    const [vo] = CommonUtils.makeItemListArr([[POINTS, 0, POINTS_IN_PACK]]);
    if (!price || !vo) return;
    ShopBuyDlg.show({
      vo,
      itemMaxCount: Math.ceil(missing / POINTS_IN_PACK),
      text: '',
      moneyId: Number(price.id),
      labelCount: price.count,
      onOK: Handler.create(null, (count: number) => store().CS_23519(qishu, count)),
    });
  }
}
