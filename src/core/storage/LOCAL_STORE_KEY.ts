/** What `SaveDataManager` keeps. */
export enum LOCAL_STORE_KEY {
  sound = 'sound',
  buzhenJiBan = 'buzhenJiBan',
  mainlineGkid = 'mainlineGkid',
  fuhuaJumpAni = 'fuhuaJumpAni',
  meiritequanRed = 'meiritequanRed',
  hunduan_zhaohuan_tip = 'hunduan_zhaohuan_tip',
  setzhi_zhuxiaozhanghao = 'setzhi_zhuxiaozhanghao',
  qudao_yingsibaohu = 'qudao_yingsibaohu',

  // Their owners append a day, a period or an id.
  fuhuajifenRed = 'fuhuajifenRed',
  zongzuLingdiChalCountRed = 'zongzuLingdiChalCountRed',
  wendingsahnjiedengluRed = 'wendingsahnjiedengluRed',
  dashenzhenrongCheckBox = 'dashenzhenrongCheckBox',
  qsixiangta_meitianZhuli = 'qsixiangta_meitianZhuli',
}
