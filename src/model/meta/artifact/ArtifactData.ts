import { notBuilt } from '@/core/mvc';
import { Updater } from '@/model/meta/Updater';

/** Artifacts and their suits. */
export class ArtifactData extends Updater {
  artifactEquipedMap: Record<number, any> = {};
  artifactSuitMap: Record<number, any> = {};

  /** A part of a suit that can be activated now. */
  getCanActivateSuitPart(): object | null {
    notBuilt('ArtifactData.getCanActivateSuitPart');
    return null;
  }

  /** A category for whose empty place an artifact lies in the bag; 0: none. */
  getCanEquipCategory(): number {
    notBuilt('ArtifactData.getCanEquipCategory');
    return 0;
  }
}
