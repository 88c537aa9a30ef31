import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import type { TabContext } from '@/model/meta/TabContext';
import type { ArtifactSuit } from './ArtifactSuit';

/** Opens the artifact screen on one of its tabs. */
export class ArtifactContext {
  /** For the handbook. */
  suit: ArtifactSuit | null = null;
  /** For the demon bosses. */
  demonBoss: DemonBoss | null = null;

  constructor(readonly tabContext: TabContext) {}
}
