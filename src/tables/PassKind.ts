/** Whose pass a row of the table of passes is. */
export enum PassKind {
  DemonTower = 1,
  DailyTasks = 2,
  SwordFormation = 4,
  SanHuang = 5,
  KunLun = 7,
  TreasureHunt = 8,
  SiXiangTa = 9,
  HunDunAct = 10,
  FaxiangGame = 11,
  DianFengDuiJue = 12,
  /** The week card of the great fish stands there as well. */
  FishCard = 14,
  PengLaiGe = 18,
  YaoLingMiJing = 21,
  ChuiDiao = 22,
}
