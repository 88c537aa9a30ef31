import { TextureUtil } from '@/component/layout/TextureUtil';
import { Dispatcher, type Graphics } from '@/engine';
import { onDark } from '../layout/tokens';
import { ListCell } from '../list/ListCell';
import { CommonHeadView } from '../warrior/CommonHeadView';

const SIZE = 90;
const TAG = { width: 62, height: 24 };

/** Somebody of a team, as his place shows him. */
export interface TeamMate {
  bodyAssets: number;
  avatar: number;
  avatarBox?: number;
  online?: boolean;
  /** He is the captain. */
  leads: boolean;
}

/** The mark of a captain, with its middle at that point. */
export function drawLeaderTag(graphics: Graphics, x: number, y: number): void {
  const { width, height } = TAG;
  TextureUtil.drawSkin(graphics, 'levelTag', x - width / 2, y - height / 2, width, height);
  graphics.fillText('隊長', x, y, { font: 'body', size: 18, color: onDark.number, align: 'center', valign: 'middle' });
}

/** A place in a team: the subclass says who has it, if anybody. A tap on a free one raises an event with the team. */
export abstract class TeamPlaceView<Place, Team> extends ListCell<Place> {
  private readonly head = this.addChild(new CommonHeadView(SIZE, 66));

  protected abstract readonly addEvent: string;

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.on('click', this, () => {
      const { dataSource: place } = this;
      if (place && !this.mateOf(place)) Dispatcher.dispatch(this, this.addEvent, this.teamOf(place));
    });
  }

  /** Null: the place is free. */
  protected abstract mateOf(place: Place): TeamMate | null;
  protected abstract teamOf(place: Place): Team;

  protected draw(place: Place): void {
    const { graphics, head } = this;
    const mate = this.mateOf(place);
    graphics.clear();
    head.visible = !!mate;
    if (!mate) {
      TextureUtil.drawSkin(graphics, 'featureRound', 9, 9, 72, 72);
      TextureUtil.drawSkin(graphics, 'plus', 32, 32);
      return;
    }
    head.gray = mate.online === false;
    head.setData(mate.bodyAssets, mate.avatar, mate.avatarBox);
    if (mate.leads) drawLeaderTag(head.graphics, SIZE / 2, 78);
  }
}
