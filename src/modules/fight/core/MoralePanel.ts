/*
 * Draws the morale bar along the lower edge of the stage and, above it, either the qi ball or a
 * lock that says why there is none. `draw` repaints the background from the fight record and then
 * tweens `filled`, whose setter crops the bar's picture. For the qi it only decides whether
 * `qiView` shows, and doesn't set its value.
 */
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Ease, Rect, Sprite, Tween } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FULL_MORALE } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { drawCentred } from './drawCentred';
import { QiBall } from './QiBall';

/** Heights count from the lower edge of the stage, where the panel's own point is. */
const BALL = { x: 118, y: -75 };
const GROUND_HEIGHT = 30;
const BAR = { x: 244, y: -19, width: 396, height: 16 };
const FILL_MS = 240;
const NOTE = { font: 'body', align: 'center', valign: 'middle' } as const;

const before = (name: string) => `ui/fight/before/${name}.png`;

/** What the player's skills are paid with: the side's qi, and the protagonist's morale. */
export class MoralePanel extends Sprite {
  readonly qiView = this.addChild(new QiBall()).pos(BALL.x, BALL.y);
  private readonly moraleBgView = this.addChild(new Sprite());
  private readonly moraleBarView = this.addChild(new Sprite()).pos(BAR.x, BAR.y);

  constructor() {
    super();
    drawPicture(this.moraleBarView.graphics, before('morale_bar'), 0, 0, BAR.width, BAR.height);
    // The getter reads its width from the scroll rect, so there must be one before the first tween
    // starts from it. Zero shows an empty bar.
    this.filled = 0;
  }

  draw(record: FightRecord): void {
    const { width, height } = ClientConfig;
    const { graphics } = this.moraleBgView;
    this.y = height;
    // Wipes the lock too, since `drawLock` paints on this same sprite; so it has to come before
    // that call.
    graphics.clear();
    const hasTeamSkills = record.checkHejiSkill();
    // Both must hold: the side has such skills, and the feature is open. `drawLock` gets the first
    // one to choose its text.
    this.qiView.visible = hasTeamSkills && GameData.featureData.getFeature(FeatureId.TEAM_SKILLS).open;
    if (!this.qiView.visible) this.drawLock(hasTeamSkills);

    const morale = record.attacker.getMajorWarrior()?.morale ?? 0;
    const digits = [before('num_morale'), GameResource.NUM_LINKAGE] as const;
    drawPicture(graphics, before('morale_bg'), 0, -GROUND_HEIGHT, width, GROUND_HEIGHT);
    drawPicture(graphics, before('icon_morale_big'), width - 71, -30, 26, 30);
    TextureUtil.drawNumWithTexture(graphics, ...digits, morale, width - 36, -14, -6, 'center', 'middle');
    // Half of the full morale gives 198 of the 396 pixels. Above full the bar stays at 396, while
    // the number beside it shows the real value.
    const filled = Math.min(1, morale / FULL_MORALE) * BAR.width;
    Tween.to(this, { filled }, SpeedUtil.transformTime(FILL_MS), Ease.sineInOut);
  }

  /** How much of the bar shows. */
  protected get filled(): number {
    return this.moraleBarView.scrollRect!.width;
  }

  /**
   * Crops the picture instead of scaling it, so it is uncovered from the left without being
   * distorted.
   */
  protected set filled(width: number) {
    this.moraleBarView.scrollRect = new Rect(0, 0, width, BAR.height);
  }

  /** In the ball's place: why there is none. */
  private drawLock(hasTeamSkills: boolean): void {
    const { graphics } = this.moraleBgView;
    const { x, y } = BALL;
    drawCentred(graphics, before('heti_lock'), x, y);
    if (!hasTeamSkills) {
      graphics.fillText('暫無可使\n用的合擊技', x, y, { ...NOTE, size: 18, color: onDark.soft, leading: 6 });
      return;
    }
    const style = { ...NOTE, size: 18, color: '#c0dfcf' };
    // Reached only when the side has the skills but the feature is closed, so the text names the
    // level that opens it.
    const level = GameConfig.getFeatureTemplate(FeatureId.TEAM_SKILLS)?.level ?? 0;
    drawCentred(graphics, before('lock_green_small'), x, y - 26);
    graphics.fillText(GameResource.fill('{0}級開啟', level), x, y + 13, style);
    graphics.fillText('合擊技', x, y + 33, style);
  }
}
