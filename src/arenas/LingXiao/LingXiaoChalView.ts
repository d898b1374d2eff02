/*
 * Shows what a platform demands and brings, lets the player choose how far to advance it, and
 * leads on to the line-up or to the arena. Platform, choice and place are kept in `LingXiaoCtrl`,
 * not in the view: taps and messages change the controller, and `refresh` draws everything from it
 * again.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SkyBattleStruct } from './LingXiao.messages';
import type * as LingXiao from './LingXiao.pkg';
import { LingXiaoCtrl } from './LingXiaoCtrl';

const LIMIT = ColorUtil.GREEN;

/** Before a platform is challenged: what it takes, what its title brings, and how far to advance it. */
@OrvaneViewReg(UIConstEnum.lingxiao_challenge, LayerType.tipsLayer)
export class LingXiaoChalView extends component<typeof LingXiao.LingXiaoChalView>(
  'LingXiao',
  'LingXiaoChalView',
) {
  override onConstruct(): void {
    // Asks for `curCfgId` at the tap, since the platform isn't known yet when the view is
    // constructed.
    this.recordBtn.onClick(() => LingXiaoCtrl.gInst().CS_30505(LingXiaoCtrl.gInst().curCfgId));
    this.goBtn.onClick(climbFirst);
    this.challengeBtn.onClick(challenge);
    // Box `index` stands for choice `index + 1`, as 0 means none. So the second box is choice 2,
    // which `stageArr[1]` turns into 5 times.
    this.#boxes.forEach((box, index) => {
      box.title = `进阶${LingXiaoCtrl.gInst().stageArr[index]}次`;
      box.onClick(() => this.#choose(index + 1));
    });
  }

  open({ cfgId }: SkyBattleStruct): void {
    const ctrl = LingXiaoCtrl.gInst();
    ctrl.curCfgId = cfgId;
    // Keeps an earlier choice and turns none into the first, so the dialog opens with a box
    // selected.
    ctrl.curStage ||= 1;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.lingxiao, this.refresh, this);
  }

  refresh(): void {
    const { curCfgId, curStage, skyBattleList } = LingXiaoCtrl.gInst();
    this.#boxes.forEach((box, index) => {
      // Makes the boxes exclude one another: choosing one clears the others here.
      box.selected = index + 1 === curStage;
    });
    const row = Config.dzlx_223[curCfgId];
    // The stage is read from the controller's list rather than from the data given to `open`, so
    // it follows changes that arrive while the dialog is up.
    const platform = skyBattleList.find(({ cfgId }) => cfgId === curCfgId);
    // Without a row the old drawing stays; a platform missing from the list counts as stage 0.
    if (row) this.#draw(row, platform?.stage ?? 0);
    else console.log(`Config for cfgId: ${curCfgId} not found.`);
  }

  get #boxes() {
    return [this.checkBox1, this.checkBox2, this.checkBox3];
  }

  #draw({ mrmx, zszr, tdb, ch }: Row<'dzlx_223'>, stage: number): void {
    const { rankIndex } = LingXiaoCtrl.gInst();
    this.spineComp.setModel({ id: mrmx });
    CommonManager.setTitleIcon(this.titleIcon, ch);
    this.timesLb.title = `已进阶${stage}次`;
    // Each entry is a pair of kind and pet, of which the pet's id is enough here.
    this.list.show(zszr, (pet, [, id]) => pet.setData(YiShouVo.create(id)));
    this.conditionLb.text = `挑战条件: 万妖斗法排名前${tdb}名`;
    this.myRankLb.text = `我的排名: ${rankIndex > 0 ? rankIndex : '未上榜'}`;
    // The first platform's title, for example, has two pairs of 800, one for life and one for
    // attack. If the title has no row, both lines are left blank.
    const [first, second] = Config.shezhi_210[ch]?.attr ?? [];
    [this.attr1Lb.text, this.attrNumLb1.text] = bonusOf(first);
    [this.attr2Lb.text, this.attrNumLb2.text] = bonusOf(second);
  }

  /** A second tap takes the choice back. */
  #choose(stage: number): void {
    // The box has already switched by the time this runs, so `selected` is its new state. Tapping
    // the chosen box gives false and therefore 0; tapping the third gives true and 3.
    const isChosen = this.#boxes[stage - 1]?.selected;
    LingXiaoCtrl.gInst().curStage = isChosen ? stage : 0;
    this.refresh();
  }
}

function bonusOf(bonus: readonly [attribute: number, value: number] | undefined): [string, string] {
  if (!bonus) return ['', ''];
  return [AttrNameConst.getAttrName(bonus[0]), `+${AttrNameConst.getValByType(...bonus)}`];
}

function challenge(): void {
  const { curStage, curCfgId: key, rankIndex } = LingXiaoCtrl.gInst();
  // An unknown platform gives a limit of 0, which no place can meet.
  const limit = Config.dzlx_223[key]?.tdb ?? 0;
  // A place of 0 means none at all and is caught separately, as it would otherwise pass for better
  // than the first. At platform 6, place 100 may fight and 101 is sent to the arena.
  if (!curStage) ViewMgr.gInst().showTips('请选择进阶次数');
  else if (rankIndex <= 0 || rankIndex > limit) {
    const places = HtmlUtil.color(limit, LIMIT);
    CommonUtils.openComAlert({
      text: `万妖斗法前${places}可挑战，是否前往万妖斗法提高排名?`,
      onOK: Handler.create(null, climbFirst),
    });
  } else {
    // The platform travels along as `key`, so the line-up stays with it even if the player opens
    // another one and `curCfgId` changes.
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.Lingxiao,
      deploymentStatus: BuzhenViewState.attack,
      key,
    });
    ViewMgr.close(UIConstEnum.lingxiao_challenge);
  }
}

/**
 * Shared by the button and the alert's consent. It closes the dialog before the arena opens.
 */
function climbFirst(): void {
  ViewMgr.close(UIConstEnum.lingxiao_challenge);
  ViewMgr.open(UIConstEnum.tiandibang);
}
