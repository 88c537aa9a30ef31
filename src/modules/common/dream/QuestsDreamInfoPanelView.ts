/*
 * Draws a dream's stages as a tree, with one lasting node for each stage. Whenever the dream or a
 * stage changes, or the view is laid out, checkStageStatus does the whole drawing again: branch
 * turns the links between stages into places, these become positions, and drawWay joins each node
 * to the one before it. The ways are painted on the tree box's own graphics and so lie under the
 * nodes, which are its children.
 */
import { showRedDot, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import type { DreamStage } from '@/model/meta/quests/DreamStage';
import { AbstractFullPopup } from '@/view';
import { DreamStageNode } from './DreamStageNode';
import type layout from './QuestsDreamInfoPanelView.layout';

/** From one row of stages to the next. */
const ROW = { least: 290, most: 380 };
/** A picture, since a drawn circle costs dozens of quads. */
const BEAD = { url: 'dream/bead.png', apart: 16 };

/** A stage in the tree: across as a share of the width, and down in rows. */
interface Place {
  stage: DreamStage;
  across: number;
  row: number;
}

export interface QuestsDreamInfoPanelView extends Named<typeof layout> {}

/** The stages of a dream, as they branch from the first. Raises "QEUSTS_SELECT_STATE" with a stage's template. */
export class QuestsDreamInfoPanelView extends AbstractFullPopup {
  readonly dreamInfo: DreamInfo;
  /**
   * Holds secret stages too, so that one which comes to light needs no new node.
   */
  private readonly nodes = new Map<DreamStage, DreamStageNode>();

  constructor(readonly dreamInfoId: number) {
    super();
    this.dreamInfo = GameData.questsDreamData.dreamInfoMap[dreamInfoId];
  }

  override createChildren(): void {
    super.createChildren();
    const { dreamInfo, dreamInfoId } = this;
    this.titleView.skin = AssetsUtil.getDreamQuestsBgUrl(`title_${dreamInfoId}`);
    TitleSweep.over(this.titleView);
    for (const stage of dreamInfo.getStages()) this.nodes.set(stage, this.treeBox.addChild(new DreamStageNode(stage)));
    // A stage's own update redraws the tree as well, since it may change what is known or secret
    // and with it the places.
    for (const record of [dreamInfo, ...this.nodes.keys()]) record.onUpdate(this, this.checkStageStatus);
  }

  override layout(): void {
    super.layout();
    this.checkStageStatus();
  }

  checkStageStatus(): void {
    const { dreamInfo, nodes, treeBox, stagePanel } = this;
    // Stages behind a secret one drop out too, since branch looks for followers only among these.
    const stages = [...nodes.keys()].filter((stage) => !stage.isSecret());
    const places = stages.filter((stage) => stage.isFirst()).flatMap((first) => branch(first, stages, 0, 1, 0));
    // The 0 keeps an empty tree at one row, where Math.max without arguments would give -Infinity.
    const rows = Math.max(0, ...places.map(({ row }) => row)) + 1;
    const room = ClientConfig.height - stagePanel.top - stagePanel.bottom;
    // With a room of 934, two rows would be 467 apart and are held to 380, three get about 311,
    // and five are kept at 290, which makes the box 1450 high and lets it scroll.
    const step = Math.max(ROW.least, Math.min(ROW.most, room / rows));
    // Spare room is halved to centre the rows: two rows of 380 in 934 leave 87 above, so the first
    // middle lies at 87 + 190 - 20 = 257.
    const top = Math.max(0, (room - rows * step) / 2) + step / 2 - 20;
    treeBox.height = rows * step;
    treeBox.graphics.clear();
    // All are hidden first, so a stage that has no place this time does not stay at its old one.
    for (const node of nodes.values()) node.visible = false;
    for (const { stage, across, row } of places) {
      const node = nodes.get(stage)!.pos(Math.round(across * treeBox.width), Math.round(top + row * step));
      // branch lists a stage before those that follow it, so this node already has its new
      // position when the way is drawn.
      const before = nodes.get(GameData.questsDreamData.dreamStageMap[stage.getTemplate().pre]);
      node.visible = true;
      node.draw();
      if (before) this.drawWay(before, node, stage.isKnown());
    }
    const { reached, all } = dreamInfo.countEndings();
    this.countLabel.text = `已達成結局 ${reached}/${all}`;
    showRedDot(this.awardBtn, dreamInfo.hasFlag(DreamInfo.RED_TIPS));
  }

  /** A string of beads, golden where the player has been. */
  private drawWay(from: Sprite, to: Sprite, isWalked: boolean): void {
    const [top, bottom] = [from.y + DreamStageNode.BELOW, to.y - DreamStageNode.ABOVE];
    // From 360, 249 to 180, 311 is about 190, which makes 12 steps and 13 beads. Rows at least 290
    // apart leave some 62 between the ends, so the number is never 0 and t can be divided by it.
    const beads = Math.round(Math.hypot(to.x - from.x, bottom - top) / BEAD.apart);
    const [size, tint] = isWalked ? [9, gold[300]] : [7, ink[300]];
    for (let i = 0; i <= beads; i++) {
      const t = i / beads;
      // Eases the move across while y runs evenly: a quarter of the way down x has gone about 0.16
      // of its distance, at half way 0.5. The string thus leaves and arrives upright.
      const x = from.x + (to.x - from.x) * t * t * (3 - 2 * t);
      const y = top + (bottom - top) * t;
      drawPicture(this.treeBox.graphics, BEAD.url, x - size / 2, y - size / 2, size, size, { tint });
    }
  }
}

/** A stage in the middle of its part of the width, which those that follow it share. */
function branch(stage: DreamStage, all: DreamStage[], left: number, width: number, row: number): Place[] {
  // Followers are those that name this stage as their pre. A stage without any ends the recursion,
  // so the links must not lead from a first stage back to itself.
  const next = all.filter((other) => other.getTemplate().pre === stage.templateId);
  const share = width / next.length;
  // A first stage stands at 0.5 and its two followers at 0.25 and 0.75. If the second has two of
  // its own, they share the right half, at 0.625 and 0.875, so branches do not cross.
  return [
    { stage, across: left + width / 2, row },
    ...next.flatMap((other, i) => branch(other, all, left + i * share, share, row + 1)),
  ];
}
