import type { MessageType, Values } from '@/protocol/MessageType';
import type { NProtoNum } from '@/protocol/NProtoNum';
import { SC_108, SC_120, SC_140, SC_164 } from '@/protocol/role.messages';
import { SC_250 } from '@/protocol/server.messages';
import type { PlayerBaseStrut } from '@/protocol/structs';
import type { Connection } from './Connection';
import { type Goods, sumUp } from './goods';
import { type Filling, Refusal } from './Refusal';
import type { Zone } from './Zone';

/** Fixed texts of a kick. */
export enum Kick {
  OtherDevice,
  Maintenance,
  LineLost,
}

/** What everyone wears at first, by the table of looks. */
const FIRST_LOOKS = { modelId: 1001, icon: 2001, frame: 3001, chatFrame: 5001 };

/** A role of the zone, its player present or not. */
export class Player {
  /** Null while the player is away. */
  connection: Connection | null = null;
  /** How often a client has entered that had just been loaded, and knew nothing yet. */
  logins = 0;
  readonly role = SC_108.create({ level: 1, militaryRank: 1, guanqia: 1, ...FIRST_LOOKS });
  /** The features' parts, by what makes them: see `playerState`. */
  readonly states = new Map<unknown, object>();

  constructor(
    readonly zone: Zone,
    readonly id: number,
    name: string,
    readonly zoneId: number,
  ) {
    Object.assign(this.role, { heroId: id, name });
  }

  /** Goes nowhere while the player is away; he gets everything anew when he comes back. */
  send(message: NProtoNum): void;
  send<T extends object>(message: MessageType<T>, values: Values<T>): void;
  send(message: NProtoNum | MessageType, values?: object): void {
    this.connection?.send(message, values);
  }

  /** Shows a status text, whose places the parameters fill. */
  refuse<Code extends number>(code: Code, ...params: Filling<Code>): void;
  refuse(code: number, ...params: (number | string)[]): void {
    this.send(SC_250, { code, params: params.map(String) });
  }

  /** Shows a reason, after which the player can only go back to the login screen. */
  kick(reason: Kick | string): void {
    if (typeof reason === 'string') this.send(SC_164, { content: reason });
    else this.send(SC_140, { type: reason });
    this.connection?.close();
  }

  /** Silently: for what the answer itself shows, or what only comes back. Everything else is an `award`. */
  grant(goods: readonly Goods[]): void {
    for (const [kind, amounts] of sumUp(goods, 1)) this.zone.keeperOf(kind).change(this, amounts);
  }

  /** Nobody can pay less than nothing, or a part of a thing. */
  canPay(cost: readonly Goods[]): boolean {
    if (cost.some(([, , count]) => !Number.isSafeInteger(count) || count < 0)) return false;
    return [...sumUp(cost, -1)].every(([kind, amounts]) => {
      const keeper = this.zone.keeperOf(kind);
      return [...amounts].every(([id, by]) => keeper.count(this, id) + by >= 0);
    });
  }

  /** Takes the goods, or refuses and takes nothing. */
  charge(cost: readonly Goods[]): boolean {
    if (!this.canPay(cost)) {
      this.refuse(Refusal.NotEnough);
      return false;
    }
    for (const [kind, amounts] of sumUp(cost, -1)) this.zone.keeperOf(kind).change(this, amounts);
    return true;
  }

  setLevel(level: number): void {
    this.role.level = level;
    this.tellAttributes({ lv: level });
  }

  setPower(power: number): void {
    this.role.totalStrendth = power;
    this.tellAttributes({ totalStrendth: power });
  }

  /** Tells new values by attribute name or currency id. */
  tellAttributes(values: Readonly<Record<string, number>>): void {
    this.send(SC_120, { attrJson: JSON.stringify(values) });
  }

  /** How others see the player. */
  get card(): PlayerBaseStrut {
    const { role } = this;
    return {
      rid: this.id,
      zoneId: this.zoneId,
      name: role.name,
      head: role.icon,
      headIcon: role.frame,
      level: role.level,
      fight: role.totalStrendth,
      militaryRank: role.militaryRank,
      gang: role.unionName,
      model: role.modelId,
      titleId: role.titleId,
    };
  }
}
