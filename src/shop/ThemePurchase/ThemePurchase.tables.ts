import { MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    ztzg_246: ztzg_246;
  }

  /** Packs, seven a period, each for sale from its own day of the server on. */
  interface ztzg_246 {
    readonly ID: number;
    readonly qs: number;
    readonly kqts: number;
    readonly reward: GoodsList;
    /** The product that is paid. */
    readonly cz: number;
    /** How its head looks: the page, the item's picture and its stars. */
    readonly dk: number;
    readonly icon: number;
    readonly star: number;
    /** What is on show: 1 pets, 3 artefacts, 4 law forms. */
    readonly type: number;
    /** Its first list names them; without one there is a picture. */
    readonly show_spine: readonly (readonly number[])[];
    /** In percent. */
    readonly spine_scale: number;
    readonly show_pic: string;
    /** Any but 0 shows a single portrait through an ellipse. */
    readonly cj: number;
    readonly pianyi: readonly number[];
    /** The scene behind the title. */
    readonly ggz: string;
  }
}

const FIRST_DAY = 15;
const DAYS = 7;
const PRICES = [6, 12, 30, 30, 68, 68, 128];
const ITEMS = [1301, 1145, 1124, 1120, 1102, 1122, 1307];
const [PET, ARTEFACT] = [1, 3];

/** Three pets one after another, a single artefact, and a picture. */
const PERIODS = [
  {
    type: PET,
    show_spine: [[kindCalled('qinglong'), kindCalled('zhuque'), kindCalled('baize')]],
    spine_scale: 78,
    ggz: 'scene1',
  },
  { type: ARTEFACT, show_spine: [[7]], spine_scale: 94, cj: 1, pianyi: [0, 130], ggz: 'scene2' },
  { type: PET, show_pic: 'feast', ggz: 'scene3' },
];

const productOf = (pack: number) => 246_000 + pack;

const PACKS = PERIODS.flatMap((period, index) =>
  PRICES.map((price, day) => {
    const id = DAYS * index + day + 1;
    return { id, price, day: FIRST_DAY + id - 1, qs: index + 1, item: ITEMS[day] ?? 0, period, place: day };
  }),
);

export default {
  ztzg_246: PACKS.map(({ id, price, day, qs, item, period, place }) => ({
    ID: id,
    qs,
    kqts: day,
    cz: productOf(id),
    dk: Number(place === DAYS - 1),
    icon: item,
    ...period,
    star: Math.ceil((place + 1) / 2),
    reward: [
      [1, item, Math.ceil(price / 6)],
      [JADE, 0, 10 * price],
      [1, 1001, price],
    ],
  })),
  chongzhi_602: PACKS.map(({ id, price }) => product(productOf(id), price, '主题礼包')),
  xtcs_206: [{ id: 209_001, other: [[1301, 1102]] }],
  xitong_204: [
    {
      ID: UIConstEnum.theme_purchase,
      name: '主题礼包',
      icon: 'theme',
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 16,
      ios: 1,
    },
  ],
} satisfies TableRows;
