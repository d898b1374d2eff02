import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from './ReddotEnum';
import type { ReddotKey } from './ReddotVo';

/** The part of the red-dot tree that is there from the start: each parent with its children. */
export const ReddotConst: readonly (readonly [parent: ReddotKey, children: readonly ReddotKey[]])[] = [
  [ReddotEnum.hero_group, [UIConstEnum.yishou]],
  [ReddotEnum.friend, [ReddotEnum.friend_list, ReddotEnum.friend_apply]],
  [
    ReddotEnum.demonTower,
    [ReddotEnum.demonTower_nodeReward, ReddotEnum.demonTower_zl, ReddotEnum.demonTower_daily],
  ],
  [ReddotEnum.rank, [ReddotEnum.rank_sixiangtaRed, ReddotEnum.rank_shili, ReddotEnum.rank_wanfa]],
  [
    ReddotEnum.fuhuaRed,
    [
      ReddotEnum.shentong_yanxi,
      ReddotEnum.faxiang_ganwu,
      ReddotEnum.fuhua_yeqian,
      ReddotEnum.yuanshenbaojian_yeqian,
      ReddotEnum.FaBaochouJiang_yeqian,
    ],
  ],
  [ReddotEnum.fuhua_yeqian, [ReddotEnum.fuhua_gaoji, ReddotEnum.fuhua_youqin, ReddotEnum.fuhua_zhenyin]],
  [
    ReddotEnum.fuhua_gaoji,
    [ReddotEnum.fuhua_jifen, ReddotEnum.fuhua_meireimianfei, ReddotEnum.fuhua_gaojiTen],
  ],
  [ReddotEnum.fuhua_zhenyin, [ReddotEnum.fuhua_zhenyinTen, ReddotEnum.fuhua_zhenyingduihuan]],
  [ReddotEnum.equipRed, [ReddotEnum.equipChuandaiRed, ReddotEnum.equipQianghuangRed]],
  [
    ReddotEnum.zhuzhenRed,
    [
      ReddotEnum.shentong,
      ReddotEnum.lunarMasion,
      ReddotEnum.equipRed,
      UIConstEnum.yuanshen,
      ReddotEnum.faBao,
      ReddotEnum.faxiang,
      UIConstEnum.yaoLing,
    ],
  ],
  [ReddotEnum.task, [ReddotEnum.task_daily, ReddotEnum.task_cj]],
  [
    ReddotEnum.task_cj,
    [ReddotEnum.task_cj_lv, ReddotEnum.task_cj_yq1, ReddotEnum.task_cj_yq2, ReddotEnum.task_cj_yq3],
  ],
  [ReddotEnum.task_daily, [ReddotEnum.task_daily_lv, ReddotEnum.task_daily_yijian, ReddotEnum.task_zl]],
  [
    ReddotEnum.trial,
    [
      ReddotEnum.trial_daily,
      ReddotEnum.zhuxian,
      ReddotEnum.xixizhiluRed,
      ReddotEnum.zhuoluzhizhanRed,
      UIConstEnum.chuidiao_zhutian,
    ],
  ],
  [
    ReddotEnum.trial_daily,
    [
      ReddotEnum.trial_daily_equip,
      ReddotEnum.trial_daily_lingshi,
      ReddotEnum.trial_daily_soul,
      ReddotEnum.trial_daily_Exp,
    ],
  ],
  [ReddotEnum.trial_daily_equip, [ReddotEnum.trial_daily_equip_sao, ReddotEnum.trial_daily_equip_challenge]],
  [
    ReddotEnum.trial_daily_lingshi,
    [ReddotEnum.trial_daily_lingshi_sao, ReddotEnum.trial_daily_lingshi_challenge],
  ],
  [ReddotEnum.trial_daily_soul, [ReddotEnum.trial_daily_soul_sao, ReddotEnum.trial_daily_soul_challenge]],
  [ReddotEnum.trial_daily_Exp, [ReddotEnum.trial_daily_Exp_sao, ReddotEnum.trial_daily_Exp_challenge]],
  [ReddotEnum.maoxian, [ReddotEnum.maoxian_youli, ReddotEnum.mainLinezjjlRed]],
  [
    ReddotEnum.maoxian_youli,
    [ReddotEnum.maoxian_youli_check, ReddotEnum.maoxian_youli_refresh, ReddotEnum.maoxian_youli_node],
  ],
  [
    ReddotEnum.zongzu_dtlieyao,
    [
      ReddotEnum.zongzu_dtlieyaoCountRed,
      ReddotEnum.zongzu_dtlieyaoBoxRed0,
      ReddotEnum.zongzu_dtlieyaoStageRed,
    ],
  ],
  [ReddotEnum.zongzu_dtlieyaoStageRed, [ReddotEnum.zongzu_dtlieyaoBoxRed1]],
  [ReddotEnum.zongzu_yuanzhuRed, [ReddotEnum.zongzu_yuanzhuCountRed, ReddotEnum.zongzu_yuanzhuKeLingquRed]],
  [
    ReddotEnum.xixizhiluRed,
    [
      ReddotEnum.xixizhiluRed_shoutongputongRed,
      ReddotEnum.xixizhiluRed_shoutongkunanRed,
      ReddotEnum.xixizhiluRed_shoutongemengRed,
      ReddotEnum.xixizhiluRed_meiReRed,
    ],
  ],
  [ReddotEnum.zhuxian, [ReddotEnum.zhuxian_cj, ReddotEnum.zhuxian_zl, ReddotEnum.zhuxian_chongzhi]],
  [UIConstEnum.main_city, [UIConstEnum.zongzu]],
  [UIConstEnum.zongzu_main, [ReddotEnum.zongzu_dtlieyao, ReddotEnum.zongzuLingdiRed]],
  [ReddotEnum.zongzu_trial, [ReddotEnum.zongzu_trial_reward, ReddotEnum.zongzu_trial_Challenge]],
  [ReddotEnum.zhuoluzhizhanRed, [ReddotEnum.zhuoluzhizhanGKRed, ReddotEnum.zhuoluzhizhanZJRed]],
  [ReddotEnum.zhuoluzhizhanGKRed, [ReddotEnum.zhuoluzhizhan_meireRed, ReddotEnum.zhuoluzhizhanGK_BoxRed]],
  [ReddotEnum.chat, [ReddotEnum.zongzu_yuanzhuRed, ReddotEnum.chat_private]],
  [ReddotEnum.zongzuLingdiRed, [ReddotEnum.zzldChalCountRed, ReddotEnum.zzldTaskLingquRed]],
  [ReddotEnum.zzldTaskLingquRed, [ReddotEnum.zzldmeireTaskLingquRed, ReddotEnum.zzldSaijiTaskLingquRed]],
  [UIConstEnum.MeiZhouMeiYueXianGou, [ReddotEnum.MeiZhouMeiYueXG_Zhou, ReddotEnum.MeiZhouMeiYueXG_Yue]],
  [UIConstEnum.XianShiHuoDong, [ReddotEnum.LeiJiChongZhiRed]],
  [UIConstEnum.seven_day, [ReddotEnum.seven_buy, ReddotEnum.seven_task, ReddotEnum.seven_mb]],
  [
    ReddotEnum.sanhuang,
    [ReddotEnum.sanhuang_zl, ReddotEnum.sanhuang_rob, ReddotEnum.sanhuang_wendao, ReddotEnum.sanhuang_report],
  ],
  [
    ReddotEnum.yuanshenbaojian_yeqian,
    [
      ReddotEnum.yuanshenbaojian_meireimianfei,
      ReddotEnum.yuanshenbaojian_Ten,
      ReddotEnum.yuanshenbaojian_mianfeilibao,
    ],
  ],
  [
    ReddotEnum.FaBaochouJiang_yeqian,
    [
      ReddotEnum.FaBaochouJiang_meireimianfei,
      ReddotEnum.FaBaochouJiang_Ten,
      ReddotEnum.FaBaochouJiang_mianfeilibao,
    ],
  ],
  [
    UIConstEnum.FiveQianChou,
    [
      ReddotEnum.FiveQianChou_lingqucishu,
      ReddotEnum.FiveQianChou_lishilingqucishu,
      ReddotEnum.FiveQianChou_renwulingqu,
    ],
  ],
  [
    UIConstEnum.TianMingQianChou,
    [
      ReddotEnum.TianMingqianchou_lingqucishu,
      ReddotEnum.TianMingqianchou_chongzhi,
      ReddotEnum.TianMingqianchou_renwulingqu,
    ],
  ],
  [
    UIConstEnum.FuYunQianChou,
    [
      ReddotEnum.Fuyunqianchou_lingqucishu,
      ReddotEnum.Fuyunqianchou_chongzhi,
      ReddotEnum.Fuyunqianchou_renwulingqu,
    ],
  ],
  [ReddotEnum.faBao, [ReddotEnum.faBao_faBao, ReddotEnum.faBao_chuzhan]],
  [ReddotEnum.faBao_faBao, [ReddotEnum.fabao_faBao_faBao, ReddotEnum.fabao_faBao_tujian]],
  [ReddotEnum.lunarMasion, [ReddotEnum.lunarMasion_skill, ReddotEnum.lunarMasion_tiaoMustar]],
  [ReddotEnum.shentong_yanxi, [ReddotEnum.shentong_yanxi_gift, ReddotEnum.shentong_yanxi_draw]],
  [ReddotEnum.faxiang, [ReddotEnum.faxiang_faxiang, ReddotEnum.faxiang_tujian, ReddotEnum.faxiang_game]],
  [
    ReddotEnum.faxiang_faxiang,
    [
      ReddotEnum.faxiang_faxiang_lv,
      ReddotEnum.faxiang_faxiang_star,
      ReddotEnum.faxiang_faxiang_jie,
      ReddotEnum.faxiang_faxiang_xq,
      ReddotEnum.faxiang_faxiang_zhu,
      ReddotEnum.faxiang_faxiang_active,
    ],
  ],
  [ReddotEnum.faxiang_ganwu, [ReddotEnum.faxiang_ganwu_choujaing, ReddotEnum.faxiang_ganwu_gift]],
  [
    ReddotEnum.faxiang_game,
    [
      ReddotEnum.faxiang_game_box,
      ReddotEnum.faxiang_game_zl,
      ReddotEnum.faxiang_game_task,
      ReddotEnum.faxiang_game_dayChallenge,
    ],
  ],
  [ReddotEnum.faxiang_faxiang_xq, [ReddotEnum.faxiang_faxiang_hc]],
  [
    ReddotEnum.wendingsanjieRed,
    [
      ReddotEnum.wdsjBaomingRed,
      ReddotEnum.wdsjBaomingRawardRed,
      ReddotEnum.wdsjpipeiRed,
      ReddotEnum.wdsjTaskLingquRed,
    ],
  ],
  [ReddotEnum.wdsjTaskLingquRed, [ReddotEnum.wdsjmeireTaskLingquRed, ReddotEnum.wdsjchengjiuTaskLingquRed]],
  [UIConstEnum.Yijie, [ReddotEnum.kuaFu_Tab, ReddotEnum.benFu_Tab]],
  [
    ReddotEnum.kuaFu_Tab,
    [
      UIConstEnum.campBattle,
      ReddotEnum.wendingsanjieRed,
      ReddotEnum.XiuLuoZhanchangRed,
      ReddotEnum.wanjiebazhu,
      ReddotEnum.DianFengDuiJueRed,
    ],
  ],
  [ReddotEnum.benFu_Tab, [ReddotEnum.tiandibang, UIConstEnum.fengshenbang, ReddotEnum.sanhuang]],
  [ReddotEnum.tiandibang, [ReddotEnum.tiandibang_mb, ReddotEnum.tiandibang_dw]],
  [
    ReddotEnum.XiuLuoZhanchangRed,
    [
      ReddotEnum.XiuLuoZhanchang_Count,
      ReddotEnum.XiuLuoZhanchang_chengJiuRewardRed,
      ReddotEnum.XiuLuoZhanchang_fangshouzhanbaoRed,
    ],
  ],
  [
    ReddotEnum.DianFengDuiJueRed,
    [
      ReddotEnum.DianFengDuiJue_Buzhen_Red,
      ReddotEnum.DianFengDuiJue_MFtiaozhan_Red,
      ReddotEnum.DianFengDuiJue_MeiReBaoXiang_Red,
      ReddotEnum.DianFengDuiJue_DuanWei_Red,
      ReddotEnum.DianFengDuiJue_ZhanLing_Red,
    ],
  ],
  [ReddotEnum.wanjiebazhu, [ReddotEnum.wanjiebazhu_guess, ReddotEnum.wanjiebazhu_mobai]],
  [ReddotEnum.jiuchongyaota_red, [ReddotEnum.demonTower, ReddotEnum.sxiangta_Red]],
  [
    ReddotEnum.sxiangta_Red,
    [
      ReddotEnum.sxiangta_tiaozhancishu,
      ReddotEnum.sxiangta_guanxincishu,
      ReddotEnum.sxiangta_ZhanLing_Red,
      ReddotEnum.sxiangta_zhangjieReward_Red,
      ReddotEnum.sxiangta_meitianZhuquan_Red,
    ],
  ],
  [
    UIConstEnum.PengLaiGe_Main,
    [
      ReddotEnum.penglaige_jianzao_red,
      ReddotEnum.penglaige_gerenmubiao_red,
      ReddotEnum.penglaige_quanfumubiao_red,
      ReddotEnum.penglaige_duihuan_red,
      ReddotEnum.penglaige_xuanxian_red,
    ],
  ],
  [
    ReddotEnum.penglaige_jianzao_red,
    [ReddotEnum.penglaige_jianzaoTenCost_red, ReddotEnum.penglaige_zhulilibao_red],
  ],
  [
    ReddotEnum.penglaige_xuanxian_red,
    [ReddotEnum.penglaige_xuanxianCount_red, ReddotEnum.penglaige_ZhanLing_red],
  ],
  [
    ReddotEnum.xianyuan_red,
    [
      ReddotEnum.xianyuan_jiezhishengji_red,
      ReddotEnum.xianyuan_xuyuanshu_red,
      ReddotEnum.xianyuan_renwu_red,
      ReddotEnum.xianyuan_lizeng_red,
    ],
  ],
  [ReddotEnum.xianyuan_renwu_red, [ReddotEnum.xianyuan_Task_red, ReddotEnum.xianyuan_cj_red]],
  [UIConstEnum.NiuDang_entry, [ReddotEnum.niuDan_Red]],
  [ReddotEnum.niuDan_Red, [ReddotEnum.niuDan_lingquBi_red]],
  [UIConstEnum.yaoLingMiJing_Main, [ReddotEnum.yaoLingMiJing_Red]],
  [
    ReddotEnum.yaoLingMiJing_Red,
    [ReddotEnum.yaoLingMiJing_saodang_Red, ReddotEnum.yaoLingMiJing_zhanLing_Red],
  ],
  [
    ReddotEnum.yaoLingMiJing_zhanLing_Red,
    [ReddotEnum.yaoLingMiJing_mjzl_Red, ReddotEnum.yaoLingMiJing_ylzl_Red],
  ],
  [ReddotEnum.UITopItem, [ReddotEnum.jbp]],
];
