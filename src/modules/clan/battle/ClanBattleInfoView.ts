import { CdContext, CdView, CountDownView } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import type { ProgressBar } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import type { ClanBattleInfo } from '@/model/meta/clan/ClanBattleInfo';
import type { ClanBattleSide } from '@/model/meta/clan/ClanBattleSide';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { ClanBattleCityItemView } from './ClanBattleCityItemView';
import { ClanBattleHornBubble } from './ClanBattleHornBubble';
import type layout from './ClanBattleInfoView.layout';

const ATTACK_ITEM = 10300021;
/** Of the cities in their order, the capital first. */
const OWN_PLACES = [
  [174, 650],
  [104, 395],
  [378, 478],
  [545, 665],
];
const RIVAL_PLACES = [
  [508, 96],
  [600, 338],
  [315, 250],
  [136, 88],
];

export interface ClanBattleInfoView extends Named<typeof layout> {}

/** Both clans' cities, and who has won how much. A tap on a city raises "SELECT_CITY". */
export class ClanBattleInfoView extends AbstractFullPopup {
  private readonly countDown = new CountDownView();
  private cityItems: ClanBattleCityItemView[] = [];

  constructor(private readonly info: ClanBattleInfo) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const cd = GameData.profile.getCd(CounterId.CLAN_BATTLE);
    const look = { fontColor: onDark.text, cdFontColor: onDark.number, iconTex: UIUtil.getSmallItemUrl(ATTACK_ITEM) };
    const cdView = new CdView(
      new CdContext({ cd, desc: '進攻次數：', showMax: false, itemTemplateId: ATTACK_ITEM, ...look }),
    );
    this.cdBox.addChild(cdView).x = -cdView.width / 2;
    this.hornBox.addChild(new ClanBattleHornBubble());
    this.timeBox.addChild(this.countDown);
    this.draw();
  }

  draw(): void {
    const { myClan, targetClan } = this.info;
    this.drawCity();
    this.clanBar();
    this.drawHead();
    this.ownName.text = myClan.clanName;
    this.rivalName.text = targetClan.clanName;
    this.onTime();
  }

  /** Another battle has other cities. */
  private drawCity(): void {
    const { myClan, targetClan } = this.info;
    const shown = [...myClan.cityList, ...targetClan.cityList];
    if (shown.every((city, i) => this.cityItems[i]?.city === city)) return;
    for (const item of this.cityItems) item.destroy();
    const place = ({ cityList }: ClanBattleSide, places: number[][]) =>
      cityList.slice(0, places.length).map((city, i) => {
        return this.cityBox.addChild(new ClanBattleCityItemView(city)).pos(places[i][0], places[i][1]);
      });
    this.cityItems = [...place(myClan, OWN_PLACES), ...place(targetClan, RIVAL_PLACES)];
  }

  /** Stars count on the side that has lost them: the own clan's are those on the other's cities. */
  private clanBar(): void {
    const { myClan, targetClan } = this.info;
    drawBar(this.blueBar, targetClan);
    drawBar(this.redBar, myClan);
  }

  private drawHead(): void {
    const { myClan, targetClan } = this.info;
    this.ownImg.skin = AssetsUtil.getClanBadgeUrl(myClan.badgeId);
    this.rivalImg.skin = AssetsUtil.getClanBadgeUrl(targetClan.badgeId);
    this.ownLevel.text = GameResource.fill('{0}級', myClan.clanLevel);
    this.rivalLevel.text = GameResource.fill('{0}級', targetClan.clanLevel);
  }

  private onTime(): void {
    this.countDown.setData(this.info.endTime, '<#g>{0}<#n>後結束', GameResource.getFormatTimeDMS);
  }
}

function drawBar(bar: ProgressBar, side: ClanBattleSide): void {
  const [star, full] = [side.getStarNum(), side.getFullStar()];
  bar.value = full ? star / full : 0;
  bar.label = `★ ${star}/${full}`;
}
