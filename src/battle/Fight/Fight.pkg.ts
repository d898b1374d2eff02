/** The layouts of battles; the way into a zone loads them. */
export {};
