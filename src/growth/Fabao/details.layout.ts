/*
 * Lays out the detail dialog of an artefact and the list of what its stars give. In the first, the
 * portrait and the arrows lie above a paper that begins at 380, with the name plaque overlapping
 * its upper edge; the view itself isn't opaque. The grey star and the row of stars share the same
 * height, so only one of them is meant to be seen at a time. The second is a virtual list, whose
 * rows are laid out by FabaoAttrItem.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import { bonuses, stars } from '@/ui/widgets/parts';
import type { NamePlaque } from '@/ui/widgets/places/NamePlaque';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { superLable as TermLabel } from '@/ui/widgets/terms/superLable';
import type { FabaoAttrItem as StarRow } from './FabaoAttrItem';
import type { FabaoHead as SkillHead } from './FabaoHead';

/** The artefact floats above the paper. */
export const FabaoDetailView = layout({
  size: [640, 872],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [110, 0] }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [320, 210], untouchable: true }),
    leftBtn: use<UIButton>('Common/PrevBtn', { at: [0, 166] }),
    rightBtn: use<UIButton>('Common/NextBtn', { at: [552, 166] }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 0, right: 0, top: 380, bottom: 0 }),
    nameLb: use<NamePlaque>('Common/NamePlaque', { centerX: 0, top: 368 }),
    grayStarImg: image('star-off', { centerX: 0, top: 480, size: [44, 44] }),
    list: stars([120, 480], 400, 44),
    skillIcon: use<SkillHead>('Fabao/FabaoHead', { at: [48, 548] }),
    skillNameLb: text({ ...look.itemName, at: [176, 580] }),
    well: image('well', { at: [40, 672], size: [560, 152] }),
    contentLb: use<TermLabel>('Common/superLable', { at: [64, 690], size: [512, 116] }),
  },
});

/** What each star of an artefact gives. */
export const FabaoAttrView = layout({
  size: [640, 920],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '星级属性' }),
    list: list<StarRow>('Fabao/FabaoAttrItem', {
      at: [40, 104],
      size: [560, 780],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * As wide as the list that holds it. With the gap of 8 a row takes 148, so the height of 780 shows
 * five rows and the beginning of a sixth. The pages of c1 tell apart rows with one line of bonuses
 * and with two.
 */
export const FabaoAttrItem = layout({
  size: [560, 140],
  controllers: { c1: ['twoLines', 'oneLine'] },
  children: {
    paper: image('row', { fill: 0 }),
    ...bonuses,
  },
});
