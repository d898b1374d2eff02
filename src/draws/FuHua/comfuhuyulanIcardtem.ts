/*
 * Makes a pet from its kind, and fills both the picture and the name from that one object.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as FuHua from './FuHua.pkg';

/** A pet with its name. */
@registered
export class comfuhuyulanIcardtem extends component<typeof FuHua.comfuhuyulanIcardtem>(
  'FuHua',
  'comfuhuyulanIcardtem',
) {
  setData(kind: number): void {
    const pet = YiShouVo.create(kind);
    this.com_yishou.setData(pet);
    // Without a `cfg` the name becomes undefined instead of failing.
    this.nameLabel.text = pet.cfg?.name;
  }
}
