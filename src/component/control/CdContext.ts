import type { Cd } from '@/model/meta/profile/Cd';

/** What a `CdView` tells of a counter. */
export class CdContext {
  cd: Cd | null = null;
  /** Before the number. */
  desc = '';
  /** The item that brings further uses, and its picture. */
  itemTemplateId = 0;
  iconTex = '';
  showMax = true;
  fontColor = '';
  cdFontColor = '';
  fontSize = 22;

  constructor(values: Partial<CdContext> = {}) {
    Object.assign(this, values);
  }
}
