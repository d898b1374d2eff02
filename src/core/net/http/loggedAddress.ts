/** An address as logs may show it: the names of its query, without the values. */
export function loggedAddress(address: string): string {
  return address.replace(/([?&][^=&#]*)=[^&#]*/g, '$1=');
}
