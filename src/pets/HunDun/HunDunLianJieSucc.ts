/*
 * Announces a link that was made or undone. open derives two sides, the chaos pet alone at level 1
 * with 5 stars and the partner as it stands, and shows them in the order of the change: a link
 * leads from the first to the second, an undoing back again.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as HunDun from './HunDun.pkg';
import { alone, asItIs, type Side, showChange } from './showChange';

/**
 * Looked up by type: 17 for a link, 16 for an undoing.
 */
const TITLES = [17, 16];
const LINKED = 0;
/** Of a chaos pet by itself. */
const STARS = 5;
/**
 * Used when the partner is gone, so that its side shows zeros.
 */
const NOTHING: Side = { level: 0, star: 0, attributes: [] };

interface Opening {
  readonly vo: YiShouVo;
  /** Its partner may be gone. */
  readonly vo1?: YiShouVo;
  /** 0 for a link, 1 when it was undone. */
  readonly type: number;
}

/** A chaos pet has found a partner, or left it. */
@OrvaneViewReg(UIConstEnum.hundun_lianjie_succ, LayerType.tipsLayer)
export class HunDunLianJieSucc extends component<typeof HunDun.HunDunLianJieSucc>(
  'HunDun',
  'HunDunLianJieSucc',
) {
  static readonly uiRes = ['Reward'];

  open({ vo, vo1, type }: Opening): void {
    this.tabCtrl.selectedIndex = type;
    this.bgComp.setData(TITLES[type] ?? 0);
    const names = [vo.cfg?.name, vo1?.cfg?.name ?? ''];
    const [own, other] = [alone(vo, STARS), vo1 ? asItIs(vo1) : NOTHING];
    if (type === LINKED) {
      this.nameLb.text = `${names[0]}已链接${names[1]}`;
      this.hero0.setData(vo, STARS);
      this.hero1.setData(vo1);
      showChange(this, own, other);
    } else {
      this.nameLb.text = `${names[0]}已解除与${names[1]}的链接`;
      // Both pictures are of the chaos pet, first with its partner's stars. From a partner at
      // level 80 with 12 stars the labels go to level 1 and 5 stars.
      this.hero0.setData(vo, other.star);
      this.hero1.setData(vo, STARS);
      showChange(this, other, own);
    }
  }
}
