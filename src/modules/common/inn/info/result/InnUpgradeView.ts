import { type AttrLine, AttrRows, AwardStrip, ResultPopup } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { InnProfession } from '@/model/meta/inn/InnProfession';
import type { InnUpgradeCmd } from '@/modules/common/commands';
import { GameResource } from '@/utils/GameResource';
import { HouseView } from '../HouseView';

/** A part of the street with the house in it. */
const STREET = { width: 560, height: 330, y: -336 };
const HOUSE = { foot: 300, scale: 0.56 };
const CELL = 88;

/** The inn has risen to a level: who and what comes with it. */
export class InnUpgradeView extends ResultPopup {
  readonly awardListView = new AwardStrip(CELL);

  constructor(private readonly rise: InnUpgradeCmd['context']) {
    super({ title: '客棧升級', earlyTap: 'ignore', count: 'atOnce', leave: 'fade' });
  }

  override createChildren(): void {
    super.createChildren();
    const { awardListView } = this;
    const { awardItems } = this.rise;
    const rows = new AttrRows({ width: 520 });
    const picture = new Sprite().size(STREET.width, STREET.height);
    picture.scrollRect = new Rect(0, 0, STREET.width, STREET.height);
    picture.addChild(new Image('ui/bg/inn_info_bg.jpg').size(STREET.width, (STREET.width * 1100) / 720)).y = STREET.y;
    picture
      .addChild(new HouseView(GameData.innData.inn.grade))
      .pos(STREET.width / 2, HOUSE.foot)
      .scale(HOUSE.scale);
    rows.setData(linesOf(this.rise));
    awardListView.width = awardItems.length * (CELL + 10);
    awardListView.height = CELL;
    awardListView.setAwards(awardItems);
    this.stack(picture, rows, ...(awardItems.length ? [awardListView] : []));
  }
}

function linesOf({ level, recipe }: InnUpgradeCmd['context']): AttrLine[] {
  const write = GameResource.fill;
  const guests = GameConfig.getGroup('guest', 'inneLevel', level).map(({ name }) => name);
  const places = GameData.innData
    .getProfessionListByType(InnProfession.WAITER)
    .filter(({ lockLevel }) => lockLevel === level);
  const dish = recipe && GameConfig.getRecipesTemplate(recipe, 1)?.name;
  return [
    { name: '客棧等級', value: write('{0}級', level - 1), next: write('{0}級', level) },
    ...(guests.length ? [{ name: '新客人', value: guests.join('、') }] : []),
    ...(dish ? [{ name: '學會新菜', value: dish }] : []),
    ...(places.length ? [{ name: '跑堂位置', value: `+${places.length}` }] : []),
  ];
}
