import { ConsumeView, EffectView, ItemView, RoleView, showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import {
  Button,
  chance,
  Dispatcher,
  drawPicture,
  Image,
  measureTextWidth,
  type PointerEvt,
  Rect,
  Sprite,
} from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { TrainRoom } from '@/model/meta/career/TrainRoom';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { RoleData } from '@/model/meta/look/RoleData';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';

/** He strikes so often, in seconds, and each begins at a moment of his own. */
const [STRIKE_EVERY, LATEST_START] = [5, 8];
const RIGHT = 4;
const STAKE = { assets: 9800030, x: 58, y: 12, hit: -76 };
const PUPIL = { x: -44, y: 18, scale: 0.9 };
const FLOOR = { width: 300, height: 150, y: -56 };
const BUBBLE = { type: 8, ms: 5000 };
const PRICE_Y = -36;
/** The mark of who has finished breathes. */
const PULSE = { from: 0.95, by: 0.05, ticks: 50 };

/** One place of the yard around (0, 0): closed, free, with somebody who trains, or with what that has brought. */
export class TrainRoomView extends Sprite {
  private readonly floor = this.addChild(new Image());
  private readonly stake = this.addChild(new RoleView());
  private readonly pupil = this.addChild(new RoleView());
  private readonly role = new RoleData();
  private readonly notes = this.addChild(new Sprite());
  private readonly finished = this.addChild(new Image('ui/train/finished.png'));
  private readonly award = this.addChild(new ItemView(74, 66));
  private readonly addBtn = this.addChild(new Button(skinUrl('plus')));
  private readonly unlockBtn = this.addChild(new Button(skinUrl('buttonSmall')));
  private readonly price = this.addChild(new ConsumeView(TextUtil.colorDarkMap, onDark.text));
  private room: TrainRoom | null = null;
  /** Until the room is unlocked before the player's eyes. */
  private wasLocked = false;
  private seconds = 0;
  private ticks = 0;

  constructor() {
    super();
    const { floor, stake, pupil, notes, finished, award, addBtn, unlockBtn } = this;
    this.hitArea = new Rect(-150, -170, 300, 250);
    floor.size(FLOOR.width, FLOOR.height).pos(-FLOOR.width / 2, FLOOR.y);
    stake.pos(STAKE.x, STAKE.y);
    stake.setData(Object.assign(new RoleData(), { bodyAssets: STAKE.assets, dir: RIGHT }), true);
    pupil.pos(PUPIL.x, PUPIL.y);
    for (const part of [stake, pupil, notes, finished]) part.mouseEnabled = false;
    finished.size(132, 64).pivot(66, 32).pos(0, 64);
    award.pos(64, -96);
    award.tooltipClass = null;
    addBtn.size(64, 64).pos(-76, -58);
    Object.assign(unlockBtn, {
      label: '解鎖',
      labelFont: 'title',
      labelSize: 23,
      labelColors: '#FFF6E2',
      sizeGrid: skinGrid('buttonSmall'),
    });
    unlockBtn.size(116, 50).pos(-58, -14);
    this.on('click', this, this.onClick);
  }

  setData(room: TrainRoom): void {
    this.room = room;
    this.wasLocked = !room.unlock;
    follow(this, room, this.draw);
    room.onFlagChange(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { room, stake, notes, floor } = this;
    if (!room || this.destroyed) return;
    const isDone = room.unlock && room.isDone();
    this.clearTimer(this, this.onTime);
    this.clearTimer(this, this.onPulse);
    notes.graphics.clear();
    floor.skin = `ui/bg/train_floor_${room.unlock ? 'unlock' : 'lock'}.png`;
    stake.visible = room.unlock;
    this.drawPupil(isDone);
    this.drawAwardItem(isDone);
    this.addBtn.visible = room.unlock && !room.formId;
    showRedDot(this.addBtn, room.hasFlag(TrainRoom.FLAG_IDLE), 50, 0);
    this.drawLock();
    if (room.formId && !isDone) {
      this.seconds = Math.floor(chance() * (LATEST_START + 1));
      this.timerLoop(SECOND, this, this.onTime);
      this.onTime();
    }
    if (room.unlock && this.wasLocked) this.celebrate();
  }

  private drawPupil(isDone: boolean): void {
    const { room, pupil, role } = this;
    const form = room!.getWarriorFormTemplate();
    pupil.visible = !!form;
    if (!form) {
      pupil.setData(null);
      return;
    }
    const action = isDone ? 'stand' : 'prepare';
    const look = { name: form.name, colorName: '#ffff99', showNameBg: true, bodyAssets: form.actualAssets };
    Object.assign(role, { ...look, dir: RIGHT, action, nextAction: '', frame: 0 });
    role.checkAssetsTemplateScale(PUPIL.scale);
    pupil.setData(role, true);
  }

  private drawAwardItem(isDone: boolean): void {
    const { room, award, finished } = this;
    const item = isDone ? room!.award : null;
    finished.visible = isDone;
    award.visible = !!item;
    award.dataSource = item && AwardItem.create(item);
    showRedDot(award, !!item, 58, -8);
    this.ticks = 0;
    if (isDone) this.frameLoop(1, this, this.onPulse);
  }

  private drawLock(): void {
    const { room, notes, unlockBtn } = this;
    const { level, consumeList } = room!.getTemplate();
    const canUnlock = !room!.unlock && room!.checkUnlock();
    unlockBtn.visible = this.pays = canUnlock;
    this.drawPrice(canUnlock ? consumeList : []);
    showRedDot(unlockBtn, canUnlock && GameUtil.checkItemConsumeList(consumeList));
    if (room!.unlock || canUnlock) return;
    const isPlanned = !!GameConfig.getInnInfoTemplate(level);
    drawPicture(notes.graphics, skinUrl('lock'), -20, -66, 40, 46);
    this.write(isPlanned ? GameResource.fill('客棧{0}級可解鎖', level) : '後續開放', 2, 20);
  }

  /** Above the button that takes it. */
  private drawPrice(costs: readonly ConsumeItem[]): void {
    const { price } = this;
    price.setData(costs);
    price.pos(-price.width / 2, PRICE_Y - price.height / 2);
    if (costs.length) this.drawVeil(price.width, PRICE_Y);
  }

  /** Each second while he trains: how long still, and now and then a blow. */
  private onTime(): void {
    const { room } = this;
    const rest = room!.endTime - DateUtil.now();
    if (rest <= 0) {
      this.draw();
      return;
    }
    if (this.seconds % STRIKE_EVERY === 0) this.strike();
    this.seconds++;
    this.notes.graphics.clear();
    this.write(GameResource.getFormatTime(rest), 68, 22);
  }

  private strike(): void {
    const { pupil, room, stake } = this;
    const { key = 0, speed = 1 } = FightConstants.getRole(this.role.bodyAssets)?.actionMap.attack ?? {};
    pupil.changeAction('attack', RIGHT, 'prepare');
    this.frameOnce(Math.max(1, key * speed), this, () => {
      const effect = room!.getWarriorFormTemplate()?.trainEffect;
      if (!effect || !stake.visible) return;
      const hit = stake.addChild(EffectView.create()).pos(0, STAKE.hit) as EffectView;
      hit.setData(effect, true, false, null, null, () => hit.destroy());
    });
  }

  private onPulse(): void {
    this.ticks++;
    this.finished.scale(PULSE.from + PULSE.by * Math.sin((Math.PI * this.ticks) / PULSE.ticks));
  }

  private celebrate(): void {
    this.wasLocked = false;
    const effect = this.addChild(EffectView.create()).pos(0, -40) as EffectView;
    effect.setData('furniture_upgrade', true, false, null, null, () => effect.destroy());
  }

  private onClick(event: PointerEvt): void {
    const room = this.room!;
    event.stopPropagation();
    const tell = (name: string) => Dispatcher.dispatch(this, name, room.templateId);
    if (!room.unlock) {
      if (room.getTemplate().level <= GameData.innData.inn.level) tell('ON_UNLOCK');
    } else if (!room.formId) tell('ON_FORMATION');
    else if (room.isDone()) tell('RECEIVE_SELECT');
    else this.showDialogue();
  }

  private showDialogue(): void {
    const text = this.room!.randomDialogue();
    if (!text) return;
    this.pupil.clearBubble();
    this.role.bubbleData = new BubbleData();
    this.role.bubbleData.say(text, BUBBLE.ms, BUBBLE.type);
    this.pupil.drawBubble();
  }

  private write(text: string, y: number, size: number): void {
    const { graphics } = this.notes;
    this.drawVeil(measureTextWidth(text, size, 'body'), y);
    graphics.fillText(text, 0, y, { font: 'body', size, color: onDark.text, align: 'center', valign: 'middle' });
  }

  /** The ground of what is written there. */
  private drawVeil(content: number, y: number): void {
    const width = content + 28;
    drawPicture(this.notes.graphics, skinUrl('veil'), -width / 2, y - 18, width, 36, { grid: skinGrid('veil') });
  }
}
