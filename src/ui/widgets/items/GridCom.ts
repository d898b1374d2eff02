/*
 * Fills a cell from an item, a piece of equipment or nothing, and opens the tooltip on a tap.
 * `setData` keeps the item in `vo` and passes its values to private methods, one for each part of
 * the cell. Their default arguments stand for "nothing", so `resetView` clears the cell by calling
 * them without values. Every fill sets all parts again, which lets one cell show different things
 * in turn.
 */
import { item_type } from '@/core/enums/ComConst';
import { EquipVo } from '@/core/items/EquipVo';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import type { AnyItem } from '../common/itemLists';
import { showTips } from '../common/tooltips';
import { drawStars } from '../heads/drawStars';

/** The frame of an empty cell. */
const PLAIN = 1;
/** Corner marks from here on mean the hours that the item lasts. */
const HOURS = 100;

type ItemMarks = Partial<Pick<Row<'daoju_201'>, 'strength' | 'realm' | 'jb' | 'leixing'>>;

/** The cell for whatever a player can have. A tap explains it. */
export class GridCom extends component<typeof Common.GridCom>('Common', 'GridCom', UIButton) {
  vo: AnyItem | null = null;
  #isShowTips = true;

  override onConstruct(): void {
    this.resetView();
  }

  /** Whether a tap opens the tooltip; else it belongs to whoever holds the cell. */
  get isShowTips(): boolean {
    return this.#isShowTips;
  }
  /**
   * Takes effect at once and also holds for later items, since `setData` attaches the handler only
   * while this is true.
   */
  set isShowTips(value: boolean) {
    this.#isShowTips = value;
    if (value) this.on(UIEvent.CLICK, this.showTip, this);
    else this.off(UIEvent.CLICK, this.showTip, this);
  }

  setData(vo: AnyItem | null | undefined): void {
    this.vo = vo ?? null;
    if (!vo) {
      this.resetView();
      return;
    }
    this.#showFrame(vo.quality);
    this.hollow.visible = false;
    this.iconImg.visible = true;
    CommonManager.setItemIconUrl(this.iconImg, vo.cfg?.icon ?? '');
    this.#showStars(vo.cfg?.star);
    this.#showCount(vo.count);
    // Equipment and items carry different marks. Each branch clears those of the other kind, or
    // they would stay from the cell's previous content.
    if (vo instanceof EquipVo) {
      this.#showMarks({});
      // Without a row this passes undefined, and the default hides the mark.
      this.#showEquipMark(vo.cfg && vo.getJiaobiao(vo.cfg));
      this.#playEffect(vo.cfg?.effect);
    } else {
      this.#showMarks(vo.cfg ?? {});
      this.#showEquipMark();
      this.#playEffect(vo.cfg?.tx);
    }
    if (this.isShowTips) this.on(UIEvent.CLICK, this.showTip, this);
  }

  /** Keeps the tap from a row around the cell. */
  showTip(event: UIEvent): void {
    // Stopped before the check, so an emptied cell whose handler is still attached keeps the tap
    // too, but shows nothing.
    event.stop();
    if (this.vo) showTips(this.vo);
  }

  resetView(): void {
    this.#showFrame(PLAIN);
    this.hollow.visible = true;
    this.iconImg.visible = false;
    this.#showStars();
    this.#showCount();
    this.#showMarks({});
    this.#showEquipMark();
    this.clearSpineEff();
  }

  clearSpineEff(): void {
    this.#playEffect();
  }

  #showFrame(quality = PLAIN): void {
    this.gridBg.url = pictureAt(`grid${quality}`);
  }

  #showStars(stars = 0): void {
    this.starList.visible = stars > 0;
    // Drawn for 0 as well, so that the list does not keep the stars of the item before.
    drawStars(this.starList, stars);
  }

  /**
   * A single item shows no number.
   */
  #showCount(count = 1): void {
    this.foot.selectedIndex = Number(count > 1);
    this.numLb.visible = count > 1;
    this.numLb.text = StringUtil.convertNumber(count, 0);
  }

  /** What only items have. */
  #showMarks({ strength = 0, realm = 0, jb = 0, leixing }: ItemMarks): void {
    // With `jb` 124 the time reads 24 hours and the flag goes to page 0; with 3 the flag shows
    // page 3 and the time is hidden. 100 itself still counts as a flag.
    const isForHours = jb > HOURS;
    // A grade without a picture of its own borrows that of the first grade.
    this.strengthImg.url = strength > 0 ? pictureAt(`qd${strength}`, 'qd1') : '';
    this.realmImg.url = realm > 0 ? pictureAt(`camp${realm}`) : '';
    this.flagCtrl.selectedIndex = isForHours ? 0 : jb;
    this.timeGroup.visible = isForHours;
    this.timeLb.text = `${jb - HOURS}小时`;
    this.fragImg.visible = leixing === item_type.frag;
  }

  #showEquipMark([shown, mark, level]: ReturnType<EquipVo['getJiaobiao']> = [false, '', '']): void {
    this.equipjiao.visible = shown;
    if (shown) CommonManager.setEquipJiaoBiao(this.equipjiao, mark);
    this.equipCtr.selectedIndex = level ? 1 : 0;
    this.equipjiaolv.text = level;
  }

  #playEffect(id = 0): void {
    this.spineComp.visible = id > 0;
    if (id > 0) this.spineComp.setUIEff(id);
    else this.spineComp.clearSpineEff();
  }
}

/** The first of these pictures that the package has. */
function pictureAt(...names: string[]): string {
  return names.map((name) => CommonManager.getCommonUrl(name)).find(Boolean) ?? '';
}
