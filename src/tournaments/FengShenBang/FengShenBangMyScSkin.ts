/*
 * Lists the matches the player has fought and sums up his tournament in one line. The stored data
 * is drawn at once, CS_31109 asks for the fought matches, and fengshenbang_update draws again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FengShenBang from './FengShenBang.pkg';
import { OwnMatches, PLACES } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';

const store = () => FengShenBangCtrl.gInst();

/** All matches of the player in this tournament, and how far he has come. */
@OrvaneViewReg(UIConstEnum.fengshenbang_bisai_my, LayerType.tipsLayer)
export class FengShenBangMyScSkin extends component<typeof FengShenBang.FengShenBangMyScSkin>(
  'FengShenBang',
  'FengShenBangMyScSkin',
) {
  open(): void {
    this.#draw();
    store().CS_31109(OwnMatches.Fought);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  #draw(): void {
    const { battleData } = store();
    this.list.show(battleData, (row, match) => row.setData(match, true));
    this.emptyTip.visible = !battleData.length;
    this.desLb.text = describe(store());
  }
}

/**
 * The order of the checks matters: first whether he joined, then whether there is a final rank at
 * all, then a named place, and last the round he reached. Missing data31102 reads as not joined,
 * and a rank of 0 gives an empty line.
 */
function describe({ data31102 }: FengShenBangCtrl): string {
  const { personInfo, finalRank = 0 } = data31102 ?? {};
  if (!personInfo?.join) return '尚未参加封神榜';
  if (!finalRank) return '';
  // Ranks count from 1 and PLACES from 0.
  const place = PLACES[finalRank - 1];
  if (place) return `本轮封神榜荣获${place}，继续加油！`;
  // Takes the smallest bound that holds the rank: for 20 it passes 8 and 16 and stops at 32, so
  // the text says 32强.
  return `本轮封神榜止步${[8, 16, 32, 64].find((best) => finalRank <= best)}强，请下轮比赛再接再厉`;
}
