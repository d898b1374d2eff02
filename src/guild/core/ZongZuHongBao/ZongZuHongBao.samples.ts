/*
 * Prepares the red packet views with a guild, packets of its members and packets of the player's
 * own. The pages share receivePackets, which fills the controllers before the view opens. The
 * popup needs only its opening data and has no preparation here.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join, players } from '../ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { RedPacket } from './ZongZuHongBao.messages';
import { ZongZuHongBaoCtrl } from './ZongZuHongBaoCtrl';

function receivePackets(): void {
  // Joining comes first because myData is read right after it; without myData the player's own
  // packets are left out.
  join();
  const { myData } = ZongZuBaseCtrl.gInst();
  if (myData) Object.assign(myData.personData, { packetIds: [1001, 1002, 1003, 1001], rodNum: 2 });
  const own = PlayerBaseStrut.create({ rid: RoleCtrl.gInst().getRoleInfo()?.heroId });
  // Ids count from 1 and the kinds alternate between 1001 and 1002. The player has a share in the
  // first two, 72 and 416, so grabbed and open cards both appear.
  const packList = players.slice(4, 10).map((menber, index) => {
    const rodList = index < 2 ? [{ menber: own, money: [72, 416][index] ?? 0 }] : [];
    return RedPacket.create({ id: index + 1, configId: 1001 + (index % 2), menber, rodList });
  });
  ZongZuHongBaoCtrl.gInst().SC_30132({ packList });
  // The pages send this request as they open.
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
  HongBaoShowView: {
    id: UIConstEnum.zongzu_hongbao_show,
    data: { configId: 1001, isBag: false },
    sweep: 'once',
  },
} satisfies Samples;
