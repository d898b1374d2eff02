import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as HunDun from './HunDun.pkg';
import { alone, asItIs, showChange } from './showChange';

/** A chaos pet and another. */
export interface Pair {
  readonly vo: YiShouVo;
  readonly vo1: YiShouVo;
}

/** Shows what a chaos pet gains by a link. */
@OrvaneViewReg(UIConstEnum.hundun_lianjie, LayerType.tipsLayer)
export class HunDunLianJieYL extends component<typeof HunDun.HunDunLianJieYL>('HunDun', 'HunDunLianJieYL') {
  #pair!: Pair;

  /** On a slow line it can be asked for again before the link is there. */
  static checkOpen({ vo }: Pair): boolean {
    return !vo.lianjieId;
  }

  override onConstruct(): void {
    this.lianjieBt.onClick(() => {
      YiShouCtrl.gInst().CS_10001(this.#pair.vo.id, this.#pair.vo1.id);
      ViewMgr.close(UIConstEnum.hundun_lianjie);
    });
  }

  open(pair: Pair): void {
    this.#pair = pair;
    const { vo, vo1 } = pair;
    this.nameLb.text = `${vo.cfg?.name}链接${vo1.cfg?.name}后`;
    this.hero0.setData(vo);
    this.hero1.setData(vo1);
    showChange(this, alone(vo, vo.star), asItIs(vo1));
  }
}
