/** What stands before the names of players of other zones. */
export function zoneMark(zoneId: number): string {
  return zoneId ? `[S${zoneId}]` : '';
}
