import { FightConstants } from '@/conf/FightConstants';
import { RoleData } from '@/model/meta/look/RoleData';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { DateUtil } from '@/utils/DateUtil';
import { InnGuestData } from './InnGuestData';

/** People are smaller here than out of doors, so that a whole room of them fits on the screen; and they are in no hurry. */
const SCALE = 0.72;
const STROLL = 0.85;

/** Somebody in the inn: a guest, one of the staff, or a visitor. */
export class InnRole extends RoleData {
  override speed = STROLL;
  innGuestData = new InnGuestData();

  dress(bodyAssets: number): void {
    this.bodyAssets = bodyAssets;
    this.checkAssetsTemplateScale(SCALE);
  }

  /** Does that, or stands where his figure can't. */
  act(action: string): void {
    this.setAction(FightConstants.getRole(this.bodyAssets)?.actionMap[action] ? action : 'stand');
  }

  /** Is there at once, and stands. */
  standAt(place: { x: number; y: number; dir: number }): void {
    this.setPath(null);
    this.initPosition(place);
    this.update();
  }

  turn(dir: number): void {
    if (dir === this.dir) return;
    this.dir = dir;
    this.update();
  }

  /** Says one of a group's lines. Unless `always`, he does so only now and then, and finishes what he is saying. */
  sayAny(group: number, always: boolean, status = 0): void {
    const bubble = (this.bubbleData ??= new BubbleData());
    if (!always && DateUtil.now() <= bubble.dialogueEndTime) return;
    if (bubble.randomDialogue(group, always, status)) this.update();
  }

  say(text: string, ms: number, type: number): void {
    (this.bubbleData ??= new BubbleData()).say(text, ms, type);
    this.update();
  }
}
