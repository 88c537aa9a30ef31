import { ActivityHead, CloudView, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { Dispatcher, Ease, Image, Point, Tween } from '@/engine';
import { CardTreasureItem } from '@/model/meta/activity/CardTreasureData';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { PrizeAltar } from '../../shared/PrizeAltar';
import { shuffle } from './CardShuffle';
import { CARD, CardTreasureItemView } from './CardTreasureItemView';
import type layout from './CardTreasureView.layout';

const COLUMNS = 6;
const PITCH = { x: 114, y: 152 };
/** From a card's turn until what follows from it. */
const LOOK_MS = 200;
/** The clouds begin above the stage, and cover it after this time. */
const CLOUDS = { y: -120, ms: 900 };
/** The frame of light around the prize: it grows, shakes, and fades. */
const FRAME = { size: [140, 180], scale: 1.2, growMs: 1440, fadeAfterMs: 1000, fadeMs: 200, shake: 4 };
const SPARKS = { count: 30, width: 300, height: 60 };

/** From the left end of the painting's foot. */
const PRIZE = { x: 482, y: -296 };
/** In the tower's top storey: on the lowest stage and the tallest. */
const SUPER = { x: [250, 234], y: [-470, -549], size: [0.8, 0.95] };
const STARS = { x: 130, y: -470, width: 560, height: 330, number: 16 };
const LANTERNS = { x: 170, y: -420, width: 400, height: 360, number: 10, seed: 2 };

export interface CardTreasureView extends Named<typeof layout> {}

/** A floor of the tower: its cards on their table, and its prize. Raises "TURN_END" with a card that has been turned. */
export class CardTreasureView extends AbstractFullPopup {
  readonly prizeView = new PrizeAltar('終極獎勵');
  readonly superView = new PrizeAltar('頂層大獎');
  private readonly head = new ActivityHead({
    picture: 'ui/bg/circle/card_tower.jpg',
    title: '翻樓',
    mark: '時',
    rule: 8006,
  });
  private cardViews: CardTreasureItemView[] = [];
  /** The card that turns. The player hasn't seen yet what it is. */
  private unshown: CardTreasureItem | null = null;
  private isMoving = false;

  /** Cards are on their way. */
  get isDrawing(): boolean {
    return this.isMoving || !!this.unshown;
  }

  override createChildren(): void {
    super.createChildren();
    const { head, prizeView, superView } = this;
    const { scene } = this.headBox.addChild(head);
    scene.addChild(superView);
    scene.addChild(prizeView).pos(PRIZE.x, PRIZE.y);
    scene.addChild(Sparkles.lighten(STARS, LANTERNS, 3));
    prizeView.name = 'prizeView';
  }

  override layout(): void {
    super.layout();
    const [x, y, size] = [SUPER.x, SUPER.y, SUPER.size].map(
      ([low, high]) => low + (high - low) * ClientConfig.heightShare,
    );
    this.superView.pos(x, y).scale(size);
  }

  /** The floor as it stands. */
  draw(): void {
    const { cardTreasureData: data, activityData } = GameData;
    for (const view of this.cardViews) view.destroy();
    this.cardViews = data.treasureCells.map((card, i) => {
      const view = this.cardBox.addChild(new CardTreasureItemView(card));
      view.pos(placeOf(i).x, placeOf(i).y);
      view.lay(!data.treasurePrize || card.status !== CardTreasureItem.HIDDEN);
      return view;
    });
    this.isMoving = false;
    this.head.setTime(activityData.getActivity(ActivityId.CARD_TREASURE)?.stopTime ?? 0);
    this.head.currencyView.itemId = data.treasureConsume;
    this.tableBox.visible = data.treasureFloor > 0;
    this.floorLabel.text = GameResource.fill('第{0}層', data.treasureFloor);
    this.superView.show(data.treasureSuperPrize?.award ?? null, false);
    this.drawPrize();
  }

  drawPrize(): void {
    const { treasurePrize, treasurePrized, treasureFloor, treasureMaxFloor } = GameData.cardTreasureData;
    const isFound = treasurePrized && !this.unshown;
    this.prizeView.show(treasurePrize?.award ?? null, isFound);
    this.nextBtn.visible = isFound && treasureFloor < treasureMaxFloor;
    this.chooseBtn.visible = !treasurePrize;
    this.hintLabel.visible = !this.chooseBtn.visible && !this.nextBtn.visible;
    this.hintLabel.text = this.isMoving ? '洗牌中…' : '點擊翻開一張牌';
  }

  /** The floor has its first prize: a light brings it, and the cards are turned down and shuffled. */
  startFloor(): void {
    const { prizeView, cardBox, cardViews } = this;
    const middle = new Point(prizeView.width / 2, prizeView.height / 2);
    const land = () => this.destroyed || this.refreshPrize();
    TipsView.showFlyEffect(null, prizeView.localToGlobal(middle), land, null, SPARKS);
    this.isMoving = true;
    let left = cardViews.length;
    const turned = () => {
      left--;
      if (!left) shuffle(cardBox, cardViews, placeOf, () => this.stopMoving());
    };
    for (const view of cardViews) view.turn(turned);
  }

  /** Another prize has taken its place. */
  refreshPrize(): void {
    const { prizeView } = this;
    TipsView.showEffect('equip_succ', prizeView, prizeView.width / 2, prizeView.height / 2);
    this.drawPrize();
  }

  /** Turns a card up. The prize shakes in a frame of light first. */
  reveal(card: CardTreasureItem): void {
    const view = this.cardViews.find((one) => one.card === card);
    if (!view) return;
    const end = () => this.timerOnce(LOOK_MS, this, this.endTurn, [card]);
    this.unshown = card;
    view.turn(() => (card.status === CardTreasureItem.PRIZE ? this.shakePrize(view, end) : end()));
  }

  /** The card that the player won't see any more, since the screen closes. */
  takeUnshown(): CardTreasureItem | null {
    const { unshown } = this;
    this.unshown = null;
    return unshown;
  }

  /** Behind the clouds the next floor takes the place of this one. */
  cloudEffect(): void {
    const clouds = this.addChild(new CloudView());
    this.isMoving = true;
    clouds.y = CLOUDS.y;
    clouds.start(() => this.draw(), CLOUDS.ms);
  }

  private stopMoving(): void {
    this.isMoving = false;
    this.drawPrize();
  }

  private endTurn(card: CardTreasureItem): void {
    this.unshown = null;
    this.drawPrize();
    Dispatcher.dispatch(this, 'TURN_END', card);
  }

  private shakePrize(view: CardTreasureItemView, done: () => void): void {
    const { size, scale, growMs, fadeAfterMs, fadeMs, shake } = FRAME;
    const [width, height] = size;
    const light = this.cardBox.addChild(new Image('ui/cardtreasure/treasure_light_frame.png'));
    light
      .size(width, height)
      .pivot(width / 2, height / 2)
      .pos(view.x, view.y);
    this.cardBox.addChild(view);
    TipsView.showEffect('strengthen_succ', this.cardBox, view.x, view.y);
    const { x, y } = view;
    let tick = 0;
    const tremble = () => {
      tick++;
      const step = tick % 2 ? shake : -shake;
      view.pos(x + step, y);
      light.pos(x + step, y);
    };
    light.frameLoop(1, null, tremble);
    for (const grown of [light, view]) {
      Tween.to(grown, { scaleX: scale, scaleY: scale }, SpeedUtil.transformTime(growMs), Ease.sineInOut);
    }
    const fade = () => {
      light.destroy();
      Tween.clearAll(view);
      view.pos(x, y).scale(1);
      done();
    };
    Tween.to(light, { alpha: 0 }, fadeMs, Ease.sineInOut, fade, SpeedUtil.transformTime(fadeAfterMs));
  }
}

const placeOf = (index: number) => ({
  x: (index % COLUMNS) * PITCH.x + PITCH.x / 2,
  y: Math.floor(index / COLUMNS) * PITCH.y + CARD.height / 2,
});
