/*
 * Makes a permit for each row of the sheet when first asked and keeps those objects until the
 * configuration is loaded again. Both lookups go through that getter, so they follow a reload too.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { Permit } from './Permit';

/** The permits, whose goals bring awards. */
export class PermitData extends Updater {
  #permits: { load: number; map: Record<number, Permit> } = { load: -1, map: {} };

  /** By their own ids. */
  get permitTypeMap(): Readonly<Record<number, Permit>> {
    // After a reload the permits are new objects, with no goal complete or taken until data is set
    // again.
    if (this.#permits.load !== GameConfig.loads) {
      const permits = GameConfig.getSheetList('permit', 'id').map(({ id }) => [id, new Permit(id)]);
      this.#permits = { load: GameConfig.loads, map: Object.fromEntries(permits) };
    }
    return this.#permits.map;
  }

  getPermitTypeByShopItemId(id: number): Permit | null {
    return Object.values(this.permitTypeMap).find((permit) => permit.getTemplate().price === id) ?? null;
  }

  /** The stages of a type, the first one first. */
  getPermitsOfType(typeId: number): Permit[] {
    const permits = Object.values(this.permitTypeMap).filter((permit) => permit.getTemplate().type === typeId);
    return permits.sort((a, b) => a.getTemplate().subType - b.getTemplate().subType);
  }

  /** Screens keep the permits. */
  override dropData(): void {
    // Reads the field, not the getter, so a reset empties existing permits and builds none.
    for (const permit of Object.values(this.#permits.map)) permit.dropData();
  }
}
