/*
 * Defines a command as two numbers and a text, and a message that brings a text back.
 */
import { int, text } from '@/protocol/fields';
import { message } from '@/protocol/message';

export const CS_99 = message('CS_99', { gmType: int(1), sysType: int(2), content: text(3) }, []);

export const SC_98 = message('SC_98', { content: text(1) });
