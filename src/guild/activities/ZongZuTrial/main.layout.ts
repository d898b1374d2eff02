/*
 * Describes the main screen of the trial: an arena picture at the back, a figure before it, and a
 * panel that sets the own guild against its rival. Below the two guilds the panel holds a card
 * with a picture, a name and a text, then the player's own damage, a row of rewards, the time and
 * the challenge button. The controller c1 decides whether a rival is drawn or a line saying that
 * there is none. The arena is a component of its own, and the rewards are rows of
 * ZongZuTrialReward, whose bars are as wide as the row itself, so that neighbours join into one
 * long bar.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ZongZuTrialReward as Reward } from './ZongZuTrialReward';

/**
 * Marks the own guild's name on the left; the rival's name keeps the colour of its style.
 */
const OWN = ColorUtil.GREEN;
/**
 * Shared by both names, so the columns mirror each other: the left one runs from 40 to 310, the
 * right one from 410 to 680, and the versus disc fits between them at 316 to 404.
 */
const name = { ...look.section, fontSize: 26, lineHeight: 34, size: [270, 34] } as const;
/**
 * As wide as the name above it, so that a right-aligned damage ends at the same edge as its name.
 */
const damage = { ...look.body, size: [270, 34] } as const;
/**
 * Spread into whatever makes sense against an opponent only: the disc, the swords, and the rival's
 * name and damage.
 */
const rival = { show: { c1: 'rival' } } as const;

/**
 * The type and the layout constant below share a name, which TypeScript allows because types and
 * values live apart. It is written by hand and not derived from the layout, so a child renamed
 * there has to be renamed here too.
 */
interface Arena extends UIComponent {
  readonly bg: UILoader;
  readonly leftFlag: UILoader;
  readonly rightFlag: UILoader;
}

/**
 * Shared by both flags, which differ in the sign of centerX alone. Measured from the middle of a
 * 720 by 1280 screen, their centres lie at 126 and 594 across and at 274 down.
 */
const emblem = { centerY: -366, size: [64, 64] } as const;

/** The emblems lie on the banners of the picture, however much of it a phone shows. */
export const Arena = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    leftFlag: loader({ ...emblem, centerX: -234 }),
    rightFlag: loader({ ...emblem, centerX: 234 }),
  },
});

/**
 * On the page 'alone' the four rival parts give way to aloneLb, which stands in the rival's
 * column. The own guild's name and damage on the left show on both pages.
 */
export const ZongZuTrialView = layout({
  size: [720, 1280],
  controllers: { c1: ['rival', 'alone'] },
  children: {
    arena: use<Arena>('ZongZuTrial/Arena', { fill: 0 }),
    ...middle({
      spineComp1: use<UIRoleSpine>('Common/UIRoleSpine', {
        at: [324, 654],
        scale: 1.14,
        untouchable: true,
      }),
    }),
    recordBtn: use<IconBtn1>('Common/IconBtn1', { at: [12, 128], title: '记录', icon: 'function-records' }),
    rankBtn: use<IconBtn1>('Common/IconBtn1', { at: [620, 128], title: '排行', icon: 'function-ranking' }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 676], size: [704, 588] }),
      leftNameLb: text({ ...name, at: [40, 702], color: OWN }),
      leftAllLb: text({ ...damage, at: [40, 738] }),
      disc: image('battle/versus', { at: [316, 692], size: [88, 88], ...rival }),
      swords: image('duel-swords', { at: [338, 714], ...rival }),
      rightNameLb: text({ ...name, at: [410, 702], align: 'right', ...rival }),
      rightAllLb: text({ ...damage, at: [410, 738], align: 'right', ...rival }),
      aloneLb: text({
        ...damage,
        text: '本场没有对手',
        at: [410, 720],
        align: 'right',
        show: { c1: 'alone' },
      }),
      card: image('row', { at: [32, 788], size: [656, 120] }),
      cell: image('cell5', { at: [36, 792], size: [112, 112] }),
      headImg: loader({ at: [46, 802], size: [92, 92] }),
      yishouNameLb: text({ ...look.itemName, at: [160, 806] }),
      contentLb: text({ ...look.body, at: [160, 850], size: [508, 34] }),
      damageTitle: text({ ...look.section, text: '我的伤害：', at: [40, 921] }),
      damageLb: text({ ...look.section, at: [160, 921] }),
      list: list<Reward>('ZongZuTrial/ZongZuTrialReward', {
        at: [30, 962],
        size: [660, 160],
        rows: 'across',
        virtual: true,
        selection: 'none',
      }),
      timeLb: text({ ...look.section, at: [40, 1174], size: [320, 32], align: 'center' }),
      ChallengeBtn: use<MainBtn>('Common/MainBtn', { at: [376, 1146], size: [304, 88], title: '挑战' }),
    }),
    baseBg: use('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '宗族试炼' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [16, 28] }),
  },
});

/** A piece of the bar, and what stands on its end. */
export const ZongZuTrialReward = layout({
  size: [132, 160],
  children: {
    bar: use<UIBar>('Common/PlainBar', { at: [0, 116], size: [132, 20], max: 1 }),
    grid: use<GridComStatue>('Common/GridComStatue', { at: [10, 0] }),
    numLb: text({ ...look.label, left: 0, right: 0, bottom: 0, align: 'center' }),
  },
});
