/** A battle record of the demon tower. */
export class DemonTowerVideoVo {
  type: number | undefined;
  name: string | undefined;
  timeLbl: string | undefined;
  dataList: unknown[] | undefined;
  towerId: number | undefined;

  static create(source?: Partial<DemonTowerVideoVo>): DemonTowerVideoVo {
    const vo = new DemonTowerVideoVo();
    if (source) {
      // Only these five fields are taken over, so other properties of the source stay out. The
      // dataList is shared with the source, not copied.
      const { type, name, timeLbl, dataList, towerId } = source;
      Object.assign(vo, { type, name, timeLbl, dataList, towerId });
    }
    return vo;
  }
}
