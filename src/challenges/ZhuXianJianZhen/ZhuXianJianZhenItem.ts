/*
 * Draws one stone of the board from its cell record and turns taps into requests or views. A tap
 * on the cover runs `#pull`, which plays the animation first and sends the request only when that
 * ends; the new state comes back through `setData`, which redraws cover and find together. A tap
 * on the find runs `#act`, which picks the action by the `lx` of the cell's config row.
 * `challenge` is shared with the board view, which calls it without an index for the guardian.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { Requests } from '@/core/ctrl/Requests';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { LAYERS } from './layers';
import { eventIndex } from './ZhuXianJIanConst';
import type { CeilFormStruct } from './ZhuXianJianZhen.messages';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const [GLEAM, FLASH] = [210, 211];
const PULL_SECONDS = 0.4;
const POP_SECONDS = 0.3;
/** Of the figures in battles. */
const FIGURE = 0.42;

const { npc, jynpc, box, zl, fh, yssx, yxsx, xjsr } = eventIndex;
const { zhuxianjian_fuhuo, zhuxianjian_star, zhuxianjian_man } = UIConstEnum;
const [REVIVAL, HEALING] = [0, 1];
const [PETS, SPIRITS] = [1, 2];

/** Fights whoever stands on a cell, or the guardian. */
export function challenge(index?: number): void {
  // Without skipping, the formation view opens and gets the index as its key. With skipping, the
  // request goes out at once, unless `refusedInBattle` holds it back. Cell indices start at 1, so
  // a missing index can stand for the guardian.
  const store = ZhuXianJianZhenCtrl.gInst();
  if (!store.isSkip)
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.zhuXianJian,
      deploymentStatus: BuzhenViewState.attack,
      skipArray: false,
      key: index,
    });
  else if (refusedInBattle()) return;
  else if (index) store.CS_31003(index);
  else store.CS_31005();
}

/** What a tap does on what lies there. */
const ACTIONS: Readonly<Record<number, (index: number) => void>> = {
  [npc]: challenge,
  [jynpc]: challenge,
  [box]: (index) => ZhuXianJianZhenCtrl.gInst().CS_31021(index),
  [zl]: (index) => ViewMgr.open(zhuxianjian_fuhuo, { type: HEALING, index }),
  [fh]: (index) => ViewMgr.open(zhuxianjian_fuhuo, { type: REVIVAL, index }),
  // This view and the two below are given no cell index; `#act` has already put it into `curCeil`.
  [yssx]: () => ViewMgr.open(zhuxianjian_star, PETS),
  [yxsx]: () => ViewMgr.open(zhuxianjian_star, SPIRITS),
  [xjsr]: () => ViewMgr.open(zhuxianjian_man),
};

