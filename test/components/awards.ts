/** Pages of what is claimed and bought. */
import {
  ActivityHead,
  AncientQuestsView,
  AwardBoxBar,
  AwardCell,
  type BoxBarLook,
  type BoxStop,
  ButtonTabData,
  ButtonTabDataList,
  type Claim,
  type CountChoice,
  CountPopup,
  type Exchange,
  type Gift,
  GiftGrid,
  LotteryRing,
  limitText,
  PassBuyView,
  PassHead,
  type PassLevel,
  PassTrack,
  ShelfShopView,
  type Tile,
  type TileLook,
  type Ware,
} from '@/component';
import { activityPage, bar, list, type Named, title } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { type Sprite, View } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { lay } from './lay';
import {
  award,
  awards,
  boxWith,
  JADE,
  jade,
  listOf,
  PlainExchange,
  PlainGift,
  PlainGoods,
  PlainLevel,
  PlainTile,
  passLevels,
  plainRow,
  questsIn,
} from './plainCells';

const PICTURE = 'ui/bg/head/lantern.jpg';
const inDays = (days: number) => DateUtil.now() + days * 86_400_000;

function pageOf(...rows: Sprite[][]): Sprite {
  const page = new View();
  lay(page, rows);
  return page;
}

function withPopup<Popup extends Sprite>(popup: Popup, fill?: (popup: Popup) => void): Sprite {
  const page = new View();
  page.addChild(popup);
  fill?.(popup);
  return page;
}

const loginPage = activityPage({ height: 740 }, [
  title({ text: '累計登入 5 天', fontSize: 27, x: 30, y: 24 }),
  bar({ value: 5 / 15, label: '5/15', x: 226, y: 28, width: 436 }),
  list({ var: 'stepList', x: 24, y: 72, width: 650, height: 646, margin: '2,2,2,2', spaceY: 10 }),
]);

export function activity(): Sprite {
  const view = new View() as View & Named<typeof loginPage>;
  view.createView(loginPage);
  view.height = ClientConfig.height;
  const head = view.headBox.addChild(new ActivityHead({ picture: PICTURE, title: '秋燈會', mark: '燈', rule: 1 }));
  head.setTime(inDays(6.53), {
    pattern: '<#g>剩餘 {0}<#n>',
    format: (ms) => DateUtil.formatTime(ms, '{D}天 {hh}:{mm}:{ss}'),
  });
  view.stepList.itemRender = plainRow({ text: 'none', steps: true });
  view.stepList.array = [1, 3, 5, 7, 10, 15].map(
    (day, i): Claim => ({
      state: day < 5 ? 'received' : day > 5 ? 'unreached' : 'due',
      awards: awards(3, i * 2),
      step: { value: day, unit: '天' },
    }),
  );
  return view;
}

export function activityHeads(): Sprite {
  const hint = '每儲值<#o>100<#n>靈玉，可得一盞花燈';
  const heads = [
    new ActivityHead({
      picture: PICTURE,
      title: '累計儲值有禮',
      mark: '賞',
      across: true,
      rule: 1,
      hint,
      currency: JADE,
    }),
    new ActivityHead({
      picture: 'ui/bg/head/total_recharge_coin.jpg',
      title: '累計消費',
      mark: '市',
      hint,
      currency: JADE,
    }),
    new ActivityHead({ picture: 'ui/bg/battle_pass_bg.jpg', title: '懸賞令', across: true }),
  ];
  const page = new View();
  for (const [i, head] of heads.entries()) page.addChild(boxWith(head, 720, [300, 590, 280][i])).y = [0, 340, 970][i];
  heads[0].setTime(inDays(2));
  heads[1].setTime(inDays(0.2));
  return page;
}

export function claimRows(): Sprite {
  const progress = { value: 1500, need: 30_000 };
  const text = '累計儲值<#o>3000<#n>NT$';
  const rows = (look: Parameters<typeof plainRow>[0], height: number, ...claims: Claim[]) => [
    listOf(plainRow(look), claims, 680, height),
  ];
  return pageOf(
    rows(
      {},
      482,
      { state: 'due', text, awards: awards(7) },
      { state: 'go', text: `${text}，並在活動結束之前通關霧燈渡口的全部關卡`, awards: awards(2, 2), progress },
      { state: 'locked', text, awards: awards(3, 4) },
    ),
    rows({ cellSize: 70, note: true }, 168, {
      state: 'received',
      text,
      note: '每日0點重置',
      awards: awards(3),
      progress,
    }),
    rows(
      { text: 'beside', cellSize: 70 },
      252,
      { state: 'unreached', label: '未完成', text: '單次傷害', note: '120萬', awards: awards(5) },
      { state: 'due', text: '迷宮行者', note: '開啟寶箱30個', awards: awards(2), progress: { value: 31, need: 30 } },
    ),
    rows({ text: 'none' }, 124, { state: 'go', awards: awards(4), progress }),
  );
}

