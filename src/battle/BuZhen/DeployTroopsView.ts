/*
 * Runs the formation screen of one mode from opening to closing. The opening config decides the
 * mode and whether the enemy's side is asked for, while the seats and the current team live in the
 * shared BuzhenVo, from which this class redraws. Messages and taps come back through the handlers
 * of registerEvent, which redraw as much as they touch. Leaving a mode, by another tab or by
 * closing, first drops unsaved changes, so the config must still name the old mode then.
 * Subclasses can hook in through specialFun, itemTouch and the protected drawing methods.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EventUtil } from '@/core/utils/EventUtil';
import { TableUtil } from '@/core/utils/TableUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIButton } from '@/layer/widgets/UIButton';
import { hasChaosPets } from '@/pets/YiShou/hasChaosPets';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as BuZhen from './BuZhen.pkg';
import type { BuZhenGridCom } from './BuZhenGridCom';
import { BuzhenCtrl } from './BuzhenCtrl';
import type { BuzhenMapConfig } from './BuzhenMapConfig';
import { BuzhenType } from './BuzhenType';
import { BuzhenViewState } from './BuzhenViewState';
import { BuzhenVo } from './BuzhenVo';
import { chooseType } from './chooseType';
import { HostedPage } from './HostedPage';
import { offeredTypes, sceneOf } from './modes';
import { rulesOf } from './rules/rulesOf';
import type { SeatRules } from './rules/SeatRules';
import { showAuras, showCompanions, showNamesAndPower, takeArtefacts } from './sides';
import { strongestFirst } from './strongestFirst';

/**
 * Entries of the camp list: index 0 for all camps, then 1 to 5 for the realms.
 */
const CAMPS = 6;

