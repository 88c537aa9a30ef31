import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { Apparel } from './Apparel';

/** Clothes and weapon skins of the protagonist. */
export class ApparelData extends Updater {
  /** Of those that are activated, by their ids. */
  levels: Record<number, number> = {};

  #apparels: { load: number; map: Record<number, Apparel> } = { load: -1, map: {} };

  get apparelMap(): Readonly<Record<number, Apparel>> {
    if (this.#apparels.load !== GameConfig.loads) {
      const ids = [Apparel.BODY, Apparel.WEAPON, ...GameConfig.getSheetList('apparel', 'id').map(({ id }) => id)];
      const { map: before } = this.#apparels;
      const map = Object.fromEntries(ids.map((id) => [id, before[id] ?? new Apparel(id)]));
      this.#apparels = { load: GameConfig.loads, map };
    }
    return this.#apparels.map;
  }

  get weaponList(): Apparel[] {
    return this.getApparelListBySubType(Apparel.WEAPON, 0);
  }

  get bodyList(): Apparel[] {
    return this.getApparelListBySubType(Apparel.BODY, 0);
  }

  /** Sub-type 0: all of the type, and only there what he begins with. */
  getApparelListBySubType(type: number, subType: number): Apparel[] {
    return Object.values(this.apparelMap).filter(
      (apparel) => apparel.type === type && (!subType || apparel.getTemplate()?.subType === subType),
    );
  }

  /** One that can be activated. */
  getFirstApparel(): Apparel | null {
    return Object.values(this.apparelMap).find((apparel) => apparel.hasFlag(Apparel.FLAG_ACTIVATABLE)) ?? null;
  }

  getWeaponByItemId(itemId: number): Apparel | null {
    return this.weaponList.find((apparel) => apparel.getTemplate()?.itemId === itemId) ?? null;
  }
}
