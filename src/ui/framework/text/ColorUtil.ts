/** The colours of texts and of qualities. */
export class ColorUtil {
  static readonly WHITE = '#ffffff';
  /** On light ground. */
  static readonly TEXT = '#384f45';
  /** On dark ground. */
  static readonly TEXT1 = '#f4eac3';

  /** Enough, reached. */
  static readonly GREEN = '#0b6000';
  static readonly GREEN1 = '#b8d970';
  /** Not enough; the red of qualities is another. */
  static readonly RED = '#E67E0E';
  /** That of qualities; also: not enough, lost. */
  static readonly CRIMSON = '#D02C00';

  static readonly BLUE = '#0C59B8';
  static readonly PURPLE = '#BB2DC4';
  static readonly ORANGE = '#E67E0E';
  static readonly WHITE_GOLD = '#7383FF';
  /** Also: enough. */
  static readonly GREED = '#00b143';
  static readonly COLOR = '#00bd8e';

  static readonly BLUE1 = '#5aa1f8';
  static readonly PURPLE1 = '#e466ec';
  static readonly ORANGE1 = '#fea03b';
  /** Also: not enough, on dark ground. */
  static readonly RED1 = '#d86362';
  static readonly WHITE_GOLD1 = '#909dff';
  /** Also: enough, on dark ground. */
  static readonly GREED1 = '#abff86';
  static readonly COLOR1 = '#2cf6c4';

  /** By quality, from 0. */
  static readonly color1: readonly string[] = [
    '#FFFFFF',
    ColorUtil.BLUE,
    ColorUtil.PURPLE,
    ColorUtil.ORANGE,
    ColorUtil.CRIMSON,
    ColorUtil.WHITE_GOLD,
    ColorUtil.GREED,
    ColorUtil.COLOR,
  ];
  static readonly color2: readonly string[] = [
    '#FFFFFF',
    ColorUtil.BLUE1,
    ColorUtil.PURPLE1,
    ColorUtil.ORANGE1,
    ColorUtil.RED1,
    ColorUtil.WHITE_GOLD1,
    ColorUtil.GREED1,
    ColorUtil.COLOR1,
  ];
  static readonly colorNameArr = ['白色', '蓝色', '紫色', '橙色', '红色', '白金', '绿色', '彩色'];

  static ofQuality(quality = 0): string {
    return ColorUtil.color1[quality] ?? ColorUtil.TEXT;
  }

  static getColorName(quality: number): string {
    return ColorUtil.colorNameArr[quality] ?? '';
  }
}
