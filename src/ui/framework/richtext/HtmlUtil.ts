/**
 * Writes the markup of texts. What players typed and servers sent is made safe with `escapeMarkup` before it
 * comes here.
 */
export class HtmlUtil {
  static underLine(text: string): string {
    return `[u]${text}[/u]`;
  }

  static color(text: string | number, color: string): string {
    return `[color=${color}]${text}[/color]`;
  }

  /** In a colour, or as it is without one. */
  static font(text: string | number, color?: string): string {
    return color ? HtmlUtil.color(text, color) : String(text);
  }

  static fontSize(text: string, size: number): string {
    return `[size=${size}]${text}[/size]`;
  }

  static createLink(text: string, underline = true, url = 'My'): string {
    const link = `[url=${url}]${text}[/url]`;
    return underline ? HtmlUtil.underLine(link) : link;
  }

  static link(text: string, href: string): string {
    return `<link href='${href}'>${text}</link>`;
  }
}
