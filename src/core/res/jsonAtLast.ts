import { assetFiles } from '@/layer/assets/files';
import { persistently } from './persistently';

/** A file without which nothing goes on: on a lost line it is asked for again and again. */
export function jsonAtLast(file: string): Promise<unknown> {
  return new Promise((provided) => {
    persistently((retry) => {
      assetFiles().json(file).then(provided, retry);
    });
  });
}
