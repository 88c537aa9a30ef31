import { ItemView_104_96, ListCell, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import type { ArtifactSuitPart } from '@/model/meta/artifact/ArtifactSuitPart';
import type layout from './ArtifactHandbookPartView.layout';

export interface ArtifactHandbookPartView extends Named<typeof layout> {}

/** A part of a suit. Raises "ACTIVATE" with its id, or "PATH_DEMON" with the part while somebody else has it. */
export class ArtifactHandbookPartView extends ListCell<ArtifactSuitPart> {
  private readonly itemView = new ItemView_104_96();
  private part: ArtifactSuitPart | null = null;

  constructor() {
    super();
    this.createView('ArtifactHandbookPartView');
    this.itemBox.addChild(this.itemView);
    this.activateBtn.on('click', this, () => Dispatcher.dispatch(this, 'ACTIVATE', this.part?.templateId));
    this.pathBtn.on('click', this, () => Dispatcher.dispatch(this, 'PATH_DEMON', this.part));
  }

  protected draw(part: ArtifactSuitPart): void {
    if (part !== this.part) {
      this.part?.offFlagChange(this, this.redraw);
      part.onFlagChange(this, this.redraw);
      this.part = part;
    }
    const { activated, activatable } = part;
    const template = part.getArtifactTemplate();
    const boss = activated || activatable ? null : part.getDemonBoss();
    this.itemView.dataSource = template;
    this.itemView.gray = !activated && !activatable;
    writeIn(this.nameBox, template.name, { size: 24, align: 'center', color: template.getHexColorInBright() });
    const state = activated ? '<#g>已啟動<#n>' : activatable || boss ? '' : '尚未獲得';
    writeIn(this.stateBox, state, { size: 22, align: 'center', color: onPaper.soft });
    this.activateBtn.visible = activatable;
    this.pathBtn.visible = !!boss;
    showRedDot(this.activateBtn, activatable);
  }
}
