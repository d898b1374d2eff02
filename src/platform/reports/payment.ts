/*
 * Builds the two forms of a payment order from the order itself, its row in the recharge table,
 * and the current zone and role.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import type { PaymentOrder } from '@/core/start/platformFront';
import { Config } from '@/tables/Config';

/**
 * Fen in a yuan: a price of 6 becomes an amount of 600.
 */
const FEN = 100;

/** An order as the account service takes it. */
export function orderForService(order: PaymentOrder) {
  const name = productOf(order)?.name;
  return { ...order, orderName: name, orderDesc: name, ...purchaseOf(order) };
}

/** An order as phone apps take it. */
export function orderForApp(order: PaymentOrder) {
  return { ...order, orderName: productOf(order)?.name, ...purchaseOf(order), payCallback: '' };
}

function productOf({ pay_id }: PaymentOrder) {
  return Config.chongzhi_602?.[pay_id];
}

/**
 * Spread after the order, so these fields win over its own of the same name. An unknown `pay_id`
 * gives amount 0, and without a role its fields are undefined.
 */
function purchaseOf(order: PaymentOrder) {
  const { zoneid, zoneName } = LoginParams.gInst();
  const role = RoleCtrl.gInst().getRoleInfo();
  return {
    serverId: zoneid,
    serverName: zoneName,
    roleId: role?.heroId,
    roleName: role?.name,
    roleLevel: role?.level,
    amount: (productOf(order)?.price ?? 0) * FEN,
    ext: '',
  };
}
