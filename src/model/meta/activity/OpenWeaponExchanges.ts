import { Updater } from '@/model/meta/Updater';

/** The weapon hunt's exchange: what was spent in all, the highest floor that is open, and how often each ware was taken. */
export class OpenWeaponExchanges extends Updater {
  openWeaponExchangeConsume = 0;
  openWeaponExchangeUnlock = 1;
  openWeaponExchangeReceiveds: Record<number, number> = {};
}
