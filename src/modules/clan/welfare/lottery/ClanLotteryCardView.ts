import { AwardCell, EffectView, ItemContext, ItemViewWithTex, Turn2D } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { Place } from '@/core/ui';
import { Dispatcher, Ease, Tween, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './ClanLotteryCardView.layout';

const GRAND = 2;
/** States of the flip. */
const [DOWN, TURNING_UP, UP] = [0, 2, 3] as const;

const MOVE_MS = 320;
const LIGHT = { inMs: 800, outMs: 320 };
const SHAKE = { ms: 1200, swings: 9, degrees: 6 };

export interface ClanLotteryCardView extends Named<typeof layout> {}

/**
 * One of the six cards. Raises "CARD_CLICK" with itself, and when it has come to rest "CARD_MOVE_STATUS_CHANGE" or
 * "CARD_TURN_STATUS_CHANGE"; before that "CARD_SELECT" with its award, if it was drawn.
 */
export class ClanLotteryCardView extends View {
  /** The row of the lottery's sheet that its face shows; 0 for none. */
  private award = 0;
  /** How far its shaking has come, from 0 to 1. */
  shaken = 0;
  private isSelected = false;
  private isMoving = false;
  private readonly flip: Turn2D;
  private readonly cell = new AwardCell(104);
  private readonly cost = new ItemViewWithTex(
    new ItemContext({ leftDesc: '消耗', enoughColor: onDark.good, notEnoughColor: onDark.bad }),
  );
  private effect: EffectView | null = null;

  /** With an award it lies face up. */
  constructor(
    readonly position: number,
    drawn = 0,
  ) {
    super();
    this.createView('ClanLotteryCardView');
    this.awardView.addChild(this.cell);
    Object.assign(this.priceBox.addChild(this.cost), { centerX: 0, centerY: 0 });
    this.lightImg.alpha = 0;
    this.flip = new Turn2D(this.paper, drawn ? UP : DOWN);
    this.flip.on('TURN_UPDATE', this, this.onTurn);
    this.pays = true;
    this.on('click', null, () => Dispatcher.dispatch(this, 'CARD_CLICK', this));
    this.setAward(drawn);
  }

  get isFaceUp(): boolean {
    return this.flip.status === UP;
  }

  /** It lies on its face and doesn't move. */
  get isFaceDown(): boolean {
    return this.flip.status === DOWN && !this.isMoving && !this.isSelected;
  }

  setAward(award: number): void {
    this.award = award;
    const item = GameConfig.getClanLotteryTemplate(award)?.awardItem ?? null;
    const { name = '', color = 0 } = item?.getTemplate() ?? {};
    this.cell.dataSource = item;
    this.nameLabel.text = name;
    this.nameLabel.color = ColorTemplate.getHexColorInBright(color);
    this.frontImg.skin = AssetsUtil.getClanImgUrl(this.isGrand ? 'card/grand.png' : 'card/front.png');
    this.drawSide();
  }

  /** What turning it costs, in jade; null while it can't be turned. */
  setPrice(jade: number | null): void {
    this.priceBox.visible = jade !== null;
    this.freeLabel.visible = jade === 0;
    this.cost.visible = !!jade;
    if (jade) this.cost.dataSource = ConsumeItem.createBy(JADE, jade);
  }

  turnOver(): void {
    this.flip.turn();
  }

  /** The player has drawn it. A grand prize lights up and shakes before it turns. */
  select(award: number): void {
    this.isSelected = true;
    this.setAward(award);
    if (!this.isGrand) {
      this.turnOver();
      return;
    }
    this.shaken = 0;
    this.parent?.setChildIndex(this, this.parent.numChildren - 1);
    Tween.to(this.lightImg, { alpha: 1 }, SpeedUtil.transformTime(LIGHT.inMs), Ease.sineInOut);
    const tween = Tween.to(this, { shaken: 1 }, SpeedUtil.transformTime(SHAKE.ms), Ease.linear, () => this.turnOver());
    tween.update = () => {
      this.paper.rotation = Math.sin(this.shaken * SHAKE.swings * 2 * Math.PI) * SHAKE.degrees * this.shaken;
    };
  }

  moveTo({ x, y }: Place): void {
    this.isMoving = true;
    Tween.to(this, { x, y }, SpeedUtil.transformTime(MOVE_MS), Ease.sineOut, () => {
      this.isMoving = false;
      Dispatcher.dispatch(this, 'CARD_MOVE_STATUS_CHANGE');
    });
  }

  private get isGrand(): boolean {
    return GameConfig.getClanLotteryTemplate(this.award)?.poolType === GRAND;
  }

  private onTurn(): void {
    const { status } = this.flip;
    this.drawSide();
    if (status === TURNING_UP)
      Tween.to(this.lightImg, { alpha: 0 }, SpeedUtil.transformTime(LIGHT.outMs), Ease.sineInOut);
    if (status !== UP && status !== DOWN) return;
    if (this.isSelected) Dispatcher.dispatch(this, 'CARD_SELECT', this.award);
    this.isSelected = false;
    Dispatcher.dispatch(this, 'CARD_TURN_STATUS_CHANGE');
  }

  private drawSide(): void {
    this.front.visible = this.flip.status >= TURNING_UP;
    this.backImg.visible = !this.front.visible;
    this.effect?.recover();
    this.effect = this.isGrand && this.isFaceUp ? this.effectView.addChild(EffectView.create()) : null;
    this.effect?.setData('clan_lottery', true, true);
  }
}
