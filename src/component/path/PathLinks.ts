import { onPaper } from '@/component/layout/tokens';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Dispatcher, Sprite } from '@/engine';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { writeLink } from '../control/writeLink';

const GAP = 24;

/**
 * Sources of an item side by side, what can be used now first. Those that lead somewhere are links, and raise "E_CLICK" with
 * their path. Whatever finds no room is left to the list of all.
 */
export class PathLinks extends Sprite {
  constructor({ id, path: entries }: ItemTemplate, width: number) {
    super();
    let x = 0;
    for (const path of ItemPath.createList(entries, id).sort((a, b) => Number(b.available) - Number(a.available))) {
      const link = this.addChild(createLink(path)).pos(x, 0);
      link.visible = x + link.width <= width;
      x += link.width + GAP;
    }
  }
}

function createLink(path: ItemPath): Sprite {
  const link = new Sprite();
  const leads = !!path.pathTemplate;
  writeLink(link, path.getName(), leads ? onPaper.good : onPaper.soft, leads);
  if (leads) link.on('click', link, () => Dispatcher.dispatch(link, 'E_CLICK', path));
  return link;
}
