import { int, one, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';
import { EquipStruct, KeyLongValue } from '@/protocol/structs';

export const EquipSlotStruct = message('EquipSlotStruct', {
  /** From 1 to 12. */
  index: int(1),
  /** The piece worn in it. */
  equipId: int(2),
  strengLv: int(3),
});

/** What has happened to a piece. */
export enum PieceChange {
  Added,
  Removed,
  Changed,
}

const UpdateEquipStruct = message('UpdateEquipStruct', { state: int(1), equip: one(2, EquipStruct) });

export const SC_350 = message('SC_350', {
  equipList: repeated(1, EquipStruct),
  equipSlotList: repeated(2, EquipSlotStruct),
});

export const SC_352 = message('SC_352', { updateEquipList: repeated(1, UpdateEquipStruct) });

/** The slots that changed. */
export const SC_358 = message('SC_358', { equipSlotList: repeated(1, EquipSlotStruct) });

/** Strengthens a slot; 0 stands for all of them. */
export const CS_359 = message('CS_359', { index: int(1) });

/** New levels by slot. */
export const SC_360 = message('SC_360', { strengLv: repeated(1, KeyLongValue) });
