import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join } from '../ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { RedPacket } from './ZongZuHongBao.messages';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

const NAMES = ['桐花小筑', '月下听雪', '青鸾衔书道人', '墨染山河', '赤霞仙子', '青莲剑客'];

function receivePackets(): void {
  join();
  const { myData } = ZongZuBaseCtrl.gInst();
  if (myData) Object.assign(myData.personData, { packetIds: [1001, 1002, 1003, 1001], rodNum: 2 });
  const own = PlayerBaseStrut.create({ rid: RoleCtrl.gInst().getRoleInfo()?.heroId });
  const packList = NAMES.map((name, index) => {
    const menber = PlayerBaseStrut.create({
      rid: 5 + index,
      name,
      head: 2001 + (index % 4),
      headIcon: 3001 + (index % 3),
    });
    const rodList = index < 2 ? [{ menber: own, money: [72, 416][index] ?? 0 }] : [];
    return RedPacket.create({ id: index + 1, configId: 1001 + (index % 2), menber, rodList });
  });
  ZongZuHongBaoCtrl.gInst().SC_30132({ packList });
  OwnAnswers.gInst().give(NProtoNum.CS_30131);
}

export default {
  ZongZuHongBaoEntry: { prepare: receivePackets, id: UIConstEnum.zongzu_hongbao },
  'ZongZuHongBaoEntry.send': {
    prepare: receivePackets,
    id: UIConstEnum.zongzu_hongbao,
    taps: ['ZongZuHongBaoEntry.baseBg.tabList[1]'],
  },
  HongBaoRecView: { prepare: receivePackets, id: UIConstEnum.zongzu_hongbao_rec },
  HongBaoSendView: { prepare: receivePackets, id: UIConstEnum.zongzu_hongbao_send },
  HongBaoShowView: { id: UIConstEnum.zongzu_hongbao_show, data: { configId: 1001, isBag: false } },
} satisfies Samples;
