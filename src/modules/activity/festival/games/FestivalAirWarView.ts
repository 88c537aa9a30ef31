import { hover, RoleView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, onPaper } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FLYING_HERO } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';
import type { FestivalAirWar } from '@/model/meta/festival/FestivalAirWar';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { GameInfoView } from './GameInfoView';

/** The hero and a flock that comes at him, over the left end of the head's foot. */
const FLYERS = [
  { x: 512, y: -70, size: 1.05, enemy: 0 },
  { x: 520, y: -330, size: 0.9, enemy: 3 },
  { x: 372, y: -390, size: 0.7, enemy: 1 },
  { x: 630, y: -400, size: 0.64, enemy: 5 },
];
/** On the tallest stage they are larger, and higher above each other. */
const [GROWS, RISES] = [0.26, 0.7];

/** The way of the points, in the well. */
const WAY = { x: 66, y: 128, gap: 101, size: 58, own: 74 };
/** He flies so far above his point. */
const LIFT = 40;

/** The page of the air war. */
export class FestivalAirWarView extends GameInfoView {
  airWar!: FestivalAirWar;
  private readonly hero = figure(FLYING_HERO, 'stand', 0.4);
  private readonly way = new Sprite();
  private readonly flyers: Sprite[] = [];

  constructor() {
    super(ActivityId.FESTIVAL_AIR_WAR, FeatureId.FESTIVAL_AIR_WAR, {
      picture: 'ui/bg/festival/airwar.jpg',
      title: '空中大戰',
      mark: '空',
      rule: 6910,
    });
  }

  protected get hasPlayedToday(): boolean {
    return DateUtil.isToday(this.airWar?.airWarTime ?? 0);
  }

  override createChildren(): void {
    super.createChildren();
    this.stageBox.addChildren(this.way, this.hero);
    for (const [i, { enemy, size }] of FLYERS.entries()) {
      const assets = GameConfig.getAirwarEnemyTemplate(enemy)?.assets;
      const flyer = assets ? figure(assets, 'run', size) : figure(FLYING_HERO, 'stand', size);
      this.flyers.push(this.head.scene.addChild(new Sprite()));
      this.flyers[i].addChild(flyer);
      hover(flyer, { x: 8, y: 14, ms: 1700 + i * 260, phase: i / 4 });
    }
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    for (const [i, { x, y }] of FLYERS.entries())
      this.flyers[i].pos(x, y * (1 + RISES * share)).scale(1 + GROWS * share);
  }

  setData(airWar: FestivalAirWar): void {
    this.airWar = airWar;
    follow(this, airWar, this.draw);
    this.draw();
  }

  draw(): void {
    const { airWarPointId, award } = this.airWar;
    const chapterPoint = GameConfig.getAirwarChapterPointTemplate(airWarPointId);
    const name = GameConfig.getAirwarPointTemplate(airWarPointId)?.name ?? '';
    const order = GameResource.fill('第{0}關', GameResource.getCNDigits(chapterPoint?.order ?? 1));
    this.stageLabel.text = chapterPoint ? `${chapterPoint.getChapterTemplate()?.name ?? ''}　${order}　${name}` : '';
    this.drawWay();
    this.drawAward(award, GameData.festivalData.games.hasTakenAirWarAward());
    this.drawButtonLabel();
  }

  /** The hero flies over the point that comes next. */
  private drawWay(): void {
    const { graphics } = this.way;
    const points = GameConfig.getSheetList('airwarChapterPoint', 'id');
    const own = points.findIndex(({ id }) => id === this.airWar.airWarPointId);
    const { x: left, y, gap } = WAY;
    graphics.clear();
    this.hero.visible = own >= 0;
    this.hero.pos(left + own * gap, y - LIFT);
    for (const i of points.keys()) {
      if (i) graphics.drawLine(left + (i - 1) * gap, y, left + i * gap, y, i <= own ? onPaper.number : onPaper.soft, 4);
    }
    for (const [i, { order }] of points.entries()) {
      const size = i === own ? WAY.own : WAY.size;
      const x = left + i * gap;
      TextureUtil.drawSkin(graphics, i <= own ? 'stepOn' : 'stepOff', x - size / 2, y - size / 2, size, size);
      graphics.fillText(GameResource.getCNDigits(order), x, y - 2, {
        font: 'title',
        size: 26,
        color: i <= own ? onDark.text : onPaper.text,
        align: 'center',
        valign: 'middle',
      });
    }
  }
}

function figure(bodyAssets: number, action: string, size: number): RoleView {
  const role = Object.assign(new RoleData(), { bodyAssets, action, dir: action === 'run' ? 5 : 4, scale: size });
  const view = new RoleView();
  view.hasShadow = view.showName = view.mouseEnabled = false;
  view.setData(role, true);
  return view;
}
