/*
 * Shows a player who can be invited, with his power, his pets, the invitations he has left and
 * what one costs. Whether he is the current helper comes from SiXiangTaVo, the rest from the
 * message.
 */
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type { ZhuQuanHeroInfo } from './SiXiangTa.messages';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaVo } from './SiXiangTaVo';

/** A player who can be invited to fight. */
export class ComSiXiangTaItem5 extends component<typeof SiXiangTa.ComSiXiangTaItem5>(
  'SiXiangTa',
  'ComSiXiangTaItem5',
) {
  setData({ playerBase, leftBeInvite, teamData }: ZhuQuanHeroInfo): void {
    const isInvited = SiXiangTaVo.gInst().getMyZhuquanInfo()?.playerBase?.rid === playerBase?.rid;
    this.txt_desc.text = `[S${playerBase?.zoneId}]${playerBase?.name}`;
    this.powerLb.text = playerBase?.fight;
    this.txt_num.text = leftBeInvite;
    // Being invited goes first: the current helper with 0 invitations left still shows as
    // 'invited', not 'busy'.
    if (isInvited) this.c1.selectedPage = 'invited';
    else this.c1.selectedPage = leftBeInvite > 0 ? 'free' : 'busy';
    this.btn_yaoqin.setCost(CommonUtils.getConstCfg(Constant.Invitation)?.other ?? []);
    this.list_hero.show(teamData?.pointData ?? [], (cell, pet) =>
      cell.setData(CommonUtils.yishouVoByStruct(pet)),
    );
  }
}
