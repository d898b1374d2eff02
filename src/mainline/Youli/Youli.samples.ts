/*
 * Supplies sample data for the test pictures of the journey windows. Jobs are built by name from
 * JOBS and handed straight to the handlers of YouliCtrl, as if the zone had sent them. The default
 * export ties each window to its id and to the step that fills it beforehand.
 */
import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { HOUR } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { Clock } from '@/layer/time/Clock';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { JOBS } from './jobs';
import { SC_30600, SC_30610, TourStruct } from './Youli.messages';
import { YouliCtrl } from './YouliCtrl';

const HALF_A_SECOND = 500;

/**
 * Ids count from 1, so the first job has id 1. An unknown name gives 0, and the job then gets a
 * reward of zeros.
 */
const idOf = (name: string) => JOBS.findIndex((kind) => kind.name === name) + 1;

/** A job by its name and place; the pets have left so many hours ago. */
function job(name: string, index: number, zyList: number[], hoursAway?: number): TourStruct {
  const id = idOf(name);
  const [type = 0, configId = 0, num = 0] = JOBS[id - 1]?.reward ?? [];
  // Each place starts two pets further on: place 2 with two camps takes the pets at 11 and 12,
  // place 3 with one takes 13, and place -1 with three takes 5 to 7. So no pet is on two of the
  // journeys under way.
  const pets = [...YiShouCtrl.gInst().yiShouData.values()].slice(
    7 + 2 * index,
    7 + 2 * index + zyList.length,
  );
  const generalList = pets.map((pet) => ({ guid: pet.id, cfgId: pet.base_id, star: pet.star, skin: 0 }));
  // Compared with undefined, so that 0 hours would still count as having left.
  const left = hoursAway !== undefined;
  return TourStruct.create({
    key: index + 1,
    id,
    index,
    zyList,
    reward: { type, configId, num },
    acceptTime: left ? ServerTime.gInst().serverTime - hoursAway * HOUR : 0,
    generalList: left ? generalList : [],
  });
}

function fillBoard(): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  // A job whose reward has been taken, which acceptTime -1 marks; the spread keeps everything
  // else.
  const collected = { ...job('湖心采莲', 5, [2]), acceptTime: -1 };
  const infoList = [
    job('昆仑寻玉', 0, [1, 2, 3]),
    job('火山采晶', 1, [4, 1]),
    job('护送商队', 2, [2, 3], 1.3),
    job('竹海听风', 3, [1], 2),
    job('巡视药田', 4, [3]),
    collected,
  ];
  // 1.43 hours is 1 hour, 25 minutes and 48 seconds from now.
  const overflowTime = ServerTime.gInst().serverTime + 1.43 * HOUR;
  const store = YouliCtrl.gInst();
  store.SC_30600(SC_30600.create({ infoList, tourNum: 64, freeNum: 2, overflowTime }));
}

function showTravellers(): void {
  // The last job has lost its place on the board to another, hence the index below 0, but its pets
  // are still away.
  const jobsList = [
    job('竹海听风', 3, [1], 2),
    job('护送商队', 2, [2, 3], 1.3),
    job('雪岭寻踪', -1, [1, 2, 3], 0.7),
  ];
  YouliCtrl.gInst().SC_30610(SC_30610.create({ jobsList }));
}

const { youli, youli_auto, youli_check, youli_detail } = UIConstEnum;

export default {
  YouliView: { prepare: fillBoard, id: youli },
  YouliAutoView: { id: youli_auto },
  YouliDetailView: {
    prepare: fillBoard,
    id: youli_detail,
    data: TourStruct.create({
      key: 1,
      id: idOf('昆仑寻玉'),
      zyList: [1, 2, 3],
      reward: { type: 4, configId: 0, num: 100 },
    }),
    taps: ['YouliDetailView.list[0]', 'YouliDetailView.list[2]'],
    // On the next day its job is gone.
    sweep: 'once',
  },
  // The zone answers first that nobody is away.
  YouliCheckView: {
    // Without the delay the zone's empty answer would arrive later and replace these travellers.
    prepare: () => Clock.gInst().after(HALF_A_SECOND, showTravellers),
    id: youli_check,
    seconds: 1,
  },
} satisfies Samples;
