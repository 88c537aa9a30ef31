import {
  AttrRows,
  Carousel,
  CostRow,
  ExpBar,
  ItemView_70_64,
  ItemView_104_96,
  PieRing,
  QualityBanner,
  Showcase,
  type ShowcaseData,
  SkillView_90_80,
  slotsInRow,
} from '@/component';
import {
  backButton,
  bottomBar,
  button,
  fullFrame,
  heading,
  node,
  panel,
  skin,
  title,
  titleBar,
} from '@/component/layout';
import { lacquer, onDark } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { lay } from './lay';
import { pageOf } from './page';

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
const life = { name: '生命', value: 96300, next: 104500 };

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

function describe(warrior: Warrior): ShowcaseData {
  const form = warrior.getForm();
  return {
    figure: { assets: form.template.actualAssets },
    name: form.template.name,
    color: form.getColor(),
    stars: { lit: form.getAwakenStar(), total: 5 },
    element: form.template.elementType,
    power: warrior.getFc(),
  };
}

const detail = fullFrame({}, [
  node('Box', { var: 'sheet', left: 14, right: 14, bottom: 116, height: 384 }, [
    panel({ x: 0, y: 0, width: 692, height: 384 }),
    heading({ text: '武學', x: 0, width: 692, y: 196 }),
    button({ label: '一鍵強化', x: 428, y: 246, width: 234, height: 82 }),
  ]),
  node('Box', { var: 'showBox', left: 0, right: 0, top: 84, bottom: 500 }),
  titleBar({ title: '夥伴', mark: '俠' }),
  bottomBar([
    backButton(),
    button({ label: '重置', kind: 'secondary', x: 482, y: 20, width: 190, height: 64, labelSize: 26 }),
  ]),
]);

/** One of the player's heroes, as the screens show him in which he grows. */
export function heroDetail(): Sprite {
  const page = pageOf(detail);
  const heroes = GameData.warriorData.getRecruitedList();
  const best = heroes[1];
  page.showBox.addChild(new Showcase({ describe })).setData(heroes, best);
  best.gear.equipList.slice(0, 4).forEach((slot, i) => {
    Object.assign(page.showBox.addChild(new ItemView_104_96()).pos(598, 42 + i * 122), {
      showCell: true,
      dataSource: slot,
    });
  });
  page.sheet.addChild(expBar(57, 4200, { width: 630 })).pos(32, 52);
  const gains = [
    { name: '攻擊', value: 18420, gain: 320 },
    { name: '生命', value: 96300, gain: 1850 },
    { name: '防禦', value: 7615, gain: 96 },
    { name: '身法', value: 1204, gain: 12 },
  ];
  page.sheet.addChild(attrRows(gains, { width: 630, columns: 2 })).pos(32, 98);
  best
    .getForm()
    .getAllSkillList()
    .slice(0, 4)
    .forEach((skill, i) => {
      page.sheet.addChild(new SkillView_90_80()).pos(30 + i * 96, 242).dataSource = skill;
    });
  return page;
}

/** A weapon that floats, an empty place, and banners of all qualities. */
export function banners(): Sprite {
  const page = new Sprite();
  const weapon = { name: '斷水流光劍', color: 7, legend: true, stars: { lit: 2, total: 6 }, power: 8650 };
  const shown: ShowcaseData[] = [{ ...weapon, figure: { url: AssetsUtil.getWeaponUrl(1), floats: true, scale: 1.4 } }];
  page.addChild(new Showcase({ describe: (data: ShowcaseData) => data, width: 720, height: 660 })).setData(shown);
  const names = ['禪', '阿蘅', '白不二', '霧渡掌燈', '斷水流光劍', '九霄環佩古琴譜', '沈青梧'];
  names.forEach((name, i) => {
    const stars = i > 1 ? { lit: (i - 1) ** 2 % 11, total: 5 } : undefined;
    const banner = page.addChild(new QualityBanner()).pos(20 + i * 100, 712);
    banner.setData({ name, color: i + 1, stars, element: i % 2 ? 0 : i - 1 + Number(!i), legend: i === 6 });
  });
  return page;
}

const cardLayout = node('View', { width: 166, height: 284 }, [
  node('Image', { var: 'picture', width: 166, height: 284 }),
  skin('cardFrame4', { x: 0, y: 0, width: 166, height: 284 }),
  title({ var: 'nameLabel', color: onDark.text, centerX: 0, y: 230 }),
]);

class Card extends View {
  override set dataSource(id: number) {
    const card = this.addChild(pageOf(cardLayout));
    card.picture.skin = `warrior/photo/${id}.png`;
    card.nameLabel.text = `第${id}回`;
    this.size(card.width, card.height);
  }
}

function carousel(count: number, index: number): Sprite {
  const view = new Carousel<number>({
    width: 720,
    height: 300,
    card: Card,
    slots: slotsInRow({ x: 360, y: 150 }, 166),
    mayStep: (id) => id < 3 || count > 3,
    hasRedDot: (id) => id === 1 || id === 9,
  });
  view.setData(
    Array.from({ length: count }, (_, i) => i + 1),
    index,
  );
  return view;
}

/** Costs, rings, and cards around a centre. */
export function costs(): Sprite {
  const page = new Sprite();
  const [jade, coins] = [10100001, 10100011];
  const row = new CostRow({ width: 680 });
  const held = GameData.itemData.getDefaultItem(jade);
  row.setData(
    [new ForgeMaterial(held, 20), ConsumeItem.createBy(10100021, 9999), ConsumeItem.createBy(coins, 123_456_789)],
    [ConsumeItem.createBy(coins, 5000), ConsumeItem.createBy(jade, 999_999)],
  );
  const dark = new Sprite().size(680, 150);
  dark.graphics.drawRect(0, 0, 680, 150, lacquer[700]);
  const own = dark
    .addChild(new CostRow({ width: 680, dark: true, held: () => 3, line: (_, count) => `需要${count}` }))
    .pos(0, 18);
  own.setData([2, 3, 4, 5, 6, 7].map((count, i) => ConsumeItem.createBy(10300001 + (i % 5), count)));
  const rings = [
    new PieRing(),
    new PieRing({ least: 0.05 }),
    new PieRing(),
    new PieRing(),
    new PieRing({ start: 135, span: 270 }),
    new PieRing({ span: -360, skin: 'ui/kit/disc.png', size: 84 }),
  ];
  [0, 0, 0.3, 1, 0.8, 0.7].forEach((share, i) => {
    rings[i].tweenTo(share);
  });
  const y = lay(page, [[row], [dark], rings]);
  page.addChildren(carousel(12, 4).pos(0, y + 20), carousel(3, 1).pos(0, y + 360));
  return page;
}
