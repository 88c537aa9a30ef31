/*
 * Draws a stage as a round picture with ring, name plate and marks, all placed around the point 0,
 * 0. The constructor builds the parts that stay, and draw renews the marks and the halo from the
 * stage's present state. The constructor does not call draw, so the owner must do so after placing
 * the node and again after each change.
 */
import { drawTag, turnForever } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Image, Rect, Sprite } from '@/engine';
import type { DreamStage } from '@/model/meta/quests/DreamStage';
import { stagePicture } from './stagePicture';

const RADIUS = 80;
const RING = 196;
const HALO = { size: 240, ms: 20_000 };
const PLATE = { width: 172, height: 44, y: 66 };

/** A stage in the tree, around its middle. A tap raises "QEUSTS_SELECT_STATE" with its template's id. */
export class DreamStageNode extends Sprite {
  /** How far it reaches up and down. */
  static readonly ABOVE = 104;
  /**
   * The ring ends 98 above the middle and the plate 110 below it, so 104 and 124 keep the ways
   * between stages 6 and 14 clear of them.
   */
  static readonly BELOW = 124;

  /** Turns around the stage at which the player goes on. */
  private readonly halo = this.addChild(new Image('dream/disc/lines.png'));
  /**
   * Has its own graphics, so that draw can clear the marks without touching the picture or the
   * halo.
   */
  private readonly marks = new Sprite();

  constructor(private readonly stage: DreamStage) {
    super();
    const { halo, marks } = this;
    this.name = `stage${stage.templateId}`;
    // Without the anchor in its middle the halo would swing around its corner instead of turning
    // in place.
    halo.anchorX = halo.anchorY = 0.5;
    turnForever(halo.size(HALO.size, HALO.size), HALO.ms);
    // Added after the halo, so picture and marks lie over it and the marks come last.
    this.addChildren(stagePicture(stage.getTemplate(), RADIUS), marks);
    // Reaches from -98 to 118, so a tap on the name plate, which ends at 110, counts as well.
    this.hitArea = new Rect(-RING / 2, -RING / 2, RING, RING + 20);
    this.on('click', null, () => Dispatcher.dispatch(this, 'QEUSTS_SELECT_STATE', stage.templateId));
  }

  draw(): void {
    const { stage } = this;
    const { graphics } = this.marks;
    const dream = stage.getDreamInfo()!;
    const isKnown = stage.isKnown();
    const isUnderWay = stage.isCurrent() && dream.isDoing();
    const award = stage.getFinishAward();
    // In a dream not yet entered no stage is under way, so the first one gets the halo as the
    // place to begin.
    this.halo.visible = isUnderWay || (dream.isNew() && stage.isFirst());
    graphics.clear();
    // The cover goes over the picture but under the ring and plate drawn next, so an unknown stage
    // keeps its frame and shows '？？？' for a name.
    if (!isKnown) {
      drawPicture(graphics, 'dream/disc/cover.png', -RADIUS, -RADIUS, 2 * RADIUS, 2 * RADIUS);
      TextureUtil.drawSkin(graphics, 'lock', -18, -24, 36, 41);
    }
    drawPicture(graphics, 'dream/disc/ring.png', -RING / 2, -RING / 2, RING, RING);
    TextureUtil.drawSkin(graphics, 'plate', -PLATE.width / 2, PLATE.y, PLATE.width, PLATE.height);
    const style = { font: 'title', size: 25, align: 'center', valign: 'middle' } as const;
    const color = isKnown ? gold[100] : onDark.soft;
    graphics.fillText(isKnown ? stage.getTemplate().name : '？？？', 0, PLATE.y + PLATE.height / 2, {
      ...style,
      color,
    });
    // Being under way comes before being an ending: an ending the player is in now reads '進行中',
    // and its own tag returns afterwards.
    drawTag(graphics, isUnderWay ? '進行中' : award ? (award.hide ? '隱藏結局' : '結局') : '', -RING / 2, -RADIUS);
    if (stage.finishCount > 0) TextureUtil.drawSkin(graphics, 'tick', 46, 22, 42, 36);
  }
}
