import { RecordCell } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark, seal } from '@/component/layout/tokens';
import { drawPicture, View } from '@/engine';
import { PreinstallFormation } from '@/model/meta/fight/PreinstallFormation';
import type layout from './UniversalFormationHead.layout';

const [WIDTH, HEIGHT] = [122, 54];

/** A formation in the strip. A tap raises "GROUP_LIST_SELECT" with its template's id. */
class UniversalFormationGLVItem extends RecordCell<PreinstallFormation, PreinstallFormation, 'select'> {
  protected override readonly events = { select: 'GROUP_LIST_SELECT' };

  constructor() {
    super();
    this.size(WIDTH, HEIGHT).on('click', this, () => this.raise('select'));
  }

  protected override payloadOf({ templateId }: PreinstallFormation): number {
    return templateId;
  }

  protected describe(formation: PreinstallFormation): PreinstallFormation {
    return formation;
  }

  protected draw(formation: PreinstallFormation): void {
    const { graphics } = this;
    const isSelected = formation.hasFlag(PreinstallFormation.FLAG_SELECTED);
    const style = { font: 'title', size: 22, align: 'center', valign: 'middle' } as const;
    this.name = `formation${formation.templateId}`;
    graphics.clear();
    TextureUtil.drawSkin(graphics, isSelected ? 'rowOwn' : 'veil', 0, 0, WIDTH, HEIGHT);
    if (formation.isOpen) {
      graphics.fillText(formation.getName(), WIDTH / 2, HEIGHT / 2, {
        ...style,
        color: isSelected ? seal[700] : gold[100],
      });
      return;
    }
    drawPicture(graphics, skinUrl('lock'), 18, 14, 22, 25);
    graphics.fillText(`${formation.levelReq}級`, 76, HEIGHT / 2, { ...style, color: onDark.soft });
  }
}

export interface UniversalFormationHead extends Named<typeof layout> {}

/** The title over the field, and the strip of the player's formations beside it. */
export class UniversalFormationHead extends View {
  constructor() {
    super();
    this.createView('UniversalFormationHead');
    this.groupListView.itemRender = UniversalFormationGLVItem;
  }
}
