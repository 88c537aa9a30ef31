import { ItemViewWithNameV_88_80, ResultPopup, Turn2D } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Dispatcher, Ease, Tween } from '@/engine';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorRecruitCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { DrawCostView } from '../DrawCostView';
import { formOnCard } from '../formOnCard';
import type layout from './AwardIconsView.layout';
import { DrawnCards } from './DrawnCards';

const COLUMNS = 5;
const PITCH = { x: 110, y: 132 };
/** One award alone is so much larger. */
const ALONE = 1.6;
const FLY = { scale: 3, ms: 100, after: 60 };
const FACE_UP = 2;

export interface AwardsContext {
  awards: AwardItem[];
}

export interface AwardIconsView extends Named<typeof layout> {}

/**
 * A lighter result than dealt cards: the awards fly in as icons, then heroes who came twice turn into their fragments. A
 * new hero presents himself before his icon gives him away.
 * Raises "USE_WARRIOR_CARD" with the ids of those whose show is over.
 */
export abstract class AwardIconsView<Context extends AwardsContext = AwardsContext> extends ResultPopup {
  cards: DrawnCards;
  private listView: ItemViewWithNameV_88_80[] = [];
  private readonly costView = new DrawCostView();

  constructor(
    public context: Context,
    frame: 'panel' | 'card',
  ) {
    super({ frame, title: '召喚結果', earlyTap: 'ignore', count: 'afterContent', tap: 'beside' });
    this.cards = this.takeCards();
  }

  /** How many cards drawing again brings. */
  get count(): number {
    return this.context.awards.length > 1 ? TEN : 1;
  }

  override createChildren(): void {
    super.createChildren();
    this.costBox.addChild(this.costView);
    this.confirmBtn.on('click', this, this.onClose);
  }

  /** Another result takes the place of this one. */
  reOpenView(context: Context): void {
    this.context = context;
    this.cards = this.takeCards();
    this.keepSecret();
    this.replay();
  }

  protected abstract getCost(): ConsumeItem | null;

  /** Its pictures are here, for which every popup waits unseen. */
  protected override startOpening(): void {
    this.keepSecret();
    super.startOpening();
  }

  /** Each step of the show hangs on its icon, and ends with it. */
  protected override play(done: () => void): void {
    this.draw();
    this.showAward(0, () => this.checkFragment(0, () => this.end(done)));
  }

  protected end(done: () => void): void {
    this.lotteryBtn.label = GameResource.fill('召喚{0}次', this.count);
    this.costView.setCost(this.getCost());
    this.buttonBgView.visible = true;
    done();
  }

  /** Before a new hero not even the panel shows. */
  private keepSecret(): void {
    this.alpha = this.cards.isNew(this.context.awards[0]) ? 0 : 1;
  }

  private takeCards(): DrawnCards {
    return new DrawnCards(this.context.awards, (ids) => Dispatcher.dispatch(this, 'USE_WARRIOR_CARD', ids));
  }

  private draw(): void {
    const { awards } = this.context;
    const [columns, rows] = [Math.min(COLUMNS, awards.length), Math.ceil(awards.length / COLUMNS)];
    for (const icon of this.listView) icon.destroy();
    this.buttonBgView.visible = false;
    this.listView = awards.map((award, i) => {
      const icon = this.iconBox.addChild(new ItemViewWithNameV_88_80());
      const [column, row] = [(i % COLUMNS) - (columns - 1) / 2, Math.floor(i / COLUMNS) - (rows - 1) / 2];
      icon.pivot(icon.width / 2, icon.height / 2).pos(column * PITCH.x, row * PITCH.y);
      icon.scale(awards.length > 1 ? 1 : ALONE).visible = false;
      icon.dataSource = award;
      return icon;
    });
  }

  private showAward(index: number, done: () => void): void {
    const icon = this.listView[index];
    if (!icon) {
      done();
      return;
    }
    const award = this.context.awards[index];
    const next = () => this.showAward(index + 1, done);
    const flyIn = () => {
      if (icon.destroyed) return;
      const start = { x: 0, y: 0, scaleX: FLY.scale, scaleY: FLY.scale, alpha: 0 };
      icon.visible = true;
      this.alpha = 1;
      Tween.from(icon, start, SpeedUtil.transformTime(FLY.ms), Ease.sineInOut, next, index && FLY.after);
    };
    if (this.cards.isNew(award)) WarriorRecruitCmd.start(award.getTemplate().target, flyIn);
    else flyIn();
  }

  private checkFragment(index: number, done: () => void): void {
    const icon = this.listView[index];
    if (!icon) {
      done();
      return;
    }
    const award = this.context.awards[index];
    const next = () => this.checkFragment(index + 1, done);
    this.cards.use(award);
    if (!award.getTemplate().isWarriorCard() || this.cards.isNew(award)) {
      next();
      return;
    }
    const { template, warrior } = formOnCard(award)!;
    const turn = new Turn2D(icon);
    turn.on('TURN_UPDATE', icon, () => {
      if (turn.status !== FACE_UP) return;
      icon.dataSource = AwardItem.createBy(template.fragment, warrior.template.cardToFragmentNum);
      next();
    });
    turn.turn();
  }
}
