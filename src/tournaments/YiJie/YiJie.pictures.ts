/*
 * Maps the hub's picture names to sprites: one artefact for each of the nine modes, the cloud of
 * an empty place and the arena behind the pages.
 */
import { type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const MODES: readonly (readonly [id: number, artefact: string])[] = [
  [UIConstEnum.campBattle, 'banner'],
  [UIConstEnum.WenDingSanJie_BaoMing, 'tripod'],
  [UIConstEnum.xiuLuoZhanchang_Main, 'ring'],
  [UIConstEnum.wanjiebazhu, 'mirror'],
  [UIConstEnum.DianFengDuiJue_Main, 'lamp'],
  [UIConstEnum.tiandibang, 'swords'],
  [UIConstEnum.lingxiao, 'bell'],
  [UIConstEnum.fengshenbang, 'seal'],
  [UIConstEnum.sanhuang, 'parasol'],
];

/**
 * Icon keys end in the mode's id, the same id that YiJieItem passes to setYijieIcon.
 */
export default {
  '': { jingQingQiDai: sprite('places/cloud') },
  icon: Object.fromEntries(MODES.map(([id, artefact]) => [`yijie/${id}`, sprite(`artefacts/${artefact}`)])),
  fgui: { 'bg/yijieBj': sprite('places/arena') },
} satisfies PictureTable;
