/*
 * Lists the role creation as a sample that opens by its id alone.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default { CreateRoleView: { id: UIConstEnum.create_role } } satisfies Samples;
