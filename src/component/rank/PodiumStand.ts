import { TextureUtil } from '@/component/layout/TextureUtil';
import { fontSize, gold, onDark } from '@/component/layout/tokens';
import { order } from '@/core/mvc';
import { drawPicture, measureTextWidth, Rect, Sprite } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { GameResource } from '@/utils/GameResource';
import { fitName, shorten } from '../list/lines';
import { RoleView } from '../role/RoleView';
import { medalOf, NOBODY, pictureOf, type Ranked, writeScore } from './Ranked';

/** The stand's top, on which the feet are, and the front below it. */
const FEET = 12;
const FRONT = 24;
const FIGURE_HEIGHT = 200;
const BADGE = 124;
const MEDAL = 60;
const MINE = 38;
const SIZE = 20;
const PADDING = 15;
const LINE = 30;
const CENTERED = { size: SIZE, align: 'center', valign: 'middle' } as const;

/** One of the three best, on a lacquer stand. Its size is the stand's; the figure stands above it. */
export class PodiumStand extends Sprite {
  private readonly figure = this.addChild(new RoleView());
  private readonly marks = this.addChild(new Sprite());
  private profileId = 0;

  constructor(
    readonly place: number,
    width: number,
    height: number,
  ) {
    super();
    this.size(width, height);
    this.hitArea = new Rect(0, -FIGURE_HEIGHT, width, height + FIGURE_HEIGHT);
    this.figure.showName = false;
    this.figure.mouseEnabled = false;
    this.figure.pos(width / 2, FEET);
    this.on('click', this, this.onTap);
  }

  /** Undefined: it isn't known yet who stands here. */
  setData(entry: Ranked | null | undefined): void {
    const { graphics, width, height, place } = this;
    const held = entry?.name ? entry : null;
    this.profileId = held?.player?.profileId ?? 0;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'podiumStand', 0, 0, width, height);
    const picture = held && pictureOf(held);
    if (picture) drawPicture(graphics, picture, (width - BADGE) / 2, FEET - BADGE, BADGE, BADGE);
    this.showFigure(held?.player?.bodyAssets ?? 0);
    if (entry !== undefined) this.write(held);

    const marks = this.marks.graphics;
    marks.clear();
    TextureUtil.drawSkin(marks, medalOf(place), 0, FRONT + 4 - MEDAL, MEDAL, MEDAL);
    if (held?.isOwn) drawPicture(marks, 'ui/other/mine.png', width - MINE - 8, FRONT - 6 - MINE, MINE, MINE);
  }

  private showFigure(bodyAssets: number): void {
    const role = bodyAssets > 0 ? Object.assign(new RoleData(), { id: this.profileId, bodyAssets }) : null;
    this.figure.setData(role, true);
    this.figure.visible = !!role;
  }

  private write(held: Ranked | null): void {
    const { graphics, width, height } = this;
    const room = width - 2 * PADDING;
    const place = GameResource.fill('第{0}名 ', this.place);
    const name = held?.name ?? NOBODY;
    // The medal tells the place, too.
    const isLong = measureTextWidth(place + name, fontSize.tiny, 'title') > room;
    const { text, size } = fitName(isLong ? name : place + name, room, SIZE);
    const score = shorten(writeScore(held?.score), room, SIZE, 'body');
    const y = (FRONT + height - (score ? LINE : 0)) / 2 - 2;
    graphics.fillText(text, width / 2, y, {
      ...CENTERED,
      size,
      font: 'title',
      color: held ? gold[100] : onDark.soft,
    });
    if (score)
      graphics.fillText(score, width / 2, y + LINE, { ...CENTERED, font: 'body', color: onDark.number, bold: true });
  }

  private onTap(): void {
    if (this.profileId > 0) order('OPEN_PROFILE_PREVIEW', this.profileId);
  }
}