/** A stone of the board: a sword until it is pulled out, then what it has hidden. */
export class ZhuXianJianZhenItem extends component<typeof ZhuXianJianZhen.ZhuXianJianZhenItem>(
  'ZhuXianJianZhen',
  'ZhuXianJianZhenItem',
) {
  struct: CeilFormStruct | undefined;
  #isPulled = false;

  override onConstruct(): void {
    this.gBtn.onClick(this.#pull, this);
    this.findBtn.onClick(this.#act, this);
  }

  setData(cell: CeilFormStruct | undefined): void {
    // Has to be read before `#showCover`, which resets `#isPulled`. Only a stone pulled here and
    // now reported open pops in; a plain redraw does not.
    const isNews = this.#isPulled && cell?.opened === 1;
    this.struct = cell;
    this.#showCover(cell);
    this.#showFind(cell);
    if (isNews) popIn(this.typeCtrl.selectedPage === 'model' ? this.spineComp : this.typeIcon);
  }

  #showCover(cell: CeilFormStruct | undefined): void {
    const isClosed = cell?.opened === 0;
    this.#isPulled = false;
    this.cover.selectedPage = isClosed ? 'closed' : cell ? 'open' : 'none';
    stopTweens(this.bg);
    // Undoes what `#pull` did to the sword, which ends 70 higher and fully transparent.
    Object.assign(this.bg, { y: this.bg.laidOut.y, alpha: 1 });
    this.spineEff.clearSpineEff();
    // A gleam that is already playing on a closed stone is left alone, so redraws do not restart
    // it.
    if (!isClosed) this.coverEff.clearSpineEff();
    else if (!this.coverEff.pathUrl) this.#gleam(cell.index);
  }

  /** Each sword in its own time. */
  #gleam(index: number): void {
    this.coverEff.setUIEff(GLEAM);
    // Speeds lie between 0.5 and 0.95. Index 1 gives 0.5 + 7/20 = 0.85, index 2 gives 0.5 + 4/20 =
    // 0.7; ten indices in a row give ten different speeds.
    this.coverEff.setPlayScale(0.5 + ((index * 7) % 10) / 20);
  }

  #showFind(cell: CeilFormStruct | undefined): void {
    const find = cell?.opened && !cell.used ? Config.zxjz_219[cell.id] : undefined;
    const isEnemy = find?.lx === npc || find?.lx === jynpc;
    // A beaten enemy has no `npcHp` left and loses model and shadow, although its cell may not be
    // marked used. Other finds with a model stand until used.
    const stands = Boolean(find?.model && (!isEnemy || cell?.npcHp));
    this.shadow.visible = stands;
    if (find && stands) this.spineComp.setModel({ id: find.model, scaleX: FIGURE, scaleY: FIGURE });
    else this.spineComp.removeModel();
    if (find?.pic) CommonManager.setZhuxianIcon(this.typeIcon, `zhuxian_${find.pic}`);
    this.typeCtrl.selectedPage = !find ? 'nothing' : find.model ? 'model' : 'picture';
  }

  /** The zone hears of it when the sword is out. */
  #pull(): void {
    const level = CommonUtils.getConstNum(Constant.LevelOfLast);
    const isLast = ZhuXianJianZhenCtrl.gInst().floor === LAYERS;
    // Checked before anything moves, so a player below the level sees only the tip.
    if (isLast && (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) < level) {
      ViewMgr.gInst().showTips(`${level}级开启`);
      return;
    }
    // `#isPulled` stays set until the next `setData`, so further taps during the animation or the
    // wait send nothing.
    if (this.#isPulled || this.struct?.opened) return;
    this.#isPulled = true;
    this.coverEff.clearSpineEff();
    tween(this.bg).by({ y: -70 }, PULL_SECONDS, 'sineOut').to({ alpha: 0 }, POP_SECONDS);
    this.spineEff.setUIEff(FLASH, false);
    this.spineEff.skeleton.listeners.complete = () => {
      // The stone may have been given an empty cell while the flash was playing.
      if (!this.struct) return;
      ZhuXianJianZhenCtrl.gInst().CS_31001(this.struct.index);
      this.#putBack();
    };
  }

  /** After the answers: what has stayed closed until then was refused. */
  #putBack(): void {
    const requests = Requests.gInst();
    // Another pull may be waiting by the time the callback runs, hence the renewed check. An
    // accepted pull has cleared `#isPulled` through `setData` by then; otherwise the unchanged
    // record is drawn again and the sword returns.
    if (requests.isWaiting(NProtoNum.CS_31001)) requests.whenAnswered(() => this.#putBack());
    else if (this.#isPulled) this.setData(this.struct);
  }

  #act(): void {
    if (!this.struct) return;
    const { index, id } = this.struct;
    ZhuXianJianZhenCtrl.gInst().curCeil = index;
    // Kinds without an entry in `ACTIONS` do nothing.
    ACTIONS[Config.zxjz_219[id]?.lx ?? 0]?.(index);
  }
}

function popIn(find: UIObject): void {
  // The full scale must be read before it is set to zero, as it is the target of the tween.
  const { scaleX, scaleY } = find;
  find.setScale(0, 0);
  tween(find).to({ scaleX, scaleY }, POP_SECONDS, 'backOut');
}
