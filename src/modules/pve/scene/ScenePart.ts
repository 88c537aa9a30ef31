import { HeroPart } from '@/component/scene';
import type { PveSceneViewMediator } from './PveSceneViewMediator';

/** One trade of the scene. */
export abstract class ScenePart extends HeroPart<PveSceneViewMediator> {
  /** The hero does one thing at a time, and this is its next step. */
  protected after(ms: number, step: () => void): void {
    this.screen.after(ms, step);
  }
}
