import { Template } from '@/conf/Template';

/** How a box opens. */
export class MazeSceneCollectTemplate extends Template {
  /** Values of `finishState`: it says when it is empty, it turns into a monster. Any other just goes. */
  static readonly CHEST = 1;
  static readonly MONSTER = 4;

  id = 0;
  /** Both together are how often it opens. */
  collectNum = 0;
  collectNumInitial = 0;
  showAction = false;
  showProgress = false;
  collectAction = 0;
  sound = 0;
  effect = '';
  finishState = 0;
}
