import { AwardStrip, type ButtonFace, drawTag, dressButton, dressGround, ListCell, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Dispatcher, drawPicture, type PointerEvt } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import type layout from './QuestsSeeInfoListItem.layout';

const LANDMARK = 'ui/quest/landmark_red.png';
const GAP = 10;
const PADDING = 16;

export interface QuestsSeeInfoListItem extends Named<typeof layout> {}

/** A side story: where it stands and what it brings. Its button raises "QEUSTS_SEE_INFO_PATH" with its template's id. */
export class QuestsSeeInfoListItem extends ListCell<QuestsSeeInfo> {
  private readonly awardList = new AwardStrip(70);
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('QuestsSeeInfoListItem');
    this.foot.addChild(this.awardList).width = 430;
    this.foot.addChild(this.stamp).pos(530, 35);
    this.button.on('click', this, this.onButton);
  }

  protected draw(entry: QuestsSeeInfo): void {
    const { goalBox, introLabel, foot } = this;
    const quests = entry.getQuests();
    const isReceived = entry.status === QuestsSeeInfo.STATUS_RECEIVED;
    const goal = quests && !quests.isFinished() ? quests.getQuestsDesc().desc : '';
    this.drawHead(entry);
    writeIn(goalBox, goal, { color: onPaper.number, bold: true });
    introLabel.text = quests?.getQuestsIntro() ?? '';
    introLabel.y = goalBox.y + (goal ? goalBox.height : 0) + 4;
    foot.y = introLabel.y + introLabel.height + GAP;
    this.height = foot.y + foot.height + PADDING;
    dressGround(this.ground, entry.isCompassable() ? 'rowOwn' : 'row');
    this.awardList.setAwards(entry.getSeeInfoQuestsTemplate().items);
    dressButton(this.button, isReceived ? null : faceOf(entry));
    this.stamp.show(isReceived ? '已領取' : '');
  }

  private drawHead(entry: QuestsSeeInfo): void {
    const { nameLabel, sceneLabel } = this;
    const { graphics } = this.marks;
    const template = entry.getQuestsTemplate();
    nameLabel.text = entry.getQuestsName();
    sceneLabel.text = (template && GameConfig.getPveSceneTemplate(sceneOf(template))?.name) ?? '';
    graphics.clear();
    if (entry.isNew()) drawTag(graphics, '新', nameLabel.x + nameLabel.width + GAP, 20);
    if (sceneLabel.text)
      drawPicture(graphics, LANDMARK, this.width - sceneLabel.right - sceneLabel.width - 32, 20, 28, 28);
  }

  private onButton(e: PointerEvt): void {
    e.stopPropagation();
    Dispatcher.dispatch(this, 'QEUSTS_SEE_INFO_PATH', this.dataSource?.templateId);
  }
}

function faceOf(entry: QuestsSeeInfo): ButtonFace {
  const quests = entry.getQuests();
  if (entry.isCompassable()) return { label: '領取獎勵', dot: true };
  if (quests && GameData.questsSeeInfoData.checkQuestsPath(quests)) return { label: '探索', kind: 'secondary' };
  return { label: entry.doing ? '前往' : '開始', kind: 'secondary' };
}

/** That of its goal, else that of whoever gives it or takes it back. */
function sceneOf(template: QuestsTemplate): number {
  const [goal = 0] = template.getNeedIds();
  if (template.needType === 'pveScene') return goal;
  const scenes = [goal, template.acceptNpc, template.handNpc].map((id) => GameConfig.getPvePointTemplate(id)?.scene);
  return scenes.find(Boolean) ?? 0;
}
