/** Console lines that can be told from those of hosts and libraries. */
const TAG = '[game]';

type Write = (...items: unknown[]) => void;

const tagged =
  (level: 'log' | 'info' | 'warn' | 'error'): Write =>
  (...items) =>
    console[level](TAG, ...items);

export const debug = tagged('log');
export const error = tagged('error');
export const info = tagged('info');
export const log = tagged('log');
export const warn = tagged('warn');
