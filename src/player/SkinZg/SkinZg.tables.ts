import { MAIN_TYPE } from '@/core/enums/ComConst';
import { KINDS } from '@/pets/YiShou/kinds';
import { PET_SKINS, type PetSkin } from '@/pets/YiShouSkin/skins';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    pfsc_613: pfsc_613;
    yshj_612: yshj_612;
  }

  /** Skins in the shop. */
  interface pfsc_613 {
    readonly id: number;
    /** The server's day from which on it is for sale. */
    readonly time: number;
    /** Its tag: none, new, limited. */
    readonly bq: number;
    readonly xg: number;
    readonly pfid: number;
    /** The pictures of its card and of its name, and whose it is. */
    readonly card: number;
    readonly name: string;
    readonly yishou: string;
    /** The product that is paid. */
    readonly cz: number;
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
  }

  /** Skins that an event sells, by its periods. */
  interface yshj_612 {
    readonly id: number;
    readonly qs: number;
    readonly xg: number;
    /** The skin. */
    readonly lh: number;
    /** The pictures of its name and of its place. */
    readonly pic: string;
    readonly pic2: string;
    /** Where it stands, and how large in percent. */
    readonly zb: readonly [x: number, y: number] | readonly [];
    readonly sf: number;
    readonly reward2: GoodsList;
    /** The product that is paid, and what it cost before, in yuan. */
    readonly cz: number;
    readonly yj: number;
    /** A recorded battle that shows it. */
    readonly lx: number;
  }
}

const { skin_shop, skin_zhigou, recharge_main } = UIConstEnum;
const [ITEM, FEATHER, PILL, PEACH, FRAGMENTS] = [1, 1145, 1102, 1120, 10];
/** In yuan, by quality, now and before. */
const PRICES: Readonly<Record<number, readonly [now: number, before: number]>> = {
  5: [68, 128],
  6: [128, 198],
  7: [198, 328],
};

const forSale = PET_SKINS.filter(({ item }) => item > 0);
const [frost, jade, cloud, ice, flame, coral, violet] = forSale as [
  ...[PetSkin, PetSkin, PetSkin, PetSkin, PetSkin, PetSkin, PetSkin],
];

/** With the server's day, the tag and how many a player can have. */
const OFFERS: readonly (readonly [skin: PetSkin, day: number, tag: number, limit: number])[] = [
  [frost, 1, 2, 1],
  [flame, 1, 1, 1],
  [violet, 1, 0, 3],
  [coral, 1, 0, 3],
  [cloud, 8, 1, 1],
  [ice, 15, 2, 1],
];

const EVENT: readonly (readonly [period: number, skin: PetSkin, limit: number])[] = [
  [1, ice, 1],
  [1, frost, 1],
  [1, flame, 2],
  [2, jade, 1],
  [2, cloud, 1],
  [2, coral, 2],
];

const priceOf = ({ quality }: PetSkin) => PRICES[quality] ?? [0, 0];
const extras = (skin: PetSkin): GoodsList => {
  const [price] = priceOf(skin);
  return [
    [ITEM, FEATHER, Math.round(price / 4)],
    [ITEM, PILL, 10],
    [ITEM, PEACH, Math.round(price / 2)],
    [JADE, 0, 10 * price],
  ];
};
const inShop = (index: number) => 613_001 + index;
const inEvent = (index: number) => 612_001 + index;

export default {
  pfsc_613: OFFERS.map(([skin, time, bq, xg], index) => ({
    id: index + 1,
    time,
    bq,
    xg,
    pfid: skin.id,
    card: skin.id,
    name: `skin-${skin.id}`,
    yishou: KINDS.find(({ id }) => id === skin.kind)?.name,
    cz: inShop(index),
    reward1: [[ITEM, skin.item, FRAGMENTS]],
    reward2: extras(skin),
  })),
  yshj_612: EVENT.map(([qs, skin, xg], index) => ({
    id: index + 1,
    qs,
    xg,
    lh: skin.id,
    pic: `skin-${skin.id}-tall`,
    pic2: 'skins',
    lx: skin.id,
    zb: '[386, 618]',
    sf: 110,
    cz: inEvent(index),
    yj: priceOf(skin)[1],
    reward2: [[ITEM, skin.item, FRAGMENTS], ...extras(skin)],
  })),
  // The shop is where skins are to be had.
  yspf_209: OFFERS.map(([skin]) => ({ ID: skin.id, tz: skin_shop })),
  chongzhi_602: [
    ...OFFERS.map(([skin], index) => product(inShop(index), priceOf(skin)[0], skin.name)),
    ...EVENT.map(([, skin], index) => product(inEvent(index), priceOf(skin)[0], skin.name)),
  ],
  h_124: [{ id: skin_shop, bjt: 'skinShopBg', lhid: flame.id }],
  huodong_209: [
    {
      id: skin_zhigou,
      type: skin_zhigou,
      main_icon: skin_zhigou,
      main_icon2: 'skins',
      duli: 1,
      name: '皮肤直购',
    },
  ],
  xitong_204: [
    { ID: skin_shop, name: '皮肤商店', icon: 'skins', paixu: 8, ios: 1 },
    { ID: recharge_main, main_icon: [skin_shop] },
    { ID: skin_zhigou, name: '皮肤直购', or: 1, weizhi: MAIN_TYPE.MIDDLE, paixu: 17, ios: 1 },
  ],
} satisfies TableRows;
