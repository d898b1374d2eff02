/*
 * Describes the page on which talents are refined, a slot with its lock, and the dialog that sets
 * the target for automatic refining. On the page, typeCtrl tells whether refining is closed, done
 * by hand or running by itself, btnCtrl which mode is chosen, and targetCtrl whether a target is
 * stored; together they decide which buttons are seen and where. Each slot has its own controllers
 * for its state and its rarity. The dialog's choices are two kinds of button built from the same
 * ground and ring.
 */
import { foot, group, image, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import { tabs } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { costCtrl, costs, paper, resonance, spirits } from './pageParts';
import type { YaoLingBtn1 as Quality } from './YaoLingBtn1';
import type { YaoLingTalentItem as Talent } from './YaoLingTalentItem';

/**
 * The slots form two columns and two rows with 8 between them: 40 + 316 + 8 = 364 across, and 680
 * + 104 + 8 = 792 down. The lower row ends at 896, which is why resonance starts at 904 here and
 * not at 884 as on the other pages.
 */
const talent = (x: number, y: number) => use<Talent>('YaoLing/YaoLingTalentItem', { at: [x, y] });

/**
 * The foot changes with the controllers. By hand and without a target, btn_xl stands alone from
 * 180 to 540. With a target stored it shrinks to 400 to 676 and leaves 140 to 384 to btn_auto.
 * While refining runs by itself, btn_stop takes the wide place. The title of btn_change names the
 * mode it leads to, not the present one. When a second cost appears, btn_add moves left by 106, as
 * cost1 does, and so stays 156 from the left edge of that cost.
 */
export const YaoLingTalentView = layout({
  size: [720, 1280],
  controllers: {
    costCtrl,
    typeCtrl: ['closed', 'manual', 'auto'],
    btnCtrl: ['normal', 'advanced'],
    targetCtrl: ['none', 'stored'],
  },
  children: {
    ...spirits,
    ...foot({
      ...paper,
      ciTiao_1: talent(40, 680),
      ciTiao_2: talent(364, 680),
      ciTiao_3: talent(40, 792),
      ciTiao_4: talent(364, 792),
      ...resonance(904),
      btn_change: use<IconBtn1>('Common/IconBtn1', {
        at: [576, 904],
        title: '高级洗炼',
        icon: 'function-rebirth',
        when: { btnCtrl: { advanced: { title: '普通洗炼' } } },
      }),
      ...costs(924),
      btn_add: use<UIButton>('Common/PlusBtn', {
        at: [416, 924],
        show: { btnCtrl: 'advanced', typeCtrl: ['manual', 'auto'] },
        when: { costCtrl: { two: { at: [310, 924] } } },
      }),
      btn_set: use<IconBtn1>('Common/IconBtn1', {
        at: [36, 1036],
        title: '目标',
        icon: 'function-settings',
        show: { typeCtrl: ['manual', 'auto'] },
      }),
      btn_auto: use<ComBtn1>('Common/ComBtn1', {
        at: [140, 1044],
        size: [244, 80],
        title: '自动洗炼',
        show: { typeCtrl: 'manual', targetCtrl: 'stored' },
      }),
      btn_xl: use<ComBtn0>('Common/ComBtn0', {
        at: [180, 1044],
        size: [360, 80],
        title: '洗炼',
        show: { typeCtrl: 'manual' },
        when: {
          btnCtrl: { advanced: { title: '高级洗炼' } },
          targetCtrl: { stored: { at: [400, 1044], size: [276, 80] } },
        },
      }),
      btn_stop: use<ComBtn1>('Common/ComBtn1', {
        at: [180, 1044],
        size: [360, 80],
        title: '停止洗炼',
        show: { typeCtrl: 'auto' },
      }),
      closedLb: use('Common/TextPlate', {
        at: [200, 1064],
        title: '激活妖灵后可洗炼天赋',
        show: { typeCtrl: 'closed' },
      }),
    }),
  },
});

/**
 * The upper line of a filled slot. It ends at 12 + 30 = 42, exactly where the lock button begins,
 * so a long text can run above the button without touching it.
 */
const words = { ...look.onPicture, at: [16, 12], size: [288, 30] } as const;

/** A slot: closed by the star, with a talent that is free or kept, or still empty. */
export const YaoLingTalentItem = layout({
  size: [316, 104],
  controllers: {
    lockCtrl: ['closed', 'free', 'kept', 'empty'],
    colorCtrl: ['common', 'rare', 'legend'],
  },
  children: {
    ground: image('track', { fill: 0 }),
    lab_desc: text({ ...words, show: { lockCtrl: ['free', 'kept'] } }),
    filled: group({ show: { lockCtrl: ['free', 'kept'] } }),
    badge: image('badge', { at: [16, 54], size: [56, 34], group: 'filled' }),
    rarity: text({
      ...look.label,
      text: '普通',
      at: [16, 57],
      size: [56, 28],
      align: 'center',
      group: 'filled',
      when: { colorCtrl: { rare: { text: '稀有' }, legend: { text: '传说' } } },
    }),
    track: image('bar', { at: [78, 55], size: [156, 32], group: 'filled' }),
    combar: loader({ at: [84, 61], size: [144, 20], fit: 'stretch', group: 'filled' }),
    btn: use<UIButton>('YaoLing/LockBtn', { at: [246, 42], show: { lockCtrl: ['free', 'kept'] } }),
    loader_icon: image('beings/lock', { at: [28, 24], size: [46, 56], show: { lockCtrl: 'closed' } }),
    lab_lock: text({ ...look.onPicture, at: [92, 38], size: [208, 30], show: { lockCtrl: 'closed' } }),
    lab_lock_2: text({
      ...look.onPicture,
      text: '洗炼后获得天赋',
      at: [16, 38],
      size: [284, 30],
      align: 'center',
      show: { lockCtrl: 'empty' },
    }),
    flash: use<SpineEffComp>('Common/SpineEffComp', { at: [84, 71], untouchable: true }),
  },
});

/** Closed over a talent that is kept. */
export const LockBtn = layout({
  kind: 'button',
  size: [56, 56],
  pivot: [0.5, 0.5],
  reach: [72, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    disc: image('disc-dark', { fill: 0, when: { selected: { yes: { sprite: 'disc-plain' } } } }),
    mark: image('function-unlock', {
      fill: 12,
      when: { selected: { yes: { sprite: 'function-lock' } } },
    }),
  },
});

/**
 * The index counts from 0, while the names of the items begin at quality 3, so index 4 is quality
 * 7. Five buttons of 120 with 10 between them run from 40 to 680. Unlike the rarities they open no
 * controller page, so the choice among them has to be kept by code.
 */
const quality = (index: number) => use<Quality>('YaoLing/YaoLingBtn1', { at: [40 + 130 * index, 248] });
/**
 * One is added because page 0 of the controller is 'none', for when no rarity is chosen: legend
 * has index 2 and opens page 3. The pages thus agree with the rarities in the table, which run
 * from 1 to 3. The buttons are 200 wide with 20 between them.
 */
const rarity = (index: number, title: string) =>
  use<UIButton>('YaoLing/YaoLingBtn2', { at: [40 + 220 * index, 428], title, opens: { rarity: index + 1 } });

/** At which talent an automatic refining stops. */
export const YaoLingRefinedView = layout({
  size: [720, 648],
  controllers: { typeCtrl: ['normal', 'advanced'], rarity: ['none', 'common', 'rare', 'legend'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title: '洗炼目标' }),
    ...tabs(108, 'typeCtrl', { normalTab: '普通洗炼', advancedTab: '高级洗炼' }),
    qualityLb: text({ ...look.section, text: '词条品质不低于', at: [40, 208] }),
    quality_item_3: quality(0),
    quality_item_4: quality(1),
    quality_item_5: quality(2),
    quality_item_6: quality(3),
    quality_item_7: quality(4),
    rarityLb: text({ ...look.section, text: '稀有度不低于', at: [40, 388] }),
    common: rarity(0, '普通'),
    rare: rarity(1, '稀有'),
    legend: rarity(2, '传说'),
    btn_save: use<MainBtn>('Common/MainBtn', { at: [180, 520], size: [360, 84], title: '保存' }),
  },
});

