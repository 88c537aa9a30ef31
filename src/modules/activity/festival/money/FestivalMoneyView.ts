import {
  ActivityHead,
  type Claim,
  ClaimRow,
  Sparkles,
  StarRandomContext,
  StarRandomLightView,
  WeatherView,
  writeIn,
} from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FestivalPurse } from '@/model/meta/festival/FestivalPurse';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalMoneyView.layout';

const RULE = 6912;
const SNOW = 704;
/** Who bears the purse, and his picture where he has no joints. */
const [BEARER, PICTURE] = [51060, 'warrior_huanshajiao_chushi'];
const PLACE = { x: 520, y: 0, scale: 0.82 };
const STARS = Sparkles.SHOP.pictures;
/** From the left end of the head's foot. */
const TITLE = [
  [44, -430],
  [108, -404],
  [40, -372],
  [112, -340],
  [50, -318],
  [104, -286],
  [38, -258],
  [110, -226],
  [48, -196],
  [106, -168],
  [42, -140],
  [112, -112],
  [72, -70],
];
const DATE = '{M}月{D}日{h}點';

class DailyAwardRow extends ClaimRow<FestivalPurse> {
  protected override readonly events = { claim: 'E_DAILY_AWARD' };

  constructor() {
    super({ text: 'beside', textWidth: 250, note: true });
  }

  protected describe(record: FestivalPurse): Claim {
    const { festivalMoneyDailyAward: award } = record;
    return {
      awards: award ? [award] : [],
      text: '每日獎勵',
      note: '每日可領取一次',
      state: record.isFestivalMoneyDailyReceived() ? 'received' : 'due',
    };
  }
}

export interface FestivalMoneyView extends Named<typeof layout> {}

/** Tells of the red envelopes that people in the scenes hand out, and has one a day itself. */
export class FestivalMoneyView extends AbstractFullPopup {
  private readonly row = new DailyAwardRow();
  private readonly text = TextUtil.createHtmlDivElement(22, true, onPaper.text);

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_MONEY);
    const look = { picture: 'ui/bg/festival/money.jpg', title: '節慶錢袋', mark: '福', rule: RULE };
    const head = this.headBox.addChild(new ActivityHead(look));
    head.setTime(activity?.isRunning() ? activity.stopTime : 0, {
      pattern: '剩餘{0}',
      format: GameResource.getFormatTimeDMS,
    });
    head.scene.addChildren(this.createBearer(), this.createStars());
    this.headBox.addChild(new WeatherView(SNOW, SNOW));
    this.awardBox.addChild(this.row).width = this.awardBox.width;
    this.row.visible = false;
    this.descPanel.addChild(this.text);
    Object.assign(this.text.style, { width: this.descPanel.width, leading: 8 });
  }

  /** Follows the feature, which is told of each change of the money. */
  setFeature(feature: Feature | null): void {
    follow(this, feature, this.draw);
    if (feature) this.draw();
  }

  private draw(): void {
    const { purse: record } = GameData.festivalData;
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_MONEY);
    const [from, to] = [activity?.launchTime ?? 0, activity?.stopTime ?? 0].map((time) => DateUtil.format(time, DATE));
    writeIn(this.dateBox, GameResource.fill('<#3d6d59>時間：<#n>{0}-{1}', from, to), { size: 22 });
    this.drawDescription(record.festivalMoneyDesc);
    this.row.visible = !!record.festivalMoneyDailyAward;
    this.row.dataSource = record;
  }

  private drawDescription(description: string): void {
    this.text.innerHTML = dialogText(GameResource.fill('<#3d6d59>介紹：<#n>{0}', description));
    this.descPanel.scrollTo(0, 0);
  }

  private createBearer(): ShowcaseFigure {
    const { x, y, scale } = PLACE;
    const bearer = new ShowcaseFigure().pos(x, y).scale(scale);
    const assets = GameConfig.getWarriorFormTemplate(BEARER)?.actualAssets ?? 0;
    const isAlive = GameUtil.useBones(GameConfig.getAssetsTemplate(assets));
    bearer.bonesView.offsetType = 'festivalMoney';
    bearer.show(isAlive ? { assets } : { url: AssetsUtil.getBodyUrlByName(PICTURE) });
    return bearer;
  }

  /** Along the title. */
  private createStars(): StarRandomLightView {
    const stars = new StarRandomLightView();
    const points = TITLE.map(([x, y]) => ({ x, y }));
    stars.setData(new StarRandomContext([...STARS, ...Sparkles.LIGHTS], points, 1, 1300, 3, 1600, 1));
    return stars;
  }
}
