import { Updater } from './Updater';

/** Demons on the world map. */
export class DemonData extends Updater {
  bossList: any[] = [];
  targetBoss: any = null;
  listVisible = false;

  getBoss(id: number): any {
    return this.bossList.find((boss) => boss.id === id) ?? null;
  }
}
