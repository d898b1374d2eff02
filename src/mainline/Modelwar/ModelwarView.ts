/*
 * Runs a tour without end: open clears the old scene, enterView picks a start and loads the map,
 * and then walking, fighting and going on call one another until clearInfo stops them. What can be
 * pending is a load, the walk or one scheduled step; clearInfo cancels the last two, and outdates
 * the loads by raising the scene number. Places are found by index: born3 is where the hero stops,
 * and monster3_1 is where the first of his foes there waits. Each finished place is told to the
 * rest of the game by a message.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ModuleDef } from '@/core/start/ModuleDef';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { MathUtils } from '@/core/utils/MathUtils';
import { provideMade } from '@/layer/assets/Assets';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { Tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Modelwar from './Modelwar.pkg';
import { ModelwarAStar } from './ModelwarAStar';
import { ModelwarCamera } from './ModelwarCamera';
import { ModelwarDamageNumPool } from './ModelwarDamageNumPool';
import type { ModelwarGhostByImg } from './ModelwarGhostByImg';
import { ModelwarImgGhostPool } from './ModelwarImgGhostPool';
import { ModelwarimgGhostManager } from './ModelwarimgGhostManager';
import { ModelwarMap } from './ModelwarMap';
import { ModelwarMapManager } from './ModelwarMapManager';
import type { ModelwarMonster } from './ModelwarMonster';
import { ModelwarMonsterPool } from './ModelwarMonsterPool';
import { PLAYER } from './ModelwarRole';
import { ModelwarVo } from './ModelwarVo';
import { chapterMapAt } from './maps/planMap';
import { hasGoneOn, shownChapter } from './shownChapter';
import { walkAlong } from './walkAlong';
import { whoWalks } from './whoWalks';

// Maps aren't files here: chapterMapAt plans them from the chapter's id, and answers undefined for
// a path that names no chapter map.
provideMade(ModuleDef.SPINE, chapterMapAt);

const STARTS = 6;
/** Without it nobody fights. */
const FIRST_SKILL = 1_000_001;
/**
 * A map has five places for each group; a sixth monster would find none and stand at 0, 0.
 */
const MOST_MONSTERS = 5;
/**
 * Seconds between two looks at who is still alive. The hero doesn't strike this often, since
 * playAttack ignores calls until his last attack has ended.
 */
const FIGHT_SECONDS = 0.2;
const NUDGES = { btn_addy: [0, 20], btn_suby: [0, -20], btn_addx: [20, 0], btn_subx: [-20, 0] } as const;

/** Behind the main line a hero tours the map of the chapter, from one group of monsters to the next. */
@OrvaneViewReg(UIConstEnum.Modelwar, LayerType.ModelWarLayer)
export class ModelwarView extends component<typeof Modelwar.ModelwarView>('Modelwar', 'ModelwarView') {
  curZhangjie = 1;
  birthPointIndex = 0;
  /** Where the hero goes, or fights. */
  currentLocationIndex = 1;
  monsters: ModelwarMonster[] = [];
  isFighting = false;

  #camera!: ModelwarCamera;
  #map!: ModelwarMap;
  #trail!: ModelwarimgGhostManager;
  #walk: Tween | null = null;
  #next: ScheduleEntry | undefined;
  /** Grows with each clearing: what was loaded for the scene before it comes too late. */
  #scene = 0;

  override onConstruct(): void {
    const { img_mapnode, img_canyin, hero } = this.BattleMap;
    // Before the map, which loads what the camera sees.
    this.#camera = this.playerCamera.node.addComponent(ModelwarCamera);
    this.#map = img_mapnode.node.addComponent(ModelwarMap);
    this.#trail = img_canyin.node.addComponent(ModelwarimgGhostManager);
    this.#camera.setLockTarget(hero, img_mapnode, this.playerCamera);
    // They are shared by whoever uses them, so their limits are set here once, before the first
    // monster, number or afterimage is needed.
    for (const pool of [ModelwarMonsterPool, ModelwarDamageNumPool, ModelwarImgGhostPool])
      pool.instance.init();
    for (const [button, [x, y]] of Object.entries(NUDGES)) {
      this[button as keyof typeof NUDGES].onClick(() => hero.setPosition(hero.x + x, hero.y + y));
    }
  }

