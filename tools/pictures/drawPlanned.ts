import { existsSync } from 'node:fs';
import { readFile, rm } from 'node:fs/promises';
import { drawSheet, type SheetPlan } from './drawSheet.ts';

const drawing = new Map<string, Promise<void>>();

/** Where the plan of a sheet waits until somebody wants to see it. */
export const planFor = (file: string): string => `${file}.json`;

/** Draws a sheet that is planned and not there yet. */
export function drawPlanned(file: string): Promise<void> {
  const known = drawing.get(file);
  if (known) return known;
  const drawn = draw(file).finally(() => drawing.delete(file));
  drawing.set(file, drawn);
  return drawn;
}

async function draw(file: string): Promise<void> {
  if (existsSync(file) || !existsSync(planFor(file))) return;
  await drawSheet(JSON.parse(await readFile(planFor(file), 'utf8')) as SheetPlan, file);
  await rm(planFor(file), { force: true });
}
