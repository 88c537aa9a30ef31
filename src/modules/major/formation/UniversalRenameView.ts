import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopup } from '@/view';
import type layout from './UniversalRenameView.layout';

/** Four Chinese characters, or eight letters. */
export const NAME_WIDTH = 8;

export interface UniversalRenameView extends Named<typeof layout> {}

/** Takes a new name for a preset. */
export class UniversalRenameView extends AbstractPopup {
  constructor(readonly formationId: number) {
    super(true);
  }

  get oldName(): string {
    return GameData.formationData.getPreinstallFormation(this.formationId)?.getName() ?? '';
  }

  override createChildren(): void {
    super.createChildren();
    this.cancelBtn.on('click', this, this.onClose);
    this.txtInput.on('input', this, this.onInput);
    GameData.formationData.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const text = GameResource.getResource('舊昵稱：<#c>{0}<#n>', TextUtil.escape(this.oldName));
    writeIn(this.oldTxt, text, { size: 26, align: 'center' });
  }

  /** The field tells of no input while the keyboard is composing. */
  private onInput(): void {
    this.txtInput.text = DataUtil.fitString(this.txtInput.text, NAME_WIDTH);
  }
}
