import { image, type Pair, type Part, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import { look } from '@/ui/look';

const TITLES = {
  life: '生命',
  attack: '攻击',
  armour: '物防',
  ward: '法防',
  defence: '防御加成',
  might: '增伤',
} as const;

type Attribute = keyof typeof TITLES;
type Labels = Readonly<Record<string, Attribute>>;

interface Lines {
  readonly at: Pair;
  readonly width: number;
  /** Two by itself. */
  readonly perLine?: number;
  /** The page on which more is to come, if not all: on the others the values stand at the end of their lines. */
  readonly growing?: readonly [controller: string, page: string];
  /** How the arrow changes with the pages around. */
  readonly arrow?: Parameters<typeof image>[1];
}

const HEIGHT = 52;
const GAP = 32;
/** What is still to come stands at the end of its line, behind an arrow; several in a line are closer. */
const AHEAD = 152;
const CLOSE = 112;
const BEHIND_ARROW = 36;

/**
 * Lines with mark, name and value; the values are children of their own:
 * `...attributes({ at: [40, 816], width: 640 }, { attrLb0: 'life', attrLb1: 'attack' })`. A second set of labels
 * shows what the values will be.
 */
export function attributes<const Now extends Labels, const Next extends Labels = Record<never, Attribute>>(
  { at: [left, top], width, perLine = 2, arrow, growing }: Lines,
  now: Now,
  next?: Next,
): { [Name in keyof NoInfer<Now> | keyof NoInfer<Next>]: Part<UIText> } {
  const room = (width - GAP * (perLine - 1)) / perLine;
  const ahead = Object.entries(next ?? {});
  const space = perLine > 1 ? CLOSE : AHEAD;
  const [controller = '', page = ''] = growing ?? [];
  const coming = growing && { show: { [controller]: page } };
  const parts = Object.entries(now).flatMap(([label, attribute], index) => {
    const x = left + (index % perLine) * (room + GAP);
    const y = top + Math.floor(index / perLine) * HEIGHT;
    const later = ahead.find(([, other]) => other === attribute)?.[0];
    const end = room - (later ? space : 0);
    const [atGain, atEnd] = [valueAt([x + end - 160, y]), valueAt([x + room - 160, y])];
    return [
      [
        `${label}Line`,
        use('Common/AttributeLine', { ...lineOf(attribute), at: [x, y], size: [room, HEIGHT] }),
      ],
      [label, growing ? { ...atEnd, when: { [controller]: { [page]: { at: atGain.at } } } } : atGain],
      ...(later
        ? [
            [
              `${later}Gain`,
              image('gain', { ...arrow, ...coming, at: [x + end + 8, y + 14], size: [24, 24] }),
            ],
            [later, { ...valueAt([x + end + BEHIND_ARROW, y], space - BEHIND_ARROW), ...coming }],
          ]
        : []),
    ];
  });
  return Object.fromEntries(parts);
}

const lineOf = (attribute: Attribute) => ({ title: TITLES[attribute], icon: `attribute-${attribute}` });

function valueAt(at: Pair, width = 160): Part<UIText> {
  return text({ ...look.section, at, size: [width, HEIGHT], align: 'right', verticalAlign: 'middle' });
}
