/*
 * Takes the answers about spirits, gifts and resonances into the store that the views read, then
 * sends word to them and works out the notice dots again. An answer about one spirit goes through
 * #store, which swaps it into its element's record, and ends in #tellGrowth. The store must be
 * written before a message goes out, because listeners read it back. After a refine the new
 * talents are also held against the target in autoXsData.
 */
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './YaoLing.messages';
import type { DemonSpiritStruct } from './YaoLing.messages';
import { YaoLingBook } from './YaoLingBook';

const { yaoLing, yaoLingStar, yaoLingLevel, yaoLingTalents, yaoLingGift, yaoLingResult } = UIConstEnum;
const ELEMENTS = [1, 2, 3, 4];

/** A refining that goes on by itself until a talent is good enough. */
export interface AutoRefining {
  /** The mode that it runs in, or -1 while it doesn't. */
  selectedIndex: number;
  /**
   * The lowest quality that ends the run; the same talent has to meet the rarity too.
   */
  quality: number;
  rarity: number;
}

type Resonances = Pick<Of<typeof messages.SC_23904>, 'gmLv' | 'gmXlLv'>;

/** Keeps the player's demon spirits and their gifts, and stops a refining that has found what it looks for. */
@controller
export class YaoLingCtrl extends YaoLingBook {
  readonly autoXsData: AutoRefining = { selectedIndex: -1, quality: 0, rarity: 0 };

  override regNetLit(): void {
    super.regNetLit();
    for (const event of [MsgType.yaoling_redPoint, MsgType.update_role_attribute])
      this.onGlobal(event, this.updateRed);
    const tabs = [yaoLingStar, yaoLingTalents, yaoLingLevel];
    // The gift feeds the dots of the three tabs, and the tabs feed that of yaoLing.
    for (const tab of tabs) ReddotMgr.gInst().initKey(tab, [yaoLingGift]);
    ReddotMgr.gInst().initKey(yaoLing, tabs);
  }

  SC_23900(message: Of<typeof messages.SC_23900>): void {
    for (const record of message.typeList) this.yaoLingData.set(record.type, record);
    this.giftList = message.giftList;
    this.#setResonances(message);
    this.updateRed();
    this.notifyGlobal(MsgType.yaoling_gift_update);
    // The answer that a broken line has lost may have brought what the run looks for.
    if (this.autoXsData.selectedIndex > 0) this.stopAutoXs();
  }

  SC_23902(message: Of<typeof messages.SC_23902>): void {
    if (message.struct) this.yaoLingData.set(message.struct.type, message.struct);
    this.#tellGrowth(message);
  }

  SC_23904(message: Of<typeof messages.SC_23904>): void {
    this.#store(message.struct);
    this.#tellGrowth(message);
  }

  SC_23906({ giftList }: Of<typeof messages.SC_23906>): void {
    this.giftList = giftList;
    this.updateRed();
    this.notifyGlobal(MsgType.yaoling_gift_update);
  }

  SC_23908(message: Of<typeof messages.SC_23908>): void {
    this.#store(message.struct);
    // Comes after #store, so whoever hears the stop finds the new talents in place.
    if (message.struct) this.#stopWhenFound(message.struct);
    this.#tellGrowth(message);
  }

  SC_23910(message: Of<typeof messages.SC_23910>): void {
    // A spirit just woken has no earlier star and counts as 1, so waking at star 1 opens no
    // result, while going from 1 to 2 does. Without a struct both stars are 1 and nothing opens.
    const before = this.#store(message.struct)?.star ?? 1;
    const { id = 0, star = before } = message.struct ?? {};
    if (star !== before) ViewMgr.open(yaoLingResult, { id, star });
    this.#tellGrowth(message);
  }

  SC_23912({ attrList }: Of<typeof messages.SC_23912>): void {
    this.notifyGlobal(MsgType.yaoling_attr, attrList);
  }

