/** What can stand on a map: its size as it is drawn. */
export const PROPS = {
  pine: [176, 216],
  bamboo: [200, 200],
  rock: [144, 112],
  stump: [112, 96],
  lantern: [104, 152],
  shrine: [184, 200],
  mushrooms: [176, 112],
  pond: [248, 152],
  fence: [176, 100],
  bridge: [224, 152],
} as const;

export type Prop = keyof typeof PROPS;