export const dailyQuests = () =>
  withPopup(new AncientQuestsView(), (view) => view.setQuests(questsIn(6, 4, 5, 4, 4, 5)));

export function awardTiles(): Sprite {
  const tile = (data: Tile, look?: TileLook) => Object.assign(new PlainTile(look), { dataSource: data });
  const states = ['received', 'due', 'today', 'waiting'] as const;
  const day = (i: number): Tile => ({ state: states[i], caption: `第${'一二三四'[i]}天`, awards: [award(i)] });
  const choice = { caption: '第七天', note: '以下獎勵4選1', awards: awards(4) };
  return pageOf(
    [0, 1, 2].map((i) => tile(day(i))),
    [tile(day(3)), ...[0, 1, 3].map((i) => tile({ ...day(i), caption: '每日獎勵' }, { form: 'icon' }))],
    ...(['today', 'received', 'waiting'] as const).map((state) => [
      tile({ ...choice, state, taken: 2 }, { form: 'wide' }),
    ]),
  );
}

export function boxBars(): Sprite {
  const barOf = (look: BoxBarLook, value: number, count: number, taken: number, chests = false) => {
    const stops = Array.from({ length: count }, (_, i): BoxStop => {
      const need = 20 * (i + 1) ** 2;
      return { need, state: i < taken ? 'taken' : need <= value ? 'due' : 'closed', award: chests ? null : award(i) };
    });
    const view = new AwardBoxBar(look);
    view.setData(value, stops);
    return view;
  };
  return pageOf(
    [barOf({ length: 680 }, 130, 5, 1, true)],
    [barOf({ length: 680, badge: '活躍度', shows: 'pages' }, 130, 10, 1)],
    [barOf({ length: 680, badge: '', shows: 'pages' }, 600, 6, 4)],
    [barOf({ length: 680, shows: 'scrolling' }, 800, 12, 4, true)],
    [
      barOf({ length: 680, upright: true, badge: '積分' }, 130, 4, 1, true),
      barOf({ length: 680, upright: true, shows: 'scrolling' }, 400, 12, 3),
    ],
  );
}

const gifts = (): Gift[] => [
  { title: '每日贈禮', awards: awards(3), price: null, limit: limitText(2, 1, 1) },
  { title: '行俠禮包', awards: awards(4, 4), price: { money: 330 }, limit: limitText(3, 12, 20), tag: '超值' },
  { title: '千里挑一的神兵大禮包', awards: awards(6, 1), price: jade(68) },
  { title: '尋蹤禮包', awards: awards(1, 7), price: jade(99_990_000), limit: limitText(1, 1, 1) },
  { title: '宗師禮包', awards: awards(3, 6), price: { money: 3290 }, locked: '貴賓<#o>5級<#n>可購買' },
  { title: '新手禮包', awards: awards(3, 2), price: { money: 33 }, limit: limitText(2, 0, 3), soldOut: true },
];

export function giftCards(): Sprite {
  class Small extends PlainGift {
    constructor() {
      super('small');
    }
  }
  const page = new View();
  page.addChild(boxWith(Object.assign(new GiftGrid(PlainGift), { array: gifts() }), 692, 810)).pos(14, 20);
  page.addChild(boxWith(Object.assign(new GiftGrid(Small), { array: gifts().slice(1) }), 628, 420)).pos(46, 850);
  return page;
}

const wares = (): Ware[] => [
  { award: award(0), price: null, limit: limitText(2, 1, 1) },
  { award: award(1), price: jade(48), limit: limitText(3, 12, 20), discount: '8折' },
  { award: award(2), price: jade(99_990_000) },
  { award: award(3), price: jade(120), dot: true },
  { award: award(4), price: jade(300), locked: '仙盟5級<br>可購買' },
  { award: award(5), price: jade(20), limit: limitText(2, 0, 3), soldOut: true },
  { award: award(6), price: { money: 170 } },
];

