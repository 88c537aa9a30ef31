import { ListEntrance, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { Service } from '@/core/mvc';
import type { Rect, Sprite } from '@/engine';
import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './ElfReplaceView.layout';
import { ElfReplaceViewItem } from './ElfReplaceViewItem';
import { ElfRow } from './ElfRow';

export const GUIDE_REPLACE = 15306;

export interface ElfReplaceView extends Named<typeof layout> {}

/** Who stands on a position, and who could. */
export class ElfReplaceView extends AbstractPopup implements GuideClient {
  private readonly current = new ElfRow(584);

  constructor(private readonly position: ElfPosition) {
    super(true);
  }

  get posIndex(): number {
    return this.position.pos;
  }

  override createChildren(): void {
    super.createChildren();
    this.roundLabel.text = `第${GameResource.getCNDigits(this.posIndex)}回合`;
    this.upBox.addChild(this.current);
    this.itemList.itemRender = ElfReplaceViewItem;
    this.itemList.renderHandler = ({ actBtn, dataSource: elf }: ElfReplaceViewItem) =>
      showRedDot(actBtn, !!elf && this.position.isBetter(elf));
    new ListEntrance(this.itemList, 'rise');
    GameData.elfData.onUpdate(this, this.draw);
    this.draw();
  }

  getGuideList(): number[] {
    return [GUIDE_REPLACE];
  }

  getGuideTarget(): Sprite | null {
    const first = this.itemList.getCell(0);
    return first instanceof ElfReplaceViewItem ? first.actBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private draw(): void {
    const { elfItem } = this.position;
    const others = GameData.elfData.getPositionElf(this.posIndex);
    const candidates = elfItem && Service.isChoosing ? [elfItem, ...others] : others;
    this.current.show(elfItem, elfItem && { label: '出戰中', kind: 'off' }, '虛位以待');
    this.itemList.array = candidates;
    this.nothingView.visible = !candidates.length;
  }
}
