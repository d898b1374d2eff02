/*
 * Keeps what the pages of the tree have chosen, sends their requests and passes the server's
 * answers on. A page changes the maps or indexArr here and calls a CS_ method; an SC_ method first
 * updates the shared state it touches and then sends a global message on which pages can redraw.
 * The groups for raising stars are not stored: getHeroArr works them out from the pets held by
 * YiShouCtrl, and both the red dot and the chosen groups go through it. A place in indexArr
 * therefore means whichever group stands there at that moment.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { EquipVo } from '@/core/items/EquipVo';
import type { ItemVo } from '@/core/items/ItemVo';
import type { ItemStruct } from '@/protocol/ItemStruct';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as messages from './FuSangShu.messages';
import { type StarGroup, starGroups } from './starGroups';

declare module '@/layer/classes' {
  interface Classes {
    FuSangShuCtrl: typeof FuSangShuCtrl;
  }
}

const RAISED_FROM = 4;
/** The pets that the pages show. */
const HOSTS = 105001;

/** Turns into something useful what the player no longer needs. Keeps what its pages have chosen. */
@controller
export class FuSangShuCtrl extends CtrlBase<typeof messages> {
  /** The chosen groups, by their places in `getHeroArr`. */
  indexArr: number[] = [];
  /** By the ids of the pieces. */
  readonly equipSmelTingChoose = new Map<number, EquipVo>();
  /** By item id. */
  readonly fenjieChoose = new Map<number, ItemVo>();
  /** What the latest grouping has left over. */
  fourStarVo: YiShouVo[] = [];
  /** 1 while hatched pets of three stars are dismissed at once. */
  fenjieSt = 0;

  override regNetLit(): void {
    super.regNetLit();
    const { fusangshu, fusangshu_upstar, fusangshu_equipSmelting } = UIConstEnum;
    ReddotMgr.gInst().initKey(fusangshu, [fusangshu_upstar, fusangshu_equipSmelting]);
    // A change to the pets can complete or break up a group, so the star dot is worked out again
    // on this message.
    this.onGlobal(MsgType.yishou_update, this.checkYsUpStarRed);
  }

  /** Smelts the chosen pieces. */
  CS_363(): void {
    // The map is keyed by the id that the server wants, so the keys alone make the request and the
    // pieces themselves are not read.
    this.sendSocket(NProtoNum.CS_363, { equipIdList: [...this.equipSmelTingChoose.keys()] });
  }

  CS_1371(request: Values<Of<typeof messages.CS_1371>>): void {
    this.sendSocket(NProtoNum.CS_1371, request);
  }

  CS_1373(request: Values<Of<typeof messages.CS_1373>>): void {
    this.sendSocket(NProtoNum.CS_1373, request);
  }

  CS_1375(request: Values<Of<typeof messages.CS_1375>>): void {
    this.sendSocket(NProtoNum.CS_1375, request);
  }

  /** Decomposes items of a system. */
  CS_1379(sysType: number, itemStruct: ItemStruct[]): void {
    this.sendSocket(NProtoNum.CS_1379, { sysType, itemStruct });
  }

  /**
   * The choice is emptied before the message goes out. With three pieces chosen, a listener that
   * asks chooseNumByQuipSmelting already gets 0; in the other order it would still draw 3.
   */
  SC_364(): void {
    this.clearEquipSmelting();
    this.notifyGlobal(MsgType.fusangshu_Ronglianupdate);
  }

  /**
   * The new star is written onto the very object that getVo returns, and that object goes on to
   * the reward view. A guid without a pet gives an empty array, which flatMap drops. The stars
   * must be written before the dot is checked, because getFourStarVo picks pets by star: one
   * raised from 4 to 5 no longer counts there.
   */
  SC_1372({ upgradeResult }: Of<typeof messages.SC_1372>): void {
    const raised = upgradeResult.flatMap(({ guid, star }) => {
      const pet = YiShouCtrl.gInst().getVo(guid);
      return pet ? Object.assign(pet, { star }) : [];
    });
    ViewMgr.open(UIConstEnum.reward_show, raised);
    this.notifyGlobal(MsgType.fusangshu_update);
    this.checkYsUpStarRed();
  }

