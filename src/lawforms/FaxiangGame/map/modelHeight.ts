import { Config } from '@/tables/Config';

/** The table of models has their heights as battles draw them. */
const SIZE_IN_BATTLES = 0.6;

export function modelHeight(model: number): number {
  return (Config.model_006[model]?.mxgd ?? 0) / SIZE_IN_BATTLES;
}
