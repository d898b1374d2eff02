/*
 * Assigns a drawing to each picture name under wayIcon/. WayBtn asks for the icon named in the row
 * of a system and, if there is none, for the number of the system. Hence the two sorts of keys:
 * computed ones carry the number from UIConstEnum, written ones such as wayIcon/recharge carry a
 * name.
 */
import { glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum as way } from '@/ui/framework/ids/UIConstEnum';

/**
 * Gives the glyphs here one common setting, whereas sprites need just their path.
 */
const mark = (icon: string) => glyph(icon, { on: 'paper' });

/** By the picture that a system has in the table, or else by its number. */
export default {
  icon: {
    [`wayIcon/${way.task}`]: sprite('items/scroll'),
    [`wayIcon/${way.treasure_task}`]: sprite('items/scroll'),
    [`wayIcon/${way.MainLineGuaji}`]: mark('hourglass'),
    [`wayIcon/${way.daily_trial}`]: mark('calendar'),
    [`wayIcon/${way.jbp}`]: sprite('items/ingot'),
    [`wayIcon/${way.SixiangTa_MainView}`]: mark('pagoda'),
    'wayIcon/recharge': sprite('items/jade'),
    'wayIcon/daily-pass': mark('ticket'),
    [`wayIcon/${way.xiuLuoZhanchang_Main}`]: mark('crossed-swords'),
    [`wayIcon/${way.tiandibang}`]: mark('dragon-head'),
    [`wayIcon/${way.fengshenbang}`]: mark('tied-scroll'),
    [`wayIcon/${way.WenDingSanJie_BaoMing}`]: mark('trophy-cup'),
    [`wayIcon/${way.DianFengDuiJue_Main}`]: mark('laurel-crown'),
    [`wayIcon/${way.sanhuang}`]: mark('crown'),
    [`wayIcon/${way.zhuxianjianzhen}`]: mark('broadsword'),
    [`wayIcon/${way.friend}`]: mark('two-shadows'),
    [`wayIcon/${way.fuhuaYeQian}`]: mark('egg-clutch'),
    [`wayIcon/${way.YuanShengChoujiang}`]: mark('lotus'),
    [`wayIcon/${way.FaBaoChouJiang}`]: sprite('items/token'),
    [`wayIcon/${way.shenYanxi}`]: sprite('items/book-sutra'),
    'wayIcon/spirit-realm': sprite('imps/mushroom'),
    [`wayIcon/${way.fusangshu_bingjie}`]: sprite('items/soulflame'),
    [`wayIcon/${way.fusangshu_fenjie}`]: mark('cycle'),
  },
} satisfies PictureTable;
