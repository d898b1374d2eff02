import { provideFigures } from '@/ui/figures/figureTables';

provideFigures({
  beasts: {
    /** Gathers what idling earns; the second one works for those who have the privilege. */
    2001: 'pixiu',
    2002: 'qilin',
  },
});
