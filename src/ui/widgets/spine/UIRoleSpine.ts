import { component } from '@/layer/layout/component';
import { SceneNode } from '@/layer/tree/SceneNode';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { FguiLoader } from '@/ui/framework/binding/FguiLoader';
import type * as Common from '../Common.pkg';
import { getCommonModelId } from '../common/settings';
import type { DisplayOptions } from './DisplayOptions';
import { portraitFolder } from './portraitFolder';
import { SpineDisplay } from './SpineDisplay';

/** The player's own figure is no pet. */
const PLAYER = 1001;
const HAND = 'daoju';
const PROP_SIZE = 100;
const PROP_SCALE = 0.5;

/** Shows a pet or a player, as a small model or as a large portrait, or an effect. */
export class UIRoleSpine extends component<typeof Common.UIRoleSpine, SpineDisplay>(
  'Common',
  'UIRoleSpine',
  SpineDisplay,
) {
  /** What is shown; 0 for nothing. */
  baseId: number | string = 0;
  /** What the figure holds in its hand, and the node that follows the hand. */
  attachImg: FguiLoader | null = null;
  socNode: SceneNode | null = null;

  /** The model of a pet, or of its skin. */
  setData(options: DisplayOptions): void {
    const { id, skinId, skinStar = 0 } = options;
    const pet = Config.yishou_209?.[id];
    if (pet) this.setModel({ ...options, id: skinId ? getCommonModelId(skinId, skinStar) : pet.model });
    else if (id === PLAYER) this.setModel(options);
    else console.log('找不到异兽配置', id);
  }

  /** The figure that a player has chosen. */
  setSetting(options: DisplayOptions): void {
    const row = Config.shezhi_210?.[options.id];
    if (row) this.setModel({ ...options, id: Number(row.resource[1]) });
  }

  setModel(options: DisplayOptions): void {
    const path = `Monster/${options.id}`;
    if (this.isShowing(path)) options.onComplete?.();
    else this.#load(path, options, true);
  }

  /** The portrait of a pet, or of its skin. */
  setLiHui(options: DisplayOptions): void {
    const { id, skinId } = options;
    const portrait = skinId ? Config.yspf_209?.[skinId]?.lh : Config.yishou_209?.[id]?.lihui;
    if (portrait === undefined) console.warn(skinId ? '找不到皮肤配置' : '找不到异兽配置', skinId || id);
    else this.setLiHuiById({ ...options, id: portrait });
  }

  setLiHuiById(options: DisplayOptions): void {
    const { id, onComplete } = options;
    if (!id) return;
    const path = `${portraitFolder(id)}/${id}`;
    if (onComplete && this.isShowing(path)) onComplete();
    else this.#load(path, options);
  }

  setEff(options: DisplayOptions): void {
    const path = `UI/${options.id}`;
    if (options.id && !this.isShowing(path)) this.#load(path, options);
  }

  /** Puts the picture of an item into the figure's hand. */
  showSpineSocket(icon: string | number): void {
    this.attachImg ??= makeProp();
    this.socNode ??= new SceneNode('prop');
    this.socNode.addChild(this.attachImg.node);
    CommonManager.setItemIconUrl(this.attachImg, icon);
    this.skeleton.tie(this.socNode, HAND);
  }

  resetSpineSocket(): void {
    this.skeleton.untieAll();
  }

  clearAllAnimation(): void {
    this.skeleton.clearTracks();
  }

  /** Whether the callbacks hear of frame events and completions. */
  registerEvent(on: boolean): void {
    this.skeleton.listeners.event = on ? (event) => this.spineFrameCb?.(event) : null;
    this.skeleton.listeners.complete = on ? (animation) => this.spineCompleteCb?.(animation) : null;
  }

  removeModel(): void {
    this.baseId = 0;
    this.registerEvent(false);
    this.empty();
  }

  removeBattleModel(): void {
    this.removeModel();
  }

  override dispose(): void {
    if (this.disposed) return;
    this.removeModel();
    this.attachImg?.dispose();
    this.socNode?.destroy();
    super.dispose();
  }

  #load(path: string, options: DisplayOptions, isHeard = false): void {
    const { id, isLoop = true, animation = 'Idle', scaleX = 1, scaleY = 1, onComplete } = options;
    this.baseId = id;
    this.roleImg.setScale(scaleX, scaleY);
    this.load(path, (data) => {
      this.show(data, path);
      this.registerEvent(isHeard);
      this.play(animation, isLoop);
      onComplete?.();
    });
  }
}

function makeProp(): FguiLoader {
  const prop = new FguiLoader();
  prop.setSize(PROP_SIZE, PROP_SIZE);
  prop.setPivot(0.5, 0.5, true);
  prop.setScale(PROP_SCALE, PROP_SCALE);
  return prop;
}
