/*
 * Runs what happens on the map of the score game. The owner calls `enter`, which loads the map and
 * sets the hero on it, then `add` for what a wave brings and `walk` for each step; `leave` empties
 * the map again. A step tests the hero's box against the energies first and then against the
 * monsters, and the server is told of what was eaten or beaten. Two marks keep a thing from
 * counting twice: an energy without its `vo` and a monster with `isHit` are passed over. While
 * `hero.isBusy` is set, steps do nothing.
 */
import { ModuleDef } from '@/core/start/ModuleDef';
import { MathUtils } from '@/core/utils/MathUtils';
import { provideMade } from '@/layer/assets/Assets';
import { component } from '@/layer/layout/component';
import { tween } from '@/layer/tween/tween';
import { ModelwarCamera } from '@/mainline/Modelwar/ModelwarCamera';
import { ModelwarMap } from '@/mainline/Modelwar/ModelwarMap';
import type { Point } from '@/mainline/Modelwar/maps/TileMap';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { mainDirection, overlap } from '../boxes';
import { Constant } from '../constants';
import type * as Faxiang from '../Faxiang.pkg';
import type { FightSpiritInfo } from '../FaxiangGame.messages';
import { FaxiangGameCtrl } from '../FaxiangGameCtrl';
import { FaxiangGameLingqiPool } from '../FaxiangGameLingqiPool';
import type { FaxiangModelwarRole2 } from '../FaxiangModelwarRole2';
import { FaxiangGameLingqiMonsterPool } from './FaxiangGameLingqiMonsterPool';
import type { FaxiangModelwarRole3 } from './FaxiangModelwarRole3';
import { CENTRES, GAME_MAP, gameMapAt } from './gameMap';
import { placeIn } from './placeIn';
import { SpiritType } from './waves';

// Runs once, when this module is loaded, and so before a map component exists that could ask for
// the map.
provideMade(ModuleDef.SPINE, gameMapAt);

/** So far right of the hero's place the camera looks. */
const AHEAD = 70;
/** Nobody appears nearer to the hero. */
const NEAREST = 300;
/** Where energy flies, from the hero's place. */
const MOUTH = { x: 70, y: 20, seconds: 0.3 };
/**
 * How far a beaten hero is thrown.
 */
const THROW = 200;

const pieces = () => FaxiangGameLingqiPool.gInst();
const monsters = () => FaxiangGameLingqiMonsterPool.gInst();
/**
 * The table's number goes into the draw, and the result is used as the number of a point on the
 * map.
 */
const random = (constant: Constant) =>
  FaxiangGameCtrl.gInst().getRandomInt(CommonUtils.getConstNum(constant));

