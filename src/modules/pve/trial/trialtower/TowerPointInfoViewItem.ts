import { CommonHeadView, ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { shorten } from '@/component/list/lines';
import { Dispatcher } from '@/engine';
import type { PointRecord } from '@/model/meta/trial/PointRecord';
import { GameResource } from '@/utils/GameResource';
import type layout from './TowerPointInfoViewItem.layout';

const HEAD = 80;

export interface TowerPointInfoViewItem extends Named<typeof layout> {}

/** Somebody who has passed a floor. Where his fight is kept, a button raises "E_REPLAY" with its id. */
export class TowerPointInfoViewItem extends ListCell<PointRecord> {
  /** By the record's type. */
  protected readonly tags: Record<number, string | undefined> = {
    1: '<#b>[最近通關]<#n>',
    2: '<#g>[最早通關]<#n>',
    3: '<#o>[最佳通關]<#n>',
  };
  private readonly head = new CommonHeadView(HEAD, 66);

  constructor() {
    super();
    this.createView('TowerPointInfoViewItem');
    this.headBox.addChild(this.head);
    this.replayBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_REPLAY', this.dataSource?.recordId));
  }

  protected draw({ type, avatar = 0, name, fc, recordId }: PointRecord): void {
    const { nameLabel } = this;
    writeIn(this.tagBox, this.tags[type], { size: 24, font: 'title', align: 'center' });
    this.head.setData(0, avatar);
    nameLabel.text = shorten(name, nameLabel.width, nameLabel.fontSize);
    this.powerLabel.text = GameResource.fill('戰力{0}', GameResource.getLongNumber(fc));
    this.replayBtn.visible = !!recordId;
    this.grindBtn.visible = !recordId;
  }
}
