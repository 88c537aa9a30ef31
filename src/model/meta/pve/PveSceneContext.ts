import type { Vector2f } from '@/utils/Vector2f';

/** How the player comes into a scene. */
export class PveSceneContext {
  /** What is said before the scene shows; 0: nothing. */
  showDialogue = 0;
  /** Where he walks from the exit that he has come through. */
  targetPos: Vector2f | null = null;
}
