import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { PosData } from '@/ui/widgets/frames/PosData';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { FormStrut } from './Fight.messages';
import type * as Fight from './Fight.pkg';
import type { FightRole } from './FightRole';
import { layEffect } from './layEffect';

/** How far outside its place a unit appears. */
const RUN_UP = 100;
/** From the front row to the middle of a side. */
const BEHIND_FRONT = 40;
const SHOCK: readonly [x: number, y: number] = [10, 10];

/** Places that attackers dash to. */
interface Places {
  readonly middle: PosData;
  readonly backRow: number;
  readonly ownFront: number;
  readonly enemyFront: number;
}

/** The field of battle, which the camera films: its ground, the units, their effects and numbers. */
export class FightField extends component<typeof Fight.FightField>('Fight', 'FightField') {
  /** The places of each side by seat, and both together: seat by seat, the own side first. */
  heroArr: readonly FightRole[] = [];
  enemyArr: readonly FightRole[] = [];
  m_bonesActorGroup: readonly FightRole[] = [];
  places!: Places;

  #homes = new Map<FightRole, PosData>();
  #sceneId = 0;
  #topPlace = 0;
  #raised: FightRole | null = null;
  #shock = { from: 0, ms: 0, way: SHOCK, sign: 1 };
  #shaking: ScheduleEntry | undefined;

  override onConstruct(): void {
    this.heroArr = [this.role0, this.role1, this.role2, this.role3, this.role4, this.role5, this.role6];
    this.enemyArr = [
      this.role00,
      this.role01,
      this.role02,
      this.role03,
      this.role04,
      this.role05,
      this.role06,
    ];
    this.m_bonesActorGroup = this.heroArr.flatMap((own, seat) => [own, this.enemyArr[seat] as FightRole]);
    for (const actor of this.m_bonesActorGroup) {
      this.#homes.set(actor, new PosData(actor.x, actor.y));
      actor.visible = false;
    }
    this.#topPlace = this.getChildIndex(this.role02);
    const scale = Math.max(1, UIRoot.gInst().view.width / DESIGN.width);
    for (const ground of this.#grounds) ground.setScale(scale, scale);
    this.places = {
      middle: new PosData(this.width / 2, this.role1.y),
      backRow: this.role4.y,
      ownFront: this.role0.x,
      enemyFront: this.role00.x,
    };
  }

  getPosDataByPos(site: number, isSelf: boolean): PosData | undefined {
    const actor = this.#seat(site, isSelf);
    return actor && this.#homes.get(actor);
  }

  /** The middle of the ground on which a side stands. */
  groundOf(isSelf: boolean): readonly [x: number, y: number] {
    const { middle, ownFront, enemyFront } = this.places;
    return [isSelf ? ownFront - BEHIND_FRONT : enemyFront + BEHIND_FRONT, middle.y - BEHIND_FRONT];
  }

  /** Empties the field. */
  clear(): void {
    this.finishCurJump();
    this.finishSkillShow();
    this.setBuffBg(0);
    this.#endShock();
    for (const [actor, home] of this.#homes) {
      actor.clearOldInfo();
      actor.visible = false;
      actor.posData = home;
      actor.setPosition(home.x, home.y);
    }
    for (const layer of [this.m_effectDownNode, this.m_effectUpNode]) {
      for (const effect of layer.children) (effect as SpineEffComp).removeEff();
    }
  }

  /** Gives a unit its place. Unless it stands there already, it waits beside it until all run in. */
  addBonesActor(unit: FormStrut, isSelf: boolean, isThere = false): void {
    const actor = this.#seat(unit.site, isSelf);
    const home = this.getPosDataByPos(unit.site, isSelf);
    if (!actor || !home) {
      console.log('站位不存在', unit.site);
      return;
    }
    actor.isSelf = isSelf;
    actor.posData = home;
    const runUp = isThere ? 0 : RUN_UP;
    actor.setPosition(home.x + (isSelf ? -runUp : runUp), home.y);
    actor.setData(unit);
    actor.visible = isThere;
  }

  /** All who don't stand there yet run in; they arrive together. */
  runIn(done: () => void): void {
    const units = this.m_bonesActorGroup.filter((actor) => actor.pro && !actor.visible);
    for (const [index, unit] of units.entries()) {
      unit.visible = true;
      unit.playRun(unit.posData, index === 0 ? done : undefined);
    }
    if (!units.length) done();
  }

  /** Leaves these alone on the field. */
  hideHero(shown: readonly FightRole[]): void {
    for (const actor of this.m_bonesActorGroup) actor.visible = shown.includes(actor);
  }

  showHero(): void {
    for (const actor of this.m_bonesActorGroup) if (actor.pro && !actor.getIsDead()) actor.visible = true;
  }

  /** Nobody stands before the unit that strikes. */
  actorJump(actor: FightRole): void {
    this.finishCurJump();
    actor.oldLayer = this.getChildIndex(actor);
    this.setChildIndex(actor, this.#topPlace);
    this.#raised = actor;
  }

  finishCurJump(): void {
    if (this.#raised) this.setChildIndex(this.#raised, this.#raised.oldLayer);
    this.#raised = null;
  }

  addSceneEffect(effect: SpineEffComp, isUp: boolean): void {
    layEffect(isUp ? this.m_effectUpNode : this.m_effectDownNode, effect);
  }

  startSkillShow(): void {
    this.m_skillShadowBg.visible = true;
  }

  finishSkillShow(): void {
    this.m_skillShadowBg.visible = false;
  }

  /** The ground of a kind of battle. */
  changeSceneId(battleType: number): void {
    const row = Config.zdlx_008[battleType];
    if (!row || this.#sceneId === battleType) return;
    this.#sceneId = battleType;
    CommonManager.setBattleBg(this.bg, row.scene);
  }

  /** A ground that a buff brings; 0 takes it away. */
  setBuffBg(id: number): void {
    this.bg1.visible = id !== 0;
    if (id) CommonManager.setBattleBg(this.bg1, id);
  }

  /** Shakes the ground for so long, to and fro by so much. */
  fightShock(ms: number, [x, y]: readonly number[] = []): void {
    if (ms <= 0) return;
    const way = x === undefined || y === undefined ? SHOCK : ([x, y] as const);
    this.#shock = { from: Clock.gInst().now, ms, way, sign: this.#shock.sign };
    this.#shake();
    this.#shaking ??= SchedulerManager.gInst().schedule(() => this.#shake(), 0);
  }

  #shake(): void {
    const { from, ms, way, sign } = this.#shock;
    if (Clock.gInst().now - from >= ms) {
      this.#endShock();
      return;
    }
    this.#moveGround(way[0] * sign, -way[1] * sign);
    this.#shock.sign = -sign;
  }

  #endShock(): void {
    SchedulerManager.gInst().unschedule(this.#shaking);
    this.#shaking = undefined;
    this.#shock.sign = 1;
    this.#moveGround(0, 0);
  }

  #moveGround(x: number, y: number): void {
    for (const ground of this.#grounds) {
      ground.setPosition(ground.laidOut.x + x, ground.laidOut.y + y);
    }
  }

  get #grounds(): readonly UIObject[] {
    return [this.bg, this.bg1, this.m_skillShadowBg];
  }

  #seat(site: number, isSelf: boolean): FightRole | undefined {
    return (isSelf ? this.heroArr : this.enemyArr)[site - 1];
  }
}
