/*
 * Lays out the hall of the champion and the dialog of rewards, with the rows they repeat. In the
 * hall two controllers work together: c1 tells whether there is a champion and c2 whether the
 * player has worshipped, and the view code sets both. The rewards need just one controller, whose
 * two pages show two lists of the same kind in the same place.
 */
import { dialog, dialogTabs, rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { WanJieBaZhuItem as Peer } from './WanJieBaZhuItem';
import type { WanJieBaZhuRewardItem as Band } from './WanJieBaZhuRewardItem';

/**
 * A button at the edge of the hall. It returns a plain description, so a caller can spread it and
 * add a condition, as searchBtn does.
 */
const way = (x: number, y: number, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at: [x, y], title, icon });
/**
 * Four of these form two columns and two rows. The steps of 352 and 144 leave gaps of 8 and 12
 * around a card of 344 by 132.
 */
const peer = (x: number, y: number) => use<Peer>('WanJieBaZhu/WanJieBaZhuItem', { at: [x, y] });

/**
 * The name stands at 862, level with the middle of the board, while there is no champion; with one
 * it rises to 820, because power and rank then take the lines at 862 and 900. The worship button
 * and the label that replaces it name both controllers: on c2 alone, one of them would show in an
 * empty hall. The view code fills item0 to item3 by index, so their order is that of the players
 * in the message.
 */
export const WanJieBaZhuView = layout({
  size: [720, 1280],
  controllers: { c1: ['none', 'champion'], c2: ['open', 'worshipped'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [80, 150], size: [560, 560], pivot: [0.5, 0.5] }),
      stand: image('stand', { at: [130, 640], size: [460, 194] }),
      roleSpine: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 712], untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [420, 44] }),
    rewardBtn: way(16, 200, '奖励', 'cross-rewards'),
    buzhenBtn: way(16, 320, '布阵', 'cross-formation'),
    bazhuBtn: way(616, 200, '上期赛程', 'cross-bracket'),
    searchBtn: { ...way(616, 320, '查看', 'function-details'), show: { c1: 'champion' } },
    ...foot({
      board: image('tips', { at: [8, 800], size: [704, 164] }),
      head: use<HeadCom>('Common/HeadCom', { at: [48, 830] }),
      nameLb: text({
        ...look.itemName,
        at: [172, 862],
        size: [312, 40],
        when: { c1: { champion: { at: [172, 820] } } },
      }),
      powerImg: image('power', { at: [172, 864], size: [28, 28], show: { c1: 'champion' } }),
      powerLb: text({ ...look.section, at: [208, 862], size: [270, 32], show: { c1: 'champion' } }),
      rankLb: text({ ...look.body, at: [172, 900], size: [310, 34], show: { c1: 'champion' } }),
      moBtn: use<ComBtn0>('Common/ComBtn0', {
        at: [496, 846],
        size: [184, 72],
        title: '膜拜',
        show: { c1: 'champion', c2: 'open' },
      }),
      worshippedLb: text({
        ...look.section,
        text: '已膜拜',
        color: ColorUtil.GREEN,
        at: [496, 866],
        size: [184, 32],
        align: 'center',
        show: { c1: 'champion', c2: 'worshipped' },
      }),
      item0: peer(12, 984),
      item1: peer(364, 984),
      item2: peer(12, 1128),
      item3: peer(364, 1128),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '万界霸主' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
  },
});

/** Somebody who has come far. */
export const WanJieBaZhuItem = layout({
  size: [344, 132],
  controllers: { c1: ['held', 'vacant'] },
  children: {
    card: image('row', { fill: 0 }),
    head1: use<HeadCom>('Common/HeadCom', { at: [16, 16] }),
    nameLb: text({
      ...look.section,
      at: [128, 30],
      size: [208, 32],
      when: { c1: { vacant: { at: [128, 50] } } },
    }),
    powerLb: text({ ...look.body, at: [128, 66], size: [208, 34] }),
  },
});

/**
 * Both lists lie in the same place, so the page is what keeps them apart. It is a plain string
 * here and has to match a page of the tab controller.
 */
const bands = (page: string) =>
  list<Band>('WanJieBaZhu/WanJieBaZhuRewardItem', {
    ...rows,
    at: [48, 200],
    size: [624, 724],
    show: { tab: page },
  });

/**
 * The page names are repeated in the two calls of bands; renaming one here alone would leave its
 * list without a page to show on.
 */
export const WanJieBaZhuRewardView = layout({
  size: [720, 964],
  controllers: { tab: ['zones', 'players'] },
  children: {
    baseBg: dialog('奖励'),
    ...dialogTabs('tab', { zoneTab: '战区排名', playerTab: '个人排名' }),
    zoneList: bands('zones'),
    playerList: bands('players'),
  },
});

/**
 * A medal is drawn as a picture of 72 by 72, while the number gets a wider box of 120, which
 * leaves room for a range of ranks before the goods begin at 160.
 */
export const WanJieBaZhuRewardItem = layout({
  size: [624, 112],
  controllers: { rankCtr: ['medal', 'number'] },
  children: {
    card: image('row', { fill: 0 }),
    indxeImg: loader({ at: [28, 20], size: [72, 72], show: { rankCtr: 'medal' } }),
    indexLb: text({
      ...look.itemName,
      fontSize: 26,
      at: [12, 37],
      size: [120, 38],
      align: 'center',
      show: { rankCtr: 'number' },
    }),
    list: goods([160, 18], 5),
  },
});
