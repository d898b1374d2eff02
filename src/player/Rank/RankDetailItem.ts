/*
 * Draws one place of a board, or the player's own row below it. `setData` first sets the look of
 * an own or a foreign row, then fills it from the entry or, without one, from the player's own
 * role. A row can be drawn again with other data, so both ways set state, place, name, value, head
 * and title anew.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CREAM, INK } from '@/ui/look';
import { figureText } from './figureText';
import type { RankStruct } from './Rank.messages';
import type * as Rank from './Rank.pkg';
import { rankType } from './RankConst';
import { showHead } from './showPlayer';

const CAMPS = [rankType.xuanYuan, rankType.jiuli, rankType.huangShou, rankType.guShen];

/** A place of a board, or the player's own one. */
export class RankDetailItem extends component<typeof Rank.RankDetailItem>('Rank', 'RankDetailItem') {
  setData(entry: RankStruct | null, type: rankType, isOwn = false): void {
    this.own.selectedPage = isOwn ? 'yes' : 'no';
    this.names.meImg.visible = isOwn;
    for (const label of [this.names.nameLb, this.value.lb]) label.color = isOwn ? CREAM : INK;
    if (entry?.playerInfo) this.#showEntry(entry, type);
    else this.#showUnranked();
  }

  #showEntry(entry: RankStruct, type: rankType): void {
    const { playerInfo, rank, attach } = entry;
    if (!playerInfo) return;
    const isPower = type === rankType.zhanli;
    // The kind of the pet is the part of `attach` before the first underscore: '12_3' gives 12.
    // Other boards, and entries without `attach`, give 0 and show a figure instead.
    const pet = CAMPS.includes(type) && attach ? Number(attach.split('_')[0]) : 0;
    this.state.selectedPage = pet ? 'pet' : 'figure';
    this.rankLb.text = rank;
    this.names.nameLb.text = playerInfo.name;
    this.value.powerImg.visible = isPower;
    // On the board of strength `value` holds nothing, so the power is taken from the player.
    this.value.lb.text = isPower ? StringUtil.convertNumber(playerInfo.fight, 1) : figureText(type, entry);
    this.petCom.setData(pet ? YiShouVo.create(pet) : null);
    showHead(this.headCom, playerInfo);
    this.#showTitle(playerInfo.titleId);
  }

  /**
   * The view passes null just for the own row, so name, head and level come from `RoleCtrl`, with
   * zeros as long as the role is not known.
   */
  #showUnranked(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    this.state.selectedPage = 'figure';
    this.rankLb.text = '未上榜';
    this.names.nameLb.text = role?.name;
    this.value.powerImg.visible = false;
    this.value.lb.text = '';
    this.headCom.setData(role?.icon ?? 0, role?.frame ?? 0, role?.level);
    this.#showTitle(0);
  }

  #showTitle(titleId: number): void {
    this.titled.selectedPage = titleId ? 'yes' : 'no';
    // An id of 0 means no title, and `titleComp` is not asked to draw it.
    if (titleId) this.titleComp.setData(titleId);
  }
}
