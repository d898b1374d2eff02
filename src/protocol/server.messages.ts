/*
 * Defines messages about the server as a whole: its time, its opening days, closed systems and
 * battle records. SystemOpenStruct is sent both as a list and singly, so a change to its fields
 * reaches both messages.
 */
import { int, one, repeated, text } from './fields';
import { message, type Of } from './message';
import { RecordStruct } from './structs';

export const SC_250 = message('SC_250', { code: int(1), params: repeated(2, text) });

/** The heartbeat. */
export const CS_251 = message('CS_251', {}, []);

export const SC_252 = message('SC_252', { time: int(1), gmt: int(2) });

export const SC_258 = message('SC_258', { openTime: int(1) });

export const SC_260 = message('SC_260', { type: int(1), content: text(2) });

export const SC_272 = message('SC_272', { openDays: int(1), open08Day: int(2) });

/**
 * SC_690 is named as the answer since the number 707 does not lead to it.
 */
export const CS_707 = message('CS_707', { sysid: int(1), recordUid: int(2) }, ['SC_690']);

export const SystemOpenStruct = message('SystemOpenStruct', {
  sysId: int(1),
  /** 1 when the system is closed. */
  state: int(2),
  /** The platforms that stay exempt. */
  filterList: repeated(3, text),
});
export type SystemOpenStruct = Of<typeof SystemOpenStruct>;

export const SC_22900 = message('SC_22900', { closeList: repeated(1, SystemOpenStruct) });

export const SC_22902 = message('SC_22902', { closeStruct: one(1, SystemOpenStruct) });

export const CS_30901 = message('CS_30901', { sysId: int(1), passId: int(2) });

/**
 * Either record is null when it was not sent, so readers must allow for a missing one.
 */
export const SC_30902 = message('SC_30902', {
  fastest: one(1, RecordStruct),
  lowest: one(2, RecordStruct),
  sysId: int(3),
  passId: int(4),
});