  open(): void {
    this.clearInfo();
    this.enterView();
    ViewMgr.gInst().bg.visible = false;
  }

  /** The hero goes on where he is, as long as the chapter is the same. */
  refresh(): void {
    this.upChapterMapInfo();
  }

  close(): void {
    this.clearInfo();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.mainlineGuajiguanka_update, this.upChapterMapInfo, this);
    GameWorld.control.register(on, MsgType.jinhua_update, this.#rebuild, this);
  }

  /** Stops everything, and takes away all but the map and the hero. */
  clearInfo(): void {
    // Raised before anything else, so that a map or model still loading finds another number than
    // it started with: begun in scene 3, it comes back in scene 4 and is ignored.
    this.#scene++;
    this.isFighting = false;
    // The one entry is either the next round of the fight or the step to the next place; both
    // would act on monsters that are about to be taken away.
    SchedulerManager.gInst().unschedule(this.#next);
    this.#walk?.stop();
    this.currentLocationIndex = 1;
    this.#setRunning(false);
    const { hero, img_canyin } = this.BattleMap;
    hero.face(1);
    hero.resetAttacking();
    hero.resetMoving();
    // The callbacks of a cut-off attack would still deal damage to the monsters of the old scene.
    hero.clearSpineListeners();
    hero.com_hero.clearAllAnimation();
    hero.skillPoint.removeChildren(true);
    for (const ghost of img_canyin.children) (ghost as ModelwarGhostByImg).recycle();
    // The list is emptied before the first monster goes back, so the view no longer holds any that
    // the pool may hand out again.
    for (const monster of this.monsters.splice(0)) monster.recycle();
  }

  enterView(): void {
    // The hero appears at this place and walks to the one after it: with 3 he stands at born3, and
    // his first fight is at born4.
    this.birthPointIndex = MathUtils.randomInt(0, STARTS);
    this.currentLocationIndex = this.birthPointIndex + 1;
    this.curZhangjie = shownChapter();
    this.#setRunning(true);
    this.#showHero();
    this.#loadMap();
  }

  /** The player has come further. */
  upChapterMapInfo(): void {
    this.curZhangjie = shownChapter();
    if (hasGoneOn()) this.#rebuild();
  }

  /** Whoever hides the map has stopped it, and opens it again himself. */
  #rebuild(): void {
    // A hidden view only notes the new chapter; opening it later reads the chapter again.
    if (this.visible) this.open();
  }

