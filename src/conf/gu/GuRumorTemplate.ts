import { Template } from '@/conf/Template';
import { ArrayUtil } from '@/utils/ArrayUtil';

/** A wild gu mother of whom people tell. */
export class GuRumorTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  /** Nobody tells where she is. */
  hide = false;
  /** What people tell. */
  desc = '';
  assetsId = 0;
  dialogues: number[] = [];

  randomDialogue(): number {
    return ArrayUtil.getRandom(this.dialogues) ?? 0;
  }
}
