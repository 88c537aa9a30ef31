import {
  AttrRows,
  FcView,
  GestureSlidView,
  ItemContext,
  ItemViewWithTex,
  RevelCorner,
  showRedDot,
  turnForever,
  WarriorView,
} from '@/component';
import type { Named } from '@/component/layout';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TipsView } from '@/core/ui';
import { Dispatcher, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { follow } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { FOSTER_ATTRIBUTES, gainsAt, gainsOf } from './fosterGains';
import { WarriorFosterBallView } from './WarriorFosterBallView';
import type layout from './WarriorFosterView.layout';

const REVEL_STAGE = 1003;
/** A fifth of a degree with each tick. */
const TURN_MS = 72_000;

export interface WarriorFosterView extends Named<typeof layout> {}

/** A hero's five values as balls around somebody in meditation. Raises "SWITCH_WARRIOR" with another hero. */
export class WarriorFosterView extends View {
  readonly ballView = new WarriorFosterBallView();
  /** While its `mouseEnabled` is off the hero can't be changed. */
  readonly gestureView = new GestureSlidView();
  readonly warriorList = GameData.warriorData.getRecruitedList();
  isAuto = false;

  private readonly headView = new WarriorView(88, 80);
  private readonly fcView = new FcView('center').enlarge(1.3);
  private readonly rows = new AttrRows({ width: 600, columns: 2, lineHeight: 36 });
  private readonly costView = new ItemViewWithTex(
    new ItemContext({ showNeed: true, colorMap: TextUtil.colorBrightMap }),
  );

  constructor(public warrior: Warrior) {
    super();
  }

  override createChildren(): void {
    this.createView('WarriorFosterView');
    const { gestureView, ringBox, warriorList } = this;
    this.headBox.addChild(this.headView);
    this.fcBox.addChild(this.fcView);
    this.attrBox.addChild(this.rows);
    this.costBox.addChild(this.costView).centerX = 0;
    this.bg.addChild(Object.assign(new RevelCorner([REVEL_STAGE]), { right: 20, top: 24 }));
    ringBox.addChild(gestureView).size(ringBox.width, ringBox.height);
    this.ballView.pos(this.outerRing.x, this.outerRing.y);
    gestureView.setData(warriorList, this.ballView, warriorList.indexOf(this.warrior), true);
    turnForever(this.outerRing, -TURN_MS);
    turnForever(this.innerRing, TURN_MS);

    gestureView.on('GESTURE_SLID', this, this.setWarriorData);
    this.leftBtn.visible = this.rightBtn.visible = warriorList.length > 1;
    this.leftBtn.on('click', this, () => this.onSwitchWarrior(-1));
    this.rightBtn.on('click', this, () => this.onSwitchWarrior(1));
    // After a reconnect all heroes are filled anew without a word of their own.
    GameData.warriorData.onUpdate(this, this.onReloaded);
    for (const pack of GameData.itemData.getItemPacks([CURRENCIES, PROPS])) pack.onUpdate(this, this.drawTip);
    this.upAutoBtn();
    this.show(false);
  }

  upAutoBtn(): void {
    this.autoBtn.label = this.isAuto ? '取消' : '自動修煉';
  }

  private onSwitchWarrior(direction: 1 | -1): void {
    if (this.gestureView.mouseEnabled) this.gestureView.step(direction);
    else TipsView.showAlert('修煉中');
  }

  private setWarriorData(warrior: Warrior): void {
    this.warrior = warrior;
    this.show(false);
    Dispatcher.dispatch(this, 'SWITCH_WARRIOR', warrior);
  }

  private onUpdate(): void {
    this.show(true);
  }

  private onReloaded(): void {
    this.show(false);
    this.ballView.update();
  }

  /** `counts`: his power runs to the new value. */
  private show(counts: boolean): void {
    const { warrior } = this;
    const level = warrior.getFosterLevel();
    const gains = gainsOf(warrior);
    const goal = warrior.isFosterAllMax() ? gainsAt(level + 1) : gainsAt(level, true);
    follow(this, warrior, this.onUpdate);
    this.headView.dataSource = warrior;
    this.nameLabel.text = warrior.getFormTemplate().name;
    this.layerLabel.text = `${level + 1}層`;
    this.fcView.setValue(warrior.getFc(), counts);
    this.rows.setData(
      FOSTER_ATTRIBUTES.map((key) => ({
        name: PropertyConstants.getShortTitle(key),
        value: `+${gains[key]}`,
        next: this.next && goal[key] > gains[key] ? `+${goal[key]}` : null,
      })),
    );
    this.drawButtons();
  }

  /** Null when he can't be raised. */
  private get next() {
    return this.warrior.troughPosId > 0 ? null : this.warrior.getNextFosterTemplate();
  }

  private get cost() {
    return (this.warrior.isFosterAllMax() ? this.next?.upgradeConsume : this.next?.fosterConsume) ?? null;
  }

  private drawButtons(): void {
    const { warrior, next, cost, refineBtn, autoBtn } = this;
    const isFull = warrior.isFosterAllMax();
    const isTooLow = !!next && isFull && warrior.level < next.levelLimit;
    refineBtn.visible = autoBtn.visible = !!next;
    refineBtn.label = isTooLow ? `${next.levelLimit}級可突破` : isFull ? '突破' : '修煉';
    refineBtn.gray = isTooLow;
    autoBtn.gray = isFull;
    this.costView.visible = !!cost;
    this.costView.dataSource = cost;
    this.noteLabel.text = next ? '' : warrior.troughPosId > 0 ? '夥伴在共鳴槽位中，無法修煉' : '修煉已圓滿';
    this.drawTip();
  }

  private drawTip(): void {
    const { cost } = this;
    const canPay = !!cost && GameUtil.checkItemConsume(cost);
    for (const button of [this.refineBtn, this.autoBtn]) showRedDot(button, canPay && !button.gray);
  }
}