/** The map with its hero, and what he meets on it. */
export class FaxiangGameWalMap extends component<typeof Faxiang.FaxiangGameWalMap>(
  'Faxiang',
  'FaxiangGameWalMap',
) {
  #camera!: ModelwarCamera;
  #map!: ModelwarMap;
  /** The places that have had their monster. */
  readonly #taken = new Set<number>();

  override onConstruct(): void {
    // Before the map, which loads what the camera sees.
    this.#camera = this.playerCamera.node.addComponent(ModelwarCamera);
    this.#map = this.img_mapnode.node.addComponent(ModelwarMap);
    this.#camera.setLockTarget(this.hero, this.img_mapnode, this.playerCamera);
  }

  /** Brings the hero onto the map. */
  enter(done: () => void): void {
    CommonManager.setMianlineLSTIcon(this.img_bg, `${GAME_MAP}_bg`);
    // The points come from the loaded map, so the hero can't be placed earlier. `done` comes last,
    // when he stands ready.
    const loaded = () => {
      // Starting points are counted from 0: a draw of 3 means `born2`. Without such a point the
      // hero stays where he is.
      const start = random(Constant.BirthPlaces) - 1;
      const { x, y } = this.#map.tiledMap?.point('startLocation', `born${start}`) ?? this.hero;
      this.#camera.initCameraRangeBox(AHEAD);
      this.hero.setPosition(x, y);
      this.hero.begin();
      done();
    };
    this.#map.init(this.img_mapnode, `ModelWarTiledMap/${GAME_MAP}`, loaded, GAME_MAP);
  }

  /** Takes everybody away; a map that is still to come comes for nobody. */
  leave(): void {
    this.#map.tmxName = '';
    this.#taken.clear();
    this.hero.leave();
    // Goes through a copy, so that a piece leaving the container during the loop can't make it
    // skip the next.
    for (const piece of [...this.energies.children]) pieces().recycle(piece as FaxiangModelwarRole2);
    for (const monster of [...this.monsters.children]) monsters().recycle(monster as FaxiangModelwarRole3);
  }

  add(spirit: FightSpiritInfo): void {
    if (spirit.spiritType === SpiritType.Energy) this.#addEnergy(spirit);
    else this.#addMonster(spirit);
  }

  /** A step of the hero, who takes what he touches. */
  walk(direction: Point): void {
    const { hero } = this;
    if (hero.isBusy) return;
    hero.walk(direction);
    const energies = this.energies.children as readonly FaxiangModelwarRole2[];
    const piece = energies.find((one) => one.vo && overlap(one, hero));
    // One thing a step: who takes a piece meets no monster until the next step.
    if (piece) {
      this.#take(piece);
      return;
    }
    const waiting = this.monsters.children as readonly FaxiangModelwarRole3[];
    const monster = waiting.find((one) => !one.isHit && overlap(one, hero.peng));
    if (monster) this.#meet(monster);
  }

  /**
   * Puts the energy into one of the two areas nearest to the hero, with even chances, so that it
   * turns up within his reach.
   */
  #addEnergy(spirit: FightSpiritInfo): void {
    const distanceTo = (place: number) => MathUtils.getDistance(CENTRES[place] ?? this.hero, this.hero);
    const nearest = [...CENTRES.keys()].sort((a, b) => distanceTo(a) - distanceTo(b));
    // With a single centre both choices are the same.
    const [first = 0, second = first] = nearest;
    // Areas are counted from 1, centres from 0: centre 2 belongs to `lingqi3`.
    const area = this.#map.tiledMap?.area(
      'lingqi',
      `lingqi${(MathUtils.random() > 0.5 ? first : second) + 1}`,
    );
    // Before a piece is taken from the pool, so that none is lost when the area doesn't exist.
    if (!area) return;
    const { x, y } = placeIn(area);
    const piece = this.energies.addChild(pieces().get());
    piece.init(spirit);
    piece.setPosition(x, y);
  }

  #addMonster(spirit: FightSpiritInfo): void {
    const place = random(Constant.MonsterPlaces);
    const point = this.#map.tiledMap?.point('monsterBorn', `monster${place}`);
    // A monster without a free place far enough away is dropped, not tried elsewhere, so a wave
    // can bring fewer than it lists.
    if (!point || this.#taken.has(place) || MathUtils.getDistance(point, this.hero) < NEAREST) return;
    // Stays taken after the monster is beaten, until `leave` clears the set.
    this.#taken.add(place);
    const monster = this.monsters.addChild(monsters().get());
    monster.init(spirit);
    monster.setPosition(point.x, point.y);
    // The patrol moves by distances from where it starts, so the place has to be set before.
    monster.patrol();
  }

  /** It flies into the hero's mouth, wherever he goes meanwhile. */
  #take(piece: FaxiangModelwarRole2): void {
    if (piece.vo) FaxiangGameCtrl.gInst().CS_10473(piece.vo.spiritUid);
    // From now on `walk` passes over the piece, though it stays among the children during its
    // flight. The server has to be told before, as the id goes with it.
    piece.vo = null;
    const { x, y } = piece;
    tween<FaxiangModelwarRole2>(piece)
      .to({ alpha: 0.3 }, MOUTH.seconds)
      .onUpdate((share) => {
        // Read anew at each update, while x and y stay those of the start. From 100 to a hero at
        // 330 the goal is 400, and half way the piece is at 250; if he moves, the goal moves
        // along.
        const [toX, toY] = [this.hero.x + MOUTH.x, this.hero.y + MOUTH.y];
        piece.setPosition(x + (toX - x) * share, y + (toY - y) * share);
      })
      .onComplete(() => pieces().recycle(piece));
  }

  #meet(monster: FaxiangModelwarRole3): void {
    const { hero } = this;
    // Points from the hero to the monster: the monster is pushed along it, and the hero's own fall
    // goes against it.
    const { x, y } = mainDirection(hero.peng, monster);
    console.log('碰撞', monster.vo);
    hero.isBusy = true;
    monster.suffer(hero.peng);
    // Equal levels are a win for the hero. When he loses, `isBusy` stays set, so he can't walk
    // until `begin`.
    if (monster.vo.level > hero.level) {
      hero.fall({ x: THROW * x, y: THROW * y }, () => {
        ViewMgr.gInst().showTips('已被击杀，游戏结束！');
        hero.playDeath();
      });
      return;
    }
    const beaten = () => {
      // He is free once the push is over, while the monster still lies there and fades before it
      // goes back to the pool.
      hero.goOn();
      FaxiangGameCtrl.gInst().CS_10475(monster.vo.spiritUid);
    };
    monster.fall({ x, y }, beaten, () => monsters().recycle(monster));
  }
}
