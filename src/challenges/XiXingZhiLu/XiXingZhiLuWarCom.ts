/*
 * Tells the player during a battle how far the stage has come, and lets him claim the reward of a
 * node. Opening reads the wave from the current fight into curBoshuId; the list of waves, the
 * counter and the reward button all follow from it, so it has to be set first. Drawing the button
 * also fills rewardState, which is all that a click looks at. XiXingZhiLuVo closes the view when
 * it goes on to the next wave or settles the run.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { NodeState } from './ComXiXingZhiLuWarLingqu';
import { FIRST_WAVE } from './road';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { type WaveDetails, XiXingZhiLuVo } from './XiXingZhiLuVo';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

const PROGRESS = ColorUtil.GREEN1;

/** Over the battle: which wave it is, what the next node brings, and the buffs picked so far. */
@OrvaneViewReg(UIConstEnum.XiXingZhiLuWarCom)
export class XiXingZhiLuWarCom extends component<typeof XiXingZhilu.XiXingZhiLuWarCom>(
  'XiXingZhilu',
  'XiXingZhiLuWarCom',
) {
  /** The wave in play. */
  curBoshuId = FIRST_WAVE;
  /** Of the node that the button shows. */
  rewardState: readonly [state: NodeState, wave: number] | undefined;

  override onConstruct(): void {
    this.btn_zengyi.onClick(() => ViewMgr.open(UIConstEnum.XiXingZhiLuGainpre));
    this.btn_comReward.onClick(this.#claim, this);
  }

  open(): void {
    const { fightData } = FightCtrl.gInst();
    const { wareId } = fightData ? detailsOf<WaveDetails>(fightData) : {};
    // A wave of 0 falls back to the first one just as a missing fight does, which is why this is
    // not a check for undefined alone.
    this.curBoshuId = wareId || FIRST_WAVE;
    const wave = XiXingZhiLuVo.gInst().getNumByBoshuId(this.curBoshuId);
    // The third of ten waves reads (3/10). The colour covers this part alone, since it is put into
    // the sentence afterwards.
    const progress = StringUtil.formatColorString(`(${wave}/${this.#waves.length})`, PROGRESS);
    this.txt_desc.title = StringUtil.format1('击败%s波敌人可通关', progress);
    this.txt_num0.text = wave;
    this.#drawReward();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xxzlshoutongReward_up, this.#drawReward, this);
  }

  /** The battle stands in the middle of tall phones. */
  resize(): void {
    const { width, height } = UIRoot.gInst().view;
    // In a view 1600 high, a component 1280 high starts at 160.
    this.setPosition((width - this.width) / 2, (height - this.height) / 2);
  }

  get #waves(): readonly number[] {
    // The row of the current wave names its stage, and the stage gives its waves. An unknown wave
    // gives an empty list, hence no node either.
    const { dygk = 0 } = Config.xxzlbs_216[this.curBoshuId] ?? {};
    return XiXingZhiLuVo.gInst().dygkbyBoshu[dygk] ?? [];
  }

  /** Without another node the button keeps what it has shown. */
  #drawReward(): void {
    // Cleared before the search, so that a click does nothing once no node is left, although the
    // button still shows the last one.
    this.rewardState = undefined;
    const road = XiXingZhiLuVo.gInst();
    const { waveReceiveId = [] } = road.XiXingzhiluInfo;
    // The first node in the order of the stage that has a reward and is not yet claimed. It may
    // lie behind the current wave.
    const node = this.#waves.find(
      (id) => Config.xxzlbs_216[id]?.ex_reward.length && !waveReceiveId.includes(id),
    );
    if (!node) return;
    // With the node at 5 and wave 3 in play, 2 are left and the node is ahead. At wave 7 the
    // difference of -2 becomes 0, and the node is ready.
    const wavesLeft = Math.max(0, road.getNumByBoshuId(node) - road.getNumByBoshuId(this.curBoshuId));
    const state = wavesLeft ? NodeState.Ahead : NodeState.Ready;
    const reward = CommonUtils.makeItemListArr(Config.xxzlbs_216[node]?.ex_reward ?? []);
    this.btn_comReward.setData(reward, state, wavesLeft);
    this.rewardState = [state, node];
  }

  #claim(): void {
    const [state, wave] = this.rewardState ?? [];
    // Sends the node that was drawn, not the wave in play. The button changes when the reward
    // message calls #drawReward.
    if (wave && state === NodeState.Ready) XiXingZhiLuCtrl.gInst().CS20003([wave]);
  }
}
