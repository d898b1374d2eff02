/*
 * Shows the team that others can borrow, the player's rank of the day, and buttons to upload the
 * team or change it. draw takes the uploaded team from SiXiangTaVo; if that has no pets, it falls
 * back to the main line's formation from BuzhenVo. Both ways fill the same two components, one
 * with pets and power, one with artefacts.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

/**
 * The row of shuoming_603 that explains the lending of a team.
 */
const EXPLANATION = 3704;
const LAST_PLACE = 5;
const { MainStory } = BuzhenType;

/** The team that the player lends to others: that of the main line, as long as none is lent. */
export class ComSiXiangTaItem7 extends component<typeof SiXiangTa.ComSiXiangTaItem7>(
  'SiXiangTa',
  'ComSiXiangTaItem7',
) {
  override onConstruct(): void {
    this.btn_shangchuan.onClick(() => SiXiangTaCtrl.gInst().CG31839());
    this.btn_genghuan.onClick(changeTeam);
  }

  draw(): void {
    const { todayRank = 0 } = SiXiangTaVo.gInst().getData();
    // Places 1 to 5 are shown as they are. Place 6 and beyond read "5+", and so does 0, which
    // stands for no place.
    const isHigh = todayRank > 0 && todayRank <= LAST_PLACE;
    this.txt_desc.text = Config.shuoming_603[EXPLANATION]?.neirong;
    this.txt_myRank.text = `今日8点战力排名:${isHigh ? todayRank : `${LAST_PLACE}+`}`;
    const lent = SiXiangTaVo.gInst().getMyBuzhenInfo();
    const seats = lent?.teamData?.pointData ?? [];
    // A team without pets counts as none, even if its message exists.
    if (!seats.length) {
      this.#drawMainTeam();
      return;
    }
    // An uploaded team brings its power along, while that of the main line has to be added up.
    this.com_hero.setData(seats.map(CommonUtils.yishouVoByStruct), lent?.teamData?.npc?.fight ?? 0);
    this.com_fabao.setData(lent?.magicWeaponStruct ?? []);
  }

  #drawMainTeam(): void {
    const seats = Object.values(BuzhenVo.gInst().getSelfBuzhenByTypeAndTeamId(MainStory, 0));
    // The power comes from the pet's own record, not from its seat; a pet without a record adds 0.
    const powers = seats.map(({ yishouInfo }) => YiShouCtrl.gInst().getVo(yishouInfo.id)?.power ?? 0);
    const power = powers.reduce((sum, one) => sum + one, 0);
    this.com_hero.setData(
      seats.map(({ yishouInfo }) => yishouInfo),
      StringUtil.convertNumber(power),
    );
    this.com_fabao.setData(BuzhenVo.gInst().getSelfFaBaoinfoByType(MainStory));
  }
}

/** The formation leads back to this page. */
function changeTeam(): void {
  // It is the main line's formation that is changed. An uploaded team stays as it is until
  // btn_shangchuan is used again.
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: MainStory,
    deploymentStatus: BuzhenViewState.default,
    poplayer: UIConstEnum.SixiangTa_ZhuQuan,
  });
  ViewMgr.close(UIConstEnum.SixiangTa_ZhuQuan);
}
