import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, Sprite } from '@/engine';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { writeLink } from '../writeLink';

/** One source of a hero's card. One that leads somewhere is a link, and raises "E_CLICK" with its path. */
export class WarriorPreviewPathRender extends Sprite {
  constructor(path: ItemPath) {
    super();
    const leads = !!path.pathTemplate;
    writeLink(this, path.getName(), leads ? onPaper.good : onPaper.soft, leads);
    if (leads) this.on('click', this, () => Dispatcher.dispatch(this, 'E_CLICK', path));
  }
}
