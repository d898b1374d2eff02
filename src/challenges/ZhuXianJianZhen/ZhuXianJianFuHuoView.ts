/*
 * Presents a helping cell in one of two forms, revival or healing, chosen by the type it is opened
 * with. Both fill the same list of pets: revival shows the dead ones of the run, healing the
 * seated team. Confirming sends the cell to the server, and nothing is healed or revived here.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { askForSeats, seatedPets } from './seatedPets';
import type { GeneralTempData } from './ZhuXianJianZhen.messages';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { percentOf, ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

/**
 * The type that selects healing; any other value leads to the revival form.
 */
const HEALING = 1;

interface Help {
  /** 0 revives, 1 heals. */
  readonly type: number;
  /** The cell. */
  readonly index: number;
}

const green = (words: string) => StringUtil.formatColorString(words, ColorUtil.GREEN);

/** Somebody helps the wounded or the dead. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_fuhuo, LayerType.tipsLayer)
export class ZhuXianJianFuHuoView extends component<typeof ZhuXianJianZhen.ZhuXianJianFuHuoView>(
  'ZhuXianJianZhen',
  'ZhuXianJianFuHuoView',
) {
  static checkOpen({ index }: Help): boolean {
    return ZhuXianJianZhenCtrl.gInst().awaits(index);
  }

  declare base: ViewFguiBase;
  #cell = 0;

  override onConstruct(): void {
    this.comfrimBtn.onClick(() => {
      // One request serves both forms. It carries the cell and not the type, and the view closes
      // without waiting for an answer.
      ZhuXianJianZhenCtrl.gInst().CS_31021(this.#cell);
      this.base.closeView();
    });
  }

  open({ type, index }: Help): void {
    this.#cell = index;
    // The type is the page number of c1 too, so page 0 has to be revival and page 1 healing.
    this.c1.selectedIndex = type;
    if (type === HEALING) this.#showHealing();
    else this.#showRevival();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.BuzhenInfo_update, this.#drawTeam, this);
  }

  #showRevival(): void {
    const [count, life] = [CommonUtils.getConstNum(Constant.Risen), percentOf(Constant.LifeOfRisen)];
    // A pet counts as dead when its life is 0 or not given.
    const dead = ZhuXianJianZhenCtrl.gInst().generals.filter(({ generalHp }) => !generalHp);
    this.baseBg.title = '复活';
    CommonManager.setBg(this.bg, 'zhuxian_fuhuo');
    this.comfrimBtn.title = '确 定';
    this.titlelb.text = '异兽复活';
    this.contentLb.text = `受到异兽的援助,随机${green('复活')}${count}名已阵亡的异兽,若没有阵亡的异兽,则生命值最低的异兽回复${green(`${life}%`)}生命生命`;
    // Whether anybody is dead decides the sentence as well; with nobody dead the list below it is
    // empty.
    this.content1Lb.text = dead.length ? '随机复活1名阵亡异兽' : '当前无阵亡异兽，生命最低的武将回复至100%';
    this.#draw(dead);
  }

  #showHealing(): void {
    this.baseBg.title = '生命恢复';
    CommonManager.setBg(this.bg, 'ZhuxianLive');
    this.comfrimBtn.title = '恢 复';
    this.titlelb.text = '阵容信息';
    this.content2Lb.text = `土地公为所有存活异兽回复${green(`${percentOf(Constant.Healed)}%`)}生命`;
    this.#drawTeam();
    // The team is drawn first from the seats already known; a BuzhenInfo_update draws it again.
    askForSeats();
  }

  #drawTeam(): void {
    const { generals } = ZhuXianJianZhenCtrl.gInst();
    // Follows the order of the seats, not that of the run, and drops seats whose pet is not in the
    // run. Seats 7, 3, 9 with run pets 9 and 7 give 7, then 9.
    this.#draw(seatedPets().flatMap((id) => generals.find((pet) => pet.generals === id) ?? []));
  }

  #draw(pets: readonly GeneralTempData[]): void {
    this.list.show(pets, (row, { generals, star, generalHp: hp }) => {
      const vo = YiShouCtrl.gInst().getVo(generals);
      if (vo) row.setData({ vo, star, hp });
    });
  }
}
