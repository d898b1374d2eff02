/** A guild's name behind the mark of its zone. */
export function guildTitle(zoneId: number, name: string): string {
  return `[s${zoneId}]${name}`;
}
