/*
 * Describes the sheets of another player as data: PlayerInfoSkin is his card, and
 * PlayerDetailsSkin is one of his pets, laid over it. The strings 'Player/Button1' and
 * 'Player/Potential' refer to the two small layouts exported here, so a renamed export needs its
 * string changed as well. The names of the children are what other code reaches them by, as the
 * tests do with petList, btn_lh and yuanshen_1. In the sheet of a pet, the spirits controller
 * chooses the heading of the lower part: a plain title for 'few', a flag for 'many'.
 */
import { foot, image, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { YuanShenGrid as Slot } from '@/spirits/YuanShen/slots/YuanShenGrid';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import { attributes } from '@/ui/widgets/parts';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';

/**
 * Shared by the lists that run in one centred line. Without "as const" both values would widen to
 * string and no longer carry the literal types 'line' and 'middle'. It is spread first, so a
 * property written after it would win.
 */
const middle = { rows: 'line', align: 'middle' } as const;
/**
 * One button of the row on the card; the icon is a name from Player.pictures.ts. The row is 656
 * wide and a button 106, with gaps of 2: six take 6 * 106 + 5 * 2 = 646, while all eight would
 * need 862. The row therefore counts on some of them being hidden, as blocking and unblocking, or
 * befriending and parting, are not offered together.
 */
const action = (title: string, icon: string) => use<UIButton>('Player/Button1', { title, icon });

/** The player's portrait rises from the paper. */
export const PlayerInfoSkin = layout({
  size: [720, 1240],
  children: {
    sun: use('Common/Sun', { at: [186, -34], scale: 0.83, untouchable: true }),
    paper: image('pop', { at: [16, 152], size: [688, 1088] }),
    btnCloseBase: use('Common/CloseBtn', { at: [632, 128] }),
    head: use<HeadCom>('Common/HeadCom', { at: [312, 92], scale: 2.2 }),
    names: listOf(
      { ...middle, at: [0, 262], size: [720, 44], gap: 8 },
      {
        nameLb: text({ ...look.itemName, fontSize: 32, lineHeight: 44 }),
        evolutionImg: loader({ size: [48, 44] }),
      },
    ),
    about: listOf(
      { ...middle, at: [0, 308], size: [720, 36], gap: 8 },
      {
        guildLb: text({ ...look.body }),
        mark: image('power', { size: [32, 32] }),
        powerLb: text({ ...look.section, lineHeight: 34 }),
      },
    ),
    fabaoList: list<GridFabao>('Common/GridFabao', { ...middle, at: [40, 352], size: [640, 112], gap: 8 }),
    petList: list<YiShouCard>('Common/YiShouCard', {
      at: [44, 480],
      size: [704, 676],
      scale: 0.9,
      rows: 'grid',
      perLine: 3,
      gap: [16, 10],
      padding: [3, 7],
      selection: 'none',
    }),
    actions: listOf(
      { ...middle, at: [32, 1108], size: [656, 112], gap: 2 },
      {
        btn_lh: action('拉黑', 'player-block'),
        btn_qxlh: action('取消拉黑', 'player-unblock'),
        btn_qc: action('切磋', 'player-spar'),
        btn_tjhy: action('添加好友', 'player-befriend'),
        btn_schy: action('删除好友', 'player-part'),
        btn_yqrb: action('宗族邀请', 'player-invite'),
        btn_qlzz: action('请离宗族', 'player-remove'),
        btn_zldb: action('战力对比', 'player-compare'),
      },
    ),
  },
});

/** What the player can do with the other one. */
export const Button1 = layout({
  kind: 'button',
  size: [106, 108],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc-dark', { centerX: 0, top: 0, size: [72, 72] }),
    icon: loader({ centerX: 0, top: 14, size: [44, 44] }),
    title: text({ ...look.label, fontSize: 22, left: -6, right: -6, bottom: 4, align: 'center' }),
    redImg: image('dot', { right: 10, top: -6, hidden: true }),
  },
});

/**
 * Places count from 0 and fill two rows of four, so yuanshen_1 has place 0. Place 5 is in column 1
 * of row 1, at x = 56 + 138 = 194 and y = 840 + 176 = 1016. Place 7, the last, stands at 470 and
 * 1016. The same eight serve every page of spirits: what a pet wears at post 9 appears in
 * yuanshen_1 on the second page.
 */
const slot = (place: number) =>
  use<Slot>('Common/YuanShenGrid', {
    at: [56 + 138 * (place % 4), 840 + 176 * Math.floor(place / 4)],
    untouchable: true,
  });

/** A pet of another player, with all that it has. It covers the player's own sheet. */
export const PlayerDetailsSkin = layout({
  size: [656, 1240],
  controllers: { spirits: ['few', 'many'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '异兽' }),
    card: use<YiShouCard>('Common/YiShouCard', { at: [40, 112] }),
    jobLb: text({ ...look.section, at: [296, 116], size: [248, 40], verticalAlign: 'middle' }),
    attrBtn: use<UIButton>('Common/LensBtn', { at: [568, 112] }),
    powerTitle: text({ ...look.body, text: '战力', at: [296, 174] }),
    powerLb: text({ ...look.itemName, at: [376, 172], size: [240, 40], align: 'right' }),
    ...attributes(
      { at: [296, 222], width: 320, perLine: 1 },
      { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' },
    ),
    skillList: list<SkillComp>('Common/SkillComp', { ...middle, at: [40, 468], size: [576, 100], gap: 32 }),
    potentialTitle: text({ ...look.section, text: '潜能', at: [48, 604] }),
    noneLb: text({ ...look.body, text: '尚未激活潜能', at: [40, 664], size: [576, 34], align: 'center' }),
    potentialList: list<UIComponent & { readonly skillComp: SkillComp; readonly nameLb: UIText }>(
      'Player/Potential',
      { ...middle, at: [40, 628], size: [576, 116], gap: 16 },
    ),
    shade: image('row', { at: [24, 784], size: [608, 424] }),
    spiritTitle: text({ ...look.section, text: '元神', at: [48, 796], show: { spirits: 'few' } }),
    spiritFlag: use<UILabel>('Common/Flag', { title: '元神', at: [40, 788], show: { spirits: 'many' } }),
    ...foot({
      yuanshen_1: slot(0),
      yuanshen_2: slot(1),
      yuanshen_3: slot(2),
      yuanshen_4: slot(3),
      yuanshen_5: slot(4),
      yuanshen_6: slot(5),
      yuanshen_7: slot(6),
      yuanshen_8: slot(7),
      leftBtn: use<UIButton>('Common/PrevBtn', { at: [-16, 952], scale: 0.8 }),
      rightBtn: use<UIButton>('Common/NextBtn', { at: [584, 952], scale: 0.8 }),
    }),
  },
});

/** What the pet has chosen with a late star. */
export const Potential = layout({
  size: [96, 116],
  children: {
    skillComp: use<SkillComp>('Common/SkillComp', { at: [4, 0], untouchable: true }),
    nameLb: text({ ...look.label, left: 0, right: 0, bottom: 0, align: 'center' }),
  },
});
