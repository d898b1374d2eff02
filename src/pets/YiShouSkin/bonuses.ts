import { Config, type Row } from '@/tables/Config';

type Skin = Row<'yspf_209'>;

/** How many of each kind count: percentages for all pets, then numbers for those of the skin's kind. */
const SHOWN = 3;
const ARMOUR = '防御';

/** A skin's bonus for each of its stars. */
export interface Bonus {
  readonly attribute: number;
  readonly perStar: number;
  readonly isPercentage: boolean;
}

export function bonusesOf({
  qtysjc,
  yszsjc = [],
}: Pick<Skin, 'qtysjc'> & Partial<Pick<Skin, 'yszsjc'>>): Bonus[] {
  return [qtysjc, yszsjc].flatMap((list, column) =>
    list.slice(0, SHOWN).map(([attribute, perStar]) => ({ attribute, perStar, isPercentage: column === 0 })),
  );
}

/** What so many stars give: "12000", "6%". */
export function bonusText({ perStar, isPercentage }: Bonus, stars: number): string {
  return isPercentage ? `${(perStar * stars) / 100}%` : String(perStar * stars);
}

/** The third of each kind stands for both defences. */
export function nameOf({ attribute }: Bonus, place: number): string {
  return place % SHOWN === 2 ? ARMOUR : (Config.sx_005[attribute]?.name ?? '');
}
