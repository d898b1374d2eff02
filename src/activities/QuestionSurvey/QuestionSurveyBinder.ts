/*
 * Gathers the survey's views and its two kinds of list rows into one binder; a new component class
 * of the survey belongs in this list too.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { QuestionSurveyDetailView } from './QuestionSurveyDetailView';
import { QuestionSurveyItem } from './QuestionSurveyItem';
import { QuestionSurveySelect } from './QuestionSurveySelect';
import { QuestionSurveyTips } from './QuestionSurveyTips';
import { QuestionSurveyView } from './QuestionSurveyView';

export const QuestionSurveyBinder = binder('QuestionSurveyBinder', [
  QuestionSurveyView,
  QuestionSurveyDetailView,
  QuestionSurveyTips,
  QuestionSurveySelect,
  QuestionSurveyItem,
]);
