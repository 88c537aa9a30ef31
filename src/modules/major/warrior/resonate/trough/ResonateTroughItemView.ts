/*
 * Draws one resonance slot as a list cell and takes title, mark, colour and lower line from the
 * slot's state. `draw` renews the whole cell and ends in `drawLine`, which a timer also calls by
 * itself to count a wait down. Once the wait is over, the timer has the whole cell redrawn and
 * raises an event, so that a listener can have the service look at the slots again.
 */
import { ButtonProxy, ConsumeView, ListCell, showRedDot, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ResonateTrough } from '@/model/meta/warrior/ResonateTrough';
import { DateUtil } from '@/utils/DateUtil';
import { growthTexts } from './growthText';
import type layout from './ResonateTroughItemView.layout';

/**
 * Keyed by the slot's state. An occupied slot has no title of its own, as the hero's name takes
 * that place.
 */
const TITLES = { locked: '未解鎖', cooling: '冷卻中', free: '空陣位', occupied: '' };
const MARKS = { locked: skinUrl('lock'), cooling: 'warrior/resonate/cooling.png', free: skinUrl('plus'), occupied: '' };

export interface ResonateTroughItemView extends Named<typeof layout> {}

/** A slot of the platform. A tap raises "TROUGH_CLICK" with it, and the end of its wait "TROUGH_COOLED". */
export class ResonateTroughItemView extends ListCell<ResonateTrough> {
  private readonly warriorView = new WarriorView(80, 74, false);
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap);
  private isCooling = false;

  constructor() {
    super();
    this.createView('ResonateTroughItemView');
    // The picture takes no mouse events, so a tap on the hero counts as a tap on the slot.
    this.cellBox.addChild(this.warriorView).mouseEnabled = false;
    this.costBox.addChild(this.consumeView);
    new ButtonProxy(this);
    this.on('click', this, () => Dispatcher.dispatch(this, 'TROUGH_CLICK', this.dataSource));
    DateUtil.onTimer(this, this.onSecond);
  }

  protected draw(trough: ResonateTrough): void {
    const { state } = trough;
    const data = GameData.resonateTroughData;
    const warrior = trough.getWarrior();
    const { consumeList } = trough.getTemplate();
    // Slots are unlocked in order: a locked slot further on gets no red dot, even if its price
    // could be paid.
    const canUnlock = trough === data.getNextLockTrough() && GameUtil.checkItemConsumeList(consumeList);
    this.name = `trough${trough.templateId}`;
    // The state as last drawn. `onSecond` compares it with the present one to notice that a wait
    // has ended in between.
    this.isCooling = state === 'cooling';
    this.warriorView.dataSource = warrior;
    this.freeGround.visible = state === 'free';
    this.mark.skin = MARKS[state];
    this.nameLabel.text = warrior?.getFormTemplate().name ?? TITLES[state];
    this.nameLabel.color = warrior?.getHexColorInBright() ?? (state === 'free' ? onPaper.text : onPaper.soft);
    // The price is for a locked slot alone, whose text in `drawLine` is empty, because both boxes
    // share one spot.
    this.consumeView.setData(state === 'locked' ? consumeList : null);
    showRedDot(this, canUnlock || (state === 'free' && data.getNotFormWarriorList().length > 0), this.width - 18, 18);
    this.drawLine(trough);
  }

  private drawLine(trough: ResonateTrough): void {
    const warrior = trough.getWarrior();
    // All four texts are built at each call and the state picks one, so `warrior &&` must keep
    // `growthTexts` away from a slot without a hero.
    const lines = {
      locked: '',
      free: '點擊添加夥伴',
      cooling: `<#r>${DateUtil.formatTime(trough.coldTime - DateUtil.now(), '{hh}:{mm}:{ss}')}<#n>`,
      occupied: warrior && growthTexts(warrior).join(' '),
    };
    writeIn(this.lineBox, lines[trough.state], { size: 21 });
  }

  private onSecond(): void {
    const trough = this.dataSource;
    if (!trough || !this.isCooling) return;
    if (trough.state === 'cooling') this.drawLine(trough);
    else {
      // Drawing sets `isCooling` from the new state, so the event goes out once for a wait and not
      // again at the next tick.
      this.redraw();
      Dispatcher.dispatch(this, 'TROUGH_COOLED');
    }
  }
}
