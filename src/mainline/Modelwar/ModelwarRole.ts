/*
 * Shows the figure that walks and fights, and keeps two flags, moving and attacking, that decide
 * when it may go back to standing still. A model has to be set first, since the id that comes with
 * it chooses the size and the skill. The spine animation drives an attack: its frame events deal
 * the damage, and its end clears the flag. The direction is kept in ModelwarVo, where the effects
 * and the view read it too.
 */
import { NBoneFrameName } from '@/core/enums/EntityConst';
import { MainManager } from '@/core/start/MainManager';
import { component } from '@/layer/layout/component';
import { Random } from '@/layer/Random';
import { Config, type Row } from '@/tables/Config';
import { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type * as Modelwar from './Modelwar.pkg';
import { ModelwarRoleState, ModelwarVo } from './ModelwarVo';
import { onMapLayer } from './onMapLayer';
import { heroDamage } from './strength';

/** The player's own figure; any other number is a pet. */
export const PLAYER = 1001;
const PLAYER_SKILLS = [1_000_001, 1_000_004] as const;
/** People are drawn smaller than beasts. */
const SIZES = { player: 1.2, pet: 0.95 };

/** Who walks over the map and fights: the player's own figure, or a pet. */
export class ModelwarRole extends component<typeof Modelwar.ModelwarRole>('Modelwar', 'ModelwarRole') {
  heroId = 0;
  #isMoving = false;
  #isAttacking = false;

  /** Shows a pet. */
  init(pet: number): void {
    this.initModel(pet, pet);
  }

  initModel(id: number, model: number, onComplete?: () => void): void {
    this.heroId = id;
    // The player's model comes from the caller. A pet's is looked up by its id, whatever model was
    // passed, and a pet without a row gets model 0.
    const shown = id === PLAYER ? model : (Config.yishou_209[id]?.model ?? 0);
    const scale = id === PLAYER ? SIZES.player : SIZES.pet;
    this.com_hero.setModel({ id: shown, animation: 'Move', scaleX: scale, scaleY: scale, onComplete });
  }

  /** To the left with 1, and with -1 to the right. */
  face(direction: number): void {
    ModelwarVo.gInst().curDir = direction;
    this.com_hero.scaleX = direction;
  }

  setState(state: ModelwarRoleState): void {
    this.#isMoving = state === ModelwarRoleState.Moving;
    if (this.#isMoving) this.playRun();
    else this.playIdle();
  }

  getIsMoveing(): boolean {
    return this.#isMoving;
  }

  resetMoving(): void {
    this.#isMoving = false;
  }

  resetAttacking(): void {
    this.#isAttacking = false;
  }

  playRun(): void {
    this.com_hero.play('Move');
  }

  playIdle(): void {
    // During a blow this does nothing, so that the animation isn't replaced; the attack comes back
    // here once it has ended.
    if (!this.#isMoving && !this.#isAttacking) this.com_hero.play('Idle');
  }

  getHeroBaseDamage(): number {
    return heroDamage();
  }

  /** Hears the damage of each hit. An attack that walking has cut short ends with the next movement. */
  playAttack(onHit: (damage: number) => void): void {
    const skill = Config.skill_001[this.#chooseSkill()];
    // The view calls this every 0.2 seconds while it fights, so a call during a running attack
    // must leave its callbacks and animation alone.
    if (this.#isAttacking || !skill) return;
    this.#isAttacking = true;
    // Each hit deals an equal share, rounded down: 100 over 3 hits makes 33 a hit, and 99 in all.
    const damage = Math.floor(this.getHeroBaseDamage() / skill.frame_count);
    this.com_hero.spineFrameCb = ({ name }) => {
      if (name === NBoneFrameName.atkHurt) onHit(damage);
    };
    this.com_hero.spineCompleteCb = () => {
      // Cleared first, or playIdle would still see an attack and do nothing.
      this.#isAttacking = false;
      this.playIdle();
    };
    this.com_hero.play(skill.skill_act, false);
    this.#showEffects(skill);
  }

  clearSpineListeners(): void {
    this.com_hero.spineFrameCb = null;
    this.com_hero.spineCompleteCb = null;
  }

  #chooseSkill(): number {
    if (this.heroId !== PLAYER) return Config.yishou_209[this.heroId]?.normal ?? 0;
    return PLAYER_SKILLS[Random.gInst().next() < 0.5 ? 0 : 1];
  }

  #showEffects({ skill_effect }: Row<'skill_001'>): void {
    this.skillPoint.scaleX = ModelwarVo.gInst().curDir;
    for (const id of skill_effect.flat()) {
      const url = `SkillEffect/${Config.texiao_004[id]?.ani_id}`;
      MainManager.gInst().spineManager.create(url, (skeletonData) => {
        // The skeleton may come after the figure is gone, or not at all.
        if (!skeletonData || this.disposed) return;
        const effect = SpineEffComp.createInstance1();
        effect.setSkeleData({ skeletonData, url, isLoop: false });
        this.skillPoint.addChild(onMapLayer(effect));
      });
    }
  }
}
