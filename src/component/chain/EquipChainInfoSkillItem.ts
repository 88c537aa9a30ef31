import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { showRedDot } from '../control/showRedDot';
import { writeIn } from '../control/writeIn';
import { SkillView } from '../warrior/SkillView';
import type layout from './EquipChainInfoSkillItem.layout';

export interface ChosenSkill {
  /** 0: none is chosen. */
  skillId: number;
  color: number;
  isLock: boolean;
  /** The choice is up to the player. */
  isOwn: boolean;
  /** What is missing before there is any choice. */
  lockDesc: string;
}

export interface EquipChainInfoSkillItem extends Named<typeof layout> {}

/** The skill that was chosen in one chain. While there is one to choose, a tap raises "E_CLICK_CHAIN". */
export class EquipChainInfoSkillItem extends View {
  private readonly skillView = new SkillView();

  constructor() {
    super();
    this.createView('EquipChainInfoSkillItem');
    this.addChild(this.skillView).x = 30;
    this.on('click', this, () => this.isDue && Dispatcher.dispatch(this, 'E_CLICK_CHAIN'));
  }

  get isDue(): boolean {
    return this.addImg.visible;
  }

  setData({ skillId, color, isLock, isOwn, lockDesc }: ChosenSkill): void {
    const skill = isLock ? null : GameConfig.getSkillTemplate(skillId);
    const tint = GameConfig.getColorTemplate(color);
    this.skillView.dataSource = skill;
    this.skillView.visible = !!skill;
    this.ground.visible = !skill;
    this.lockImg.visible = this.mouseThrough = isLock;
    this.addImg.visible = !isLock && !skill;
    showRedDot(this, this.isDue && isOwn, 114, 7);
    const set = tint ? GameResource.fill('{0}品套裝', tint.name) : lockDesc || '敬請期待';
    const state = isLock ? tint && '啟動' : skill ? set : '選擇技能';
    const look = { font: 'title', size: 23, align: 'center', color: tint?.brightHexColor ?? onPaper.soft } as const;
    writeIn(this.nameBox, skill?.name ?? set, look);
    writeIn(this.stateBox, state, { size: 20, align: 'center', color: onPaper.soft });
  }
}