/** Shows a formation: the seats of both sides, who stands with them, and the pets to choose from. */
export class DeployTroopsView extends component<typeof BuZhen.DeployTroopsView>(
  'BuZhen',
  'DeployTroopsView',
) {
  /**
   * open puts the caller's own object here, not a copy, so the type that #chooseType writes into
   * it changes there too.
   */
  buzhenMapInfo: BuzhenMapConfig = {
    buzhenType: BuzhenType.MainStory,
    deploymentStatus: BuzhenViewState.default,
  };
  /** The player has seated or saved this team himself. */
  protected isChosen = false;
  protected readonly vo = BuzhenVo.gInst();
  readonly page = new HostedPage();

  get isFight(): boolean {
    return this.buzhenMapInfo.deploymentStatus !== BuzhenViewState.default;
  }

  /**
   * Looked up anew at each use, because #chooseType can change the type.
   */
  protected get rules(): SeatRules {
    return rulesOf(this.buzhenMapInfo.buzhenType);
  }

  /**
   * The config is stored first, since isFight and the drawing steps read it; the camp list is
   * filled before the pets, which are filtered by its selected index.
   */
  open(opening: BuzhenMapConfig): void {
    this.buzhenMapInfo = opening;
    this.c1.selectedIndex = this.isFight ? 1 : 0;
    CommonManager.setBattleBg(this.bg, sceneOf(opening.buzhenType));
    this.#showTypes();
    this.#showCamps();
    this.page.show(this, opening);
    this.#showAll();
  }

  /** What the player has changed stays. As long as no figure stands beside the pets, the formation hasn't come. */
  refresh(): void {
    const { buzhenType, key } = this.buzhenMapInfo;
    // A type without an entry yet gives undefined here, so its formation is asked for.
    const { zhujueModel } = this.vo.selfFabao[buzhenType] ?? {};
    if (!zhujueModel) BuzhenCtrl.gInst().getBuzhenPlayerData(buzhenType);
    if (this.isFight) BuzhenCtrl.gInst().getBuzhenEnemyData(buzhenType, key);
    this.#showAll();
  }

  close(): void {
    this.#forgetChanges();
    this.list_sele.numItems = 0;
    this.page.close();
    const { poplayer } = this.buzhenMapInfo;
    if (poplayer === UIConstEnum.SixiangTa_ZhuQuan) ViewMgr.open(poplayer, 1);
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.BuzhenInfo_update, this.#showAll, this);
    control.register(on, MsgType.BuzhenseleList_update, this.#hearSeats, this);
    control.register(on, MsgType.BuzhenforOtherView_DuiWuIndex_Up, this.#showTeam, this);
    control.register(on, MsgType.fabao_update_post, this.#takeArtefacts, this);
    EventUtil.register(on, this.tabList, UIEvent.CLICK_ITEM, this.#chooseType, this);
    EventUtil.register(on, this.categoryList, UIEvent.CLICK_ITEM, this.#showChange, this);
    EventUtil.register(on, this.leftFabaoList, UIEvent.CLICK_ITEM, this.#chooseArtefacts, this);
    EventUtil.register(on, this.btn_xuanyuan, EventUtil.TOUCH, this.#explainAura, this);
    EventUtil.register(on, this.btn_xuanyuan1, EventUtil.TOUCH, this.#explainAura, this);
  }

  /** After the team was filled, saved or loaded. */
  protected specialFun(): void {}

  /**
   * Runs before the power, the auras and the list are drawn again, so what an override changes in
   * the vo shows with the same tap.
   */
  protected itemTouch(_pet: YiShouVo): void {}

  /**
   * The player's seats look up their rules by the current type in the vo, not by buzhenMapInfo, so
   * it is set before they are drawn.
   */
  #showAll(): void {
    // The formation of another mode may have been saved while this screen was on its way.
    this.vo.setCurgamePlayType(this.buzhenMapInfo.buzhenType);
    this.showPets();
    this.#showSides();
  }

  #showSides(): void {
    this.playerSeatLatout.drawAll();
    showNamesAndPower(this);
    showAuras(this);
    showCompanions(this);
    this.specialFun();
  }

  #showTeam(team = 0): void {
    this.vo.setCurgamePlayType(this.buzhenMapInfo.buzhenType);
    this.vo.setCurTeamID(team);
    this.isChosen = false;
    this.#showSides();
  }

  /** The player has taken a pet off its seat, or moved it. */
  #hearSeats(): void {
    this.isChosen = true;
    this.#showChange();
  }

  /**
   * Leaves the seats alone: one whose pet is tapped off draws itself again before it sends the
   * message.
   */
  #showChange(): void {
    this.showPets();
    this.showStrength();
  }

  protected showStrength(): void {
    showNamesAndPower(this);
    showAuras(this);
  }

  #takeArtefacts(): void {
    takeArtefacts();
    showCompanions(this);
  }

  #showTypes(): void {
    const types = this.isFight ? [] : offeredTypes();
    // In a fight, or when the mode is not among the offered types, this is -1: the list gets no
    // tabs and the whole bar is hidden.
    const selected = types.indexOf(this.buzhenMapInfo.buzhenType);
    this.tabList.show(selected < 0 ? [] : types, (tab, type) => {
      tab.title = Config.xbq_117[type]?.name ?? '';
      tab.data = type;
    });
    this.tabList.selectedIndex = selected;
    this.tabList.scrollTo(Math.max(0, selected));
    this.types.visible = this.tabList.numItems > 0;
  }

  /** Goes on with the formation of another mode. */
  #chooseType(tab: UIButton): void {
    // Must come before the new type is written: it forgets the changes of the type that
    // buzhenMapInfo still names.
    this.#forgetChanges();
    const buzhenType = tab.data as BuzhenType;
    const { teamIndex, deploymentStatus } = this.buzhenMapInfo;
    this.buzhenMapInfo.buzhenType = buzhenType;
    BuzhenCtrl.gInst().openBuzhenViewByType({ buzhenType, teamIndex, deploymentStatus, skipArray: true });
  }

  /** What was not saved must not be saved by others, who take single pets off the formation. */
  #forgetChanges(): void {
    this.isChosen = false;
    this.vo.forgetChanges(this.buzhenMapInfo.buzhenType);
    BuzhenCtrl.gInst().getBuzhenPlayerData(this.buzhenMapInfo.buzhenType);
  }

  #showCamps(): void {
    this.categoryList.renderer = (camp, tab) => tab.setData(camp);
    this.categoryList.numItems = hasChaosPets() ? CAMPS : CAMPS - 1;
    // Without a selection the index is -1, which showPets would take for a camp that no pet
    // belongs to; 0 shows all.
    this.categoryList.selectedIndex = Math.max(0, this.categoryList.selectedIndex);
  }

  /** Those of the camp that is chosen, the seated ones first. */
  protected showPets(): void {
    const camp = this.categoryList.selectedIndex;
    const pets = this.rules.pets().filter(({ realm }) => !camp || realm === camp);
    // Set before sorting, which reads it as the first key.
    for (const pet of pets) pet.isBuzhenZhong = this.vo.intheBuzhenbyUUID(pet.id);
    TableUtil.sortByMap(pets, [{ key: 'isBuzhenZhong', asc: true }, ...strongestFirst()]);
    this.list_sele.show(pets, (cell, pet) => this.#showPet(cell, pet));
  }

  #showPet(cell: BuZhenGridCom, pet: YiShouVo): void {
    const [state, team] = this.vo.isChoose(pet.id, this.vo.getCurTeamID());
    // A pet that sits there through its linked chaos pet has state 2 and isn't marked as seated.
    const isSeated = state === chooseType.shengzhen;
    cell.setData(pet, true);
    cell.c1.selectedIndex = isSeated ? 1 : 0;
    cell.showTeam(isSeated && this.rules.hasTeams ? team : undefined);
    cell.showLife(this.rules.life(pet));
    cell.onClick(() => {
      this.itemTouch(pet);
      this.showStrength();
      this.list_sele.redraw();
    });
  }

  #chooseArtefacts(): void {
    ViewMgr.open(UIConstEnum.fabao_battle_tips);
  }

  #explainAura({ sender }: UIEvent): void {
    // Both aura buttons end here; the data of the tapped one tells the view what to show.
    ViewMgr.open(UIConstEnum.buzhenFormation, (sender as typeof this.btn_xuanyuan).data);
  }
}
