/*
 * Says how to bring up both mail views: the mailbox by its id, a single mail by a tap on the first
 * row.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  EmailView: { id: UIConstEnum.email },
  EmailContentView: { id: UIConstEnum.email, taps: ['EmailView.list[0]'], sweep: 'once' },
} satisfies Samples;
