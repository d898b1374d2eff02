import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import { starName } from './stars/starName';
import type * as YiShou from './YiShou.pkg';

const TRAIT = '#c56600';
const ACTIVE = '#0B6000';
const TO_COME = '#384F45';
const MARGIN = 10;

/** What a star gives; grey until the pet has it. */
export class SkillTalenItem extends component<typeof YiShou.SkillTalenItem>('YiShou', 'SkillTalenItem') {
  override onConstruct(): void {
    explainTerms(this.desLb);
  }

  setData(talent: Row<'ystf_209'>, index: number, isActive: boolean): void {
    this.bg.visible = index % 2 === 0;
    const text = textOf(talent, isActive ? ACTIVE : TO_COME);
    this.desLb.text = isActive ? text : greyed(text);
    this.height = this.desLb.height + 2 * MARGIN;
  }
}

function textOf({ star, texing, dec }: Row<'ystf_209'>, color: string): string {
  const trait = texing ? HtmlUtil.color('【特性】', TRAIT) : '';
  return trait + HtmlUtil.color(`【${starName(star)}激活】：${dec}`, color);
}

/** Phrases in brackets don't break. */
function greyed(text: string): string {
  const unbroken = text.replace(/【[^】]*】/g, (phrase) => `<nobr>${phrase}</nobr>`);
  return CommonUtils.replace6HexTo6Hex(unbroken);
}
