import { Updater } from '@/model/meta/Updater';

/** How much the partner characters like the player. */
export class FavorData extends Updater {
  favorNpcMap: Record<number, any> = {};

  getFavorNpc(id: number): any {
    return this.favorNpcMap[id] ?? null;
  }
}
