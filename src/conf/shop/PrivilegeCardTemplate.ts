/*
 * Finds a row of the privilege card's sheet by `cd` and kind together.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What the privilege card adds. */
export class PrivilegeCardTemplate extends Template {
  static readonly KIND_FREE = 1;
  static readonly KIND_BUY = 2;

  id = 0;
  order = 0;
  cd = 0;
  /** 1 free uses, 2 uses to buy. */
  kind = 0;
  value = 0;
  desc = '';

  /**
   * Narrows the `cd` group by kind; the first match wins, and null means there is no such row.
   */
  static getPrivilegeCardTemplate(cd: number, kind: number): PrivilegeCardTemplate | null {
    return GameConfig.getGroup('privilegeCard', 'cd', cd).find((one) => one.kind === kind) ?? null;
  }

  getDesc(): string {
    return this.desc;
  }
}
