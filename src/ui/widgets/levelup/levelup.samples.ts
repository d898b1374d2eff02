/*
 * Gives each pop-up sample data to open with: level 30, title 4001.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  LevelUpView: { id: UIConstEnum.levelUp_show, data: 30 },
  GetTitleView: { id: UIConstEnum.get_title, data: 4001 },
} satisfies Samples;
