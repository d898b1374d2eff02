/*
 * Describes the level page and the parts and popups that go with it. The names of the children are
 * those the component classes read and write, so a child renamed here must be renamed there. On
 * the level page, `tabCtrl` switches between plain and chaos pets: 'chaos' shows `link` and scales
 * the skills, where 384 × 0.75 = 288 keeps the list as wide as before and clear of the bond card
 * at 328. The price row and `maxLb` share the height 1140, within the area of `link`, so
 * `ChildYiShouLevel` shows one of the three at a time.
 */
import { foot, group, image, layout, list, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import { attributes, closeHint, price } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { growthRow } from '../growthRow.layout';
import type { BondCard as Bond } from './BondCard';
import type { ChaosLink as Link } from './ChaosLink';
import type { YiShouUpJieItem as StepRow } from './YiShouUpJieItem';
import type { YiShouUpJieSuccItem as GainRow } from './YiShouUpJieSuccItem';

/**
 * The keys are the names under which `ChildYiShouLevel` fills the labels: health goes into
 * `attrLb0`, attack into `attrLb1`, then the two defences. Order and keys have to match that code,
 * or a value would stand beside the wrong attribute.
 */
const main = { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' } as const;

/**
 * Makes one of the buttons at the sides of the pet; they differ only in place, title and icon.
 * `lockBt` and `unlockBt` are given the same place on purpose, since the page shows one and hides
 * the other. The rest keep their places even when the page hides them for a pet that has no use
 * for them.
 */
const door = (x: number, y: number, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at: [x, y], title, icon });

/** A pet's level, what it can do, and what the next level costs. */
export const ChildYiShouLevel = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { tabCtrl: ['plain', 'chaos'] },
  children: {
    ...middle({
      spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 540], untouchable: true }),
      skinBtn: door(16, 400, '皮肤', 'function-skin'),
      btn_jinhua: door(16, 504, '进化', 'function-evolve'),
      lockBt: door(616, 400, '已锁定', 'function-lock'),
      unlockBt: door(616, 400, '锁定', 'function-unlock'),
      csBt: door(616, 504, '重生', 'function-rebirth'),
    }),
    ...foot({
      seat: image('battle/seat', { at: [44, 846] }),
      roleSpine: use<SpineCom>('Common/SpineCom', { at: [120, 880], scale: 0.6, untouchable: true }),
      posLb: text({ ...look.label, at: [32, 918], size: [176, 28], align: 'center' }),
      levelLb: text({ ...look.itemName, at: [232, 752], size: [92, 48], verticalAlign: 'middle' }),
      jieImg: use<UILabel>('Common/TextPlate', { at: [324, 754], size: [104, 44] }),
      power: text({ ...look.body, text: '战力', at: [444, 760] }),
      powerLb: text({
        ...look.itemName,
        at: [496, 752],
        size: [132, 48],
        align: 'right',
        verticalAlign: 'middle',
      }),
      attrBt: use<UIButton>('Common/LensBtn', { at: [636, 752] }),
      ...attributes({ at: [232, 812], width: 448 }, main),
      skillList: list<SkillComp>('Common/SkillComp', {
        at: [32, 976],
        size: [288, 96],
        rows: 'across',
        gap: 8,
        selection: 'none',
        opaque: false,
        when: { tabCtrl: { chaos: { at: [32, 984], size: [384, 96], scale: 0.75 } } },
      }),
      jbGroup: use<Bond>('YiShou/BondCard', { at: [328, 970] }),
      ...price(1140, ['costLb0', 'costLb1'], { upBt: '升 级' }),
      maxLb: text({
        ...look.section,
        text: '已达到最高等级',
        at: [40, 1140],
        size: [640, 92],
        align: 'center',
        verticalAlign: 'middle',
        hidden: true,
      }),
      link: use<Link>('YiShou/ChaosLink', { at: [32, 1096], show: { tabCtrl: 'chaos' } }),
    }),
  },
});

/** The pets of a bond, and what it gives. */
export const BondCard = layout({
  kind: 'button',
  size: [360, 112],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    jbList: list<YiShouCom>('Common/YiShouCom', {
      at: [16, 18],
      size: [236, 112],
      scale: 0.68,
      rows: 'across',
      gap: 10,
      selection: 'none',
      opaque: false,
      untouchable: true,
    }),
    jbLb: text({ ...look.small, at: [184, 8], size: [164, 96], verticalAlign: 'middle' }),
  },
});

/** The pet to which a chaos pet is linked, or might be. */
export const ChaosLink = layout({
  size: [656, 144],
  children: {
    grid0: use<YiShouCom>('Common/YiShouCom', { at: [24, 16] }),
    mark: image('linked-pets', { at: [152, 52] }),
    grid1: use<YiShouCom>('Common/YiShouCom', { at: [208, 16] }),
    gridBg: group(),
    hollow: image('cell-empty', { at: [208, 16], size: [112, 112], group: 'gridBg' }),
    addBt: use<UIButton>('Common/PlusBtn', { at: [236, 44], group: 'gridBg' }),
    lianjieBt: use<ComBtn1>('Common/ComBtn1', { at: [400, 28], size: [232, 88] }),
  },
});

/** Before a pet can rise further: what its next step gives, and what it costs. */
export const YiShouUpJieView = layout({
  size: [640, 596],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '升阶' }),
    list: list<StepRow>('YiShou/YiShouUpJieItem', {
      at: [40, 112],
      size: [560, 256],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
    costLb0: use<CostLb>('Common/CostLb', { at: [40, 392], size: [268, 48] }),
    costLb1: use<CostLb>('Common/CostLb', { at: [332, 392], size: [268, 48] }),
    upBt: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 40, title: '升 阶' }),
  },
});

/**
 * The lists refer to their rows by path, and each row has a class of its own, so the one layout is
 * exported under two names. A change to `growthRow` therefore reaches both popups. Its width of
 * 560 equals that of both lists, and their height of 256 has room for four rows: 4 × 56 + 3 × 8 =
 * 248.
 */
export const YiShouUpJieItem = growthRow;
export const YiShouUpJieSuccItem = growthRow;

/**
 * Shared by the old and the new number of the step, so that both have the same font, size and
 * height on the page. The old one is aligned to the right and ends at 136 + 256 = 392, 24 before
 * the image at 416; the new one starts at 476, 24 after the image ends at 452. `nextLb` gives its
 * own `at` after the spread, which is why that one wins.
 */
const step = { ...look.itemName, at: [136, 584], size: [256, 48] } as const;

/** A new step is reached. */
export const YiShouUpJieSucc = layout({
  size: [720, 952],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 0 }),
    curLb: text({ ...step, align: 'right' }),
    go: image('go', { at: [416, 584], size: [36, 48] }),
    nextLb: text({ ...step, at: [476, 584] }),
    list: list<GainRow>('YiShou/YiShouUpJieSuccItem', {
      at: [80, 656],
      size: [560, 256],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    hint: closeHint,
  },
});
