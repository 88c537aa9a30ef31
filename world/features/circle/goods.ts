import type { Goods } from '../../game/sheet';

export const EXCHANGE_TOKEN = 34600001;
export const TEAM_TOKEN = 36400001;

export const jade = (num: number): Goods => ({ id: 10100001, num });
export const copper = (num: number): Goods => ({ id: 10100011, num });
export const tokens = (num: number): Goods => ({ id: EXCHANGE_TOKEN, num });
export const charms = (num: number): Goods => ({ id: TEAM_TOKEN, num });
export const goods = (id: number, num: number): Goods => ({ id, num });
