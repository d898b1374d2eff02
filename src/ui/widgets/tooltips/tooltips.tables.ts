import { EFragmentType, EItemType, EPackType } from '@/core/enums/BagConst';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    hecheng_212: hecheng_212;
    zjpf_267: zjpf_267;
  }

  interface daoju_201 {
    /** From which level of the role on it can be used. */
    readonly level: number;
    /** What a pack holds. */
    readonly reward: GoodsList;
    /** The systems where it is to be had. */
    readonly get: readonly number[];
    /** How it is used; 0 when it can't be. */
    readonly fangshi: number;
    /** 1 when it is used in numbers. */
    readonly piliang: number;
    /** From which day of the server on packs offer it. */
    readonly day: number;
  }

  interface equip_208 {
    readonly name: string;
    readonly attr: readonly (readonly [id: number, value: number])[];
  }

  interface zbpztz_208 {
    /** How many further attributes a piece gets, and what stands there before it has them. */
    readonly citiao: number;
    readonly sxyl: string;
    readonly ct_pinzhi: number;
  }

  /** What fragments make, by the fragment. */
  interface hecheng_212 {
    readonly id: number;
    /** The pet, if it is one. */
    readonly hero: number;
    readonly num: number;
  }

  interface fabao_250 {
    /** The artefact, and the item of which it is made. */
    readonly fbid: number;
    readonly item: number;
  }

  interface yspf_209 {
    /** The pet that wears it. */
    readonly dyys: number;
    readonly cost: GoodsList;
  }

  /** Skins of the player's figure. */
  interface zjpf_267 {
    readonly ID: number;
    readonly cost: GoodsList;
  }
}

export default {
  daoju_201: [
    {
      id: 1010,
      name: '月华天马碎片',
      icon: 1010,
      quality: 5,
      leixing: EItemType.Fragment,
      leixing2: EFragmentType.Card,
      miaoshu: '集齐 50 片可唤醒月华天马。它只在满月之夜落地饮泉，蹄声能结出一层[url=1]【护盾】[/url]。',
      fangshi: 1,
      piliang: 1,
    },
    {
      id: 1011,
      name: '山海自选匣',
      icon: 1011,
      quality: 4,
      leixing: EItemType.Pack,
      leixing2: EPackType.NSelectOne,
      miaoshu: '匣中三样，任取其一。',
      reward: [
        [1, 1001, 5],
        [1, 1003, 10],
        [1, 1004, 1],
      ],
      fangshi: 1,
      piliang: 1,
    },
  ],
  hecheng_212: [
    { id: 1002, hero: 404080, num: 50 },
    { id: 1010, hero: 403020, num: 50 },
  ],
  xitong_204: [
    { ID: UIConstEnum.demon_tower, name: '妖塔', ios: 1 },
    { ID: UIConstEnum.shop, name: '商店', ios: 1 },
  ],
} satisfies TableRows;
