/*
 * Shows one preview in detail: createChildren fills in what stays the same, the title, picture,
 * description and award cells, and draw sets what changes, the marks and the hint. The cells are
 * kept in a field so that draw can mark them again without building them anew. An update of the
 * profile's simple data calls draw, which reads the received state afresh from the preview it was
 * given.
 */
import { AwardCell, dressTitle } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { RichText } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type { DreamPreview } from '../commands';
import type layout from './DreamInfoPreviewInfoView.layout';

const CELL = 104;
const GAP = 16;

export interface DreamInfoPreviewInfoView extends Named<typeof layout> {}

/** What a dream to come is about, and the award for looking at it. */
export class DreamInfoPreviewInfoView extends AbstractPopup {
  private cells: AwardCell[] = [];

  constructor(readonly preview: DreamPreview) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { itemView, contentPanel } = this;
    // The template must exist, since its fields are taken without a check.
    const { id, name, desc, awards } = GameConfig.getDreamInfoPreviewTemplate(this.preview.templateId)!;
    dressTitle(this, name);
    this.picture.skin = AssetsUtil.getDreamQuestsBgUrl(`preview_${id}`);
    const text = contentPanel.addChild(new RichText());
    Object.assign(text.style, {
      fontSize: 24,
      color: onPaper.text,
      leading: 14,
      align: 'center',
      wordWrap: true,
      width: contentPanel.width,
    });
    text.innerHTML = dialogText(desc);
    // Three awards make the box 3 * 120 - 16 = 344 wide, with cells at 0, 120 and 240; the last
    // gap is taken off so that the centred row has no spare room on its right.
    itemView.width = awards.length * (CELL + GAP) - GAP;
    this.cells = awards.map((dataSource, i) =>
      Object.assign(itemView.addChild(new AwardCell(CELL)), { dataSource, x: i * (CELL + GAP) }),
    );
    GameData.profile.simpleData.onUpdate(this, this.draw);
    this.draw();
  }

  draw(): void {
    const { received } = this.preview;
    for (const cell of this.cells) cell.mark = received ? 'received' : 'due';
    this.hintLabel.text = received ? '已領取' : '點擊獎勵即可領取';
  }
}