/**
 * What makes both kinds of choice a button that can be selected. The ring and the ticks depend on
 * the controller declared here. The const assertion keeps the kind and the pivot as exact types
 * and not as a plain string and a list of numbers.
 */
const choice = { kind: 'button', pivot: [0.5, 0.5], controllers: { selected: ['no', 'yes'] } } as const;
/**
 * It has no size of its own but fills its parent, so one description serves the square of 120 and
 * the bar of 200 by 72.
 */
const ground = image('row', { fill: 0 });
/**
 * The negative fill reaches 4 beyond each edge, so around a quality the ring measures 128 by 128
 * and frames the ground instead of covering its border.
 */
const ring = image('cell-on', { fill: -4, show: { selected: 'yes' } });

/** A quality to choose. */
export const YaoLingBtn1 = layout({
  ...choice,
  size: [120, 120],
  children: {
    ground,
    ring,
    bead: loader({ at: [36, 14], size: [48, 48] }),
    title: text({ ...look.label, at: [0, 72], size: [120, 28], align: 'center' }),
    gou: image('battle/tick', { right: -6, top: -6, size: [40, 40], show: { selected: 'yes' } }),
  },
});

/** A rarity to choose. */
export const YaoLingBtn2 = layout({
  ...choice,
  size: [200, 72],
  children: {
    ground,
    ring,
    title: text({ ...look.section, fill: 0, align: 'center', verticalAlign: 'middle' }),
    tick: image('battle/tick', { right: -6, top: -10, size: [40, 40], show: { selected: 'yes' } }),
  },
});
