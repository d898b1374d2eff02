import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

const TRAIT = '#c56600';
const ACTIVE = ColorUtil.GREEN;
const TO_COME = ColorUtil.TEXT;

/** The words of a talent, marked if it is a trait; grey until the pet has it. Phrases in brackets don't break. */
export function talentText({ texing }: Row<'ystf_209'>, words: string, isActive: boolean): string {
  const trait = texing.length ? HtmlUtil.color('【特性】', TRAIT) : '';
  const text = trait + HtmlUtil.color(words, isActive ? ACTIVE : TO_COME);
  const unbroken = text.replace(/【[^】]*】/g, (phrase) => `<nobr>${phrase}</nobr>`);
  return isActive ? unbroken : CommonUtils.replace6HexTo6Hex(unbroken);
}
