import { GameConfig } from '@/conf/GameConfig';
import type { PvePlaceTemplate } from '@/conf/pve/pve';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { PveScene } from './PveScene';

/** A place on the world map, with the scenes that lie there. */
export class PvePlace extends Updater {
  /** All its scenes are passed. */
  pass = false;

  constructor(readonly id = 0) {
    super();
  }

  getTemplate(): PvePlaceTemplate {
    return GameConfig.getPvePlaceTemplate(this.id)!;
  }

  /** Where one arrives from the world map. Null when the player chooses among its scenes. */
  getDefaultScene(): PveScene | null {
    return GameData.pveData.getScene(this.getTemplate().defaultScene);
  }

  getScenes(): PveScene[] {
    return GameConfig.getGroup('pveScene', 'place', this.id).flatMap(({ id }) => GameData.pveData.getScene(id) ?? []);
  }

  /** The player can go there. */
  isOpen(): boolean {
    return this.getScenes()[0]?.open ?? false;
  }

  /** Looks at its scenes again. */
  checkPass(): boolean {
    this.pass = this.getScenes().every((scene) => scene.isPass());
    this.update();
    return this.pass;
  }
}
