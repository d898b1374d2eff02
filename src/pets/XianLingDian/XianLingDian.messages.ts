import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

const XianLingInfo = message('XianLingInfo', {
  /** 1 to 5: metal, wood, water, fire, earth. */
  elementType: int(1),
  /** The row of its level. */
  xianLingLevel: int(2),
});

/** A pet that has brought the hall something. */
export const XianLingGetInfo = message('XianLingGetInfo', {
  /** Its kind. */
  gid: int(1),
  starLevel: int(2),
  saintLevel: int(3),
});

/** The whole state. */
export const SC_532 = message('SC_532', { juLingLevel: int(1), xianLingInfo: repeated(2, XianLingInfo) });

/** The hall's new level. */
export const SC_534 = message('SC_534', { juLingLevel: int(1) });

/** Raises an element. */
export const CS_535 = message('CS_535', { elementType: int(1) });
export const SC_536 = message('SC_536', { elementType: int(1), xianLingLevel: int(2) });

/** What pets have brought since it was asked for last. */
export const SC_538 = message('SC_538', { xianLingGetInfo: repeated(1, XianLingGetInfo) });
