/** Unlocks the event of a server's first days; its screen tells it. */
export const PHRASE = '山海千抽';
