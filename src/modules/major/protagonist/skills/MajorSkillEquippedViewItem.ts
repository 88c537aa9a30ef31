import { RecordCell, showRedDot } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { fontSize, onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MajorSkillSlot } from '@/model/meta/warrior/MajorSkillSlot';
import { MajorSkillTypeItemView } from '../skillParts';

const [WIDTH, HEIGHT] = [160, 144];
const ICON = 96;
const TOP = 6;

/**
 * A position for a skill. A tap on a worn skill raises "SKILL_INFO" with it, one on an empty position "SKILL_REPLACE" with
 * the position.
 */
export class MajorSkillEquippedViewItem extends RecordCell<MajorSkillSlot, MajorSkillSlot> {
  private readonly icon = this.addChild(new MajorSkillTypeItemView(ICON)).pos((WIDTH - ICON) / 2, TOP);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT).on('click', this, this.onClick);
  }

  protected describe(slot: MajorSkillSlot): MajorSkillSlot {
    return slot;
  }

  protected override alsoFollows() {
    return [GameData.warriorData.getMajorWarrior()];
  }

  protected draw(slot: MajorSkillSlot): void {
    const { graphics, icon } = this;
    const { skill } = slot;
    const [x, y] = [WIDTH / 2, TOP + ICON / 2];
    this.name = `skillPos${slot.pos}`;
    icon.dataSource = skill;
    icon.visible = !!skill;
    graphics.clear();
    if (!skill) {
      drawPicture(graphics, `ui/warrior/skill_socket_${slot.type}.png`, icon.x, TOP, ICON, ICON);
      if (slot.isOpen()) drawPicture(graphics, skinUrl('plus'), x - 18, y - 18, 36, 36);
      else drawPicture(graphics, skinUrl('lock'), x - 15, y - 17, 30, 34);
    }
    const caption = skill?.getTemplate().name ?? (slot.isOpen() ? '點擊裝配' : lockText(slot));
    const style = { font: skill ? 'title' : 'body', size: skill ? fontSize.body : fontSize.small } as const;
    graphics.fillText(caption, x, 124, {
      ...style,
      color: skill ? onDark.text : onDark.soft,
      align: 'center',
      valign: 'middle',
    });
    showRedDot(this, slot.hasFlag(MajorSkillSlot.FLAG_READY), x + 38, 18);
  }

  private onClick(): void {
    const slot = this.dataSource;
    if (slot?.skill) Dispatcher.dispatch(this, 'SKILL_INFO', slot.skill);
    else if (slot?.isOpen()) Dispatcher.dispatch(this, 'SKILL_REPLACE', slot);
    else if (slot) TipsView.showAlert(`主角${lockText(slot)}`);
  }
}

const lockText = (slot: MajorSkillSlot) => `${slot.getMajorSkillOpenTemplate()?.levelLimit}級開啟`;
