import { PieRing } from '@/component';
import { NodeTrack, STEPS } from '@/component/growth/NodeTrack';
import type { NodeSkins } from '@/component/growth/NodeView';

export const RADIUS = 266;
const SIZE = 580;
/** Degrees: from the lower left over the top to the lower right. */
const ARC = { start: 135, span: 270 };

/** Ten nodes on a circle around its own point, open at the foot. */
export class NodeRing extends NodeTrack {
  private readonly line: PieRing;

  constructor(skins: NodeSkins, lineSkin: string, count = STEPS) {
    super(skins, count);
    this.line = new PieRing({ skin: lineSkin, ground: 'ui/bg/growth_ring_ground.png', size: SIZE, ...ARC });
    this.addChildAt(this.line, 0);
    this.line.pos(-SIZE / 2, -SIZE / 2).mouseEnabled = false;
    this.placeNodes(1);
  }

  /** `spread` 1 is the ring, 0 its middle. */
  protected placeNodes(spread: number): void {
    for (let i = 0; i < STEPS; i++) {
      const angle = ((ARC.start + (ARC.span * i) / (STEPS - 1)) * Math.PI) / 180;
      this.attributeViewList[i].pos(Math.cos(angle) * RADIUS * spread, Math.sin(angle) * RADIUS * spread).scale(spread);
    }
  }

  protected override drawLine(reach: number): void {
    this.line.share = (reach - 1) / (STEPS - 1);
  }
}
