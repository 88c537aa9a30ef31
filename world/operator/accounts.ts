import type { AgeClass } from '@/model/meta/account/Account';
import type { LoginRefusal } from '@/model/service/common/profile/ProfileService';
/** Age classes of the real-name rules, as codes 102 and 1012 carry them. */
export const UNVERIFIED = 0;
export const MINOR = 1;
export const ADULT = 2;

export interface Account {
  title: string;
  /** Has played for long: everything is open and the bags are full. */
  practised?: boolean;
  /** What his role is called, where two that have played for long must be told apart. */
  roleName?: string;
  /** Set only for accounts under the real-name rules; all others count as adults. */
  age?: AgeClass;
  /** The code that answers every login. */
  refusal?: LoginRefusal;
  /** Roles on more servers than the one last played: server id → days since the last visit. */
  visits?: Record<string, number>;
}

/** Who can sign in with the publisher's stand-in. Any other name is a new player. */
export const accounts: Record<string, Account> = {
  player: { title: '老玩家', practised: true, visits: { '1': 1 } },
  mate: { title: '同盟的老玩家', practised: true, roleName: '葦照影', visits: { '1': 1 } },
  new: { title: '新玩家' },
  traveller: { title: '三個伺服器的老玩家', practised: true, roleName: '雁南歸', visits: { '1': 3, '2': 1, '5': 9 } },
  unverified: { title: '未實名', age: UNVERIFIED },
  minor: { title: '未成年', age: MINOR },
  adult: { title: '已實名', age: ADULT },
  refused999: { title: '登入失敗 999', refusal: 999 },
  refused1001: { title: '登入驗證失敗 1001', refusal: 1001 },
  refused1005: { title: '地址被封禁 1005', refusal: 1005 },
  refused1006: { title: '伺服器未開放 1006', refusal: 1006 },
  refused1018: { title: '帳號被封禁 1018', refusal: 1018 },
};

export const accountOf = (name: string): Account => (Object.hasOwn(accounts, name) ? accounts[name] : { title: name });
