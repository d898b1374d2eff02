import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as BuZhen from './BuZhen.pkg';
import { BuzhenVo } from './BuzhenVo';
import { rulesOf } from './rules/rulesOf';

/** An effect of the screen, round seats that a stage has marked. */
const MARK = 224;

/** A seat of the player's; a tap takes its pet off. */
@registered
export class comBuzhenSeatitem extends component<typeof BuZhen.comBuzhenSeatitem>(
  'BuZhen',
  'comBuzhenSeatitem',
  UIButton,
) {
  seatId = 0;

  /** A seat of the formation that is being edited. */
  setData(seatId: number): void {
    this.seatId = seatId;
    const vo = BuzhenVo.gInst();
    const pet = vo.seatInfoByPos(seatId)?.yishouInfo;
    const rules = rulesOf(vo.getCurgamePlayType());
    if (rules.markedSeats().includes(seatId)) this.com_pztx.setUIEff(MARK);
    else this.com_pztx.clearSpineEff();
    this.setData1(pet && rules.asSeated(pet));
    this.dragRect.draggable = Boolean(pet);
    this.onClick(pet ? () => this.#takeOff(pet) : null);
  }

  /** Only shows a pet. */
  setData1(pet: YiShouVo | undefined): void {
    this.dragRect.setData(pet);
  }

  #takeOff({ id }: YiShouVo): void {
    const vo = BuzhenVo.gInst();
    vo.removeChoose(id, vo.getCurTeamID());
    this.setData(this.seatId);
    GameWorld.control.notify(MsgType.BuzhenseleList_update);
  }
}
