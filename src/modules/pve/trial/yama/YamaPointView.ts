import { CommonHeadView, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { Dispatcher, measureTextWidth, type Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { YamaTier } from '@/model/meta/trial/YamaTier';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { FloorGuards } from '../trialtower/FloorGuards';
import type layout from './YamaPointView.layout';

const WIDTH = 720;
/** The leader, and the first of his men behind him. */
const PLACES = [0, -84];
const GUARD = { x: 196, scale: 0.86 };
const BRANCH = -56;
/** Of the owner, right and left of the trunk. At the left edge lies the chat. */
const BOARD = { right: { x: 440, width: 268 }, left: { x: 64, width: 240 } };
const HEAD = 76;
const NAME = { height: 40, padding: 16 };
const TIER = { x: 360, y: 196, width: 104, height: 46 };

export interface YamaPointView extends Named<typeof layout> {}

/** A tier on the tree. */
export class YamaPointView extends View {
  /** With the tier whose owner the player has picked. */
  static readonly ON_YAMA_OWNER = 'ON_YAMA_OWNER';
  /** An owner's time has run out. */
  static readonly NOTICE_OWNER_OVER = 'NOTICE_OWNER_OVER';

  private readonly head = new CommonHeadView(HEAD, 56);
  private readonly stamp = new Stamp(true);
  private guards: FloorGuards | null = null;
  private guardTier = 0;

  constructor() {
    super();
    this.createView('YamaPointView');
    this.ownerBox.addChild(this.head).pos(10, (this.ownerBox.height - HEAD) / 2);
    this.addChild(this.stamp);
    this.ownerBox.on('click', this, () => Dispatcher.dispatch(this, YamaPointView.ON_YAMA_OWNER, this.tier));
    this.mirror(false);
  }

  /** On the right side of the trunk its branch grows the other way. */
  mirror(isRight: boolean): void {
    const { bg, guardBox, nameView, ownerBox, stamp } = this;
    const guard = isRight ? WIDTH - GUARD.x : GUARD.x;
    bg.scaleX = isRight ? -1 : 1;
    bg.x = isRight ? WIDTH - BRANCH : BRANCH;
    guardBox.x = nameView.x = guard;
    stamp.pos(guard + (isRight ? -70 : 70), 130);
    Object.assign(ownerBox, isRight ? BOARD.left : BOARD.right);
  }

  /** The branch lies behind the trunk, all else before it. */
  list(branchLayer: Sprite): void {
    branchLayer.addChild(this.bg).y += this.y;
  }

  override get dataSource(): YamaTier | null {
    return super.dataSource;
  }

  override set dataSource(tier: YamaTier | null) {
    super.dataSource = tier;
    follow(this, tier, this.draw);
    this.draw();
  }

  private get tier(): YamaTier | null {
    return this.dataSource;
  }

  private draw(): void {
    const { tier, guardBox, stamp } = this;
    this.clearTimer(this, this.onOver);
    if (!tier) return;
    const point = tier.getTemplate()?.getPvePointTemplate() ?? null;
    if (this.guardTier !== tier.tier) {
      this.guards?.destroy();
      this.guards = guardBox.addChild(new FloorGuards(point, PLACES)).scale(GUARD.scale);
      this.guardTier = tier.tier;
    }
    const { yamaTier } = GameData.yamaTierData;
    const isPassed = tier.tier <= yamaTier;
    this.guards!.show(tier.tier === yamaTier + 1, isPassed);
    this.guards!.alpha = isPassed ? 0.6 : 1;
    stamp.show(isPassed ? '已通關' : '');
    this.drawNumber(tier.tier);
    this.drawNames(tier, point?.name ?? '');
    this.drawOwner(tier);
    const rest = tier.allowance - tier.heldTime;
    if (tier.ownerId > 0 && rest > 0) this.timerOnce(rest, this, this.onOver);
  }

  private drawNames({ pointFc }: YamaTier, name: string): void {
    const { graphics } = this.nameView;
    const power = GameResource.fill('戰力{0}', GameResource.getLongNumber(pointFc));
    const [left, right] = [measureTextWidth(name, 22, 'title'), measureTextWidth(power, 20, 'body')];
    const width = left + right + 12 + 2 * NAME.padding;
    const at = NAME.padding - width / 2;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', -width / 2, -NAME.height / 2, width, NAME.height);
    graphics.fillText(name, at, 0, { font: 'title', size: 22, color: onDark.text, valign: 'middle' });
    graphics.fillText(power, at + left + 12, 0, { font: 'body', size: 20, color: onDark.number, valign: 'middle' });
  }

  /** On the trunk. */
  private drawNumber(tier: number): void {
    const { graphics } = this;
    const { x, y, width, height } = TIER;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', x - width / 2, y, width, height);
    graphics.fillText(GameResource.fill('{0}層', tier), x, y + height / 2 - 1, {
      font: 'title',
      size: 26,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }

  private drawOwner({ tier, ownerId, name, fc, bodyAssets, avatar, avatarBox }: YamaTier): void {
    const { ownerBox, head } = this;
    const { graphics, width, height } = ownerBox;
    const { profile, yamaTierData } = GameData;
    const isNear = tier <= yamaTierData.yamaTier + 1;
    const isOwn = ownerId === profile.id;
    const left = ownerId > 0 ? HEAD + 20 : 24;
    const style = { valign: 'middle' } as const;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, width, height);
    head.visible = ownerId > 0;
    head.setData(bodyAssets, avatar, avatarBox);
    const title = fitName(ownerId > 0 ? name : '虛位以待', width - left - 14, 22);
    const color = isOwn ? onDark.good : ownerId > 0 ? gold[100] : onDark.soft;
    graphics.fillText(title.text, left, height / 2 - 16, { ...style, font: 'title', size: title.size, color });
    const power = GameResource.fill('戰力{0}', GameResource.getLongNumber(fc));
    const note = isOwn ? '我是層主' : ownerId > 0 ? power : isNear ? '點擊成為層主' : '尚未到達';
    const noteColor = !ownerId && isNear ? onDark.good : onDark.soft;
    graphics.fillText(note, left, height / 2 + 16, { ...style, font: 'body', size: 20, color: noteColor });
  }

  private onOver(): void {
    Dispatcher.dispatch(this, YamaPointView.NOTICE_OWNER_OVER);
  }
}
