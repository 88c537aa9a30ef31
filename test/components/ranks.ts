import {
  type FightRecordLine,
  FightRecordRow,
  MyRankLine,
  PeopleListView,
  type Person,
  PersonRow,
  type RankAward,
  RankAwardRow,
  type Ranked,
  RankPage,
  RankRow,
  RankStrip,
  RecordLines,
  type RichLine,
} from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { CheckBox, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { lay } from './lay';

const NAMES = ['沈聽雨', '陸長歌', '一蓑煙雨任平生的客', '<b>無名</b>#r客', '白扶搖', '柳驚鴻'];
const GOODS = [10100011, 10100001, 10300010, 10300011, 10300012, 10300019, 10300025];

const same = <T>(data: T) => data;
export class PlainRankRow extends RankRow<Ranked> {
  protected describe = same<Ranked>;
}
export class PlainAwardRow extends RankAwardRow<RankAward> {
  protected describe = same<RankAward>;
}
export class PlainFightRow extends FightRecordRow<FightRecordLine> {
  protected describe = same<FightRecordLine>;
}
export class PlainPersonRow extends PersonRow<Person> {
  protected override readonly events = { accept: 'E_JOIN', refuse: 'E_REFUSE' };
  protected describe = same<Person>;
}

const filled = <T extends Sprite>(cell: T, dataSource: T['dataSource']): T => Object.assign(cell, { dataSource });
const portrait = (i: number) => ({
  profileId: i + 1,
  bodyAssets: GameData.warriorData.recruitedList[i].getBodyAssets(),
});
const ranked = (place: number, i: number, more?: Partial<Ranked>): Ranked => ({
  place,
  name: NAMES[i],
  player: portrait(i),
  score: `積分：${9000 - i * 1234}`,
  ...more,
});
const awards = (count: number) => AwardItem.generate(GOODS.slice(0, count).map((id, i) => ({ id, num: 300 - i * 40 })));

function pageOf(rows: Sprite[][]): Sprite {
  const page = new Sprite();
  lay(page, rows);
  return page;
}

export function rankPage(): Sprite {
  const page = new RankPage({
    row: PlainRankRow,
    height: 1220,
    podium: true,
    tip: '<#o>前32名可進入決賽<#n>',
  });
  page.setData({
    best: [ranked(1, 0, { score: { power: 3_864_000 } }), ranked(2, 2, { isOwn: true }), null],
    rows: [
      ranked(1, 1),
      ranked(4, 3, { line: '45級' }),
      ranked(5, 4, { line: '聽潮閣', isOwn: true }),
      ranked(128, 2, { line: '一個名字非常非常非常非常長的仙盟', score: { power: 123_456_789 } }),
      { place: 1024, name: '半山亭', badge: 3, line: '盟主 柳驚鴻', score: '8級' },
      { place: 3, name: '沒有頭像的人', score: '12層' },
      { place: 9, name: '' },
    ],
    place: 5,
    score: '積分：4064',
  });
  return pageOf([[page]]);
}

export function rankAwards(): Sprite {
  const page = new RankPage({ row: PlainAwardRow, height: 1150 });
  const rows: RankAward[] = [
    { first: 1, last: 1, awards: awards(7) },
    { first: 2, last: 2, awards: awards(4) },
    { first: 3, last: 3, awards: awards(3) },
    { first: 4, last: 4, awards: awards(3) },
    { first: 5, last: 10, awards: awards(2), isOwn: true },
    { first: 101, last: -1, awards: awards(1) },
    { first: 51, last: -1, awards: awards(1), label: '50+' },
    { first: 1, last: 1, awards: awards(2), label: ['釣魚宗師', '0%-15.3%'] },
  ];
  page.setData({ rows, place: '15.3%' });
  const unranked = new MyRankLine(632, '仙盟排名');
  unranked.setData(0);
  return pageOf([[page], [unranked]]);
}

export function rankStrips(): Sprite {
  const entries = NAMES.map((name, i) => ({ key: i, place: i + 1, name, score: `${386 - i * 61}.4萬` }));
  const strips = [
    new RankStrip({ title: '傷害排行', button: true, side: 'left' }),
    new RankStrip({ title: '積分排行', own: true, side: 'right' }),
    new RankStrip({ title: '層數排行', places: 4, button: true, own: true }),
    new RankStrip({ title: '名次變動中', places: 4 }),
    new RankStrip({ title: '已收起', places: 1, side: 'right' }),
  ];
  strips[0].setData(entries);
  strips[1].setData(entries.slice(0, 3), { place: 128, name: '柳驚鴻', score: '860' });
  strips[2].setData([]);
  strips[3].setData(entries);
  const moved = [0, 2, 1, 5].map((from, i) => ({ ...entries[from], place: i + 1 }));
  strips[3].timerOnce(940, null, () => strips[3].setData(moved));
  strips[4].changeBtn.event('click');

  const fed = (name: string): RichLine => ['<#o>{0}<#n>投餵了<{1}>{2}<#n> 經驗+{3}', name, '#b', '玄龜', 20];
  const lines = [{}, {}, { dark: false }].map(
    (look) => new RecordLines({ empty: '當前暫無投餵記錄', width: 680, ...look }),
  );
  lines[1].setData(NAMES.slice(0, 4).map(fed));
  lines[2].setData([fed(NAMES[0])]);
  lines[2].add(['恭喜<#r>{0}<#n>抽獎獲得<#p>{1}x{2}<#n>，真是可喜可賀，羨煞旁人', NAMES[2], '上品靈石', 10]);

  const page = new Sprite();
  page.addChild(new Image(AssetsUtil.getFormationUrl())).size(720, 1080);
  lay(page, [[lines[0]], [lines[1]]], 820);
  page.addChild(lines[2]).pos(20, 1120);
  for (const [i, strip] of strips.entries())
    page.addChild(strip).pos(i % 2 || i === 4 ? 450 : 0, [40, 40, 400, 400, 660][i]);
  return page;
}

const invitation = (i: number): Person => ({
  name: `${NAMES[i]}邀請您`,
  line: ['組隊參與<#o>[三才縱橫]<#n>'],
  accept: { label: '同意' },
  refuse: { label: '拒絕' },
});

const friend = (i: number, more: Partial<Person>): Person => ({
  head: { ...portrait(i), level: 45 + i * 20 },
  name: NAMES[i],
  line: ['戰力：<#o>{0}<#n>', '128.6萬'],
  accept: { label: '邀請' },
  ...more,
});

const everybody = (): Person[] => [
  friend(0, { online: true }),
  friend(2, { online: true, accept: { label: '邀請', restUntil: DateUtil.now() + 40_000 } }),
  friend(3, { online: false, logoutTime: DateUtil.now() - 7_300_000, accept: { label: '邀請', disabled: true } }),
  friend(1, { accept: { label: '同意' }, refuse: { label: '拒絕' } }),
  invitation(4),
];

export function recordRows(): Sprite {
  const fights: FightRecordLine[] = [
    { won: true, text: ['您擊敗了<#b>{0}<#n>，排名上升！', NAMES[0]], change: { text: '12', good: true, arrow: true } },
    {
      won: false,
      text: ['您被<#b>{0}<#n>擊敗，排名下滑。', NAMES[3]],
      change: { text: '3', good: false, arrow: true },
    },
    { won: false, text: ['您挑戰<#b>{0}<#n>失敗，請再接再厲！', NAMES[1]] },
    { won: true, text: ['您挑戰了<#b>[{0}]<#n>。', NAMES[2].repeat(3)], change: { text: '積分+25', good: true } },
  ];
  return pageOf([
    ...fights.map((fight) => [filled(new PlainFightRow(), fight)]),
    ...everybody().map((person) => [filled(new PlainPersonRow(), person)]),
  ]);
}

export class Applications extends PeopleListView<Person> {
  constructor(private readonly isEmpty = false) {
    super({ title: '申請列表', row: PlainPersonRow, empty: '暫無申請', footHeight: isEmpty ? 0 : 64 });
  }

  override createChildren(): void {
    super.createChildren();
    this.setPeople(this.isEmpty ? [] : [...everybody(), ...everybody()]);
    if (this.isEmpty) return;
    const look = { selectedSkin: 'ui/kit/checkOn.png', labelSize: 21, labelColors: '#7A6248', x: 16, y: 16 };
    this.foot.addChild(Object.assign(new CheckBox('ui/kit/check.png', '手動審核申請'), look));
  }
}

export const pages = { rankPage, rankAwards, rankStrips, recordRows };