  SC_1374(): void {
    this.notifyGlobal(MsgType.fusangshu_update);
  }

  /**
   * This answer tells only success, so the switch is turned here: 1 becomes 0, and another value
   * becomes 1. SC_1378 brings the state itself and sets it outright.
   */
  SC_1376({ result }: Of<typeof messages.SC_1376>): void {
    if (!result) return;
    this.fenjieSt = this.fenjieSt === 1 ? 0 : 1;
    this.notifyGlobal(MsgType.fusangshu_update);
  }

  SC_1378({ state }: Of<typeof messages.SC_1378>): void {
    this.fenjieSt = state;
    this.notifyGlobal(MsgType.fusangshu_update);
  }

  SC_1380(): void {
    this.notifyGlobal(MsgType.fusangshu_fenjie_update);
  }

  /** The groups in which pets can get their fifth star now. */
  getHeroArr(): StarGroup[] {
    return starGroups(this.getFourStarVo());
  }

  /** The chosen ones of them. */
  getYiJianStarArr(): StarGroup[] {
    // Groups the pets anew and follows the order in which places were chosen. A place without a
    // group is skipped: with indexArr [0, 3] and two groups, only the first group comes back.
    const groups = this.getHeroArr();
    return this.indexArr.flatMap((place) => (groups[place] ? [groups[place]] : []));
  }

  /**
   * A place is kept once, so getYiJianStarArr does not return the same group twice.
   */
  addIndexArr(place: number): void {
    if (!this.indexArr.includes(place)) this.indexArr.push(place);
  }

  subIndexArr(place: number): void {
    this.indexArr = this.indexArr.filter((other) => other !== place);
  }

  /**
   * The array returned is the one kept in fourStarVo, so whatever a caller takes out of it is
   * missing there too. Each call builds a new array and leaves yiShouData as it is.
   */
  getFourStarVo(): YiShouVo[] {
    this.fourStarVo = [...YiShouCtrl.gInst().yiShouData.values()].filter(({ star }) => star === RAISED_FROM);
    return this.fourStarVo;
  }

  /** The kinds that begin with four stars. */
  getStarHero(): Row<'yishou_209'>[] {
    return Object.values(Config.yishou_209)
      .filter(({ star }) => star === RAISED_FROM)
      .sort((a, b) => a.ID - b.ID);
  }

  checkYsUpStarRed(): void {
    const { fusangshu_upstar } = UIConstEnum;
    lightDot(fusangshu_upstar, fusangshu_upstar, () => this.getHeroArr().length > 0);
  }

  /** The kind that a page shows: 0 for the stars, then dismissal, re-cultivation, smelting and decomposing. */
  getTabIndexModel(page: number): number {
    // Gives 0 when the row, its first list or the entry for the page is missing.
    return CommonUtils.getConstCfg(HOSTS)?.other[0]?.[page] ?? 0;
  }

  addEquipSmelting(sid: number, piece: EquipVo): void {
    this.equipSmelTingChoose.set(sid, piece);
  }

  removeEquipSmelting(sid: number): void {
    this.equipSmelTingChoose.delete(sid);
  }

  hasEquipSmelting(sid: number): boolean {
    return this.equipSmelTingChoose.has(sid);
  }

  chooseNumByQuipSmelting(): number {
    return this.equipSmelTingChoose.size;
  }

  clearEquipSmelting(): void {
    this.equipSmelTingChoose.clear();
  }

  addFenjieFrament(id: number, item: ItemVo): void {
    this.fenjieChoose.set(id, item);
  }

  removeFenjieFrament(id: number): void {
    this.fenjieChoose.delete(id);
  }

  hasFenjieFrament(id: number): boolean {
    return this.fenjieChoose.has(id);
  }

  /**
   * Empties only this map. The page of decomposing keeps its counts itself and has to clear them
   * together with this.
   */
  clearFenjieFrament(): void {
    this.fenjieChoose.clear();
  }
}
