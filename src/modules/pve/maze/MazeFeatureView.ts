import { RoleView, StarView, showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, ink, onDark, onPaper } from '@/component/layout/tokens';
import { MazeRatioTemplate } from '@/conf/maze/MazeRatioTemplate';
import { drawPicture, Rect, Sprite, type TextStyle } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { Maze } from '@/model/meta/maze/Maze';
import { GameResource } from '@/utils/GameResource';

const SIZE = 1.35;
const NAME: TextStyle = {
  font: 'title',
  size: 30,
  color: gold[100],
  stroke: ink[900],
  align: 'center',
  valign: 'middle',
};
const NOTE: TextStyle = {
  font: 'body',
  size: 20,
  color: onDark.text,
  stroke: ink[900],
  align: 'center',
  valign: 'middle',
};
/** Stands on pale clouds. */
const CLOSED: TextStyle = { ...NOTE, font: 'title', size: 22, color: onPaper.text, stroke: null };
const PLATE = { y: 106, width: 210, height: 44 };
const BAR = { y: 178, width: 150, height: 26 };
const STARS_Y = 152;
const STAR = 26;
const BUBBLE = { y: -196, width: 176, height: 54 };
const LOCK = 56;
/** The isle with its name, and how far the player has come. */
const TOUCH = new Rect(-132, -170, 264, 374);

/** The characters hop one after the other, each for so many ticks, and so high. */
const EXPLORING = [...'探索中……'];
const HOP = [1, 2, 3, 4, 5, 6, 5, 4, 3, 2, 1];
const GLYPH = 24;

/** A maze on the map of all: how far the player has come in it, and whether he is in there now. */
export class MazeFeatureView extends RoleView {
  private readonly starView = this.addChild(new StarView());
  private readonly stageView = this.addChild(new Sprite());
  private readonly glyphs: Sprite[] = [];
  private tick = 0;
  /** On the lowest stage. */
  readonly home: { readonly x: number; readonly y: number };

  constructor(private readonly maze: Maze) {
    super();
    const { assets, x, y } = maze.getTemplate();
    this.home = { x, y };
    Object.assign(this.starView, { skin: 'ui/custom/star_26.png', gray: 'ui/custom/star_black_26.png' });
    this.hasShadow = false;
    this.setData(Object.assign(new RoleData(), { id: maze.templateId, bodyAssets: assets, scale: SIZE }), true);
    this.pos(x, y);
    this.enableButtonProxy();
    this.frameLoop(1, this, this.onFrame);
    maze.onUpdate(this, this.draw);
    GameData.mazeData.onUpdate(this, this.draw);
    this.draw();
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }

  override setScale(scale: number): void {
    super.setScale(scale);
    this.content.hitArea = TOUCH;
  }

  /** The isle's own name would stand over it. */
  override drawName(): void {}

  private draw(): void {
    const { maze, graphics, starView, stageView, bodyView } = this;
    const lockText = maze.getLockText();
    const isOpen = !lockText;
    const isExploring = isOpen && maze.initTime > 0;
    bodyView.gray = !isOpen;
    graphics.clear();
    stageView.graphics.clear();
    for (const glyph of this.glyphs.splice(0)) glyph.destroy();
    const plate = { grid: skinGrid('plate') };
    drawPicture(
      graphics,
      skinUrl('plate'),
      -PLATE.width / 2,
      PLATE.y - PLATE.height / 2,
      PLATE.width,
      PLATE.height,
      plate,
    );
    graphics.fillText(maze.getTemplate().name, 0, PLATE.y, NAME);
    const hasNews = isOpen && (isExploring || maze.mazeAchieveTipNum > 0 || GameData.mazeData.invites(maze));
    showRedDot(this, hasNews, PLATE.width / 2 - 6, PLATE.y - 20);
    starView.visible = isOpen;
    if (!isOpen) {
      drawPicture(stageView.graphics, skinUrl('lock'), -LOCK / 2, -LOCK, LOCK, LOCK);
      graphics.fillText(lockText, 0, STARS_Y, CLOSED);
      return;
    }
    const total = MazeRatioTemplate.getMazeRatioMax(maze.templateId);
    Object.assign(starView, { total, star: maze.type }).pos((-total * STAR) / 2, STARS_Y - STAR / 2);
    starView.show();
    this.drawAchievements();
    if (isExploring) this.showExploring();
  }

  private drawAchievements(): void {
    const { graphics } = this;
    const rate = this.maze.getMazeAchieveReachRate();
    const { y, width, height } = BAR;
    drawPicture(graphics, skinUrl('barBgSmall'), -width / 2, y, width, height, { grid: skinGrid('barBgSmall') });
    const fill = Math.round((width - 8) * rate);
    if (fill > 8)
      drawPicture(graphics, skinUrl('barFillSmall'), 4 - width / 2, y + 4, fill, height - 8, {
        grid: skinGrid('barFillSmall'),
      });
    graphics.fillText(GameResource.fill('{0}%', Math.round(rate * 100)), 0, y + height / 2, {
      ...NOTE,
      size: 18,
    });
  }

  private showExploring(): void {
    const { stageView } = this;
    const { y, width, height } = BUBBLE;
    drawPicture(stageView.graphics, skinUrl('bubble'), -width / 2, y, width, height, { grid: skinGrid('bubble') });
    EXPLORING.forEach((character, i) => {
      const glyph = stageView.addChild(new Sprite()).pos((i - (EXPLORING.length - 1) / 2) * GLYPH, y + height / 2);
      glyph.graphics.fillText(character, 0, 0, { ...NAME, size: 24, color: onPaper.text, stroke: null });
      this.glyphs.push(glyph);
    });
  }

  private onFrame(): void {
    const { glyphs, stageView } = this;
    if (!glyphs.length || !this.isSeen) return;
    this.tick++;
    const step = Math.floor(this.tick / 2) % (glyphs.length * HOP.length);
    const middle = BUBBLE.y + BUBBLE.height / 2;
    glyphs.forEach((glyph, i) => {
      glyph.y = middle - (Math.floor(step / HOP.length) === i ? HOP[step % HOP.length] : 0);
    });
    stageView.y = Math.sin((this.tick * Math.PI) / 40) * 3;
  }
}
