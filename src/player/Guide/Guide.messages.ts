import { repeated, text } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** Saves the step at which the tutorial stands. */
export const CS_195 = message('CS_195', { guilds: repeated(1, text) }, []);
export const SC_196 = message('SC_196', { guilds: repeated(1, text) });
