import type { OpenMineTypeTemplate } from '@/conf/activity/OpenMineTypeTemplate';
import { Updater } from '@/model/meta/Updater';

/** An ore that lies in a scene. */
export interface OpenMine {
  id: number;
  available: boolean;
  getPointTemplate(): { scene: number; x: number; y: number };
  getTypeTemplate(): Pick<OpenMineTypeTemplate, 'name' | 'assets'>;
  isOverTime(): boolean;
}

/** The weapon mine of the opening weeks. */
export class OpenWeaponData extends Updater {
  mineObject: Record<number, OpenMine> | null = null;
  /** The ores that the player has dug at. */
  mineRecordObject: Record<number, unknown> | null = null;
  currPassLevel = 0;
  passQuestsList: any[] = [];
}
