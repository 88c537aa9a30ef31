import {
  BagGrid,
  ChooseAwardView,
  FilterRow,
  ItemView_88_80,
  ItemView_104_96,
  type PickEntry,
  PickGrid,
  WarriorView,
} from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { bag } from '../gallery/bag';
import { lay } from './lay';
import { pageOf } from './page';

const colorOf = (item: Item) => item.getTemplate().color;

const owned = (): Item[] =>
  Object.values(GameData.itemData.itemPackDic)
    .flatMap((pack) => pack.getItemList())
    .sort((a, b) => colorOf(b) - colorOf(a));

/** The player's bag in a popup that tells about the chosen item. */
export function popupItems(): Sprite {
  const page = new Sprite();
  const popup = page.addChild(pageOf(bag)).pos(24, 90);
  const items = owned().filter((_, i) => i % 7 === 0);
  popup.itemWell.visible = false;
  const grid = popup.addChild(
    new BagGrid({ width: 624, height: 668, names: true, redDot: (item) => item === items[1] }),
  );
  grid.pos(24, 118).setData(items, true);
  grid.selected = items[3];
  popup.chosen.addChild(new ItemView_104_96()).dataSource = items[3].getTemplate();
  popup.nameLabel.text = items[3].getTemplate().name;
  return page;
}

/** Bags that are empty, roomy, nearly full in the middle of their wave, and full. */
export function bags(): Sprite {
  const page = new Sprite();
  const grids = [0, 7, 90, 100].map((count) => {
    const grid = new BagGrid({ width: 680, height: count ? 284 : 330, emptyText: '背囊空空如也' });
    grid.setData(owned().slice(0, count), true);
    if (count === 90) grid.timerOnce(850, null, () => grid.setData(owned().slice(0, count), true));
    grid.setCapacity(count, 100);
    return [grid];
  });
  lay(page, grids);
  return page;
}

/** Things to resolve, by quality, and a picker of heroes. */
export function pickers(): Sprite {
  const page = new Sprite();
  const items = new PickGrid({ width: 680, height: 420, columns: 4, names: true, notes: true });
  items.setData(
    owned().map((item, i) => ({
      key: item.id,
      item,
      note: `靈氣+${item.num * 40}`,
      barred: i === 2 || (i === 5 && '使用中'),
    })),
    true,
  );
  items.pickAll(({ item }) => item.id % 2 === 0);
  const qualities = FilterRow.ofQualities([7, 6, 5, 4, 3, 2, 1]);
  const elements = FilterRow.ofElements();
  const heroes = new PickGrid<Warrior>({ width: 680, height: 330, cell: WarriorView, names: true, single: true });
  const entries: PickEntry<Warrior>[] = GameData.warriorData
    .getRecruitedList()
    .map((item) => ({ key: item.templateId, item }));
  const show = () => heroes.setData(entries, true, ({ item }) => elements.passes(item.getForm().template.elementType));
  elements.on('E_SELECT', null, show);
  show();
  heroes.pick([entries[1].key]);
  qualities.selectId = 5;
  const small = new PickGrid({ width: 680, height: 230, columns: 6, cell: ItemView_88_80 });
  small.setData(
    owned()
      .slice(0, 8)
      .map((item) => ({ key: item.id, item })),
  );
  lay(page, [[qualities], [items], [elements], [heroes], [small]]);
  return page;
}

const awards = (count: number) =>
  owned()
    .slice(0, count)
    .map(({ templateId }, i) => AwardItem.createBy(templateId, 5 * i + 5));

/** The least that the popup is given. */
export function chooseOfFew(): Sprite {
  const page = new Sprite();
  page.addChild(new ChooseAwardView({ awards: awards(3) }));
  return page;
}

export function chooseOfMany(): Sprite {
  const page = new Sprite();
  const barred = (_: unknown, index: number) => index === 6 && '已領完';
  const title = '新春自選大禮包';
  page.addChild(
    new ChooseAwardView({
      awards: awards(18),
      title,
      first: 1,
      names: true,
      maxCount: 9,
      confirmLabel: '使用',
      barred,
    }),
  );
  return page;
}
