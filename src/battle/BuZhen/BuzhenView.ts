/*
 * Turns taps on pets and buttons into changes of the seats in BuzhenVo, and sends them to the
 * server through BuzhenCtrl. Edits stay local until a save. A challenge is a save with a callback:
 * the fight of the mode starts from the server's answer, and the screen closes after that. The
 * mode's rules decide which pets may be seated and how many.
 */
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { EventUtil } from '@/core/utils/EventUtil';
import { Handler } from '@/core/utils/Handler';
import { StringUtil } from '@/core/utils/StringUtil';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { BuzhenCtrl } from './BuzhenCtrl';
import type { BuzhenMapConfig } from './BuzhenMapConfig';
import { CHALLENGES } from './challenges';
import { chooseType } from './chooseType';
import { DeployTroopsView } from './DeployTroopsView';
import { fillTeam } from './fillTeam';
import { hasBond } from './hasBond';
import { teamsOf, teamToSave } from './seats';

/** Where the player seats his pets, saves the formation and sets out to fight. */
@OrvaneViewReg(UIConstEnum.buzhen)
export class BuzhenView extends DeployTroopsView {
  override open(opening: BuzhenMapConfig): void {
    // Selected means that the bond window stays shut; without a stored choice it opens.
    const hidesBonds = MainManager.gInst().saveDataManager.getJson(LOCAL_STORE_KEY.buzhenJiBan, false);
    this.btn_jibanjihuo.selected = Boolean(hidesBonds);
    super.open(opening);
  }

  override registerEvent(on: boolean): void {
    super.registerEvent(on);
    // The guide messages run the same steps as the buttons, except that saving by guide shows no
    // success tip.
    const { control } = GameWorld;
    control.register(on, MsgType.guide, this.OnChallenge, this);
    control.register(on, MsgType.guide_allup, this.OnupAll, this);
    control.register(on, MsgType.guide_saveBuzhen, this.#saveQuietly, this);
    EventUtil.register(on, this.btn_upAll, EventUtil.TOUCH, this.OnupAll, this);
    EventUtil.register(on, this.btn_chalupall, EventUtil.TOUCH, this.OnupAll, this);
    EventUtil.register(on, this.btn_save, EventUtil.TOUCH, this.#save, this);
    EventUtil.register(on, this.btn_chalsave, EventUtil.TOUCH, this.#save, this);
    EventUtil.register(on, this.btn_challenge, EventUtil.TOUCH, this.OnChallenge, this);
    EventUtil.register(on, this.btn_jibanjihuo, UIEvent.CHANGED, this.#keepChoice, this);
  }

  #keepChoice(): void {
    MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.buzhenJiBan, this.btn_jibanjihuo.selected);
  }

  protected override specialFun(): void {
    // A tap that changes a seat, or a save, sets isChosen; after that the team is no longer filled
    // unasked.
    if (this.rules.fillsAlways && !this.isChosen) this.OnupAll();
  }

  /** Fills the team with the strongest pets that may fight in it. */
  OnupAll(): void {
    fillTeam(this.buzhenMapInfo.buzhenType, this.rules);
    this.playerSeatLatout.drawAll();
    this.showStrength();
    this.showPets();
    GameWorld.control.notify(MsgType.BuzhenforOtherView_Up);
  }

  /** Seats a pet, or takes it off. */
  protected override itemTouch(pet: YiShouVo): void {
    const team = this.vo.getCurTeamID();
    const [state] = this.vo.isChoose(pet.id, team);
    const isSeated = state === chooseType.shengzhen;
    // A bar holds for taking off as well as for seating. The other refusals concern seating alone,
    // so a pet can still leave a full team.
    const refusal = this.#barOf(pet, state) ?? (isSeated ? undefined : this.#refusalOf(pet));
    if (refusal) {
      ViewMgr.gInst().showTips(refusal);
      return;
    }
    // Both calls tell the seat concerned, so one seat is redrawn instead of all; 0 or undefined
    // redraws none.
    const seat = isSeated ? this.vo.removeChoose(pet.id, team) : this.vo.addChoose(pet.id, pet, team);
    if (seat) this.playerSeatLatout.setData(seat);
    this.isChosen = true;
    if (!isSeated) this.#showBond(pet);
    GameWorld.control.notify(MsgType.BuzhenforOtherView_Up);
  }

  #barOf(pet: YiShouVo, state: chooseType): string | undefined {
    return state === chooseType.linkedshengzhen ? '该异兽的链接异兽已上阵' : this.rules.bars(pet);
  }

  #refusalOf(pet: YiShouVo): string | undefined {
    // The first reason that applies is the one shown. With a limit of 6, five seated pets let a
    // sixth in, and six keep the next out.
    if (this.vo.isChooseMax(this.rules.limit())) return '达到最大上阵数！';
    if (this.vo.hasSameName(this.buzhenMapInfo.buzhenType, pet)) return '同名异兽无法上阵';
    return this.rules.refuses(pet);
  }

