import { DateUtil } from '@/utils/DateUtil';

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
}
