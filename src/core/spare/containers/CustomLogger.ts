/**
 * Prints styled console lines; the named levels differ only in their badge.
 */
const badge = (color: string, background: string) =>
  `color: ${color}; background: ${background}; padding: 2px 6px; border-radius: 3px`;

/** Coloured console lines. */
export class CustomLogger {
  static log(text: string, style = ''): void {
    // The text fills `%s`, so percent signs in it are not read as format.
    console.log('%c%s', style, text);
  }

  static success(text: string): void {
    CustomLogger.log(text, badge('white', 'green'));
  }

  static warning(text: string): void {
    CustomLogger.log(text, badge('black', 'orange'));
  }

  static error(text: string): void {
    CustomLogger.log(text, badge('white', 'red'));
  }
}
