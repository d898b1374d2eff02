/*
 * Draws the map screen from the season held in ZongZuLinDiVo and decides what a click on a
 * territory leads to. The view keeps no copy of that data: the three drawing methods read it anew,
 * so an update event just has to run the right one. Clicks on a city go to enter, clicks on the
 * plus button to buyAttack, and both read the player's counts at that moment.
 */
import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { TableUtil } from '@/core/utils/TableUtil';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { showHead } from '@/player/Rank/showPlayer';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Constant } from '../ZongZuLieYao/constants';
import { LingdiType } from './LingdiType';
import type { TerritoryStruct } from './ZongZuLinDi.messages';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

const RULES = 1207;
const GUILDS = 4;
const NOBODY = 0;
const WITH_COST = 3;
/** From the upper edge of the map to the lower one. */
const ORDER = [LingdiType.zhongji, LingdiType.gaoji, LingdiType.zhuanshu];

/** The map of the territories, above it the standings. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_ChildMainView)
export class ZongZuLinDiMainView extends component<typeof ZongZuLinDi.ZongZuLinDiMainView>(
  'ZongZuLinDi',
  'ZongZuLinDiMainView',
) {
  override onConstruct(): void {
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_add.onClick(buyAttack);
  }

  open(): void {
    // Opening the map counts as having seen it today, which puts out the reminder for attacks
    // left.
    ZongZuLinDiVo.gInst().keepDay();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    // A full update redraws the whole screen, while the two narrower events redraw just the part
    // they concern.
    control.register(on, MsgType.ZongZuLinDiUpdate, this.#draw, this);
    control.register(on, MsgType.ZongZuLinDiChalCountUpdate, this.#showCounts, this);
    control.register(on, MsgType.ZongZuLinDiMVPUpdate, this.#showStandings, this);
  }

  #draw(): void {
    this.#showStandings();
    this.#showTerritories();
    this.#showCounts();
  }

  #showStandings(): void {
    const { coinList, mvp } = ZongZuLinDiVo.gInst().getZongZuLinDiInfo();
    // The list is copied first, so that sorting cannot disturb the order of the one the Vo holds.
    const guilds = TableUtil.sortByMap([...coinList], [{ key: 'rank' }]);
    this.rankList.renderer = (index, row) => {
      const guild = guilds[index];
      // A row without a guild goes to the page none, where the layout hides the bar, and its name
      // reads 轮空.
      row.c1.selectedPage = guild ? 'guild' : 'none';
      row.txt_ghName.text = guild?.name ?? '轮空';
      row.txt_ghjifen.text = guild ? `${guild.coin}分` : '';
      // The first guild sets the full length for every bar. If it has 400 points and the second
      // has 100, the second bar is a quarter full.
      row.bar.max = guilds[0]?.coin ?? 0;
      row.bar.value = guild?.coin ?? 0;
    };
    // Asks for four rows however many guilds there are, so the renderer has to cope with an index
    // past the end of the list.
    this.rankList.numItems = GUILDS;
    if (mvp) showHead(this.mvpHead, mvp);
    else this.mvpHead.setIcon(NOBODY);
    this.txt_mvpName.text = mvp ? `${zoneMark(mvp.zoneId)}${mvp.name}` : '虚位以待';
  }

  #showTerritories(): void {
    const { territoryList } = ZongZuLinDiVo.gInst().getZongZuLinDiInfo();
    // Groups the territories by kind in the sequence of ORDER and keeps the stored sequence within
    // a kind. A territory whose type is not in ORDER would not be shown.
    const shown = ORDER.flatMap((kind) => territoryList.filter(({ type }) => type === kind));
    const { com_city0, com_city1, com_city2, com_city3, com_city4, com_city5 } = this;
    const cities = [com_city0, com_city1, com_city2, com_city3, com_city4, com_city5];
    fillParts(cities, shown, (city, territory) => {
      city.setData(territory);
      // The click holds the territory just drawn, so enter judges by the same data that the city
      // shows.
      city.onClick(() => enter(territory));
    });
  }

  #showCounts(): void {
    const { coin, challengeNum } = ZongZuLinDiVo.gInst().getZongZuLinDiInfo();
    this.txt_jifen.title = `我的积分:${coin}分`;
    this.txt_tiaozhan.title = `挑战次数：${challengeNum}`;
  }
}

/**
 * The order of the checks matters. A zhuanshu territory opens its own view at any hour and without
 * an attack left, since nobody fights for it. For the others the hours come first, even for land
 * of the player's own guild. That land then opens with 0 attacks left, while a foreign one needs
 * at least 1.
 */
function enter(territory: TerritoryStruct): void {
  const vo = ZongZuLinDiVo.gInst();
  const [attacks] = vo.getMyTiaozhanNum();
  if (territory.type === LingdiType.zhuanshu) ViewMgr.open(UIConstEnum.ZongZuLinDi_ZhuShou, territory);
  else if (!vo.canTiaozhan()) ViewMgr.gInst().showTips('每天10点到22点为占领时间');
  else if (vo.isSameGang(territory.clanId) || attacks > 0)
    ViewMgr.open(UIConstEnum.ZongZuLinDi_Chal, territory);
  else ViewMgr.gInst().showTips('今日挑战次数已用完');
}

function buyAttack(): void {
  const [, forSale] = ZongZuLinDiVo.gInst().getMyTiaozhanNum();
  // Stops before the question is asked, so nobody confirms a purchase that the day's limit rules
  // out.
  if (forSale <= 0) {
    ViewMgr.gInst().showTips('今日购买次数已用完');
    return;
  }
  const costArr = CommonUtils.getConstItems(Constant.Price);
  const [cost] = costArr;
  // The question names just the first cost, while the check on confirming covers the whole list.
  CommonUtils.openComAlert({
    text: `是否花费${cost?.count}${cost?.cfg?.name}购买1次次数`,
    contentCtrlIndex: WITH_COST,
    costArr,
    onOK: Handler.create(null, () => {
      // Checked on confirming rather than on opening, as the player's goods may have changed while
      // the question stood open. The zone checks the limit and the price again.
      if (CommonUtils.checkCost(costArr)) ZongZuLinDiCtrl.gInst().CG21311();
      else ViewMgr.gInst().showTips('仙玉不足');
    }),
  });
}
