/*
 * Sample rows for the bag: items, the recipe that turns cards into a pet, the window's background
 * and the names of its tabs. Items are written as short tuples and unfolded into rows of
 * `daoju_201` in the export at the end. The fox's id, its cards and their number are constants,
 * because several tables and a description have to agree on them.
 */
import { EFragmentType, EPackType, ESettingType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import type { Row, TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/**
 * Merges with the interface declared elsewhere, adding the columns that the bag needs to the same
 * `daoju_201` that other features extend.
 */
declare module '@/tables/Tables' {
  interface daoju_201 {
    /** 1 when it lights a red dot as long as the player has it. */
    readonly isredpoint: number;
    /** The system to which it belongs. */
    readonly tiaozhuan: number;
  }
}

/**
 * The places are fixed, since the export takes the tuple apart by position. `kind` becomes
 * `leixing` and `leixing2`; whatever stands in `more` is spread last and would replace a column of
 * the same name.
 */
type Item = readonly [
  id: number,
  name: string,
  quality: number,
  kind: readonly [kind: item_type, subKind: number],
  description: string,
  more?: Partial<Row<'daoju_201'>>,
];

const { gift, cost, frag, test } = item_type;
/**
 * For items of the cost kind with sub-kind 0, most of which have nothing but a description.
 */
const plain = [cost, 0] as const;

/**
 * The pet that the recipe makes, and also the figure in the bag's window. It has to exist among
 * the pets, or the recipe would grant an unknown one.
 */
const FOX = 404070;
const FOX_CARDS = 1141;
/**
 * Used in the recipe and in the description of the cards, so that the text can't promise another
 * number than the server charges.
 */
const CARDS_FOR_FOX = 10;

/** One item at least of each kind and sub-kind that no other feature brings. */
const ITEMS: readonly Item[] = [
  [
    1101,
    '山海福袋',
    3,
    [gift, EPackType.Random],
    '解开红绳，从三样灵物中随机得到一样。',
    {
      reward: [
        [5, 0, 3000],
        [1, 1001, 5],
        [1, 1118, 2],
      ],
      fangshi: 1,
      piliang: 1,
      isredpoint: 1,
    },
  ],
  [
    1102,
    '入山礼匣',
    4,
    [gift, EPackType.Fixed],
    '师门赠给新弟子的礼物，打开后全部归你。',
    {
      reward: [
        [4, 0, 100],
        [5, 0, 20_000],
        [1, 1001, 10],
      ],
      fangshi: 1,
      piliang: 1,
      isredpoint: 1,
    },
  ],
  [
    1111,
    '离火灵魄',
    4,
    [cost, 3],
    '可代替一只五星火系异兽，用于升星。',
    { star: 5, realm: 1, tiaozhuan: UIConstEnum.yishou },
  ],
  [1112, '玄狐头像', 3, [cost, ESettingType.Head], '使用后激活头像。', { fangshi: 1 }],
  [1113, '云纹头像框', 4, [cost, ESettingType.HeadFrame], '使用后激活头像框。', { fangshi: 1 }],
  [1114, '称号·初入仙途', 5, [cost, ESettingType.Title], '使用后激活称号。', { fangshi: 1 }],
  [1115, '灵石袋', 2, [cost, 9], '装着一千枚灵石，可一次打开多袋。', { reward: [[5, 0, 1000]], fangshi: 1 }],
  [1116, '银须锦鲤', 1, [cost, 11], '诸天池中钓起的锦鲤，池主愿以灵物交换。'],
  [1119, '周天星砂', 5, [cost, 13], '点亮星宿所用的星砂。', { tiaozhuan: UIConstEnum.LunarMasion }],
  [1118, '瑶池莲蓬', 6, plain, '瑶池的莲百年一开，莲子里藏着一缕灵气。'],
  [1120, '百年人参', 3, plain, '长了百年便会跑，挖它要先系上红绳。'],
  [1121, '传讯符', 2, plain, '写上名字便会自己飞走。'],
  [1122, '玉净瓶', 6, plain, '瓶中水可令枯木逢春。'],
  [1123, '云雾茶', 4, plain, '长在云里的茶，喝一口便忘了时辰。'],
  [1124, '凤羽', 0, plain, '凤凰换羽时落下的，握在掌心还是温的。'],
  [1125, '月华饼', 0, plain, '中秋的点心，异兽也爱吃。'],
  [
    FOX_CARDS,
    '九尾狐碎片',
    6,
    [frag, EFragmentType.Card],
    `集齐 ${CARDS_FOR_FOX} 片可唤来九尾狐。`,
    { fangshi: 1, piliang: 1, tiaozhuan: UIConstEnum.yishou },
  ],
  [1142, '宝莲灯碎片', 4, [frag, EFragmentType.fabao], '集齐后可重铸法宝。'],
  [1143, '焚天法相碎片', 5, [frag, EFragmentType.faxiang], '集齐后可凝成法相。'],
  [
    1144,
    '霓裳碎片',
    2,
    [frag, EFragmentType.Skin],
    '集齐后可织成羽衣。',
    { tiaozhuan: UIConstEnum.main_skin },
  ],
  [1145, '神通残卷', 3, [frag, 5], '集齐后可参悟神通。'],
  [1171, '试剑石', 1, [test, 0], '炼器师用来试剑的石料。'],
];

/**
 * Item 1101 becomes a row with `id` and `icon` 1101, quality 3, `leixing` gift and `leixing2`
 * Random, followed by its rewards and flags. The icon repeats the id, so a new item also needs a
 * picture under `item/` and its id. The tabs in `xbq_117` stand in the same order as the pages of
 * `tabCtrl` in the layout.
 */
export default {
  daoju_201: ITEMS.map(([id, name, quality, [leixing, leixing2], miaoshu, more]) => ({
    id,
    name,
    icon: id,
    quality,
    leixing,
    leixing2,
    miaoshu,
    ...more,
  })),
  hecheng_212: [{ id: FOX_CARDS, hero: FOX, num: CARDS_FOR_FOX }],
  h_124: [{ id: UIConstEnum.bag, bjt: 'bagBg', lhid: FOX }],
  xbq_117: [
    { id: UIConstEnum.bag_lunarMasion, name: '星宿' },
    { id: UIConstEnum.bag_yulei, name: '鱼类' },
    { id: UIConstEnum.bag_baoyu, name: '宝玉' },
    { id: UIConstEnum.bag_miji, name: '元神' },
    { id: UIConstEnum.bag_equip, name: '装备' },
    { id: UIConstEnum.bag_frag, name: '碎片' },
    { id: UIConstEnum.bag_item, name: '道具' },
  ],
  // Up to this stage of the main line pets are composed by themselves.
  xtcs_206: [{ id: 101207, num: 1005 }],
} satisfies TableRows;
