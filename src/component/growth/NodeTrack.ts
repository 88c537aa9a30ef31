import { gold, ink } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Ease, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { type NodeData, type NodeSkins, NodeView } from './NodeView';

/** So many nodes lead to a star, a stage or a breakthrough. */
export const STEPS = 10;
const RUN_MS = 100;
/** Over a node that is lit. */
const BURST = 'symbol_active_success';

/** Nodes on a line, which are lit one after the other. A subclass places them. */
export abstract class NodeTrack extends Sprite {
  readonly attributeViewList: NodeView[];
  private nodes: readonly NodeData[] = [];
  private litCount = 0;
  private lineEnd = 0;

  constructor(skins: NodeSkins, count: number) {
    super();
    this.attributeViewList = Array.from({ length: count }, () => this.addChild(new NodeView(skins)));
    AssetsUtil.preLoadEffect(BURST);
  }

  get lit(): number {
    return this.litCount;
  }

  /** Shows it as it stands, and ends what was playing. */
  setData(nodes: readonly NodeData[], lit: number): void {
    Tween.clearAll(this);
    this.nodes = nodes;
    this.litCount = this.reach = lit;
    this.drawNodes();
  }

  /** The line runs on from node to node, until so many are lit. */
  advanceTo(count: number, done: () => void): void {
    const node = this.attributeViewList[this.litCount];
    if (this.litCount >= count || !node) {
      done();
      return;
    }
    const light = () => {
      this.litCount++;
      this.drawNodes();
      node.showEffect();
      TipsView.showEffect(BURST, this, node.x, node.y, { scale: 0.5 });
      this.advanceTo(count, done);
    };
    if (this.litCount) Tween.to(this, { reach: this.litCount + 1 }, RUN_MS, Ease.sineInOut, light);
    else {
      this.reach = 1;
      light();
    }
  }

  /** Lights the line up to a node, counted from 1. Between two it is a fraction. By default it leads straight from each to the next. */
  protected drawLine(reach: number): void {
    const { graphics, attributeViewList: nodes } = this;
    graphics.clear();
    for (let i = 1; i < nodes.length; i++) {
      const [{ x, y }, to] = [nodes[i - 1], nodes[i]];
      const share = Math.min(1, reach - i);
      graphics.drawLine(x, y, to.x, to.y, ink[300], 2);
      if (share > 0) graphics.drawLine(x, y, x + (to.x - x) * share, y + (to.y - y) * share, gold[100], 4);
    }
  }

  protected get reach(): number {
    return this.lineEnd;
  }

  protected set reach(reach: number) {
    this.lineEnd = reach;
    this.drawLine(reach);
  }

  private drawNodes(): void {
    for (const [i, view] of this.attributeViewList.entries()) {
      const node = this.nodes[i];
      view.visible = !!node;
      if (node) view.setData(node, i < this.litCount, i === this.litCount);
    }
  }
}
