import { GameConfig } from '@/conf/GameConfig';
import { chance } from '@/engine';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { DateUtil } from '@/utils/DateUtil';

/** Of those who may say something in passing, so many do. */
const TALKATIVE = 0.3;
const USUAL_MS = 3000;

/** What a figure says or thinks in a scene, and for how long. */
export class BubbleData {
  static readonly COLLECT_TIP_CONTINUE_TIME = 3000;

  /** Who has written it: 4 takeout order, 5 surprise, 6 figure of a maze, 7 collection tip, 9 dialogue. */
  dialogueType = 0;
  dialogueContent = '';
  dialogueStartTime = 0;
  dialogueEndTime = 0;

  isShown(): boolean {
    const now = DateUtil.now();
    return !!this.dialogueContent && now >= this.dialogueStartTime && now < this.dialogueEndTime;
  }

  /** Says it from now on, for so long. */
  say(text: string, ms = USUAL_MS, type = 0): void {
    this.dialogueType = type;
    this.dialogueContent = text;
    this.dialogueStartTime = DateUtil.now();
    this.dialogueEndTime = this.dialogueStartTime + ms;
  }

  /** Says one of a group's lines for this status: now and then, or `always`. False when nothing is said. */
  randomDialogue(group: number, always = true, status = 0): boolean {
    if (!always && chance() >= TALKATIVE) return false;
    const lines = GameConfig.getGroup('dialogueBubble', 'group', group).filter((line) => line.status === status);
    const line = ArrayUtil.getRandom(lines);
    if (line) this.say(line.content, line.duration || USUAL_MS);
    return !!line;
  }
}