  /** A quality is picked as the target of automatic refining. */
  onClickItem(quality: number): void {
    this.notifyGlobal(MsgType.yaoling_onClickItem, quality);
  }

  /** The target has changed. */
  updateSetting(): void {
    this.notifyGlobal(MsgType.xsSetting);
  }

  stopAutoXs(): void {
    this.notifyGlobal(MsgType.stopAutoXs);
  }

  /** The gift comes first: when its dot goes out, those of the tabs go with it, whatever they have to tell. */
  updateRed(): void {
    this.setFreeGiftRedPoint();
    this.setUpgradeLvRedPoint();
    this.setTalentRedPoint();
    this.setUpgradeStarRedPoint();
  }

  setUpgradeStarRedPoint(): void {
    ReddotMgr.setValue(
      yaoLingStar,
      ELEMENTS.some((element) => this.getStarTypeShow(element)),
    );
  }

  setUpgradeLvRedPoint(): void {
    ReddotMgr.setValue(
      yaoLingLevel,
      ELEMENTS.some((element) => this.getUpgradeLvRedPoint(element)),
    );
  }

  setTalentRedPoint(): void {
    ReddotMgr.setValue(
      yaoLingTalents,
      ELEMENTS.some((element) => this.getTalentTypeShow(element)),
    );
  }

  setFreeGiftRedPoint(): void {
    const gifts = Object.values(Config.yllz_268);
    // A gift waits when it is free, the one before it is taken and its own limit isn't reached.
    // With gift 1 taken and gift 2 still to be bought, no dot shows.
    const isWaiting = gifts.some(
      ({ ID, qz, sfmf, xgcs }) => sfmf && this.getIsCanBuy(qz) && this.getGiftData(ID) !== xgcs,
    );
    ReddotMgr.setValue(yaoLingGift, isWaiting);
  }

  #tellGrowth(resonances: Resonances): void {
    // The levels go in first, since the resonance view draws from them on yaoling_update.
    this.#setResonances(resonances);
    this.notifyGlobal(MsgType.yaoling_update);
    this.updateRed();
  }

  #setResonances({ gmLv, gmXlLv }: Resonances): void {
    // Picks out the two levels, so the message's other fields don't land on the controller.
    Object.assign(this, { gmLv, gmXlLv });
  }

  /** Gives what stood in its place. */
  #store(spirit: DemonSpiritStruct | null): DemonSpiritStruct | undefined {
    const type = spirit && Config.yllx_268[spirit.id]?.type;
    // No spirit, or an id that the table doesn't know, changes nothing.
    if (!spirit || !type) return undefined;
    const record = this.yaoLingData.get(type) ?? { type, gmStar: 0, list: [] };
    this.yaoLingData.set(type, record);
    const known = record.list.find(({ id }) => id === spirit.id);
    // Replaced in the same place, which keeps the order of the list and leaves the old object
    // whole for the caller to compare.
    if (known) record.list[record.list.indexOf(known)] = spirit;
    else record.list.push(spirit);
    return known;
  }

  #stopWhenFound({ entryList }: DemonSpiritStruct): void {
    const { selectedIndex, quality, rarity } = this.autoXsData;
    if (selectedIndex < 0) return;
    // A kept talent doesn't count, as it was there before the refine. One talent must meet both
    // bounds: for quality 3 and rarity 2, a talent with 4 and 1 fails and one with 3 and 2 ends
    // the run.
    const isFound = entryList.some(({ lock, ctId }) => {
      const talent = Config.yltfct_268[ctId];
      return !lock && talent && talent.quality >= quality && talent.xyd >= rarity;
    });
    if (!isFound) return;
    const target = `${this.getQualityDesc(quality)}/${this.getRarityName(rarity)}`;
    ViewMgr.gInst().showTips(`洗髓结束,当前最新词条为${target}词条`);
    this.stopAutoXs();
  }
}
