import { AttrRows, ExpBar, ItemView_70_64 } from '@/component';
import { lacquer } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { lay } from './lay';

const need = (level: number) => (level < 60 ? 300 + level * 100 : null);

function expBar(level: number, exp: number, more: Partial<ConstructorParameters<typeof ExpBar>[0]> = {}): ExpBar {
  const bar = new ExpBar({ need, width: 680, label: '等級 {0}', ...more });
  bar.show(level, exp);
  return bar;
}

function attrRows(lines: Parameters<AttrRows['setData']>[0], options: ConstructorParameters<typeof AttrRows>[0]) {
  const rows = new AttrRows({ width: 680, ...options });
  rows.setData(lines);
  return rows;
}

const cell = (id: number) => Object.assign(new ItemView_70_64(), { dataSource: AwardItem.createBy(id, 1) });

const attack = { name: '攻擊', value: 18420, next: 19650 };
const life = { name: '氣血', value: 96300, next: 104500 };

/** Bars of experience, and what a level brings. */
export function levels(): Sprite {
  const page = new Sprite();
  const preview = expBar(12, 1300);
  preview.showReal(12, 400);
  const running = expBar(57, 100, { levelMs: 2400 });
  running.runTo(59, 0);
  const skill = { name: '武學', value: '對單體造成180%的傷害', next: '對單體造成220%的傷害，並有三成機率使其冰凍' };
  const y = lay(page, [
    [expBar(57, 4200)],
    [preview],
    [running],
    [
      expBar(1, 0, { label: '', width: 200 }),
      expBar(2, 3, { label: '', width: 200 }),
      expBar(60, 0, { label: '', width: 250 }),
    ],
    [attrRows([{ name: '星級', value: { stars: 4 }, next: { stars: 5 } }, attack, life, skill], {})],
    [attrRows([{ name: '信物', value: cell(10100021), next: cell(10100025) }], {})],
    [attrRows([attack, life, { name: '暴擊', value: '12%', next: '15%' }], { columns: 2 })],
    [
      attrRows(
        [attack, life].map(({ name, next }) => ({ name, value: next })),
        { width: 400 },
      ),
    ],
  ]);
  const dark = page.addChild(new Sprite());
  dark.graphics.drawRect(0, y, 720, 1280 - y, lacquer[700]);
  const gains = [
    { name: '攻擊', value: 18420, gain: 320 },
    { name: '身法', value: 1204, gain: -12 },
  ];
  lay(
    dark,
    [
      [expBar(60, 0, { dark: true })],
      [attrRows([{ name: '星級', value: { stars: 0 }, next: { stars: 12 } }, attack, life], { dark: true })],
      [attrRows(gains, { dark: true, columns: 2 })],
    ],
    y + 20,
  );
  return page;
}
