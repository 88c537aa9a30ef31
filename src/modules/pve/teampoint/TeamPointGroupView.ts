/*
 * Draws one cave as a list cell and handles the click on it. The picture lies at the bottom, and
 * one sprite above it carries the shade or frame, the name, the opening days and the tag for an
 * open cave. The group's own flag says whether it is chosen; the cell reads that flag and never
 * sets it, leaving the choice to whoever hears "E_SELECT".
 */
import { ListCell } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TeamPointGroup } from '@/model/meta/trial/TeamPoint';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, HEIGHT] = [216, 150];
const DIM = 0.5;
const TAG = { x: 150, y: 8, width: 58, height: 26 };
const CENTERED = { align: 'center', valign: 'middle' } as const;

/** Many days in a row are named by the first and the last. */
const MOST_DAYS = 4;
/**
 * Needs the days in rising order without repeats, since only the ends and the length are compared.
 * 1 to 5 has five days and 5 - 1 = 4, so it gives "1至5"; 1, 2, 3, 4 is too short and is listed in
 * full, as is 1, 3, 5, 6, 7 with its gaps. No days give an empty string.
 */
function listDays(days: readonly number[]): string {
  const [first, last] = [days[0], days[days.length - 1]];
  const isRow = days.length > MOST_DAYS && last - first === days.length - 1;
  return isRow ? `${first}至${last}` : days.join('、');
}

/** A cave to choose. Raises "E_SELECT" with it while it is open and another one is chosen. */
export class TeamPointGroupView extends ListCell<TeamPointGroup> {
  private readonly picture = this.addChild(new Image());
  private readonly textView = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('click', this, this.onClick);
  }

  protected draw(group: TeamPointGroup): void {
    const { templateId, isOpen } = group;
    const { name, openDay } = group.getTemplate();
    const { graphics } = this.textView;
    const isChosen = group.hasFlag(TeamPointGroup.FLAG_SELECTED);
    this.name = `cave${templateId}`;
    this.picture.skin = AssetsUtil.getTeamPointGroupUrl(templateId);
    this.picture.size(WIDTH, HEIGHT);
    this.picture.gray = !isOpen;
    // Drawing adds to what is there, so without this the shade and texts of the previous draw
    // would stay underneath.
    graphics.clear();
    // A cave that is not chosen is shaded, at 0.3 when open and 0.5 when closed; the chosen one
    // gets a gold frame and no shade.
    if (!isChosen) graphics.drawRect(3, 3, WIDTH - 6, HEIGHT - 6, ink[900], null, 0, DIM * (isOpen ? 0.6 : 1));
    else graphics.drawRect(3, 3, WIDTH - 6, HEIGHT - 6, null, gold[100], 4);
    const days = GameResource.fill('每週{0}開啟', listDays(openDay));
    const style = { ...CENTERED, stroke: ink[900], strokeWidth: 4 } as const;
    graphics.fillText(name, WIDTH / 2, 104, { ...style, font: 'title', size: 27, color: gold[100] });
    graphics.fillText(days, WIDTH / 2, 131, {
      ...style,
      font: 'body',
      size: 18,
      color: onDark.text,
    });
    if (!isOpen) return;
    const { x, y, width, height } = TAG;
    drawPicture(graphics, skinUrl('levelTag'), x, y, width, height, { grid: skinGrid('levelTag') });
    // The text is centered on its point, so it is given the middle of the tag: 179, 21.
    graphics.fillText('開放', x + width / 2, y + height / 2, {
      ...CENTERED,
      font: 'body',
      size: 18,
      color: onDark.good,
    });
  }

  private onClick(): void {
    const group = this.dataSource;
    // A cell without data and the cave already chosen ignore the click.
    if (!group || group.hasFlag(TeamPointGroup.FLAG_SELECTED)) return;
    if (group.isOpen) Dispatcher.dispatch(this, 'E_SELECT', group);
    else TipsView.showAlert('該關卡暫未開啟');
  }
}
