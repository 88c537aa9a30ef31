import { Service } from '@/core/mvc';

/** The weapon mine of the opening weeks. */
export class OpenWeaponService extends Service {
  pickMine(id: number): void {
    this.rpcOnce('openWeaponRO', 'pickMine', [id]);
  }
}
