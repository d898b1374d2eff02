/*
 * Puts the questionnaire's one view into a binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { QuestionnaireView } from './QuestionnaireView';

export const QuestionnaireBinder = binder('QuestionnaireBinder', [QuestionnaireView]);
