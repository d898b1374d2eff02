/*
 * Prepares the questionnaire's sample through its entry instead of opening the view directly.
 */
import type { Samples } from '@test/samples';
import { openEntry } from '@/mainline/City/openEntry';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  QuestionnaireView: { prepare: () => openEntry(UIConstEnum.questionnaire) },
} satisfies Samples;
