/*
 * Fills one row of a match record with the result, the strengths, and the pets and artefacts of
 * both teams. The row needs the whole match message besides its own fight, because players and
 * teams are kept there once for all fights. Index 0 is the left side and 1 the right, in
 * `playerInfo` as in `pkData`.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { arabicToChineseNumber } from '@/core/utils/chineseNumber';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { fromTo } from '@/tables/fromTo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { AwmRecordInfo, PkData, SC_10388 } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/**
 * A fixed list of places, so that places without an artefact are drawn as well.
 */
const ARTEFACTS = fromTo(0, 7);

/** A fight of a match, with both teams. */
export class WanJieBaZhuRecodeItem extends component<typeof WanJieBaZhu.WanJieBaZhuRecodeItem>(
  'WanJieBaZhu',
  'WanJieBaZhuRecodeItem',
) {
  setData({ recordId, winnerId }: AwmRecordInfo, { playerInfo, pkData }: SC_10388, index: number): void {
    const [left, right] = playerInfo;
    // The right side is shown as winner whenever the left isn't: with 11 on the left and 22 on the
    // right, a `winnerId` of 22 gives fail and win.
    const hasLeftWon = winnerId === left?.hid;
    this.roundLb.text = `第${arabicToChineseNumber(index + 1)}场`;
    CommonManager.setYijieIcon(this.resultImg1, hasLeftWon ? 'win' : 'fail');
    CommonManager.setYijieIcon(this.resultImg2, hasLeftWon ? 'fail' : 'win');
    this.powerLb1.text = StringUtil.convertNumber(left?.strength ?? 0, 1);
    this.powerLb2.text = StringUtil.convertNumber(right?.strength ?? 0, 1);
    this.#showTeam(pkData[0], this.pets1, this.artefacts1);
    this.#showTeam(pkData[1], this.pets2, this.artefacts2);
    this.lookBtn.onClick(() => GlobalCtrl.gInst().CS_707(UIConstEnum.wanjiebazhu, recordId));
  }

  #showTeam(team: PkData | undefined, pets: typeof this.pets1, artefacts: typeof this.artefacts1): void {
    pets.show(team?.showTeamStrut ?? [], (cell, { gid, starLevel, skinId, skinStarLevel }) => {
      // The cells take a pet object, so one is made from the message's plain fields for each draw.
      const pet = Object.assign(YiShouVo.create(gid), {
        star: starLevel,
        skin_id: skinId,
        skin_star: skinStarLevel,
      });
      cell.setData(pet);
    });
    artefacts.show(ARTEFACTS, (cell, index) => {
      // An absent team or a place beyond its artefacts gives id 0 and level 0.
      const { weaponId = 0, starLevel = 0 } = team?.magicWeaponStruct[index] ?? {};
      cell.setData(weaponId, starLevel);
    });
  }
}
