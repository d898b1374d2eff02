import { during } from '@/activities/container/during';
import { runningNow } from '@/activities/container/runningNow';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { getValByType } from '@/core/enums/attributes';
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as SkinZg from './SkinZg.pkg';
import { SkinZgCtrl } from './SkinZgCtrl';

const { skin_zhigou, yishou_skin } = UIConstEnum;
const BONUSES = 3;

/** Skins on sale for some days: the chosen one large, with what it brings and what it cost before. */
@OrvaneViewReg(skin_zhigou, LayerType.tipsLayer)
@during(skin_zhigou)
export class SkinZgView extends component<typeof SkinZg.SkinZgView>('SkinZg', 'SkinZgView') {
  #skins: readonly Row<'yshj_612'>[] = [];
  readonly #left = new Countdown((seconds) => {
    this.timeLb.title = `活动倒计时：${DateUtil.formatUsedTime2(seconds)}`;
  });

  override onConstruct(): void {
    this.list.on(UIEvent.CLICK_ITEM, this.#drawSkin, this);
    this.buyBt.onClick(() => RoleCtrl.gInst().CS_135(this.#skin.cz));
    this.xqBt.onClick(this.#showDetails, this);
    this.videoBt.onClick(() => GlobalCtrl.gInst().CS_707(shi_wan, this.#skin.lx));
  }

  open(): void {
    this.#draw();
    const { cfgId = 0, endTime = 0 } = runningNow(skin_zhigou) ?? {};
    CustomActCtrl.gInst().CS_6603(cfgId);
    this.#left.startUntil(endTime);
  }

  close(): void {
    this.#left.stop();
    this.spineComp.clearData();
    this.spineComp1.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.skin_zhigou_update, this.#draw, this);
  }

  get #skin(): Row<'yshj_612'> {
    return this.#skins[this.list.selectedIndex] as Row<'yshj_612'>;
  }

  #draw(): void {
    const { qishu = 0 } = runningNow(skin_zhigou) ?? {};
    if (SkinZgCtrl.gInst().isSoldOut(qishu)) {
      ViewMgr.close(skin_zhigou);
      return;
    }
    const place = Math.max(0, this.list.selectedIndex);
    const chosen = this.#skin;
    this.#skins = SkinZgCtrl.gInst().leftIn(qishu);
    this.list.show(this.#skins, (head, { lh }) => head.setData(rowIn(Config.yspf_209, lh)));
    const kept = this.#skins.indexOf(chosen);
    this.list.selectedIndex = kept < 0 ? Math.min(place, this.#skins.length - 1) : kept;
    if (this.#skins.length) this.#drawSkin();
  }

  #drawSkin(): void {
    const { id, xg, pic, pic2, reward2, yj, cz, lh } = this.#skin;
    CommonManager.setActivityBgUrl(this.titleImg, pic);
    CommonManager.setActivityBgUrl(this.bg, pic2);
    this.#showFigures();
    const goods = CommonUtils.makeItemListArr(reward2);
    const cells = [this.grid0, this.grid1, this.grid2, this.grid3, this.grid4];
    for (const [index, cell] of cells.entries()) cell.setData(goods[index] ?? null);
    this.#drawBonuses(rowIn(Config.yspf_209, lh));
    this.buyLb.text = `限购${xg - (SkinZgCtrl.gInst().actData[id] ?? 0)}/${xg}`;
    this.oldLb.text = `${yj}元`;
    this.curLb.text = `${CommonUtils.getPrice(cz)}元`;
  }

  #showFigures(): void {
    const { lh, zb, sf } = this.#skin;
    const { dyys, model1 } = rowIn(Config.yspf_209, lh);
    const [posX = 0, posY = 0] = zb;
    const scale = sf / 100;
    this.spineComp.setData({ id: dyys, skinId: lh, posX, posY, scaleX: scale, scaleY: scale });
    this.spineComp1.setModel({ id: model1 });
  }

  #drawBonuses({ qtysjc, yszsjc }: Row<'yspf_209'>): void {
    const labels = [this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3, this.attrLb4, this.attrLb5];
    const bonuses = [...qtysjc.slice(0, BONUSES), ...yszsjc.slice(0, BONUSES)];
    for (const [index, [attribute, value]] of bonuses.entries()) {
      const label = labels[index];
      if (label) label.text = `+${getValByType(attribute, value)}`;
    }
  }

  #showDetails(): void {
    const { lh } = this.#skin;
    const pet = Object.assign(YiShouVo.create(rowIn(Config.yspf_209, lh).dyys), { skin_jump: lh });
    ViewMgr.close(skin_zhigou);
    ViewMgr.open(yishou_skin, pet);
  }
}