  #showBond(pet: YiShouVo): void {
    if (!this.btn_jibanjihuo.selected && hasBond(pet)) ViewMgr.open(UIConstEnum.yishou_jiban, [pet]);
  }

  #save(): void {
    // The tip waits for the server's answer, so a save stopped by an empty team shows only the
    // complaint about that team.
    this.OnTouchSaveBtn(() => ViewMgr.gInst().showTips('保存阵容成功！'));
  }

  #saveQuietly(): void {
    // Passes nothing on, so that no argument of the guide message can end up as afterSaving.
    this.OnTouchSaveBtn();
  }

  /** Saves every team of the mode, unless one is empty. */
  OnTouchSaveBtn(afterSaving?: () => void): void {
    const sysId = this.vo.getCurgamePlayType();
    // The place in this list later serves as the team number, so teamsOf has to count from 0
    // without gaps.
    const teams = teamsOf(sysId).map((team) => this.vo.getSelfBuzhenByTypeAndTeamId(sysId, team));
    const empty = teams.findIndex((seats) => !Object.keys(seats).length);
    // If team 0 has pets and team 1 has none, empty is 1, the tip names the second team, and
    // nothing is sent: afterSaving is not even stored.
    if (empty >= 0) {
      const number = StringUtil.arabicToChineseNumber(empty + 1);
      ViewMgr.gInst().showTips(`队伍${number}最少上阵一位异兽`);
      return;
    }
    this.isChosen = true;
    const teamData = teams.map((seats, team) => teamToSave(team, seats));
    BuzhenCtrl.gInst().saveBuzhenInfo({ sysId, teamData }, afterSaving);
  }

  OnChallenge(): void {
    if (refusedInBattle()) return;
    // Without an instance of XianMoZhiZhanVo the player counts as being in no team, and the
    // challenge goes ahead unasked.
    if (!findInstance('XianMoZhiZhanVo')?.isInTeam) this.touchChallenge();
    else {
      const text = '当前处于组队中，无法进行战斗，是否退出队伍？';
      CommonUtils.openComAlert({ text, onOK: Handler.create(this, this.#leaveTeamAndChallenge) });
    }
  }

  #leaveTeamAndChallenge(): void {
    // The request to leave goes out before the save; its answer is not awaited.
    findInstance('XianMoZhiZhanCtrl')?.CG31611();
    this.touchChallenge();
  }

  /** The fight begins once the formation is saved, and only once however often the button was tapped. */
  touchChallenge(): void {
    // The opening is bound at the tap, so #challenge can compare it with the one shown when the
    // answer comes. If two taps send two saves, the second handler replaces the first; should both
    // answers meet it, it runs for the first of them and ignores the other.
    const challenge = Handler.create(this, this.#challenge, [this.buzhenMapInfo], true);
    this.OnTouchSaveBtn(() => challenge.run());
  }

  /** Whoever has opened the formation of another fight meanwhile has turned to something else. */
  #challenge(opening: BuzhenMapConfig): void {
    // The answer may come after the screen is gone. The limit is checked again because seats can
    // also be filled by other ways than a tap; with a limit of 6, only seven or more stop the
    // fight.
    if (this.disposed || !this.#isAbout(opening) || this.vo.isChooseExceed(this.rules.limit())) return;
    CHALLENGES[opening.buzhenType]?.(opening);
    // It stays until the field takes its place: the home below would flash up.
    Requests.gInst().whenAnswered(() => {
      // Compared once more, as another formation may have been opened while the answers were
      // pending, and closing would hit that one.
      if (this.#isAbout(opening)) ViewMgr.close(UIConstEnum.buzhen);
    });
  }

  #isAbout(opening: BuzhenMapConfig): boolean {
    // Compares by content, so a newly built config with equal values counts as the same opening.
    // The order of its members matters too, and undefined ones are ignored.
    return JSON.stringify(opening) === JSON.stringify(this.buzhenMapInfo);
  }
}
