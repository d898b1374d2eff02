/*
 * Drops tappable packets down the screen in small batches until the day's cap is reached or the
 * view closes. A timer started in open calls #rain, which takes packets from the pool or makes new
 * ones and tweens them downwards. A tap or the end of the fall retires a packet, moving it from
 * #falling to #pool for reuse. A packet belongs to just one of the two, and close relies on them
 * to find everything it must dispose of.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Fields } from '@/layer/layout/layout';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Random } from '@/layer/Random';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { stopTweens, tween } from '@/layer/tween/tween';
import type { UIButton } from '@/layer/widgets/UIButton';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { freePlace, type Taken } from './freePlace';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanCtrl } from './XianMoZhiZhanCtrl';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/**
 * A fall outlasts about six ticks (5 / 0.8 = 6.25), so with up to three packets a tick some twenty
 * can be falling at once.
 */
const TICK_SECONDS = 0.8;
const FALL_SECONDS = 5;
const PACKETS = [2, 3];
const KINDS = ['coin', 'lotus', 'gold'] as const;

type Packet = UIButton & Fields<typeof XianMoZhiZhan.ComXianMoZhiZhan10, UIButton>;

/** Red packets rain over the city: each tap grabs one. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_hongBao, LayerType.mainBottomLayer)
export class XianMoZhiZhanHongBaoView extends component<typeof XianMoZhiZhan.XianMoZhiZhanHongBaoView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanHongBaoView',
) {
  /** Those that fall, by where they have begun, and those that can fall again. */
  readonly #falling = new Map<Packet, Taken>();
  #pool: Packet[] = [];
  #tick: ScheduleEntry | undefined;

  /** A rain can begin anew while it rains. */
  open(): void {
    // Stop the old timer before its handle is overwritten; otherwise it would go on beside the new
    // one, and close could no longer reach it.
    SchedulerManager.gInst().unschedule(this.#tick);
    this.#tick = SchedulerManager.gInst().schedule(() => this.#rain(), TICK_SECONDS);
  }

  refresh(): void {}

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.xianmozhizhan_RedPacket_update, this.#endAtCap, this);
  }

  close(): void {
    SchedulerManager.gInst().unschedule(this.#tick);
    this.#tick = undefined;
    // Pooled packets have been taken off the view, so they are no longer among its children and
    // have to be disposed of here along with the falling ones.
    for (const packet of [...this.#falling.keys(), ...this.#pool]) {
      stopTweens(packet);
      packet.dispose();
    }
    this.#falling.clear();
    this.#pool = [];
  }

  #endAtCap(): void {
    if (XianMoZhiZhanVo.gInst().isPacketCapReached) ViewMgr.close(UIConstEnum.XianMoZhiZhan_hongBao);
  }

  #rain(): void {
    this.#endAtCap();
    // The cap check may just have closed the view, and close clears #tick. Going on would drop
    // packets into a closed view.
    if (!this.#tick) return;
    for (let count = Random.gInst().pick(PACKETS); count > 0; count--) this.#drop();
  }

  #drop(): void {
    const packet = this.#pool.pop() ?? this.#makePacket();
    const { width, height } = packet;
    // The place is chosen against the packets still falling, before this one joins the map.
    const x = freePlace(width, this.width, [...this.#falling.values()]);
    this.#falling.set(packet, { x, width });
    packet.setPosition(x, -height);
    packet.kind.selectedPage = Random.gInst().pick(KINDS);
    packet.visible = true;
    this.addChild(packet);
    // It travels from just above the view to just below it: a packet 100 high in a view of 1000
    // goes from -100 to 1100.
    tween(packet)
      .to({ y: this.height + height }, FALL_SECONDS)
      .onComplete(() => this.#retire(packet));
  }

  #makePacket(): Packet {
    const packet = UIPackages.gInst().create('XianMoZhiZhan', 'ComXianMoZhiZhan10') as Packet;
    // The next one may fall to where the finger has just been.
    packet.on(UIEvent.TOUCH_BEGIN, () => {
      // Stop the fall first, or its onComplete would retire the packet again and put it in the
      // pool twice, so that two drops would share one object.
      stopTweens(packet);
      XianMoZhiZhanCtrl.gInst().CG31623();
      this.#retire(packet);
    });
    return packet;
  }

  #retire(packet: Packet): void {
    packet.visible = false;
    packet.removeFromParent();
    this.#falling.delete(packet);
    this.#pool.push(packet);
  }
}
