/*
 * Drives the window in which a player tries on and picks looks. The tab's index plus one is the
 * look type, and refresh sorts the looks of that type into #looks, whose order the visible list
 * mirrors row by row. The choice decides which of them is previewed, and #show records it as the
 * look that the button acts on. The button then activates, wears or explains it, according to
 * stateOf, and registered events lead back to #turn or refresh.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { tellActivation } from '@/ui/widgets/common/activation';
import { BagCtrl } from '../Bag/BagCtrl';
import type * as Setting from '../Setting/Setting.pkg';
import { SetttingController } from '../Setting/SetttingController';
import {
  activatorOf,
  isOwned,
  LOOK_KINDS,
  type Look,
  LookState,
  looksOfKind,
  stateOf,
  ZhuangBanEnum,
} from './looks';
import { showWideLook } from './showWideLook';

/**
 * The key under which getConstNum finds the frame for previews of portraits, not a frame's own ID.
 */
const DEFAULT_FRAME = 100002;

const WORDS: Readonly<Record<LookState, string>> = {
  [LookState.Activatable]: '激活',
  [LookState.Worn]: '使用中',
  [LookState.Owned]: '使用',
  [LookState.Missing]: '未获得',
};

/** Where the player chooses how others see him: figure, portrait, frame, title and chat bubble. */
@OrvaneViewReg(UIConstEnum.ZhuangBan, LayerType.tipsLayer)
export class ZhuangBan extends component<typeof Setting.ZhuangBan>('Setting', 'ZhuangBan') {
  #looks: readonly Look[] = [];
  /**
   * The first function supplies the look to fall back on, the second tells whether a remembered
   * pick still counts. As includes compares by identity, a pick survives a refresh only if the
   * table hands out the same row object again.
   */
  readonly #look = new Choice(
    this,
    () => this.#looks[0],
    (look) => look !== undefined && this.#looks.includes(look),
  );
  /** The look that the button is about. */
  #shown: Look | undefined;

  override onConstruct(): void {
    for (const list of this.#lists)
      list.on(UIEvent.CLICK_ITEM, () => this.#choose(this.#looks[list.selectedIndex]));
    this.xingXiangGetBtn.on(UIEvent.CLICK, this.#act, this);
  }

  open(): void {
    this.tabCtrl.selectedIndex = 0;
    // Called directly, since the index may be 0 already and then no change would bring #turn
    // about.
    this.#turn();
  }

  refresh(): void {
    // Activatable looks come first, as their state is -1, then the worn one, the owned and the
    // missing; equal states fall back on ID. The fox portrait with its item in the bag gives -1 -
    // 0 and so stands above the worn portrait.
    this.#looks = looksOfKind(this.tabCtrl.selectedIndex + 1).sort(
      (a, b) => stateOf(a) - stateOf(b) || a.ID - b.ID,
    );
    // Read only after #looks is replaced, because the choice is checked against the new list.
    const look = this.#look.value;
    this.#list.show(this.#looks, (cell, look) => cell.setData(look, isOwned(look)));
    this.#list.selectedIndex = look ? this.#looks.indexOf(look) : 0;
    this.#show(look);
  }

  close(): void {
    this.roleSpine.removeModel();
  }

  registerEvent(on: boolean): void {
    if (on) this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
    else this.tabCtrl.off(UIEvent.STATE_CHANGED, this.#turn, this);
    // This event drops the player's pick and scrolls back to the top, whereas the next one redraws
    // and keeps a pick that is still listed.
    GameWorld.control.register(on, MsgType.ZhuangBanChange, this.#turn, this);
    GameWorld.control.register(on, MsgType.Setting_ChangeZhuanbanComplete, this.refresh, this);
    this.#tabs.forEach((tab, index) => {
      ReddotMgr.registerEvent(on, LOOK_KINDS[(index + 1) as ZhuangBanEnum].dot, tab.redImg);
    });
  }

  get #tabs() {
    const { xingXiangTabBtn, touXiangTabBtn, touxiangkuangTabBtn, chenghaoTabBtn, liaotiankuangBtn } = this;
    return [xingXiangTabBtn, touXiangTabBtn, touxiangkuangTabBtn, chenghaoTabBtn, liaotiankuangBtn];
  }

  get #lists() {
    const { xingXiangIconList, touXiangIconList, touXiangKuanIconList } = this;
    const { chengHaoList, liaoTianKuangIconList } = this;
    return [xingXiangIconList, touXiangIconList, touXiangKuanIconList, chengHaoList, liaoTianKuangIconList];
  }

  get #list() {
    return this.#lists[this.tabCtrl.selectedIndex] ?? this.xingXiangIconList;
  }

  #turn(): void {
    this.#look.forget();
    this.refresh();
    this.#list.scrollTo(0);
  }

  #choose(look: Look | undefined): void {
    this.#look.value = look;
    this.#show(look);
  }

  #show(look: Look | undefined): void {
    this.#shown = look;
    if (!look) return;
    this.#preview(look);
    this.xingXiangTitle.text = look.name;
    this.xingXiangTip.text = look.way;
    const state = stateOf(look);
    this.xingXiangGetBtn.title = WORDS[state];
    this.xingXiangGetBtn.enabled = state !== LookState.Worn;
    // A missing look turns the button grey but leaves it enabled, as a tap on it shows the way to
    // get the look.
    this.xingXiangGetBtn.greyed = state === LookState.Missing;
    this.xingXiangGetBtn.checkNotice = state === LookState.Activatable;
  }

  #preview(look: Look): void {
    const { xingXiang, touxiang, touxiangKuang } = ZhuangBanEnum;
    if (look.type === xingXiang) this.roleSpine.setModel({ id: Number(look.resource[1]) });
    else if (look.type === touxiang) {
      this.headTX.setData(look.ID, CommonUtils.getConstNum(DEFAULT_FRAME));
    } else if (look.type === touxiangKuang) {
      this.headTX.setData(RoleCtrl.gInst().getRoleInfo()?.icon ?? 0, look.ID);
    } else showWideLook(this.chengHaoHead, look);
  }

  #act(): void {
    const look = this.#shown;
    if (!look) return;
    const state = stateOf(look);
    if (state === LookState.Activatable) {
      activate(activatorOf(look));
      this.#look.forget();
    } else if (state === LookState.Owned) this.#wear(look);
    else if (state === LookState.Missing && look.way) ViewMgr.gInst().showTips(look.way);
  }

  /** From then on the button waits for the answer, or for another choice. */
  #wear({ ID, type }: Look): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    const { icon, frame, chatFrame, modelId, titleId } = role;
    // The request carries all five worn ids, so the other four are sent back as they are. The
    // computed key stands last to override its own old value: wearing title 4002 replaces titleId
    // alone.
    const worn = { icon, frame, chatFrame, modelId, titleId, [LOOK_KINDS[type].worn]: ID };
    SetttingController.gInst().CSChange_CS_1321(worn);
    this.#shown = undefined;
  }
}

function activate(item: number): void {
  tellActivation(item);
  BagCtrl.gInst().CG203(item, 1);
}
