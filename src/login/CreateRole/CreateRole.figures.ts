/*
 * Registers on import which drawn person stands for each of four figure ids.
 */
import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  people: { 1010204: 'qingluan', 2010204: 'yunhe', 3010204: 'yueyao', 4010204: 'mochen' },
});
