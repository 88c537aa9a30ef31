import type { Named } from '@/component/layout';
import { CounterId } from '@/conf/profile/CounterId';
import type { ClanBattleCity } from '@/model/meta/clan/ClanBattleCity';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanBattleCityView.layout';
import { ClanBattleHornBubble } from './ClanBattleHornBubble';
import { ClanBattlePointItemView } from './ClanBattlePointItemView';
import { cityName } from './cityName';

/** Around the middle, in which the main point stands. Those in front lie over those behind. */
const PLACES = [
  [-216, -150],
  [216, -150],
  [-216, 290],
  [216, 290],
];
const MIDDLE = [0, 70];

export interface ClanBattleCityView extends Named<typeof layout> {}

/** The points of one city, with those who defend them. */
export class ClanBattleCityView extends AbstractFullPopup {
  constructor(readonly battleCity: ClanBattleCity) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { pointList } = this.battleCity;
    const outer = pointList.filter((point) => !point.isMainPoint());
    const main = this.battleCity.getMainPoint();
    const placed = outer.slice(0, PLACES.length).map((point, i) => ({ point, place: PLACES[i] }));
    if (main) placed.push({ point: main, place: MIDDLE });
    placed.sort((a, b) => a.place[1] - b.place[1]);
    for (const { point, place } of placed) {
      this.pointBox.addChild(new ClanBattlePointItemView(point)).pos(place[0], place[1]);
    }
    this.hornBox.addChild(new ClanBattleHornBubble());
    follow(this, GameData.profile.getCd(CounterId.CLAN_BATTLE), this.drawCityInfo);
    this.drawCityInfo();
  }

  drawCityInfo(): void {
    const { battleCity: city } = this;
    const held = city.pointList.filter(({ id }) => id);
    const fallen = held.filter(({ star }) => star > 0);
    this.titleLabel.text = city.isMyClan() ? '我方城池' : '敵方城池';
    this.nameLabel.text = cityName(city);
    this.pointNumLabel.text = GameResource.fill('失守據點：{0}/{1}', fallen.length, held.length);
    this.attackLabel.text = GameResource.fill(
      '進攻次數：{0}',
      GameData.profile.getCd(CounterId.CLAN_BATTLE).getValue(),
    );
  }
}
