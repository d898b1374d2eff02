/*
 * Lists the teams that a player can join and lets them add one of their own. Opening requests the
 * list and draws the one already held in XianMoZhiZhanVo, and the registered events redraw it as
 * answers come in. Joining or creating a team leads on to the team window.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from '@/core/server/fightType';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showGuardians, showTerm } from './showTerm';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/**
 * Arguments of request 31603: KNOWN goes out when the view opens or refreshes, OTHERS when the
 * player taps the refresh button.
 */
const [KNOWN, OTHERS] = [0, 1];

/** The open teams, to join or to add one. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_zudui)
export class XianMoZhiZhanDuiWuListView extends component<typeof XianMoZhiZhan.XianMoZhiZhanDuiWuListView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanDuiWuListView',
) {
  override onConstruct(): void {
    this.btn_cjdw.onClick(createTeam);
    this.btn_shuaxin.onClick(() => XianMoZhiZhanCtrl.gInst().CG31603(OTHERS));
  }

  open(): void {
    showGuardians(this, 'xianMoZhizhanTopBg1');
    XianMoZhiZhanCtrl.gInst().CG31603(KNOWN);
    showTerm(this);
    this.#draw();
  }

  /** With the list the player's team would open again. */
  refresh(): void {
    // The answer also carries the player's team, and setTeamList overwrites myTeamInfo with it, so
    // somebody already in a team sends no request here.
    if (!XianMoZhiZhanVo.gInst().isInTeam) XianMoZhiZhanCtrl.gInst().CG31603(KNOWN);
    showTerm(this);
    this.#draw();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.xianmozhizhan_zuduilist_update, this.#draw, this);
    control.register(on, MsgType.xianmozhizhan_WarComList_update, this.#draw, this);
    control.register(on, MsgType.xianmozhizhan_zuduilist_jion_update, this.#showJoined, this);
  }

  #draw(): void {
    const teams = XianMoZhiZhanVo.gInst().getTeamList();
    this.c1.selectedPage = teams.length ? 'teams' : 'none';
    this.list_team.show(teams, (row, team) => row.setData(team));
  }

  #showJoined(): void {
    this.#draw();
    // The list is redrawn first, then the team window opens over it.
    ViewMgr.open(UIConstEnum.XianMoZhiZhan_cjzhudui);
  }
}

function createTeam(): void {
  // During a fight nothing is requested and no window opens; the player only sees the tip that a
  // battle is going on.
  if (fightType()) {
    ViewMgr.gInst().showTips('当前正在战斗中');
    return;
  }
  XianMoZhiZhanCtrl.gInst().CG31605();
  ViewMgr.open(UIConstEnum.XianMoZhiZhan_cjzhudui);
}
