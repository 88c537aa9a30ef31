import type { OpenWeaponExchangeFloorTemplate, OpenWeaponExchangeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';

/** A floor of the weapon hunt's exchange. */
export class OpenWeaponExchangeFloor {
  unlock = false;
  /** What must still be spent before it opens. */
  lessConsume: Goods | null = null;

  constructor(readonly templateId: number) {}

  getTemplate(): OpenWeaponExchangeFloorTemplate {
    return GameConfig.getOpenWeaponExchangeFloorTemplate(this.templateId)!;
  }

  /** Brings it up to what the player has spent. One that asks for nothing is open from the start. */
  checkStatus(): void {
    const { openWeaponExchangeUnlock, openWeaponExchangeConsume } = GameData.profile.activityData.openWeaponExchanges;
    const { consume } = this.getTemplate();
    this.unlock = !consume || this.templateId <= openWeaponExchangeUnlock;
    this.lessConsume = consume && { id: consume.id, num: Math.max(0, consume.num - openWeaponExchangeConsume) };
  }
}

/** A ware of that exchange. */
export class OpenWeaponExchange extends Updater {
  bought = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): OpenWeaponExchangeTemplate {
    return GameConfig.getOpenWeaponExchangeTemplate(this.templateId)!;
  }

  getFloor(): OpenWeaponExchangeFloor | null {
    const { floor } = this.getTemplate();
    return GameData.openWeaponData.exchangeFloorList.find(({ templateId }) => templateId === floor) ?? null;
  }

  isUnlock(): boolean {
    return !!this.getFloor()?.unlock;
  }

  /** How many are left; without a limit there is no end. */
  get left(): number {
    const { limit } = this.getTemplate();
    return limit > 0 ? Math.max(0, limit - this.bought) : Number.POSITIVE_INFINITY;
  }

  hasBuyCount(): boolean {
    return this.left > 0;
  }

  hasEnoughConsume(count = 1): boolean {
    const { consume } = this.getTemplate();
    return !consume || GameUtil.checkItemConsume({ id: consume.id, num: consume.num * count });
  }
}
