/** The two passes of the realms. */
export enum RealmPass {
  Card,
  Power,
}
