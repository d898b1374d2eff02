import type { ChatVo } from './ChatVo';

/**
 * What was heard and what the server has told, each line once. Lines bear no number, and people repeat themselves: so
 * as many as can be are taken for the same. The server tells all that was said since its first line: what was heard
 * later and isn't told speaks against it.
 */
export function joinLines(heard: readonly ChatVo[], told: readonly ChatVo[]): ChatVo[] {
  const shared: number[][] = [];
  const sharedUpTo = (i: number, j: number) => shared[i]?.[j] ?? 0;
  heard.forEach((line, i) => {
    const counts: number[] = [];
    shared.push(counts);
    const untold = line.playerData ? 1 : 0;
    told.forEach((other, j) => {
      const apart = Math.max(sharedUpTo(i - 1, j) - untold, sharedUpTo(i, j - 1));
      counts.push(isSame(line, other) ? sharedUpTo(i - 1, j - 1) + 1 : apart);
    });
  });

  const [lines, others, joined] = [[...heard], [...told], [] as ChatVo[]];
  while (sharedUpTo(lines.length - 1, others.length - 1)) {
    const [i, j] = [lines.length - 1, others.length - 1];
    const isShared = isSame(lines[i], others[j]);
    const isMissed = !isShared && sharedUpTo(i, j - 1) === sharedUpTo(i, j);
    if (isShared) others.pop();
    joined.unshift(...(isMissed ? others : lines).splice(-1));
  }
  return [...lines, ...others, ...joined];
}

function isSame(one: ChatVo | undefined, other: ChatVo | undefined): boolean {
  const [writer, otherWriter] = [one?.playerData?.rid, other?.playerData?.rid];
  return writer === otherWriter && one?.gid === other?.gid && one?.content === other?.content;
}
