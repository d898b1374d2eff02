/*
 * Gives five figure ids their drawings: four by a single name, 1010205 piece by piece from
 * several.
 */
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  people: {
    5010204: 'hongxiao',
    6010204: 'biwu',
    7010204: 'chixiao',
    8010204: 'taibai',
    1010205: {
      hair: 'qingluan',
      face: 'qingluan',
      robe: 'hongxiao',
      sash: 'hongxiao',
      weapon: 'yueyao',
      aura: 'chixiao',
    },
  },
});
