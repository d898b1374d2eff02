/*
 * Explains a spirit with its quality, name and a row for each of its stars, and offers the ways on
 * from there. What the opening brings decides the page: a pet makes it 'worn', otherwise the
 * spirit's activation makes it 'owned' or 'shown'. The head is drawn before the stars, because the
 * window's height depends on whether the buttons are visible. Leaving for another screen closes
 * this window.
 */
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { pictureAt } from '@/ui/widgets/pets/petMarks';
import type * as Tips from '../Tips.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { Activation, type YuanShenVo } from '../YuanShenVo';

interface Opening {
  readonly vo: YuanShenVo;
  /** The pet that wears it, and where. */
  readonly heroVo?: YiShouVo;
  readonly pos?: number;
}

const LONGEST_LIST = 330;
const FOOT = 40;
/**
 * Room for the buttons, 102 in all, counted only while their group is visible.
 */
const BUTTONS = 30 + 72;

/** Explains a spirit: the player's own, one that a pet wears, or any other. */
@OrvaneViewReg(UIConstEnum.yuanshen_tips, LayerType.tipsLayer)
export class YuanShenTips extends component<typeof Tips.YuanShenTips>('Tips', 'YuanShenTips') {
  #opening!: Opening;

  override onConstruct(): void {
    this.btnGroup.changeBt.onClick(() => {
      // Read at the tap and not when the handler is made, since each opening replaces the one
      // before.
      const { heroVo, pos } = this.#opening;
      this.#leaveFor(UIConstEnum.yuanshen_change, { vo: heroVo, pos });
    });
    this.btnGroup.upStarBt.onClick(() => this.#leaveFor(UIConstEnum.yuanshen_upstar, this.#opening.vo));
  }

  open(opening: Opening): void {
    this.#opening = opening;
    this.#drawHead();
    this.#drawStars();
  }

  #drawHead(): void {
    const { vo, heroVo } = this.#opening;
    const { yspz, yslx, ysmc, mjms } = vo.cfg;
    // A pet outranks the activation state, so a worn spirit never shows as merely owned.
    if (heroVo) this.stateCtrl.selectedPage = 'worn';
    else this.stateCtrl.selectedPage = vo.activateState === Activation.Activated ? 'owned' : 'shown';
    // Changing needs a pet to change it on.
    this.btnGroup.changeBt.visible = heroVo !== undefined;
    this.tipComp.setData(yspz);
    this.comp.setData(vo.book_id);
    this.typeImg.url = pictureAt(`pos${yslx}`);
    this.nameLb.text = ysmc;
    this.nameLb.color = ColorUtil.ofQuality(yspz);
    this.desLb.text = mjms;
  }

  #drawStars(): void {
    const { vo } = this.#opening;
    this.list.show(YuanShenCtrl.gInst().getCfgDataByTb(vo.cfg.ystb), (row, star) => row.setData(star, vo));
    this.list.fit(LONGEST_LIST);
    // Set after fit, which settles the list's height. With the list at 200 and 330 high, the
    // window is 200 + 330 + 40 = 570 high, or 672 with buttons.
    this.height = this.list.y + this.list.height + FOOT + (this.btnGroup.visible ? BUTTONS : 0);
    this.list.scrollTo(vo.cfg.ysxj);
  }

  #leaveFor(screen: number, data: unknown): void {
    ViewMgr.open(screen, data);
    ViewMgr.close(UIConstEnum.yuanshen_tips);
  }
}
