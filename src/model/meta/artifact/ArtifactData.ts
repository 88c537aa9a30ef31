import { Updater } from '@/model/meta/Updater';

/** Artifacts and their suits. */
export class ArtifactData extends Updater {
  artifactEquipedMap: Record<number, any> = {};
  artifactSuitMap: Record<number, any> = {};
}
