/*
 * Shows the circle's exchange as a mountain with floors of wares. The shared floor shop does the
 * drawing. This class gives it the picture, the places and the lights, and answers its questions
 * about floors and wares from the profile's record. The getters read that record at each call, so
 * a new drawing sees what has changed.
 */
import { type FloorPlace, Sparkles } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { CIRCLE_TOKEN } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { FloorShopView } from '../../shared/FloorShopView';
import { CircleExchangeViewItem } from './CircleExchangeViewItem';

/** Up the mountain. */
const PLACES: readonly FloorPlace[] = [
  { x: 250, y: -104 },
  { x: 580, y: -84 },
  { x: 428, y: -226 },
  { x: 622, y: -352 },
  { x: 312, y: -414, isBubbleBelow: true },
];
/**
 * Four columns of five points each, then seven points that go down the right side in steps of 84,
 * from -620 to -116.
 */
const STARS = [
  ...[128, 228, 305, 426].flatMap((x) => [-640, -520, -400, -280, -160].map((y) => [x, y] as const)),
  ...([526, 590, 582, 680, 624, 680, 540] as const).map((x, i) => [x, -620 + i * 84] as const),
];
/**
 * The later keys win, so the shop's usual twinkle keeps only the settings that aren't named here.
 */
const TWINKLE = { ...Sparkles.SHOP, points: STARS, period: 1280, peak: 1 };

/** The floors of the circle's exchange. */
export class CircleExchangeView extends FloorShopView {
  constructor() {
    super({
      picture: 'ui/bg/circle/exchange.jpg',
      pictureFoot: 1110,
      title: '四時兌換',
      mark: '時',
      currency: CIRCLE_TOKEN,
      activity: ActivityId.CIRCLE_EXCHANGE,
      card: CircleExchangeViewItem,
      places: PLACES,
      lights: new Sparkles([TWINKLE]),
      house: (name) => `ui/circleactivity/floor_${name}.png`,
    });
  }

  protected get record() {
    return GameData.profile.activityData.circleExchanges;
  }

  protected get floors() {
    // The record calls a floor's number templateId, and the shop wants it as floor.
    return this.record.circleExchangeFloorList.map(({ templateId: floor, unlock, lessConsume }) => ({
      floor,
      unlock,
      lessConsume,
    }));
  }

  override createChildren(): void {
    super.createChildren();
    const token = GameConfig.getItemTemplate(CIRCLE_TOKEN);
    const note = '活動結束後未消耗的<#o>[{0}]<#n>可保留至下期活動';
    // Without a template for the token the brackets in the note stay empty.
    this.setNote(GameResource.fill(note, token?.name ?? ''), token);
  }

  protected waresOf(floor: number) {
    const group = GameData.circleActivityGroupData.getGroup(ActivityId.CIRCLE_EXCHANGE)?.group;
    // Without a running group there are no wares. The comparison is with undefined, so a group
    // numbered 0 would still count.
    return group === undefined ? [] : this.record.getCircleExchangeListByFloorAndGroup(floor, group);
  }
}
