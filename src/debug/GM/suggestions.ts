import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';
import { CommandStyle } from './Command';

export interface Suggestion {
  readonly text: string;
  readonly id: number;
  /** What goes before the count in the command. */
  readonly code: string;
}

interface Named {
  readonly id: number;
  readonly name: string;
}

const ENOUGH = 5;
const { item, equip } = AttrNameConst;

/** What the typed text may mean: five things at most, and one more piece of equipment, or any number of currencies. */
export function suggest(style: CommandStyle, typed: string): Suggestion[] {
  const fits = ({ text, id }: Suggestion) => text.includes(typed) || String(id).includes(typed);
  if (style === CommandStyle.TYPE5_HUO_BI) return currencies().filter(fits);
  const items = goods(item).filter(fits).slice(0, ENOUGH);
  const room = Math.max(1, ENOUGH - items.length);
  return [...items, ...goods(equip).filter(fits).slice(0, room)];
}

/** The first thing of that name or id. */
export function findNamed(style: CommandStyle, text: string): Suggestion | undefined {
  const known = style === CommandStyle.TYPE5_HUO_BI ? currencies() : [...goods(item), ...goods(equip)];
  return known.find((one) => one.text === text || String(one.id) === text);
}

function goods(type: number): Suggestion[] {
  const table: Readonly<Record<string, Named>> = type === item ? Config.daoju_201 : Config.equip_208;
  return Object.values(table).map(({ id, name }) => ({ text: name, id, code: `${type}_${id}` }));
}

/** Those that the player's purse knows. */
function currencies(): Suggestion[] {
  const ids = Object.keys(RoleCtrl.gInst().getRoleInfo()?.moneyData ?? {});
  return ids.flatMap((id) => {
    const row = Config.sx_005[id];
    return row ? [{ text: row.name, id: row.id, code: String(row.id) }] : [];
  });
}
