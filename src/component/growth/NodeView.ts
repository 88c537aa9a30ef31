import { Ease, Image, Rect, Tween } from '@/engine';
import type { GrowthNode } from '@/model/meta/warrior/GrowthNode';
import { turnForever } from '../decoration/motions';
import { type NodeTip, NodeTooltip } from '../tooltip/NodeTooltip';
import { TooltipSprite } from '../tooltip/TooltipSprite';

const SIZE = 84;
const TOUCH = 60;
const POP = { scale: 1.7, ms: 500 };
const TURN_MS = 6000;

/** The pictures of a node. */
export type NodeSkins = readonly [unlit: string, lit: string];
export type NodeData = Omit<NodeTip, 'activated'>;

export const describeNodes = (title: string, nodes: readonly GrowthNode[]): NodeData[] =>
  nodes.map((node) => ({ title, lines: node.getValueDescList() }));

const picture = (skin: string) => new Image(skin).size(SIZE, SIZE).pivot(SIZE / 2, SIZE / 2);

/** A star, a fire or a breath, around its own point. A press tells what it adds. */
export class NodeView extends TooltipSprite {
  private readonly icon: Image;
  private readonly mark = this.addChild(picture('ui/growth/next.png'));

  constructor(private readonly skins: NodeSkins) {
    super();
    this.icon = this.addChild(picture(skins[0]));
    this.tooltipClass = NodeTooltip;
    this.hitArea = new Rect(-TOUCH / 2, -TOUCH / 2, TOUCH, TOUCH);
    turnForever(this.mark, TURN_MS);
  }

  setData(data: NodeData, activated: boolean, isNext: boolean): void {
    this.tooltipData = { ...data, activated } satisfies NodeTip;
    this.icon.skin = this.skins[Number(activated)];
    this.mark.visible = isNext;
  }

  /** It has just been lit. */
  showEffect(): void {
    Tween.to(this.icon.scale(POP.scale), { scaleX: 1, scaleY: 1 }, POP.ms, Ease.backOut, null, 0, true);
  }
}
