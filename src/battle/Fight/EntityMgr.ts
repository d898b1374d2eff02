import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Singleton } from '@/layer/run';
import { loadBattle, unitsOf } from './battleAssets';
import { continueMode } from './continueMode';
import type { CampData, RoundSkillStruct, SC_690 } from './Fight.messages';
import { FightCtrl } from './FightCtrl';
import type { FightField } from './FightField';
import type { FightRole } from './FightRole';
import type { FightSkin } from './FightSkin';
import { HeldPictures } from './HeldPictures';
import { lifeAfter } from './lifeAfter';
import { RoundFightAiMgr } from './RoundFightAiMgr';

const OWN_CAMP = 1;
const LAST_FALL_SECONDS = 1.4;

/** Leads a battle through its time: brings the units in, has frame after frame played, and ends it. */
export class EntityMgr extends Singleton {
  /** The scene, once the player has entered the game. */
  m_roundFightNode: FightSkin | undefined;
  #isFighting = false;
  #maxRounds = 0;
  #rounds: readonly RoundSkillStruct[] = [];
  #roundIndex = 0;
  #frameIndex = 0;
  readonly #pictures = new HeldPictures();
  /** Counts the battles: what one of them loads is nothing to the next. */
  #battle = 0;
  /** The own side has won and stands on the field until the next fight begins. */
  #hasVictors = false;

  initRoundFightNode(scene: FightSkin): void {
    console.log('初始化战斗');
    this.m_roundFightNode = scene;
    scene.setPassFightCb(() => this.fightPass());
    FightCtrl.gInst().initSpeedStatus();
  }

  getIsFighting(): boolean {
    return this.#isFighting;
  }

  get field(): FightField | undefined {
    return this.m_roundFightNode?.field;
  }

  /** The unit with this id within the battle. */
  getHeroById(id: number): FightRole | undefined {
    return id ? this.field?.m_bonesActorGroup.find((actor) => actor.getHandler() === id) : undefined;
  }

  getHeroHasBuff(isSelf: boolean, actType: number): boolean {
    const actors = this.field?.m_bonesActorGroup ?? [];
    return actors.some((actor) => actor.isSelf === isSelf && actor.isBuffExist(actType));
  }

  /** Plays a battle from its beginning. */
  enterRoundFight(report: SC_690, maxRounds: number): void {
    const scene = this.m_roundFightNode;
    if (!scene) return;
    this.stopFight();
    this.#battle++;
    this.#isFighting = true;
    this.#maxRounds = maxRounds;
    this.#rounds = report.roundSkillStruct.sort((a, b) => a.round - b.round);
    this.#roundIndex = 0;
    this.#frameIndex = 0;
    this.#showRound(1);
    scene.showFightScene(report);
    this.#bringIn(report.campData, scene);
  }

  /** Loads the battle, then lets the units run in. */
  async #bringIn(sides: readonly CampData[], scene: FightSkin): Promise<void> {
    const battle = this.#battle;
    scene.loadBodyComp(false);
    const figures = await loadBattle(sides, this.#rounds);
    if (battle !== this.#battle) return;
    await Promise.all([this.#pictures.hold(figures), scene.loadPictures()]);
    if (battle !== this.#battle) return;
    scene.field.clear();
    for (const side of sides) {
      const isSelf = side.camp === OWN_CAMP;
      for (const unit of unitsOf(side)) scene.field.addBonesActor(unit, isSelf, isSelf && this.#hasVictors);
    }
    this.#hasVictors = false;
    scene.loadBodyComp(true, () => this.enterFightFromShow());
  }

  enterFightFromShow(): void {
    if (!this.#isFighting) return;
    RoundFightAiMgr.gInst().startAi();
    this.executeRemainFrames();
  }

  /** Has the next frame played. After the last one the battle is over. */
  executeRemainFrames(): void {
    if (!this.#isFighting) return;
    const round = this.#rounds[this.#roundIndex];
    if (!round) {
      this.#awaitLastFall();
      return;
    }
    this.field?.showHero();
    const frame = round.skillStruct[this.#frameIndex++];
    if (frame) {
      this.#showRound(round.round);
      RoundFightAiMgr.gInst().executeOneFrame(frame);
      return;
    }
    this.#roundIndex++;
    this.#frameIndex = 0;
    this.executeRemainFrames();
  }

  /** Ends the battle before its time, if the player may do so. */
  fightPass(force = false): void {
    if (this.#isFighting && (force || FightCtrl.gInst().getIsJump())) this.#finish(true);
  }

  /** The server has ended the battle for a whole group. */
  backEndlessQuit(force = false): void {
    this.fightPass(force);
  }

  /** Ends whatever is being played, and clears the field. */
  stopFight(): void {
    RoundFightAiMgr.gInst().stopAi();
    if (!this.#hasVictors) this.m_roundFightNode?.resetView();
    this.#isFighting = false;
  }

  /** Lets those who have won the latest fight stand on the field, as it has left them. */
  showVictors(): void {
    const { fightData } = FightCtrl.gInst();
    const side = fightData?.campData.find(({ camp }) => camp === OWN_CAMP);
    if (!fightData || !side || this.#hasVictors) return;
    this.#hasVictors = true;
    const left = lifeAfter(fightData.roundSkillStruct);
    for (const unit of unitsOf(side)) {
      const nowHp = left.get(unit.puid) ?? unit.nowHp;
      if (left.get(unit.puid) !== 0) this.field?.addBonesActor({ ...unit, nowHp }, true, true);
    }
  }

  /** Hides the scene between two fights, unless the next one is awaited on it. */
  figthRoundClear(): void {
    if (!FightCtrl.gInst().isNext) this.m_roundFightNode?.hideFightScene();
  }

  /** Leaves the scene, whatever is being played there. */
  fightPassClear(): void {
    this.#hasVictors = false;
    this.stopFight();
    this.#battle++;
    this.#pictures.release();
    this.figthRoundClear();
  }

  /** The last to die is seen falling. */
  #awaitLastFall(): void {
    const battle = this.#battle;
    const falls = this.field?.m_bonesActorGroup.some((actor) => actor.visible && actor.getIsDead());
    const seconds = falls ? LAST_FALL_SECONDS / LoginParams.gInst().globalSpeed : 0;
    SchedulerManager.gInst().scheduleOnce(seconds, () => {
      if (this.#isFighting && battle === this.#battle) this.#finish(false);
    });
  }

  #finish(isSkipped: boolean): void {
    this.stopFight();
    const { fightData } = FightCtrl.gInst();
    FightCtrl.gInst().executeFinishFight();
    continueMode(fightData?.sysid, isSkipped);
  }

  #showRound(round: number): void {
    this.m_roundFightNode?.setRoundText(`第 ${round}/${this.#maxRounds} 回合`);
  }
}
