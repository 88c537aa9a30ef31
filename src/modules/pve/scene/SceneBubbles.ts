/*
 * Decides what hangs over people's heads as the player moves about. Each step of his, and each
 * notice about takeout orders or surprises, runs `check` over the points that have a figure, which
 * draws or clears their bubble by distance. What he finds himself is said over his own role by
 * `sayFound`, with a start and an end time.
 */
import type { PointRoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { DateUtil } from '@/utils/DateUtil';
import { ScenePart } from './ScenePart';

/** Bubbles are read from so near. */
const DISTANCE = 700;
/** Kinds of bubbles. */
const [TAKEOUT, SURPRISE, COLLECT_TIP] = [4, 5, 7];
/** The side of a face in a bubble. */
const FACE = 72;

/** What people say or think over their heads. */
export class SceneBubbles extends ScenePart {
  override listNotify(): void {
    // Nearness changes with the player's position, so the bubbles are worked out again whenever it
    // does.
    this.view.on('ROLE_POS_CHANGE', this, () => this.check());
    this.hear('INN_TAKEOUT_QUESTS_UPDATE', () => this.check());
    this.hear('INN_TAKEOUT_QUESTS_ACCEPT', () => this.check());
    this.hear('SURPRISE_FINISH', (changed) => this.check(changed));
    this.hear('SURPRISE_UPDATE', (changed) => this.check(changed));
    this.hear('QUESTS_COLLECT_TIP', (text) => this.sayFound(text));
  }

  /** Who is near the player speaks. `changed`: the surprise that has just changed. */
  check(changed = 0): void {
    const { view, hero } = this;
    if (!hero) return;
    for (const point of view.scene?.pointList ?? []) {
      const figure = view.getPoint(point.id);
      if (!figure) continue;
      // The kind of the bubble that hangs there now counts too: a point whose quest or surprise
      // has gone is still visited, so that its old bubble can be cleared.
      const kind = point.bubbleData?.dialogueType;
      const { surprise } = point.getTemplate();
      const quest = GameConfig.getQuestsTemplate(point.getNPCQuestsId());
      // The limit itself is outside: 699 is near, 700 is not.
      const isNear = Astar.distance(point.x, point.y, hero.x, hero.y) < DISTANCE;
      // Takeout comes before surprise when a point has both. A point with neither keeps whatever
      // bubble it has.
      if (quest?.isInnTakeout() || kind === TAKEOUT) {
        const order = GameData.innData.getAcceptedQuestsInnTakeout();
        // The face shows only over the person whose quest is the accepted order, and only from
        // nearby; otherwise the text is empty and `draw` clears the bubble.
        const isOrdered = isNear && !!order && order.getQuests()?.templateId === quest?.id;
        const face = isOrdered && AssetsUtil.getRoleHeadUrl(order.getFaceTemplate().assets);
        draw(figure, face ? TextUtil.createImageText(face, '', FACE, FACE) : '', TAKEOUT);
      } else if (surprise || kind === SURPRISE) {
        const text = isNear && point.hasSurprise() ? point.getRandomBubble() : '';
        // `surprise` is tested first because `changed` is 0 on ordinary calls and would equal a
        // point without a surprise.
        draw(figure, text, SURPRISE, !!surprise && changed === surprise);
      }
    }
  }

  /** Says over the player's head what he has just found. */
  private sayFound(text: string): void {
    const role = this.isGone ? null : this.view.role;
    if (!role) return;
    const now = DateUtil.now();
    role.clearBubble();
    // Start and end come from one reading of the clock, so the bubble's span is exactly the
    // constant.
    role.roleData!.bubbleData = Object.assign(new BubbleData(), {
      dialogueType: COLLECT_TIP,
      dialogueContent: text,
      dialogueStartTime: now,
      dialogueEndTime: now + BubbleData.COLLECT_TIP_CONTINUE_TIME,
    });
    role.drawBubble();
  }
}

/**
 * An empty text means no bubble, so callers need no branch of their own for clearing.
 */
function draw(figure: PointRoleView, text: string, kind: number, force = false): void {
  if (text) figure.drawSceneDialogues(0, text, kind, force);
  else figure.clearBubble();
}
