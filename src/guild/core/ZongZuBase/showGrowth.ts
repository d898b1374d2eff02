import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import { Config } from '@/tables/Config';
import type { GuildData } from './ZongZuBaseCtrl';

interface Growth {
  readonly levelLb: UIText;
  readonly expBar: UIBar & { readonly title: UIText };
}

/** The guild's level, and how far it has come to the next one. */
export function showGrowth({ levelLb, expBar }: Growth, { level, allExp }: GuildData['union']): void {
  const { exp = 0 } = Config.zzlv_217[level] ?? {};
  levelLb.text = `Lv.${level}`;
  expBar.max = exp || 1;
  expBar.value = exp ? allExp : 1;
  if (!exp) expBar.title.text = '已满级';
}

/** "28/40"; a level that the tables lack has room for its members. */
export function roomOf(count: number, level: number): string {
  return `${count}/${Config.zzlv_217[level]?.num ?? count}`;
}
