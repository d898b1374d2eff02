/*
 * Draws one slot of a pet as locked, open or filled, with the picture, stars and name of the
 * spirit in it. setData looks the spirit up in YuanShenCtrl and decides on the red mark, while
 * show draws from any spirit id that it is handed, so subclasses can bring the id from elsewhere.
 * Both leave cfg and yuanshen_id behind; pos reads cfg and so needs a drawing first.
 */
import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import { UIButton } from '@/layer/widgets/UIButton';
import { SpiritSlot } from '@/pets/YiShou/spiritSlots';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type { StarComp } from '@/ui/widgets/heads/StarComp';
import { showSpiritItem } from '../showSpiritItem';
import { YuanShenCtrl } from '../YuanShenCtrl';

/** A pet's slot, with the spirit that it wears there. */
export class SlotCell extends UIButton {
  stateCtrl!: PageController;
  iconImg!: UILoader;
  xdImg!: UIImage;
  redImg!: UIImage;
  nameLb!: UIText;
  starList!: UIList<StarComp>;

  cfg!: Row<'yscw_108'>;
  /** The row of the spirit's star; 0 while the slot is empty. */
  yuanshen_id = 0;

  get pos(): number {
    return this.cfg.yswz;
  }

  setData(slot: Row<'yscw_108'>, pet: YiShouVo, showRed = true): void {
    const spirits = YuanShenCtrl.gInst();
    const isOpen = this.show(slot, pet, spirits.getYuanShenByIdAndPos(pet.id, slot.yswz));
    // Needs show to have run, since it reads the yuanshen_id set there. A locked or filled slot
    // gets no mark, whatever checkEquip would say.
    this.redImg.visible = isOpen && !this.yuanshen_id && showRed && spirits.checkEquip(pet);
  }

  /** Tells whether the slot is open. */
  protected show(slot: Row<'yscw_108'>, pet: YiShouVo, spirit: number): boolean {
    // Stored before the rest, because nameOfEmpty reads cfg.
    Object.assign(this, { cfg: slot, yuanshen_id: spirit });
    const isOpen = isOpenFor(slot, pet);
    // A worn spirit outranks the lock: the slot looks filled even if isOpen is false, though the
    // result still tells the truth about the lock.
    if (spirit) this.stateCtrl.selectedPage = 'filled';
    else this.stateCtrl.selectedPage = isOpen ? 'open' : 'locked';
    const row = Config.ysjcdj_110[spirit];
    showSpiritItem(this, row?.ystb ?? 0);
    drawStars(this.starList, row?.ysxj ?? 0);
    this.nameLb.text = row?.ysmc ?? this.nameOfEmpty(isOpen);
    return isOpen;
  }

  /** By itself what opens the slot. */
  protected nameOfEmpty(_isOpen: boolean): string {
    const { cwlx, xytj, lscs } = this.cfg;
    return cwlx === SpiritSlot.Star ? `${xytj}星解锁` : `炼神${lscs}重解锁`;
  }
}

export function isOpenFor({ cwlx, xytj, lscs }: Row<'yscw_108'>, { star }: YiShouVo): boolean {
  // Reaching the bound is enough: with xytj 3, a pet of star 3 opens the slot and one of star 2
  // does not.
  return cwlx === SpiritSlot.Star ? star >= xytj : YuanShenCtrl.gInst().stageLevel >= lscs;
}
