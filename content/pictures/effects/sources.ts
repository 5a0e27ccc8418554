/**
 * Turns lists of folder names, grouped by how many frames each effect has, into one table and from
 * that into picture paths. Each string is split at single spaces, so a piece joined with + must
 * end in a space, or its last name fuses with the first of the next piece. The names of the usual
 * twelve frames go into the table first and the groups here second, so a folder named in both
 * keeps the number given here. The counts are object keys and come back as text, which is why they
 * pass through Number before they serve as lengths.
 */
const byFrames: Record<number, string> = {
  6: 'PingJiang_DuiJue djzhiye_stage ShiChangZhanLing/TiSheng ShiChangZhanLing/XiaJiang',
  7: 'LuZhi_ZuoWei1',
  8: 'DianJi LuZhi_ShengJi2 PingJiang_TaoTai caige_jindu',
  9: 'WPK_SAO JieZouDaShi_ks LuZhi_JieZou/Click_purple LuZhi_JieZou/Click_pink LuZhi_JieZou/Click_green LuZhi_JieZou/Click_blue',
  10: 'TanXun Luzhi_Perfect tingjiping_xfj qiangchewei_wf_wq1 qiangchewei_wf_wq2 qiangchewei_wf_wq3',
  11:
    'JieZouDaShi_bs JieZouDaShi_miss MingXingGongLue_1 MingXingGongLue_2 PingJiang_JinJi_L PingJiang_JinJi_R PingJiang_JinJi_L2 ' +
    'PingJiang_JinJi_R2 huodong_parallel_light Luzhi_DianLiang1 xinyuanzhaomu_mike LuZhi_JieZou/Good_purple LuZhi_JieZou/Good_pink ' +
    'LuZhi_JieZou/Good_green LuZhi_JieZou/Good_blue LuZhi_JieZou/Good_orange',
  13: 'Luzhi_miss luzhi_zhuanshu1 XunHui_SuiPian3 LuZhi_ZuoWei2 ShiChangZhanLing/KeZhi',
  14: 'JieZouDaShi_perfect lihua PingJiang_VS luzhi_zhuanshu2 ShiChangZhanLing/QuanTao MingRen_XuanZhong',
  15:
    'Luzhi_ShangZhen TuoWei btn_qianwangchongzhi LuZhi_JiangBei QianWangChongZhi PingJiang_JinJi JiTuan_Tp luzhi_zhuanshu3 ' +
    'ChouKa_ZhuanSuiPian qiangchewei_wf_rendygo LuZhi_JieZou/Perfect_purple LuZhi_JieZou/Perfect_pink LuZhi_JieZou/Perfect_green ' +
    'LuZhi_JieZou/Perfect_blue LuZhi_JieZou/Perfect_orange',
  16: 'HuiShou_ZhuanHua mendian_change mendian_up zhengce_changzhu qiangchewei_wf_djxg',
  17: 'XiTongKaiQi qiangchewei_wf_sl',
  18: 'HeChengQi_1 JiJin_BaoXiang T_ZhengCe yueka_cj yueka_zz HUD_ShuaGuang qiangchewei_wf_sb qirizhuli_zk1 qirizhuli_zk2',
  19: 'ShiChangZhanLing/GongJi',
  20: 'tequan MingXingGongLue_3bei',
  21: 'JieZouDaShi_good qiangchewei_wf_zd',
  23: 'HUD_GC',
  24:
    'JieZouDaShi_xs pifulibao_bg_centre pifulibao_bg_right pifulibao_bg_left chaozhikuizeng_cd chaozhikuizeng_led chaozhikuizeng_light0 ' +
    'chaozhikuizeng_light1 chaozhikuizeng_sound chaozhikuizeng_stage chaozhikuizeng_title yuangongsp1 yuangongsp2 yuangongssr1 yuangongssr2',
  43: 'JieZouDaShi_dj',
};

/** Effects of twelve frames, the usual number. */
const usual =
  'HUD_ShuaXin qiangchewei_sgd LuZhi_SsrKuang2 Luzhi_SaQian LuZhi_ShengJi pifulibao_title pifulibao_star pifulibao_stage ' +
  'pifulibao_audio_show LuZhi_Full LuZhi_Full2 chaozhikuizeng_bubble paishe_dahuo Luzhi_DianLiang2 Luzhi_Change chaozhikuizeng_star ' +
  'Luzhi_Good huodong_btn_blue huodong_btn_yellow JiJin_KLQ xinyuanzhaomu_bg HUD_ZhiYin xinyuanzhaomu_title_star BaoXiang djzhiye_beam ' +
  'BaoXiang2 djzhiye_bar LuZhi_liuShengJi WPK_PZ5 djzhiye_bg ChouKa_JuGuangDeng WPK_PZ6 djzhiye_dj WPK_PZ7 djzhiye_key_left ' +
  'djzhiye_key_right XingGuangDaDao_Kuang djzhiye_led_botton djzhiye_led_top XunHui_SuiPian4 djzhiye_light0 XunHui_SuiPian6 djzhiye_light1 ' +
  'XunHui_SuiPian8 djzhiye_light2 TuJian_JiHuo djzhiye_sound djzhiye_stand yrjj_beijing yrjj_fanli yrjj_ssr LuZhi_JieZou/Click_orange ' +
  'yrjj_sp zhengce_genghuan qiangchewei_wf_cf LuZhi_JieZou/Click_big1 LuZhi_JieZou/Click_big2 caige_red caige_blue caige_zhong huodong_grid ' +
  'ShiChangZhanLing/NengLiangQiu_Stand huodong_ssr shouchongbtn Gold huodong_btn0 shouchongtitle huodong_btn1 tuisongstar LuZhi_SsrKuang ' +
  'yyjj_yg_bj1 yyjj_yg_bj2 yyjj_yg_bj3 yyjj_yg_bj4 yrjj_ds_bj1 yrjj_ds_bj2 yrjj_ds_bj3 yrjj_zj_bj1 yrjj_zj_bj2 yrjj_zj_bj3 yrjj_conmom';

/** Every frame effect of the game by its folder, with its number of frames. */
export const effectSources: Record<string, number> = Object.fromEntries([
  ...usual.split(' ').map((source) => [source, 12]),
  ...Object.entries(byFrames).flatMap(([count, sources]) =>
    sources.split(' ').map((source) => [source, Number(count)]),
  ),
]);

/** The first frame's number; the others follow it. */
export const firstFrame = 10000;

/** The pictures of one effect, in order. */
export const framesOf = (source: string): string[] =>
  Array.from({ length: effectSources[source] }, (_, i) => `effect/${source}/${firstFrame + i}.png`);

/**
 * Walks the table in the order in which it was filled: the twelve-frame folders first, then the
 * groups by rising frame count, because integer-like keys are listed in ascending order. Each
 * folder is replaced by its run of paths, so "PingJiang_DuiJue" with 6 frames yields
 * effect/PingJiang_DuiJue/10000.png to 10005.png. The result is one flat list without gaps inside
 * an effect. A folder has to be in the table to have frames, since a missing length makes
 * Array.from return an empty list.
 */
export const effectFrames = (): string[] => Object.keys(effectSources).flatMap(framesOf);
