import type { AssetsPool } from '../loader/AssetsPool';
import { Image } from './Image';

/** A picture made in code. Whichever pool is named, the picture's memory comes back with the last one who shows it. */
export class AdvancedImage extends Image {
  constructor(url = '', pool?: AssetsPool) {
    super(url);
    if (url) pool?.putItem(url, this);
  }
}
