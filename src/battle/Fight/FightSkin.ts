import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import type { BattleView } from '@/core/start/makeBattleView';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { pathFrom } from '@/layer/touch/hitTest';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { EffectManager } from '@/ui/framework/effects/EffectManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { COMPANIONS } from '@/ui/framework/view/battleScreens';
import { isCovered } from '@/ui/framework/view/isCovered';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { EntityMgr } from './EntityMgr';
import type { SC_690 } from './Fight.messages';
import type * as Fight from './Fight.pkg';
import { ESkillType } from './FightConst';
import { FightCtrl } from './FightCtrl';
import type { FightRole } from './FightRole';

declare module '@/layer/classes' {
  interface Classes {
    FightSkin: typeof FightSkin;
  }
}

const NAME_ABOVE_HEAD = 25;

/** The scene on which every battle is played: the field, and over it all that tells of the battle. */
@registered
export class FightSkin extends component<typeof Fight.FightSkin>('Fight', 'FightSkin') implements BattleView {
  #waiting: (() => void) | null = null;

  initFight(): void {
    this.visible = false;
    EffectManager.gInst().camera.scene = this.field;
    EntityMgr.gInst().initRoundFightNode(this);
  }

  /** The banner and all other pictures of its own. */
  loadPictures(): Promise<void> {
    return new Promise((done) => UIPackages.gInst().loadPictures(FightSkin.URL, done));
  }

  setPassFightCb(skip: () => void): void {
    this.foot.m_passFightCb = skip;
  }

  showFightScene(report: SC_690): void {
    this.#waiting = null;
    this.visible = true;
    this.registerEvent(true);
    this.top.setData(report);
    this.field.changeSceneId(report.battleTypeIndex);
    const { curSpeedIndex, maxSpeedIndex } = FightCtrl.gInst();
    this.setPlayScale(curSpeedIndex, maxSpeedIndex);
    const companion = COMPANIONS[report.sysid];
    if (companion) this.whenSeen(() => ViewMgr.open(companion));
  }

  /** Acts as soon as the player looks at the field, unless another battle comes first. */
  whenSeen(action: () => void): void {
    this.#waiting = action;
    this.#catchUp();
  }

  override onUpdate(): void {
    this.#catchUp();
  }

  #catchUp(): void {
    const action = this.#waiting;
    if (!action || !pathFrom(this).includes(UIRoot.gInst().view) || isCovered(this)) return;
    this.#waiting = null;
    action();
  }

  /** Sends everybody home. The field stays, for results to stand on. */
  resetView(): void {
    this.#waiting = null;
    this.field.clear();
    this.setAllFloatVisible(false);
    this.hideSkillNames();
    for (const banner of [this.m_startEffect, this.m_dfdjstartEffect]) {
      banner.t0.stop();
      banner.visible = false;
    }
    this.registerEvent(false);
  }

  hideFightScene(): void {
    this.visible = false;
  }

  /** Touches count from the beginning of a battle to its last frame. */
  registerEvent(on: boolean): void {
    this.top.touchable = on;
    this.foot.touchable = on;
  }

  setRoundText(text: string): void {
    this.top.roundLb.text = text;
  }

  setPlayScale(level: number, highest: number): void {
    this.foot.showSpeed(level, highest);
    for (const actor of this.field.m_bonesActorGroup) actor.setPlayScale(LoginParams.gInst().globalSpeed);
  }

  /** Shows that the battle is being loaded, or lets it begin: all run in, then the banner. */
  loadBodyComp(isLoaded: boolean, begin?: () => void): void {
    this.loadImage.visible = !isLoaded;
    if (isLoaded) {
      this.t0.stop();
      this.field.runIn(() => this.#announce(begin));
    } else this.t0.playForever();
  }

  /** What the hits of a skill bring in all, as damage or as healing. */
  setAllFloatVisible(on: boolean, isDamage = false, amount = 0): void {
    this.dmgGroup.visible = on && isDamage;
    this.cureGroup.visible = on && !isDamage;
    const texts = [this.dmgLb, this.cureLb];
    for (const text of texts) stopTweens(text);
    if (!on) {
      for (const text of texts) text.text = '';
      return;
    }
    const text = isDamage ? this.dmgLb : this.cureLb;
    text.text = Number(text.text) + amount;
    tween(text).to({ scaleX: 2, scaleY: 2 }, 0.1).to({ scaleX: 1, scaleY: 1 }, 0.1);
  }

  /** Writes the name of a great skill over the head of who uses it; that of an artefact slides in from its side. */
  showSkillNameEffect(releaser: FightRole, skillId: number, sound: string): void {
    const { name = '', type } = Config.skill_001[skillId] ?? {};
    if (type === ESkillType.fabao) {
      const [sign, slide] = releaser.isSelf ? [this.fabaoImg0, this.t1] : [this.fabaoImg1, this.t2];
      sign.title = name;
      sign.visible = true;
      slide.play(() => {
        sign.visible = false;
      });
    } else {
      const { skillName } = this;
      skillName.title = name;
      skillName.visible = true;
      const head = { x: releaser.x, y: releaser.y + releaser.getModelHeight() - NAME_ABOVE_HEAD };
      const { x, y } = this.fromRoot(this.field.toRoot(head));
      const half = skillName.width / 2;
      skillName.setPosition(Math.max(half, Math.min(this.width - half, x)), y);
      this.t3.play(() => {
        skillName.visible = false;
      });
    }
    if (sound) MainManager.gInst().soundManager.playSkillEff(sound);
  }

  hideSkillNames(): void {
    for (const sign of [this.skillName, this.fabaoImg0, this.fabaoImg1]) sign.visible = false;
  }

  #announce(begin: (() => void) | undefined): void {
    const { fightData } = FightCtrl.gInst();
    const isDuel = fightData?.sysid === UIConstEnum.DianFengDuiJue_Main;
    if (isDuel) this.m_dfdjstartEffect.setData(fightData);
    const banner = isDuel ? this.m_dfdjstartEffect : this.m_startEffect;
    banner.visible = true;
    banner.t0.play(() => {
      banner.visible = false;
      begin?.();
    });
  }
}
