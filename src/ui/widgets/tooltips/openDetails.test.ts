/*
 * Checks which view opens for the fragments of different things, and with what data. Small tables
 * link the items to what they make, two registered classes supply pets and law forms, and the
 * opening of views is recorded instead of done.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EFragmentType, EItemType } from '@/core/enums/BagConst';
import { ItemVo } from '@/core/items/ItemVo';
import { registered } from '@/layer/classes';
import { dropRun, Singleton } from '@/layer/run';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { hasDetails, openDetails } from './openDetails';

/**
 * The ids also tell the two skins apart: both have the same kind, and the table whose cost names
 * the item decides whose skin it is.
 */
const [ARTEFACT, OWN_SKIN, PET_SKIN, LAW_FORM, PET, PEACH] = [1, 2, 3, 4, 5, 6];
const FOX = 2001;

registered(
  class YiShouVo {
    /**
     * The highest star and level given here, 10 and 200, are what the pet must carry when its view
     * opens.
     */
    static create = (baseId: number) => ({ baseId, cfgMaxStar: 10, starCfg: { level_max: 200 } });
  },
);
registered(
  class FaxiangCtrl extends Singleton {
    /**
     * Ten times the item's id, so law form 4 must open with 40.
     */
    getfxIdByItemId = (itemId: number) => itemId * 10;
  },
);

const fragment = (id: number, leixing2: EFragmentType) => ({ id, leixing: EItemType.Fragment, leixing2 });

beforeEach(() => {
  // Clears what the last case left before the tables are filled anew.
  dropRun();
  Config.init(
    mergeRows([
      {
        daoju_201: [
          fragment(ARTEFACT, EFragmentType.fabao),
          fragment(OWN_SKIN, EFragmentType.Skin),
          fragment(PET_SKIN, EFragmentType.Skin),
          fragment(LAW_FORM, EFragmentType.faxiang),
          fragment(PET, EFragmentType.Card),
          { id: PEACH, leixing: EItemType.Consumable },
        ],
        fabao_250: [{ id: 1, fbid: 21, item: ARTEFACT }],
        zjpf_267: [{ ID: 31, cost: [[1, OWN_SKIN, 50]] }],
        yspf_209: [{ ID: 41, dyys: FOX, cost: [[1, PET_SKIN, 50]] }],
        hecheng_212: [{ id: PET, hero: FOX }],
      },
    ]),
  );
});

test.each([
  ['an artefact', ARTEFACT, [UIConstEnum.fabao_detail, { id: 21, star: 0, isMaxPreLooks: true }]],
  ['a skin of the player', OWN_SKIN, [UIConstEnum.main_skin]],
  ['a skin of a pet', PET_SKIN, [UIConstEnum.yishou_skin, { baseId: FOX, skin_jump: 41 }]],
  ['a law form', LAW_FORM, [UIConstEnum.faxiang_detail_tips, 40]],
  ['a pet at its best', PET, [UIConstEnum.yishou_look, { yihsou: { baseId: FOX, star: 10, lev: 200 } }]],
])('the details of a fragment show %s', (_, id, opening) => {
  // The spy outlives a case, so its earlier calls are wiped before it is used again.
  const open = vi.spyOn(ViewMgr, 'open').mockReset().mockReturnValue(true);
  vi.spyOn(ViewMgr.gInst(), 'closeTipsLayer').mockReturnValue();
  const item = ItemVo.create(id);
  expect(hasDetails(item)).toBe(true);
  openDetails(item);
  // Compares just the named fields, since a pet carries more of them, but still demands exactly
  // one opening.
  expect(open.mock.calls).toMatchObject([opening]);
});

test('what makes nothing has no details', () => {
  expect(hasDetails(ItemVo.create(PEACH))).toBe(false);
});
