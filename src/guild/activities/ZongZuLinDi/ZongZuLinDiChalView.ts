/*
 * Shows one territory with its holder, his defence and the places of his helpers, and lets the
 * player attack, help or leave. The territory is handed over at opening and looked up again by its
 * id whenever the season changes, so the buttons decide by the latest state the client knows.
 * Helping and leaving are sent through the controller, while an attack goes on to the formation
 * screen.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { leavePostFirst } from './leavePostFirst';
import type { TerritoryStruct } from './ZongZuLinDi.messages';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

const vo = () => ZongZuLinDiVo.gInst();
const tell = (text: string) => ViewMgr.gInst().showTips(text);

/** Who holds a territory: the player attacks him, or helps. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_Chal, LayerType.tipsLayer)
export class ZongZuLinDiChalView extends component<typeof ZongZuLinDi.ZongZuLinDiChalView>(
  'ZongZuLinDi',
  'ZongZuLinDiChalView',
) {
  /**
   * Set by open, and needed by everything else here; refresh keeps its id and exchanges the rest.
   */
  #territory!: TerritoryStruct;

  override onConstruct(): void {
    this.btn_tiaozhan.onClick(this.#attack, this);
    this.btn_fqzs.onClick(() => {
      ZongZuLinDiCtrl.gInst().CG21319();
      ViewMgr.close(UIConstEnum.ZongZuLinDi_Chal);
    });
  }

  /**
   * Title and points depend on the kind alone, so they are written once here; holder and helpers
   * are drawn again by refresh.
   */
  open(territory: TerritoryStruct): void {
    this.#territory = territory;
    const { zsjf, xzjf } = Config.zzld_217[territory.type] ?? {};
    this.baseBg.title = vo().getTextByType(territory.type) ?? '';
    this.txt_zsjifen.text = `${zsjf}积分/10分钟`;
    this.txt_xzjifen.text = `驻守积分:${xzjf}积分/10分钟`;
    this.#showHolder();
    this.#showHelpers();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.ZongZuLinDiUpdate, this.refresh, this);
  }

  /**
   * An update can put new objects into the list, so the territory is found again by id. If it is
   * not in the list, the one already shown stays.
   */
  refresh(): void {
    const { territoryList } = vo().getZongZuLinDiInfo();
    this.#territory = territoryList.find(({ id }) => id === this.#territory.id) ?? this.#territory;
    this.#showHolder();
    this.#showHelpers();
  }

  /**
   * Without a player, the guard from the table stands in: his head, name and power. The guild then
   * reads as none.
   */
  #showHolder(): void {
    const { type, player: holder, maxHp, curHp } = this.#territory;
    const player = holder?.player;
    const guard = Config.zzld_217[type];
    if (player) this.head.setData(player.head, player.headIcon, player.level);
    else this.head.setIcon(guard?.head ?? '');
    this.txt_gh.text = player?.gang ?? '暂无';
    this.txt_name.text = player?.name ?? guard?.name;
    this.powerLb.text = StringUtil.convertNumber(player?.fight ?? guard?.zhanli ?? 0);
    this.bar_jindu.max = maxHp;
    this.bar_jindu.value = curHp;
    // The own page is for the player's own post; a territory held by somebody else of his guild
    // counts as others.
    this.c1.selectedPage = player && vo().isMyCity(player.rid) ? 'own' : 'others';
  }

  #showHelpers(): void {
    const { type, helpList } = this.#territory;
    // The table says how many can help: 4 at a high territory, 2 at a middle one. A kind without a
    // number gets no places.
    const places = Array.from({ length: Config.zzld_217[type]?.xz ?? 0 }, (_, index) => index);
    this.helperList.show(places, (place, index) => {
      // Helpers are matched by the place they carry, not by their order in helpList: a single
      // helper with index 1 fills the second place and leaves the first empty.
      const helper = helpList.find((one) => one.index === index)?.player;
      place.c1.selectedPage = helper ? 'taken' : 'empty';
      place.txt_name.text = helper?.name ?? '协助';
      if (helper) place.head.setData(helper.head, helper.headIcon, helper.level);
      else place.head.setIcon('');
      place.onClick(() => this.#help(index));
    });
  }

  /**
   * A territory that only a guard holds is never allied, whatever its clanId, so it can be
   * attacked but not helped.
   */
  get #isAllied(): boolean {
    const { player, clanId } = this.#territory;
    return player !== null && vo().isSameGang(clanId);
  }

  /**
   * The checks go from the territory to the place: first the guild, then whether somebody already
   * sits there. Only then is the player asked about leaving his present post, and the request is
   * sent from the callback.
   */
  #help(index: number): void {
    const { id, helpList } = this.#territory;
    if (!this.#isAllied) tell('该领地不归属于您的宗族，不可协助');
    else if (helpList.some((one) => one.index === index)) tell('该位置已有玩家驻守');
    else
      leavePostFirst('协助驻守将放弃当前的驻守或协助状态，确认协助？', () =>
        ZongZuLinDiCtrl.gInst().CG21305(id, index),
      );
  }

  /**
   * Nothing is sent from here. After the question about the present post, this view closes and the
   * formation screen opens with the territory's id as its key.
   */
  #attack(): void {
    const { id: key } = this.#territory;
    if (this.#isAllied) {
      tell('不可挑战同宗族玩家驻守的领地');
      return;
    }
    leavePostFirst('发起挑战将放弃当前的驻守或协助状态,确认挑战？', () => {
      ViewMgr.close(UIConstEnum.ZongZuLinDi_Chal);
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.zzLingDi,
        key,
        deploymentStatus: BuzhenViewState.attack,
        skipArray: false,
      });
    });
  }
}
