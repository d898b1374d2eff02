/** The kinds of items, as the bag tells them apart. */
export enum EItemType {
  Currency = 1,
  Pack = 2,
  Consumable = 3,
  Secret = 4,
  Fragment = 5,
  Equipment = 9,
}

/** What a pack gives: a draw, all of it, or one thing to choose. */
export enum EPackType {
  Random = 1,
  Fixed = 2,
  NSelectOne = 3,
}

/** What fragments make. */
export enum EFragmentType {
  Card = 1,
  fabao = 2,
  faxiang = 3,
  Skin = 4,
}

/** Where a shown item comes from, which decides what can be done with it. */
export enum EItemSource {
  none = 0,
  bag = 1,
  equip = 2,
}

/** Consumables that unlock something to wear. */
export enum ESettingType {
  Head = 4,
  HeadFrame = 5,
  Title = 6,
}
