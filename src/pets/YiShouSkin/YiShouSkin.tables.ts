import { EFragmentType } from '@/core/enums/BagConst';
import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { PET_SKINS } from './skins';

declare module '@/tables/Tables' {
  interface yspf_209 {
    readonly star_limit: number;
    /** What each star gives to all pets, in hundredths of a percent, and to those of the kind. */
    readonly qtysjc: AttributeList;
    readonly yszsjc: AttributeList;
    /** The quality. */
    readonly pz: number;
    /** The picture on the card, and a tag on it. */
    readonly card: number | string;
    readonly bq: string;
    /** The screen where it is to be had. */
    readonly tz: number;
    /** A recorded battle that shows it. */
    readonly lx: number;
  }

  interface zjpf_267 {
    /** Its first and its last figure, and a recorded battle that shows it. */
    readonly model1: number;
    readonly model3: number;
    readonly lx: number;
  }
}

const MOST_STARS = 5;
const FRAGMENTS = 10;
/** For each star, to all pets in hundredths of a percent and to those of the kind. */
const FOR_ALL = [
  [201, 300],
  [202, 300],
  [203, 180],
] as const;
const FOR_ITS_KIND = [
  [101, 12_000],
  [102, 1600],
  [103, 800],
] as const;

const fragments = PET_SKINS.filter(({ item }) => item > 0);

export default {
  yspf_209: PET_SKINS.map(({ id, kind, quality, item, tag }) => ({
    ID: id,
    dyys: kind,
    cost: item ? [[1, item, FRAGMENTS] as const] : [],
    star_limit: item ? MOST_STARS : 1,
    qtysjc: item ? FOR_ALL : [],
    yszsjc: item ? FOR_ITS_KIND : [],
    model1: id,
    model2: id,
    model3: id,
    lh: id,
    head: id,
    card: id,
    pz: quality,
    bg: item ? 'stars' : 'meadow',
    bq: tag,
    lx: item ? id : 0,
  })),
  daoju_201: fragments.map(({ item, name, quality }) => ({
    id: item,
    name: `${name}碎片`,
    icon: item,
    quality,
    leixing: item_type.frag,
    leixing2: EFragmentType.Skin,
    miaoshu: `集齐 ${FRAGMENTS} 片可为异兽换上「${name}」，之后每 ${FRAGMENTS} 片提升一星。`,
    tiaozhuan: UIConstEnum.yishou,
  })),
} satisfies TableRows;
