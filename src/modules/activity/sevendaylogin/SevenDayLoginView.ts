import { ActivityHead, ListEntrance, RoleBonesView, Sparkles, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { Rect } from '@/engine';
import type { SevenDayLogin } from '@/model/meta/activity/SevenDayLogin';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './SevenDayLoginView.layout';
import { SevenDayLoginViewItem } from './SevenDayLoginViewItem';

const LIGHTS = { width: 360, height: 240, number: 16, seed: ActivityId.SEVEN_DAY_LOGIN };
/** Where the hero of the last day stands in his window, and how large he is. */
const STAND = { x: 125, y: 172, scale: 0.5 };

export interface SevenDayLoginView extends Named<typeof layout> {}

/** A gift for each of seven days, and a hero on the last. Days raise "RECEIVE_BTN_CLICK" with their number. */
export class SevenDayLoginView extends AbstractFullPopup {
  private readonly stamp = new Stamp();
  private record: SevenDayLogin | null = null;

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({ picture: 'ui/bg/head/seven_days.jpg', focus: 1, title: '七日登入', mark: '七' });
    this.headBox.addChild(head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    this.dayList.itemRender = SevenDayLoginViewItem;
    new ListEntrance(this.dayList, 'rise');
    this.stampBox.addChild(this.stamp);
    this.heroBox.scrollRect = new Rect(0, 0, this.heroBox.width, this.heroBox.height);
    this.showHero();
  }

  setData(record: SevenDayLogin | null): void {
    this.record = record;
    follow(this, record, this.draw);
    if (!record) return;
    this.dayList.array = [...GameConfig.getSheetList('sevenDayLogin', 'totalDay')].slice(0, -1);
    this.draw();
  }

  private showHero(): void {
    const card = GameConfig.getSheetList('sevenDayLogin', 'totalDay').at(-1)?.awardItem?.getTemplate();
    const hero = card?.isWarriorCard() ? GameConfig.getWarriorTemplate(card.target) : null;
    const form = hero && GameConfig.getWarriorFormTemplate(hero.initForm);
    if (!card || !form) return;
    const bones = this.heroBox.addChild(new RoleBonesView()).pos(STAND.x, STAND.y).scale(STAND.scale);
    bones.setData(form.actualAssets);
    writeIn(this.heroNameBox, card.name, { font: 'title', size: 32, on: 'dark', color: gold[100] });
    writeIn(this.heroNoteBox, '登滿七日，結伴同行', { size: 22, on: 'dark' });
  }

  private draw(): void {
    const { record, sevenDayBtn, stamp } = this;
    if (!record) return;
    const { sevenDayLoginTotalDay: count, sevenDayLoginReceived: taken } = record;
    const isTaken = taken.includes(7);
    const isDue = !isTaken && count >= 7;
    sevenDayBtn.visible = !isTaken;
    sevenDayBtn.disabled = !isDue;
    sevenDayBtn.label = isDue ? '領取' : `還差${7 - Math.min(7, count)}天`;
    showRedDot(sevenDayBtn, isDue);
    stamp.show(isTaken ? '已領取' : '');
  }
}
