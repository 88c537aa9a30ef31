/*
 * Shows the same 540 items in two ways: items() gives them to a List that uses Cell as its
 * renderer, and allItems() puts a Cell for each into a Panel. Configuration and items are made
 * once, when the module loads, and both scenes share them. Both move through toAndFro, and the
 * list scene also times a refresh with a new array.
 */
import '@/model/meta/areas';
import { ItemView_104_96 } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { List, Panel, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { Item } from '@/model/meta/item/Item';
import { sheetsAsJson } from '../../world/sheets';
import { type Scene, timed, toAndFro } from './Scene';

const COUNT = 540;

ClientConfig.assets = '/assets/';
AssetsUtil.init();
// Has to run before the next statement, which reads the item sheet while the module is still
// loading.
GameConfig.load(JSON.parse(sheetsAsJson()));

const templates = GameConfig.getSheetList('item', 'id').slice(0, 90);
/**
 * With 90 templates each one serves six items. The counts are scattered but the same on each run:
 * id 2 gets 15838 % 10000 = 5838, and id 0 gets 0.
 */
const things = Array.from({ length: COUNT }, (_, id) => {
  const item = new Item();
  item.setData({ id, templateId: templates[id % templates.length]!.id, num: (id * 7919) % 10000, lock: id % 5 === 0 });
  return item;
});

/** Some have a red dot. */
class Cell extends ItemView_104_96 {
  override drawRedPoint(): void {
    // Set before the base method runs, so that it sees the value for the present item. A cell
    // without an item gets false.
    this.hasRedPoint = this.dataSource instanceof Item && this.dataSource.id % 7 === 0;
    super.drawRedPoint();
  }
}

export function items(): Scene {
  const root = new Sprite();
  const list = root.addChild(new List()).pos(60, 100);
  list.size(600, 1100);
  list.itemRender = Cell;
  list.repeatX = 5;
  list.spaceX = list.spaceY = 12;
  list.vScrollBarSkin = '';
  list.array = things;
  return {
    root,
    frame: toAndFro(list, 2000),
    calls: {
      'list drawn anew': {
        limit: 12,
        run: () =>
          timed(() => {
            // A copy, so that the list gets an array object it doesn't hold yet, with the same
            // items in it.
            list.array = things.slice();
            list.refresh();
          }),
      },
    },
  };
}

/** The same things in a panel that keeps a cell for each. */
export function allItems(): Scene {
  const root = new Sprite();
  const panel = root.addChild(new Panel()).pos(60, 100);
  panel.size(600, 1100);
  panel.vScrollBarSkin = '';
  things.forEach((thing, i) => {
    // Five to a row, 116 apart both ways: item 7 is in column 2 of row 1, at (232, 116).
    const cell = panel.addChild(new Cell()).pos((i % 5) * 116, Math.floor(i / 5) * 116);
    cell.dataSource = thing;
  });
  return {
    root,
    frame: toAndFro(panel, 2000),
  };
}
