import { ButtonTab, ButtonTabDataList, CountDownView, GestureSlidView, Sparkles, WeatherView } from '@/component';
import type { Named } from '@/component/layout';
import type { FestivalLogin, LoginTemplate } from '@/model/meta/festival/FestivalLogin';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { pagePoint } from '../../shared/pagePoint';
import type layout from './FestivalLoginView.layout';
import { FIVE, type Hanging, LanternPage, SEVEN } from './LanternPage';
import type { LoginDayView } from './LoginDayView';

export interface LoginLook {
  day: new () => LoginDayView;
  picture: string;
  title: string;
}

/** The heights of the board with a title, and of the time alone. */
const [BOARD, TIME] = [136, 64];
/** Around the layer of stars. */
const STARS = { x: -270, y: -90, width: 540, height: 150, number: 14 };
const LIGHTS = { ...STARS, number: 22, seed: 1 };
/** By the kind of the festival. */
const WEATHERS: Record<number, number> = { 2: 703, 3: 704, 4: 704, 6: 704, 7: 704 };
const TITLED = [6, 7, 8, 9, 99];

export interface FestivalLoginView extends Named<typeof layout> {}

/** What each day of logging in brings hangs in a lantern. Of long festivals it shows five days at a time. */
export abstract class FestivalLoginView extends AbstractFullPopup {
  private readonly slides = new GestureSlidView();
  private points = new ButtonTabDataList<number>([]);
  private page: LanternPage | null = null;
  /** How many days it is hung for. */
  private count = 0;

  constructor(
    readonly login: FestivalLogin,
    private readonly look: LoginLook,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { picture, title } = this.look;
    this.bg.skin = picture;
    this.titleLabel.text = title;
    this.loginPanal.addChild(this.slides);
    this.slides.on('GESTURE_SLID', this, () => this.selectPoint());
    this.pointList.itemRender = ButtonTab;
    this.starBox.addChild(
      new Sparkles([
        { ...Sparkles.SHOP, points: STARS },
        { ...Sparkles.SHOP, points: LIGHTS, pictures: Sparkles.LIGHTS },
      ]),
    );
    const activity = GameData.activityData.getActivity(this.login.rules.activityId);
    if (!activity?.isRunning()) return;
    this.timeBox.addChild(new CountDownView()).setData(activity.stopTime, '剩餘時間：<#qg>{0}<#n>');
  }

  override layout(): void {
    super.layout();
    this.page?.arrange();
  }

  /** The days of the run, in their order. */
  showDays(): void {
    const { templates } = this.login;
    if (!templates.length) return;
    const groups = this.groupsOf(templates);
    if (this.page && this.count === templates.length) {
      this.slides.setData(groups, this.page, this.slides.selectIndex);
      return;
    }
    this.count = templates.length;
    const received = this.login.received.length;
    this.page?.destroy();
    this.page = new LanternPage(this.look.day, this.hangingOf(templates));
    this.slides.setData(groups, this.page, Math.min(groups.length - 1, Math.floor(received / groups[0].length)));
    this.points = new ButtonTabDataList(groups.length > 1 ? groups.map((_, i) => pagePoint(i)) : []);
    this.pointList.array = this.points.itemList;
    this.pointList.width = groups.length * this.pointList.cellWidth - this.pointList.spaceX;
    this.selectPoint();
    this.showFestival();
  }

  setGroup(group: number): void {
    this.slides.upSelectIndex(group, group - this.slides.selectIndex);
    this.selectPoint();
  }

  protected hangingOf(templates: readonly LoginTemplate[]): Hanging {
    return templates.length === SEVEN.places.length ? SEVEN : FIVE;
  }

  private groupsOf(templates: readonly LoginTemplate[]): LoginTemplate[][] {
    const { length: room } = this.hangingOf(templates).places;
    const count = Math.ceil(templates.length / room);
    return Array.from({ length: count }, (_, i) => templates.slice(i * room, (i + 1) * room));
  }

  private selectPoint(): void {
    this.points.selectByData(this.slides.selectIndex);
  }

  /** The weather and the title, once there is something to take. */
  private showFestival(): void {
    const { festival } = GameData.globalInfo;
    this.titleLabel.visible = TITLED.includes(festival);
    this.titleBox.height = this.titleLabel.visible ? BOARD : TIME;
    this.timeBox.y = this.titleBox.height - TIME / 2;
    if (this.getChildByName('weather') || !WEATHERS[festival]) return;
    const weather = new WeatherView(WEATHERS[festival], WEATHERS[festival]);
    weather.name = 'weather';
    this.addChildAt(weather, this.getChildIndex(this.bg) + 1);
  }
}
