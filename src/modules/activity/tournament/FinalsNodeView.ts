import { CommonHeadView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { Dispatcher, drawPicture, Ease, measureTextWidth, Rect, Sprite, Tween } from '@/engine';
import type { FinalsNode } from '@/model/meta/tournament/FinalsNode';
import type { Finalist } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SLOT = { width: 150, height: 62 };
const FACE = 64;
const FRAME = 84;
const NAME = { font: 'title', size: 20, align: 'center', valign: 'middle' } as const;
const PLATE = { height: 30, padding: 9, room: 128 };
const STAMP = { from: 1.5, ms: 260 };

/** Where a finalist enters, or a match: who has won it, how it stands, or that it is still to come. */
export class FinalsNodeView extends Sprite {
  /** Only this grows: names keep their size. */
  private readonly medal = this.addChild(new Sprite());
  private readonly head = this.medal.addChild(new CommonHeadView(FRAME, FACE)).pos(-FRAME / 2, -FRAME / 2);
  private node: FinalsNode | null = null;
  private winnerId = 0;

  constructor() {
    super();
    this.medal.mouseEnabled = false;
    this.on('click', this, this.onTap);
  }

  /** `holder`: who has come out of it. `size`: how large a match shows. */
  setData(node: FinalsNode, holder: Finalist | null, isOwn: boolean, size: number): void {
    const isNews = this.node?.index === node.index && !this.winnerId && node.winnerId > 0;
    const isSlot = !node.left;
    this.node = node;
    this.winnerId = node.winnerId;
    this.graphics.clear();
    this.medal.graphics.clear();
    Tween.clearAll(this.medal);
    this.medal.scale(size);
    this.head.visible = !isSlot && !!holder;
    this.mouseEnabled = !isSlot;
    const color = isOwn ? onDark.good : gold[100];
    if (isSlot) this.drawSlot(node, holder, color);
    else this.drawMatch(node, holder, color, size);
    if (!isNews) return;
    this.medal.scale(size * STAMP.from);
    Tween.to(this.medal, { scaleX: size, scaleY: size }, SpeedUtil.transformTime(STAMP.ms), Ease.backOut);
  }

  private drawSlot({ parent }: FinalsNode, holder: Finalist | null, color: string): void {
    const { graphics } = this;
    const { width, height } = SLOT;
    TextureUtil.drawSkin(graphics, 'plate', -width / 2, -height / 2, width, height);
    if (!holder) return;
    const isOut = !!parent?.winnerId && parent.winnerId !== holder.id;
    const { text, size } = fitName(holder.name, width - 20, NAME.size);
    graphics.fillText(text, 0, -11, { ...NAME, size, color: isOut ? ink[300] : color });
    const power = GameResource.getLongNumber(holder.fc);
    const line = holder.sid ? GameResource.fill('S{0} {1}', holder.sid, power) : power;
    graphics.fillText(line, 0, 14, { ...NAME, font: 'body', size: 18, color: isOut ? ink[300] : onDark.soft });
  }

  private drawMatch({ isFought, data }: FinalsNode, holder: Finalist | null, color: string, size: number): void {
    const reach = (FRAME / 2) * size;
    this.hitArea = new Rect(-reach, -reach, 2 * reach, 2 * reach);
    if (holder) {
      this.head.setData(holder.bodyAssets, holder.avatar, holder.avatarBox);
      const { text, size: letters } = fitName(holder.name, PLATE.room, NAME.size);
      this.writeBelow(text, color, reach, letters);
      return;
    }
    const picture = isFought ? 'ui/battle/node_fight.png' : 'ui/battle/node_wait.png';
    drawPicture(this.medal.graphics, picture, -FACE / 2, -FACE / 2, FACE, FACE);
    if (isFought) this.writeBelow(data?.wins?.join(' : ') ?? '', onDark.number, (FACE / 2) * size + PLATE.height / 4);
  }

  private writeBelow(text: string, color: string, reach: number, size: number = NAME.size): void {
    const { graphics } = this;
    const width = measureTextWidth(text, size, NAME.font) + 2 * PLATE.padding;
    const y = reach + PLATE.height / 4;
    TextureUtil.drawSkin(graphics, 'veil', -width / 2, y - PLATE.height / 2, width, PLATE.height);
    graphics.fillText(text, 0, y, { ...NAME, size, color });
  }

  private onTap(): void {
    if (this.node) Dispatcher.dispatch(this, 'VIEW_FINAL_NODE', this.node);
  }
}
