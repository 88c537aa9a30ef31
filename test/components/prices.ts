import {
  ConsumeView,
  ItemContext,
  ItemViewWithHole_104_96,
  ItemViewWithNameNumV_88_80,
  ItemViewWithNameV_88_80,
  ItemViewWithRateV_88_80,
  ItemViewWithTex,
  MaterialView,
} from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { lay } from './lay';

/** Items with names and counts around their cells, costs, and counts in a line. */
export function prices(): Sprite {
  const page = new Sprite();
  const jade = (num: number) => ConsumeItem.createBy(10100001, num);
  const named = [ItemViewWithNameV_88_80, ItemViewWithNameNumV_88_80].map((Cell, i) =>
    Object.assign(new Cell(), { dataSource: AwardItem.createBy([10100001, 10100071, 10300001, 10300019][i], 1234) }),
  );
  const rated = Object.assign(new ItemViewWithRateV_88_80(), {
    dataSource: AwardItem.create({ id: 10100021, num: 3, rate: 12.5 }),
  });
  const gear = (GameData.warriorData.getMajorWarrior().gear.equipList ?? []).slice(0, 3).map((slot) => {
    const cell = new ItemViewWithHole_104_96();
    cell.showCell = true;
    cell.dataSource = slot;
    return cell;
  });
  const materials = [jade(5), jade(99_999_999), ConsumeItem.createBy(10100071, 30)].map((cost) =>
    Object.assign(new MaterialView(), { dataSource: cost }),
  );
  const line = (item: any, context: Partial<ItemContext>) =>
    Object.assign(new ItemViewWithTex(new ItemContext(context)), { dataSource: item });
  const bright = { colorMap: TextUtil.colorBrightMap };
  const costs = new ConsumeView(TextUtil.colorBrightMap);
  costs.setData([jade(20), ConsumeItem.createBy(10100071, 300_000_000), ConsumeItem.createBy(10300001, 20)]);
  const bg = { bgTex: 'ui/custom/text_bg.png', width: 170, height: 40, sizeGrid: '10,10,10,10' };
  lay(page, [
    [...named, rated],
    gear,
    materials,
    [
      line(jade(20), bright),
      line(jade(99_999_999), { ...bright, showNeed: true }),
      line(jade(3), { ...bright, leftDesc: '本次獲得：', rightDesc: '。' }),
    ],
    [line(GameData.itemData.getDefaultItem(10100001), bg), line(jade(20), { ...bg, iconX: -10 })],
    [line(AwardItem.createBy(10100001, 5), { ...bright, showName: true, inComeForm: true, iconOnRight: true })],
    [costs],
  ]);
  return page;
}
