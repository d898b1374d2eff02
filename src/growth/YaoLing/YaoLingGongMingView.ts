/*
 * Shows one of two resonances, by level or by talents, with its present and next attributes and
 * the progress between them. ofLevels and ofTalents bring both into the same shape from the store
 * and the tables, so the drawing after that is the same for either. It draws on opening, on a page
 * change and on yaoling_update, and keeps no state of its own besides the page.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ResonancePage } from './ResonancePage';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

/** A resonance, and what it still takes to its next level. */
interface Resonance {
  readonly name: string;
  readonly level: number;
  readonly now: AttributeList | undefined;
  readonly next: AttributeList | undefined;
  readonly reached: number;
  readonly needed: number;
  /** What brings the next level. */
  readonly task: string;
}

/** What the levels or the talents of all spirits give to whoever fights. */
@OrvaneViewReg(UIConstEnum.yaoLingGongMing, LayerType.tipsLayer)
export class YaoLingGongMingView extends component<typeof YaoLing.YaoLingGongMingView>(
  'YaoLing',
  'YaoLingGongMingView',
) {
  open(page: ResonancePage = ResonancePage.Level): void {
    this.c1.selectedIndex = page;
    // Asked for directly, so that opening on the page already chosen draws too.
    this.#draw();
  }

  registerEvent(on: boolean): void {
    this.c1[on ? 'on' : 'off'](UIEvent.STATE_CHANGED, this.#draw, this);
    // Automatic refining goes on below it.
    GameWorld.control.register(on, MsgType.yaoling_update, this.#draw, this);
  }

  #draw(): void {
    const resonance = this.c1.selectedIndex === ResonancePage.Level ? ofLevels() : ofTalents();
    // A level without a row in the table has no attributes yet and gets an empty list.
    const { name, level, now = [], next, reached, needed, task } = resonance;
    this.baseBg.title = name;
    this.lab_desc2.text = `${name}为全体上阵异兽加成属性`;
    this.levelLb0.text = next ? `${name}${level}级` : name;
    this.levelLb1.text = next ? `${name}${level + 1}级` : '已满级';
    this.lab_desc.visible = next !== undefined;
    this.lab_desc.text = task;
    this.bar.max = next ? needed : 1;
    this.bar.value = next ? reached : 1;
    // Written after max and value, so that the bar's own numbers don't stand in place of the
    // words.
    if (!next) Object.assign(this.bar.getChild('title') ?? {}, { text: '已满级' });
    // The rows follow what is given now, or at the start what comes next. A missing side reaches
    // the row as undefined: now at the start, next at the top.
    this.list.show(now.length ? now : (next ?? []), (row, _, index) =>
      row.setData(now[index], next?.[index]),
    );
  }
}

function ofLevels(): Resonance {
  const store = YaoLingCtrl.gInst();
  // At level 6 this looks for row 7; finding none means the top, where needed is 0 and #draw hides
  // the task.
  const next = Config.yldjgm_268[store.gmLv + 1];
  return {
    name: '等级共鸣',
    level: store.gmLv,
    now: Config.yldjgm_268[store.gmLv]?.attr,
    next: next?.attr,
    reached: store.getGongMingLevel(),
    needed: next?.yldj ?? 0,
    task: `所有妖灵等级提升${next?.yldj}级激活${store.gmLv + 1}级等级共鸣`,
  };
}

function ofTalents(): Resonance {
  const store = YaoLingCtrl.gInst();
  const next = Config.yltfgm_268[store.gmXlLv + 1];
  return {
    name: '天赋共鸣',
    level: store.gmXlLv,
    now: Config.yltfgm_268[store.gmXlLv]?.attr,
    next: next?.attr,
    reached: store.getXsLevelCount(),
    needed: next?.number ?? 0,
    task: `所有妖灵累计${next?.number}条${store.getQualityDesc(next?.quality ?? 0)}的天赋词条激活天赋共鸣${store.gmXlLv + 1}级`,
  };
}
