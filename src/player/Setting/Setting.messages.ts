import { int, repeated, text } from '@/protocol/fields';
import { message } from '@/protocol/message';
import { KeyLongValue } from '@/protocol/structs';

/** A look that the player owns. */
const HeadBaseStrut = message('HeadBaseStrut', { key: int(1) });

/** Renames the role. */
export const CS_143 = message('CS_143', { name: text(1) });

export const SC_144 = message('SC_144', { name: text(1) });

/** Keeps a setting on the server, by `pro_433_key`. */
export const CS_433 = message('CS_433', { key: int(1), value: int(2) });

/** All that the server keeps so. */
export const SC_430 = message('SC_430', { other: repeated(1, KeyLongValue) });

const worn = { icon: int(1), frame: int(2), chatFrame: int(3), modelId: int(4), titleId: int(5) };

/** What the player wears and owns. */
export const SC_1320 = message('SC_1320', {
  ...worn,
  name: text(6),
  /** 1 when the next change of name costs something. */
  freeName: int(7),
  hId: int(8),
  iconObjData: repeated(9, HeadBaseStrut),
  frameObjData: repeated(10, HeadBaseStrut),
  chatFrameObjData: repeated(11, HeadBaseStrut),
  titleObjData: repeated(12, HeadBaseStrut),
  modelObjData: repeated(13, HeadBaseStrut),
});

/** Wears looks: always all that the player wears from now on. */
export const CS_1321 = message('CS_1321', worn);

export const SC_1322 = message('SC_1322', { ...worn, rtnCode: int(6) });

/** The titles, after one has come or run out. */
export const SC_1324 = message('SC_1324', { titleObjData: repeated(1, HeadBaseStrut) });

/** Redeems a code. */
export const CS_23301 = message('CS_23301', { cdkey: text(1) });
