/*
 * Draws one pet from the data given to open: attributes, skills, potentials and the spirits worn
 * in its slots. The data is stored first, since the page buttons later redraw the slots alone from
 * it and from the slot table. refresh does nothing, so what was drawn at opening stays until the
 * next open.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { showSkills } from '@/pets/YiShou/showSkills';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { OriginalSpiritInfo } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SkillKind } from '@/ui/widgets/heads/SkillComp';
import type * as Player from './Player.pkg';
import { skinAmong } from './skinAmong';

interface Opening {
  readonly vo: YiShouVo;
  readonly originalSpiritInfo: readonly OriginalSpiritInfo[];
  /** The skins that the player's pets wear. */
  readonly skinInfo: readonly number[];
}

const SLOTS_A_PAGE = 8;
/** Pets with more stars than this slot takes have more to show. */
const LATE_SLOT = 6;

/** A pet of another player. */
@OrvaneViewReg(UIConstEnum.playerDetailsSkin, LayerType.tipsLayer)
export class PlayerDetailsSkin extends component<typeof Player.PlayerDetailsSkin>(
  'Player',
  'PlayerDetailsSkin',
) {
  /**
   * Unset until open runs; the handlers from onConstruct read it at the time of the click, so they
   * follow each later opening without being bound again.
   */
  #opening!: Opening;

  override onConstruct(): void {
    this.attrBtn.onClick(() => ViewMgr.open(UIConstEnum.yishou_attr_look, this.#opening.vo));
    this.leftBtn.onClick(() => this.#showSpirits(0));
    this.rightBtn.onClick(() => this.#showSpirits(1));
  }

  open(opening: Opening): void {
    this.#opening = opening;
    const { vo, skinInfo } = opening;
    this.card.setData(vo, skinAmong(skinInfo, vo.base_id));
    this.jobLb.text = vo.cfg?.dingwei;
    this.powerLb.text = vo.power;
    const { hp_max, att, phy_def, spell_def } = AttrNameConst;
    this.attrLb0.text = vo.attrMap[hp_max];
    this.attrLb1.text = vo.attrMap[att];
    this.attrLb2.text = vo.attrMap[phy_def];
    this.attrLb3.text = vo.attrMap[spell_def];
    showSkills(this.skillList, vo);
    this.#showPotentials(vo);
    this.#showSpirits(0);
  }

  /** What another player had when he was looked at. */
  refresh(): void {}

  #showPotentials({ potMap }: YiShouVo): void {
    // potMap holds ids of rows in ysxf_209. An id without a row becomes an empty array, which
    // flatMap drops, so noneLb also shows when no id has a row.
    const potentials = Object.values(potMap).flatMap((id) => Config.ysxf_209[id] ?? []);
    this.noneLb.visible = !potentials.length;
    this.potentialList.show(potentials, (cell, { icon, name }) => {
      cell.skillComp.setData(icon, SkillKind.Skill);
      cell.nameLb.text = name;
    });
  }

  #showSpirits(page: number): void {
    const { vo, originalSpiritInfo } = this.#opening;
    // The comparison is strict: with a threshold of 10, a pet of 10 stars still gets the page
    // 'few' and one of 11 gets 'many'. If the row is absent, a single star is enough.
    const isLate = vo.star > (Config.yscw_108[LATE_SLOT]?.xytj ?? 0);
    const hasPages = isLate && FuncOpenCtrl.gInst().isOpen(UIConstEnum.lianshen_fanxu);
    this.spirits.selectedPage = isLate ? 'many' : 'few';
    this.leftBtn.visible = hasPages && page > 0;
    this.rightBtn.visible = hasPages && page === 0;
    // Page 0 starts at index 0 and page 1 at index 8, the ninth slot.
    const slots = Object.values(Config.yscw_108).slice(page * SLOTS_A_PAGE);
    fillParts(this.#cells, slots, (cell, slot) => {
      // A spirit matches only when one of its wear records names both this pet and this slot. If
      // several match, the last in the list wins; without a match the cell gets undefined.
      const worn = originalSpiritInfo.findLast(({ generalWear }) =>
        generalWear.some((wear) => wear.guid === vo.id && wear.post === slot.yswz),
      );
      cell.setData2(slot, vo, worn);
    });
  }

  get #cells() {
    const { yuanshen_1, yuanshen_2, yuanshen_3, yuanshen_4 } = this;
    const { yuanshen_5, yuanshen_6, yuanshen_7, yuanshen_8 } = this;
    return [yuanshen_1, yuanshen_2, yuanshen_3, yuanshen_4, yuanshen_5, yuanshen_6, yuanshen_7, yuanshen_8];
  }
}
