import { GameConfig } from '@/conf/GameConfig';
import type { XuyuMirageTemplate } from '@/conf/trial/trial';
import { Updater } from '@/model/meta/Updater';

export interface XuyuMirageTargetRecord {
  templateId: number;
}

/** Whom the player sees ahead of him in the mirage. */
export class XuyuMirageTarget extends Updater {
  templateId = 0;

  static create(record: XuyuMirageTargetRecord): XuyuMirageTarget {
    const target = new XuyuMirageTarget();
    target.setData(record);
    return target;
  }

  getTemplate(): XuyuMirageTemplate | null {
    return GameConfig.getXuyuMirageTemplate(this.templateId);
  }
}
