/*
 * Keeps the player's skins on the client and asks the server to change them. The CS_ methods
 * change nothing themselves; the stars and the worn skin move only when an SC_ method takes the
 * answer. SC_31930 replaces everything at once, while the other two change one skin and then send
 * main_skin_update. The red dot is computed from the skins whenever their stars may have changed.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { stateOf } from '@/pets/YiShouSkin/skinState';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './MainSkin.messages';
import type { MainModelStruct } from './MainSkin.messages';

declare module '@/layer/classes' {
  interface Classes {
    MainSkinCtrl: typeof MainSkinCtrl;
  }
}

/** Keeps the skins of the player's own figure. */
@controller
export class MainSkinCtrl extends CtrlBase<typeof messages> {
  curModel?: MainModelStruct;
  hasModels?: MainModelStruct[];

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.main_skin_bag_update, this.skinRed);
  }

  /** Unlocks a skin, or raises it by a star. */
  CS_31931(skinId: number): void {
    this.sendSocket(NProtoNum.CS_31931, { skinId });
  }

  /** Wears a skin. */
  CS_31933(skinId: number): void {
    console.log('穿戴主角皮肤', skinId);
    this.sendSocket(NProtoNum.CS_31933, { skinId });
  }

  SC_31930(message: Of<typeof messages.SC_31930>): void {
    CommonUtils.print({ title: '主角皮肤', arg: message });
    this.curModel = message.curModel ?? undefined;
    this.hasModels = message.hasModels;
    this.skinRed();
  }

  SC_31932({ model }: Of<typeof messages.SC_31932>): void {
    if (!model) return;
    const models = this.hasModels ?? [];
    const known = models.findIndex(({ skinId }) => skinId === model.skinId);
    // A new skin has index -1 and goes to the end, where splice finds nothing to remove; a known
    // one is replaced in its place. With skins 1 and 2 owned, skin 3 goes in at index 2.
    models.splice(known < 0 ? models.length : known, 1, model);
    this.hasModels = models;
    // curModel is held apart from the list, so a raised skin that is worn has to be renewed here
    // too, or its star would stay behind.
    if (this.isChuan(model.skinId)) this.curModel = model;
    this.skinRed();
    this.notifyGlobal(MsgType.main_skin_update);
  }

  SC_31934({ model }: Of<typeof messages.SC_31934>): void {
    console.log('穿戴主角皮肤返回', model);
    this.curModel = model ?? undefined;
    this.notifyGlobal(MsgType.main_skin_update);
  }

  /** The figure of a skin changes with its stars. */
  getModelBySkin(skinId: number, star: number): number {
    const row = Config.zjpf_267[skinId];
    if (!row) return 0;
    // For skin 2 this gives 2670020 up to two stars, 2670021 at three and four, and 2670022 from
    // five on.
    if (star <= 2) return row.model1;
    return star <= 4 ? row.model2 : row.model3;
  }

  isChuan(skinId: number): boolean {
    return this.curModel?.skinId === skinId;
  }

  isActiveSkin(skinId: number): boolean {
    return this.#owned(skinId) !== undefined;
  }

  /** 1 for a skin that the player doesn't have. */
  getStarLv(skinId: number): number {
    // With || instead of ??, a star of 0 counts as 1 too.
    return this.#owned(skinId)?.star || 1;
  }

  skinRed(): void {
    // Before the skins have come, the dot stays as it is.
    if (!this.hasModels) return;
    const canRaise = Object.values(Config.zjpf_267).some((skin) => stateOf(skin).canRaise);
    ReddotMgr.setValue(ReddotEnum.main_skin, canRaise);
  }

  #owned(id: number): MainModelStruct | undefined {
    return this.hasModels?.find(({ skinId }) => skinId === id);
  }
}
