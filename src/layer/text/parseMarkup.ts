import type { Marks, Run } from './Run';
import { inlinePicture, OPENINGS } from './tags';

const TAG = /\\\[|\[(\/?)(color|size|url|b|u)(?:=([^\]]*))?\]|<(\/?)(u|br|nobr|img|link)\b([^>]*)>/gi;

interface OpenTag {
  readonly name: string;
  readonly marks: Marks;
}

/** Splits a text at its markup. Tags may overlap; what is no tag, or a senseless one, stays as it is. */
export function parseMarkup(text: string): Run[] {
  const runs: Run[] = [];
  const open: OpenTag[] = [];
  let marks: Marks = {};
  let end = 0;
  for (const match of text.matchAll(TAG)) {
    const single = singleRun(match, marks);
    if (!single && !turn(open, match)) continue;
    runs.push({ text: text.slice(end, match.index), marks });
    if (single) runs.push(single);
    marks = Object.assign({}, ...open.map((tag) => tag.marks));
    end = match.index + match[0].length;
  }
  runs.push({ text: text.slice(end), marks });
  return runs.filter((run) => run.text);
}

/** What stands for itself: an escaped bracket, a line break, a picture. */
function singleRun(match: RegExpExecArray, marks: Marks): Run | null {
  if (match[0] === '\\[') return { text: '[', marks };
  const element = match[5]?.toLowerCase();
  if (element === 'br') return { text: '\n', marks };
  return element === 'img' ? { text: '\ufffc', marks, picture: inlinePicture(match[6] ?? '') } : null;
}

/** Opens a tag, or closes the last one of its name; false when it is senseless. */
function turn(open: OpenTag[], match: RegExpExecArray): boolean {
  const name = (match[2] ?? match[5] ?? '').toLowerCase();
  if (match[1] || match[4]) {
    const last = open.findLastIndex((tag) => tag.name === name);
    if (last >= 0) open.splice(last, 1);
    return true;
  }
  const marks = OPENINGS[name]?.(match[3] ?? match[6] ?? '', match.index);
  if (marks) open.push({ name, marks });
  return Boolean(marks);
}
