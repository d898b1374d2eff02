/*
 * Checks the finished build as it lies on the disk, without a browser: the names of its files, the
 * syntax of its code, and its credits. The list of files is read once, as the module loads, so the
 * build has to be complete by then.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { parseSync, Visitor } from 'vite';
import { expect, test } from 'vitest';
import { BUILT } from './buildGame';

const files = readdirSync(BUILT, { recursive: true, withFileTypes: true })
  .filter((entry) => entry.isFile())
  .map(({ parentPath, name }) => `${parentPath}/${name}`.slice(BUILT.length + 1));

/** The bundler names code, and the plan of a sheet its pictures; all else has to match its name. */
function bearsItsContent(file: string): boolean {
  // Code is judged by the shape of its name alone: "code/main-Ab3_x9Qz.js" passes, for it ends in
  // a dash, eight characters and an extension.
  if (file.startsWith('code/')) return /-[\w-]{8}\.\w+$/.test(file);
  const [, stamp = ''] = /\.([0-9a-f]{12})\.\w+$/.exec(file) ?? [];
  if (file.endsWith('.webp')) return stamp !== '';
  const hash = createHash('sha256')
    .update(readFileSync(`${BUILT}/${file}`))
    .digest('hex');
  // The stamp has to be the first twelve hex digits of the file's SHA-256, so content that changes
  // under an old name fails.
  return stamp !== '' && hash.startsWith(stamp);
}

test('only the page has to be asked for anew: the names of all other files change with their content', () => {
  expect(files.filter((file) => !bearsItsContent(file)).sort()).toEqual(['credits.md', 'index.html']);
});

/** What browsers of 2020 can't read: an `await` outside of functions, and blocks that run with their class. */
function newSyntax(file: string): string[] {
  const found: string[] = [];
  // Counts the functions around the node that is being visited. An `await` at depth 0 stands
  // outside of them all and is reported; within an arrow function the depth is at least 1, and it
  // passes.
  let depth = 0;
  const enter = () => void depth++;
  const leave = () => void depth--;
  new Visitor({
    FunctionDeclaration: enter,
    'FunctionDeclaration:exit': leave,
    FunctionExpression: enter,
    'FunctionExpression:exit': leave,
    ArrowFunctionExpression: enter,
    'ArrowFunctionExpression:exit': leave,
    AwaitExpression: () => void (depth || found.push(`await in ${file}`)),
    StaticBlock: () => void found.push(`static block in ${file}`),
  }).visit(parseSync(file, readFileSync(`${BUILT}/${file}`, 'utf8')).program);
  return found;
}

test('browsers of 2020 can read the code', () => {
  const code = files.filter((file) => file.endsWith('.js'));
  // With no code found, the check below would pass without having read anything.
  expect(code).not.toEqual([]);
  expect(code.flatMap(newSyntax)).toEqual([]);
});

test('the credits name what the build holds', () => {
  const credits = readFileSync(`${BUILT}/credits.md`, 'utf8');
  for (const part of ['game-icons.net', 'Noto Sans SC', 'Ma Shan Zheng', '## pixi.js', '## protobufjs'])
    expect(credits).toContain(part);
});
