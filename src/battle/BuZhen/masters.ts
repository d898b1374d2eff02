import type { Beast } from '@/ui/figures/beasts/rigOf';

/** Who leads the pets where no player does. */
export const MASTERS: readonly (readonly [name: string, beast: Beast])[] = [
  ['赤炎妖君', 'bifang@340'],
  ['寒潭老蛟', 'zhulong@200'],
  ['黑风大王', 'gudiao'],
  ['白骨夫人', 'jiuwei@30'],
  ['青面山魈', 'zhuyan@120'],
  ['金角灵官', 'xiezhi@30'],
  ['紫电魔尊', 'hundun@250'],
  ['千目蛛后', 'luanniao@280'],
];

const FIRST = 290_001;

/** The figure of a master, and his portrait in the table of looks. */
export const masterFigure = (seed: number) => FIRST + (seed % MASTERS.length);