  #setRunning(on: boolean): void {
    for (const part of [this.#camera, this.#map, this.#trail]) part.enabled = on;
  }

  #showHero(): void {
    const { hero, img_canyin } = this.BattleMap;
    const { id, model } = whoWalks();
    // Hidden until the map has come and he has been put at his start, or he would be seen at the
    // place of the last scene.
    hero.visible = false;
    if (id === PLAYER) this.#trail.init(img_canyin, hero, model);
    else hero.init(id);
    const { titleId = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    if (titleId) CommonManager.setTitleIcon(hero.chengHaoHead, titleId);
    else hero.chengHaoHead.url = '';
  }

  #loadMap(): void {
    const { map } = Config.guajimap_601[this.curZhangjie] ?? {};
    // Kept for the callback, which may run after the view was closed or opened anew.
    const scene = this.#scene;
    ModelwarVo.gInst().curMaiId = String(map);
    CommonManager.setMianlineLSTIcon(this.BattleMap.img_bg, `${map}_bg`);
    this.#map.init(this.BattleMap.img_mapnode, `ModelWarTiledMap/${map}`, () => {
      if (scene === this.#scene) this.#enterMap();
    });
  }

  #enterMap(): void {
    const { hero } = this.BattleMap;
    const { tiledMap } = this.#map;
    // Without a map on which ways can be found the hero stays hidden and no tour begins.
    if (!tiledMap || !ModelwarAStar.gInst().initMap(tiledMap)) return;
    // Has to come before placeOf, which looks for its names in this map.
    ModelwarMapManager.gInst().setMap(tiledMap);
    this.#camera.initCameraRangeBox();
    const start = placeOf(this.birthPointIndex);
    if (start) hero.setPosition(start.x, start.y);
    hero.visible = true;
    if (Config.skill_001[FIRST_SKILL]) this.#startBattle();
  }

  #startBattle(): void {
    const scene = this.#scene;
    const { id, model } = whoWalks();
    this.#spawnMonsters();
    // The monsters already stand there while his model loads; he sets out once it is shown, unless
    // the scene was cleared in between.
    this.BattleMap.hero.initModel(id, model, () => {
      if (scene === this.#scene) this.#moveToNextLocation();
    });
  }

  /** They wait until the hero comes. */
  #spawnMonsters(): void {
    const location = this.currentLocationIndex;
    const group = Config.guajimap_601[this.curZhangjie]?.[`monster${location}`] ?? [];
    // Fewer than two entries count as no group. The list is then empty already, since both ways
    // here have emptied it, and the fight at this place ends as soon as it begins.
    if (group.length < 2) return;
    const { x } = placeOf(location) ?? placeOf(0) ?? { x: 0 };
    this.monsters = group.slice(0, MOST_MONSTERS).map(([, id], index) => {
      const monster = ModelwarMonsterPool.instance.get();
      monster.init(id);
      const place = ModelwarMapManager.gInst().getMonsterPositionByName(`monster${location}_${index + 1}`);
      monster.setPosition(place?.x ?? 0, place?.y ?? 0);
      // Figures are drawn looking to the left, so -1 turns them round. With the hero's place at
      // 1850 a monster at 2060 keeps 1 and looks left, towards him.
      monster.Monester.scaleX = x >= monster.x ? -1 : 1;
      return this.BattleMap.addChild(monster);
    });
    // Added once more so that he comes after the new monsters, and is drawn over them.
    this.BattleMap.addChild(this.BattleMap.hero);
  }

  /** After the last place the tour begins anew. */
  #moveToNextLocation(): void {
    const { hero } = this.BattleMap;
    // The places are born0 to born8, so after the ninth the index 9 finds nothing and becomes 0.
    if (!placeOf(this.currentLocationIndex)) this.currentLocationIndex = 0;
    const place = placeOf(this.currentLocationIndex);
    const way = place && ModelwarAStar.gInst().findPath(hero, place);
    // Without a way the tour ends here until the scene is built again.
    if (!way?.length) return;
    this.#walk = walkAlong(hero, way, () => {
      this.isFighting = true;
      this.#fight();
    });
  }

  #fight(): void {
    // Asked anew in each round, as monsters may have died since the last. With nobody alive, or
    // nobody there from the start, the hero goes on at once.
    const foes = this.monsters.filter(({ isAlive }) => isAlive);
    if (!foes.length) {
      this.#goOn();
      return;
    }
    this.BattleMap.hero.playAttack((damage) => {
      // A hit strikes everyone who was alive when the attack began, each with the full damage.
      for (const foe of foes) foe.takeDamage(damage);
    });
    for (const foe of foes) foe.playAttack();
    this.#next = SchedulerManager.gInst().scheduleOnce(FIGHT_SECONDS, () => this.#fight());
  }

  #goOn(): void {
    const { x, y } = this.BattleMap.hero;
    // Only the list is dropped: a dead monster goes back to its pool by itself when its end has
    // played.
    this.monsters = [];
    this.isFighting = false;
    // Before the message, so whoever hears it already finds the next place in the index.
    this.currentLocationIndex++;
    GameWorld.control.notify(MsgType.mainlineGuajia_modelWarReward, {
      fangxiang: ModelwarVo.gInst().curDir,
      posX: x,
      posY: y,
    });
    // Kept in the same field as the fight's rounds, so that clearInfo can cancel it too.
    this.#next = SchedulerManager.gInst().scheduleNextFrame(() => {
      // After place 8 the index is still 9 here; only the step that follows turns it into 0.
      this.#spawnMonsters();
      this.#moveToNextLocation();
    });
  }
}

const placeOf = (location: number) => ModelwarMapManager.gInst().getBornPositionByName(`born${location}`);
