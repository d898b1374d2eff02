/*
 * Draws one spirit from its table row and the player's stored data, and shows beneath it only what
 * the current mode is about: stars, level or talent beads. The same mode decides which check of
 * the store feeds the notice mark. A spirit without stored data is drawn with zeros and no beads.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { PanelMode } from './PanelMode';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

const CHOSEN = 224;

/** A demon spirit on its seat, and below it how far it has come. */
export class YaoLingMonster extends component<typeof YaoLing.YaoLingMonster, NoticeButton>(
  'YaoLing',
  'YaoLingMonster',
  NoticeButton,
) {
  override onConstruct(): void {
    this.com_pztx.setUIEff(CHOSEN);
  }

  setData({ ID, name, spine }: Row<'yllx_268'>, mode: PanelMode): void {
    const store = YaoLingCtrl.gInst();
    const { star = 0, level = 0, entryList = [] } = store.getYaoLingData(ID) ?? {};
    this.effComp.setModel({ id: spine });
    this.lab_name.text = name;
    drawStars(this.starList, mode === PanelMode.Star ? star : 0);
    this.lab_level.text = mode === PanelMode.Level ? `${level}级` : '';
    // An entry whose ctId is 0 holds no talent and gets no bead. In the other modes the list is
    // handed nothing at all.
    const talents = mode === PanelMode.Talents ? entryList.filter(({ ctId }) => ctId) : [];
    this.list_qiu.show(talents, (bead, { ctId }) => bead.setData(ctId));
    if (mode === PanelMode.Star) this.checkNotice = store.getUpgradeStarRedPoint(ID);
    else if (mode === PanelMode.Level) this.checkNotice = store.canRise(ID);
    else this.checkNotice = store.getTalentRedPoint(ID);
  }

  /** It has grown, and stands in a column of light. */
  celebrate(): void {
    this.light.setUIEff('levelUp', false);
    this.rings.setUIEff('levelUp-before', false);
  }
}
