import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  people: {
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
