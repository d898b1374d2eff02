import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { EItemSource } from '@/core/enums/BagConst';
import type { Of } from '@/protocol/message';
import type { EquipStruct } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';

/** Marks from here on hold a level besides the mark itself. */
const MARKS_WITH_LEVEL = 600;

/** A piece of equipment, owned or only shown. */
export class EquipVo {
  /** The piece's own id; 0 for one that is only shown. */
  sid = 0;
  id: number | undefined;
  configId: number | undefined;
  readonly gType = AttrNameConst.equip;
  count = 1;
  quality: number | undefined;
  /** The slot in which it is worn. */
  bw: number | undefined;
  source: EItemSource | undefined;
  cfg: Row<'equip_208'> | undefined;
  state: number | undefined;
  attr: Of<typeof EquipStruct>['attr'] | undefined;
  /** Its power. */
  strength: number | undefined;

  static create(configId: number): EquipVo {
    const equip = new EquipVo();
    equip.initCfg(configId);
    return equip;
  }

  initCfg(configId: number): void {
    this.configId = configId;
    this.id = configId;
    this.cfg = Config.equip_208?.[configId];
    if (!this.cfg) console.error('不存在装备ID', configId);
    this.quality = this.cfg?.color;
    this.bw = this.cfg?.bw;
    this.strength = this.cfg?.zl;
  }

  parseCmd350(record: Of<typeof EquipStruct>): void {
    this.sid = record.id;
    if (record.configId !== this.configId) this.initCfg(record.configId);
    this.state = record.state;
    this.attr = record.attr;
    this.strength = record.strength || this.cfg?.zl;
  }

  /** The corner mark: whether there is one, its picture, and the level beside it. */
  getJiaobiao(row: Row<'equip_208'>): [shown: boolean, mark: string, level: string] {
    const value = Config.zbpztz_208?.[row.tz]?.biaoshi ?? 0;
    if (value <= 0) return [false, '', ''];
    const [mark = '', ...rest] = String(value);
    if (value <= MARKS_WITH_LEVEL) return [true, String(value), ''];
    return [true, mark, rest[0] === '0' ? (rest[1] ?? '') : rest.join('')];
  }
}
