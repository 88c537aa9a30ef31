import type { Sprite } from '@/engine';
import { AssetsUtil } from './AssetsUtil';

/** A background that has to be here before its page opens. It belongs to the view that shows the page. */
export class PreLoadObj {
  private constructor(readonly url: string) {}

  static create(url: string, view: Sprite): PreLoadObj {
    AssetsUtil.bgPool.putItem(url, view);
    return new PreLoadObj(url);
  }
}
