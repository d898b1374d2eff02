import { Config } from '@/tables/Config';

/** The pet that a grand prize makes. */
export function petOf(prize: number): number {
  const [[, item = 0] = []] = Config.hdjc_258[prize]?.item ?? [];
  return Config.hecheng_212[item]?.hero ?? 0;
}
