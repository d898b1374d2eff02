import { provideFigures } from '@/ui/figures/figureTables';
import type { Person } from '@/ui/figures/people';
import { figureOf, SKINS } from './wardrobe';

/** With its stars a skin gets another aura, and another weapon at last. */
const dressed = (person: Person, aura: Person, weapon: Person) => ({
  hair: person,
  face: person,
  robe: person,
  sash: person,
  weapon,
  aura,
});

provideFigures({
  people: Object.fromEntries(
    SKINS.flatMap(({ person, later: [third, fifth] }, index) => [
      [figureOf(index), person],
      [figureOf(index, 1), dressed(person, third, person)],
      [figureOf(index, 2), dressed(person, fifth, fifth)],
    ]),
  ),
});
