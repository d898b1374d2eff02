/** What a floating text says: rows of `zdpz_009`, which has more of them for buffs. */
export enum EAttrType {
  BaoJi = 1,
  ShanBi = 2,
  HuDun = 3,
  nuqi_up = 4,
  nuqi_low = 5,
  DingShen = 6,
  ZhongShang = 7,
  ChenMo = 8,
  WuDi = 9,
  ZhuoShao = 10,
  NuYan = 11,
  dmg_up = 12,
  dmg_low = 13,
  defence_up = 14,
  defence_low = 15,
  atk_up = 16,
  atk_low = 17,
  baoji_up = 18,
  baoji_low = 19,
  kangbao_up = 20,
  kangbao_low = 21,
  dmgreduce_up = 22,
  dmgreduce_low = 23,
  NiePan = 31,
  cutHp = 999,
  addHp = 1000,
}

/** Fonts made of pictures. */
export enum FloatFont {
  Damage = 'DmgFont',
  Cure = 'CureFont',
  Critical = 'CritFont',
  Shield = 'ShieldFont',
}

/** The others show their word alone. */
export const FLOAT_FONTS: Readonly<Record<number, FloatFont>> = {
  [EAttrType.BaoJi]: FloatFont.Critical,
  [EAttrType.HuDun]: FloatFont.Shield,
  [EAttrType.nuqi_up]: FloatFont.Damage,
  [EAttrType.nuqi_low]: FloatFont.Shield,
  [EAttrType.ZhongShang]: FloatFont.Damage,
  [EAttrType.ZhuoShao]: FloatFont.Damage,
  [EAttrType.NuYan]: FloatFont.Damage,
  [EAttrType.cutHp]: FloatFont.Damage,
  [EAttrType.addHp]: FloatFont.Cure,
};
