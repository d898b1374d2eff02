/*
 * Writes messages to the console, plainly or styled, depending on the debug flag. The functions in
 * `log` fix the kind of message, arrange title and content, and pass both on to `print`.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { Clock } from '@/layer/time/Clock';

export enum PrintType {
  info,
  error,
  warning,
  success,
}

/**
 * Indexed by `PrintType`, so the order must follow the enum.
 */
const COLORS = ['#909399', '#F56C6C', '#E6A23C', '#67C23A'];

export interface PrintEntry {
  readonly title: string;
  readonly stringFormat?: string;
  readonly arg?: unknown;
  readonly type?: PrintType;
}

/** Writes one line to the console; in debug mode with a coloured title and the time. */
export function print({ title, stringFormat = '', arg = '', type = PrintType.success }: PrintEntry): void {
  if (!LoginParams.gInst().isDebugModel) {
    console.log(title + stringFormat, arg);
    return;
  }
  const now = new Date(Clock.gInst().now);
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].join(':');
  const badge = `background:${COLORS[type]};color:#fff;padding:1px 4px;border-radius:3px`;
  // `%c` takes the next argument as its style, so the badge must directly follow the title.
  console.log(`%c${title}`, badge, `${time}====:${stringFormat}`, arg);
}

/**
 * A single text becomes the content under the default word: `log.info('x')` has the title Info and
 * the text x.
 */
const printer =
  (type: PrintType, word: string) =>
  (title: string, content = '', arg?: unknown): void =>
    print({ title: content ? title : word, stringFormat: content || title, arg, type });

export const log = {
  info: printer(PrintType.info, 'Info'),
  error: printer(PrintType.error, 'Error'),
  warning: printer(PrintType.warning, 'Warning'),
  success: printer(PrintType.success, 'Success '),
};