export const shelfShop = () =>
  withPopup(new ShelfShopView({ title: '客棧商店', card: PlainGoods }), (view) => {
    const tabs = new ButtonTabDataList(['雜貨', '獵戶', '漁家'].map((name, i) => new ButtonTabData(name, i)));
    tabs.selectByData(0);
    view.setTabs(tabs);
    view.setCurrency(JADE);
    view.setTime(inDays(0.3));
    view.setRefresh(jade(20), '今日還可刷新<#g>3<#n>次');
    view.setGoods(wares());
  });

export const lanternShop = () =>
  withPopup(
    new ShelfShopView({ title: '元宵花燈集市', card: PlainGoods, perShelf: 4, hangings: 'lanterns' }),
    (view) => {
      view.setCurrency(10100035);
      view.setTime(inDays(3), { pattern: '剩餘時間：<#g>{0}<#n>' });
      view.setGoods(wares());
    },
  );

export function exchangeRows(): Sprite {
  const lacking = [ConsumeItem.createBy(10100142, 2_000_000), ConsumeItem.createBy(10100143, 3)];
  const rows: Exchange[] = [
    { award: award(0), costs: [jade(5)], count: 1, limit: 5, remind: true },
    { award: award(1), costs: [jade(5), ...lacking], count: 0, limit: 100, remind: false },
    { award: award(2), costs: [...lacking, jade(1), jade(2)], count: 3, limit: 0 },
    { award: award(3), costs: lacking, count: 2, limit: 2, remind: true },
  ];
  return pageOf([listOf(PlainExchange, rows, 650, 640)]);
}

const counting = (choice: CountChoice) => withPopup(new CountPopup(choice));

export const countGoods = () =>
  counting({
    max: () => 12,
    first: 5,
    item: award(0),
    description: '召喚有緣的夥伴。十枚一起使用，必得<#o>橙色<#n>以上的夥伴。',
    limit: () => limitText(2, 12, 20),
    price: (count) => jade(48 * count),
  });

export const countLevels = () =>
  counting({
    title: '購買等級',
    max: () => 43,
    first: 3,
    text: (count) => `升至<#o>${7 + count}級<#n>可獲得`,
    awards: (count) => awards(count + 1),
    limit: () => '還可購買43級',
    price: (count) => jade(9_990_000 * count),
  });

export function pass(): Sprite {
  const head = new PassHead((level) => (level < 30 ? 1000 : 0));
  head.setLevel(2, 640);
  const track = new PassTrack<PassLevel>(PlainLevel);
  const box = boxWith(track, 644, 1000);
  track.setLevels(passLevels(2, false), ({ milestone }) => !!milestone);
  track.setPrice({ money: 990 }, false);
  return pageOf([head], [box]);
}

export function passWithGoals(): Sprite {
  class GoalRow extends PlainLevel {
    constructor() {
      super({ goal: true });
    }
  }
  const head = new PassHead(() => 0);
  head.setLevel(30, 0);
  const track = new PassTrack<PassLevel>(GoalRow, { paid: '通行證' });
  const box = boxWith(track, 644, 1000);
  const actions = [null, 'claim', 'buy'] as const;
  track.setLevels(
    passLevels(3, true).map((level, i) => ({
      ...level,
      goal: { text: `通關第<#o>${i + 1}<#n>章`, action: i < 3 ? actions[i] : 'go' },
    })),
  );
  track.setPrice({ money: 990 }, true);
  return pageOf([head], [box]);
}

export const passOffer = () =>
  withPopup(
    new PassBuyView({
      title: '天級懸賞令',
      first: { text: '解鎖天級懸賞令全部獎勵', awards: awards(7) },
      second: { text: '懸賞令等級<#o>直升10級<#n>', awards: awards(3, 4) },
      money: 990,
    }),
  );

export function lotteryRings(): Sprite {
  const cells = (count: number, size: number) =>
    awards(count).map((item) => Object.assign(new AwardCell(size), { dataSource: item }));
  const square = new LotteryRing({ shape: 'square', size: 600 });
  square.setCells(cells(16, 104));
  const circle = new LotteryRing({ shape: 'circle', size: 560 });
  circle.setCells(cells(10, 88));
  circle.spin(3, () => circle.setCells(cells(10, 88)));
  return pageOf([square], [circle]);
}
