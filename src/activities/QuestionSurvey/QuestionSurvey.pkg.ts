/*
 * Lays out the survey's screens: the entrance with its rewards, the dialog that holds the
 * questions, a single question, a single option, and a picture by itself. Lists name the layout of
 * their rows, so the dialog is filled with questions and a question with options. Variants go
 * through controllers: a class selects a page by its index and the children's show and when
 * settings follow, so the order of the page names must match the arithmetic in the classes.
 */
import { image, input, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { QuestionSurveyItem as Option } from './QuestionSurveyItem';
import type { QuestionSurveySelect as Question } from './QuestionSurveySelect';

/**
 * Both buttons of the entrance take the same spot, and stateCtrl shows one of them at a time.
 */
const answer = { centerX: 0, bottom: 60, size: [320, 96] } as const;

export const QuestionSurveyView = layout({
  size: [640, 880],
  controllers: { stateCtrl: ['open', 'submitted'] },
  children: {
    sun: use('Common/Sun', { at: [70, 0], scale: 1.19, untouchable: true }),
    guide: image('people/guide', { at: [102, 12], size: [436, 581] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 428], size: [640, 452], title: '调查问卷' }),
    list: list<GridCom>('Common/GridCom', {
      at: [32, 532],
      size: [576, 120],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    goBtn: use<MainBtn>('Common/MainBtn', { ...answer, title: '前往参与', show: { stateCtrl: 'open' } }),
    claimBtn: use<MainBtn>('Common/MainBtn', {
      ...answer,
      title: '领取奖励',
      show: { stateCtrl: 'submitted' },
    }),
  },
});

/**
 * Makes the close button known to the type checker, because the detail view hooks its own question
 * to it.
 */
interface Dialog extends UILabel {
  readonly btnCloseBase: UIButton;
}

/**
 * commitBtn has no title here, since the detail view sets it at each refresh according to the
 * page.
 */
export const QuestionSurveyDetailView = layout({
  size: [704, 1256],
  children: {
    sun: use('Common/Sun', { at: [142, 0], untouchable: true }),
    guide: image('people/guide-thinking', { at: [182, 20], size: [330, 440] }),
    dialog: use<Dialog>('Common/DialogComp', { at: [0, 340], size: [704, 916], title: '调查问卷' }),
    list: list<Question>('QuestionSurvey/QuestionSurveySelect', {
      at: [24, 436],
      size: [656, 692],
      rows: 'down',
      gap: 16,
      selection: 'none',
    }),
    commitBtn: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 28, size: [320, 88] }),
  },
});

/**
 * Spread into a child, this shows it only on the pages that have a picture.
 */
const pictured = { show: { formCtrl: ['choiceWithPicture', 'textWithPicture'] } } as const;
const written = { show: { formCtrl: ['text', 'textWithPicture'] } } as const;

/**
 * The class selects page 0 for a choice or 2 for a text, plus 1 with a picture. Options are 296
 * wide, so two of them and the gap of 16 fill the list's 608; beside a picture the list narrows to
 * 352, which leaves one option to a line. The height of 224 suits a text question without a
 * picture, and the class sets it anew for each question.
 */
export const QuestionSurveySelect = layout({
  size: [656, 224],
  pivot: [0.5, 0.5],
  controllers: { formCtrl: ['choice', 'choiceWithPicture', 'text', 'textWithPicture'] },
  children: {
    paper: image('row', { fill: 0 }),
    titleLb: text({ ...look.section, fontSize: 26, at: [24, 20], size: [608, 36] }),
    frame: image('row', { ...pictured, at: [24, 72], size: [236, 290] }),
    resImg: loader({ ...pictured, at: [32, 80], size: [220, 274] }),
    resBtn: use<kongBtn>('Common/kongBtn', { ...pictured, at: [24, 72], size: [236, 290] }),
    list: list<Option>('QuestionSurvey/QuestionSurveyItem', {
      at: [24, 72],
      size: [608, 144],
      rows: 'grid',
      gap: [16, 6],
      selection: 'none',
      show: { formCtrl: ['choice', 'choiceWithPicture'] },
      when: { formCtrl: { choiceWithPicture: { at: [280, 72], size: [352, 290] } } },
    }),
    well: image('well', {
      ...written,
      at: [24, 72],
      size: [608, 128],
      when: { formCtrl: { textWithPicture: { at: [280, 72], size: [352, 290] } } },
    }),
    input: input({
      ...look.body,
      ...written,
      at: [48, 88],
      size: [560, 96],
      hint: '点击输入',
      hintColor: '#a08f6a',
      maxLength: 200,
      when: { formCtrl: { textWithPicture: { at: [304, 88], size: [304, 258] } } },
    }),
  },
});

/** A question's picture by itself. */
export const QuestionSurveyTips = layout({
  size: [684, 846],
  children: {
    frame: image('row', { fill: 0 }),
    resImg: loader({ fill: 12 }),
    resBtn: use<kongBtn>('Common/kongBtn', { fill: 0 }),
  },
});

/**
 * The class selects the page with Number(isChosen), so off has to stay before on. The title is
 * tied to both sides and stretches when a row is widened to 352 beside a picture.
 */
export const QuestionSurveyItem = layout({
  kind: 'button',
  size: [296, 68],
  pivot: [0.5, 0.5],
  controllers: { tickCtrl: ['off', 'on'] },
  children: {
    well: image('well', { fill: 0 }),
    box: image('check', { at: [14, 14], size: [40, 40], when: { tickCtrl: { on: { sprite: 'check-on' } } } }),
    title: text({ ...look.body, left: 68, right: 12, top: 0, bottom: 0, verticalAlign: 'middle' }),
  },
});
