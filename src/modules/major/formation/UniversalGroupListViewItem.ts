import { dressButton, dressGround, RecordCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import { PreinstallFormation } from '@/model/meta/fight/PreinstallFormation';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { UniversalGroupListInfoItem } from './UniversalGroupListInfoItem';
import type layout from './UniversalGroupListViewItem.layout';

const STEP = 63;

export interface ListedFormation {
  formation: PreinstallFormation;
  /** A fight is being arranged. */
  isFight: boolean;
}

export interface UniversalGroupListViewItem extends Named<typeof layout> {}

/** A formation with its cells, the front row at the top. Its events carry its template's id. */
export class UniversalGroupListViewItem extends RecordCell<
  ListedFormation,
  ListedFormation,
  'edit' | 'rename' | 'use' | 'copy'
> {
  protected override readonly events = { edit: 'E_COMPILE', rename: 'E_RENAME', use: 'E_EMPLOY', copy: 'E_COPY' };
  private readonly cells = Array.from({ length: 9 }, (_, pos) =>
    new UniversalGroupListInfoItem().pos((pos % 3) * STEP, Math.floor(pos / 3) * STEP),
  );

  constructor() {
    super();
    this.createView('UniversalGroupListViewItem');
    this.gridBox.addChildren(...this.cells);
    this.editBtn.on('click', this, () => this.raise('edit'));
    this.renameBtn.on('click', this, () => this.raise('rename'));
    this.useBtn.on('click', this, () => this.data && this.raise(isCopied(this.data) ? 'copy' : 'use'));
  }

  protected override payloadOf({ formation }: ListedFormation): number {
    return formation.templateId;
  }

  protected describe(listed: ListedFormation): ListedFormation {
    return listed;
  }

  protected draw(listed: ListedFormation): void {
    const { formation, isFight } = listed;
    const { isOpen, type, warriorList } = formation;
    const isKept = isOpen && !isFight && !isCopied(listed);
    const warriorOf = (templateId = 0) => GameData.warriorData.getWarrior(templateId);
    const usable = isOpen ? FormationPosTemplate.getUsablePosList(GameData.profile.level) : [];
    for (const [pos, cell] of this.cells.entries()) {
      cell.setData(warriorOf(warriorList.find((one) => one.pos === pos)?.templateId), usable.includes(pos));
    }
    // Spirits count as they do where the formation is edited.
    const fc = warriorList.reduce(
      (sum, { templateId }) => sum + (warriorOf(templateId)?.getFc() ?? 0),
      GameData.elfData.getElfPosSumFc(),
    );
    const power = warriorList.length ? `戰力 <#c>${GameResource.getLongNumber(fc)}<#n>` : '還沒有夥伴';
    dressGround(this.bg, type ? 'rowOwn' : 'row');
    this.nameLabel.text = formation.getName();
    writeIn(this.noteTxt, isOpen ? power : `<#r>${formation.levelReq}級開啟<#n>`, { size: 24, color: onPaper.soft });
    this.usedImg.visible = !!type;

    const use = { label: isCopied(listed) ? '複製' : '使用', kind: warriorList.length ? 'primary' : 'off' } as const;
    dressButton(this.renameBtn, isKept && !type ? { label: '改名', kind: 'secondary' } : null);
    dressButton(this.editBtn, isKept ? { label: '編輯', kind: 'secondary' } : null);
    dressButton(this.useBtn, isOpen && !(isKept && type) ? use : null);
    this.editBtn.x = this.useBtn.x - (this.useBtn.visible ? this.useBtn.width + 4 : 0);
  }
}

const isCopied = ({ formation, isFight }: ListedFormation) =>
  !isFight && formation.hasFlag(PreinstallFormation.FLAG_FOR_TYPE);
