import { ListCell, showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, onPaper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, stamp } from '@/engine';
import { FairySound } from '@/model/meta/profile/FairySound';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, HEIGHT] = [214, 86];
const LONGEST = 6;

/** A piece of music. A tap raises "E_FAIR_SELECTED" with it. */
export class FairySoundTab extends ListCell<FairySound> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_FAIR_SELECTED', this.dataSource));
  }

  protected draw(sound: FairySound): void {
    const { graphics } = this;
    const isSelected = sound.hasFlag(FairySound.FLAG_SELECTED);
    const isReady = sound.hasFlag(FairySound.FLAG_READY | FairySound.FLAG_HIDDEN_READY);
    const ground = isSelected ? 'rowOwn' : 'row';
    const isOwn = sound.hasFlag(FairySound.FLAG_ACTIVATED);
    sound.onFlagChange(this, this.redraw);
    this.name = `sound${sound.templateId}`;
    graphics.clear();
    drawPicture(graphics, skinUrl(ground), 0, 0, WIDTH, HEIGHT, { grid: skinGrid(ground) });
    graphics.fillText(
      GameResource.getShortStr(sound.getTemplate().name, LONGEST),
      WIDTH / 2,
      HEIGHT / 2 - (isReady ? 10 : 0),
      { font: 'title', size: 26, align: 'center', valign: 'middle', color: isOwn ? '#3D6D59' : '#3A352F' },
    );
    const note = sound.hasFlag(FairySound.FLAG_IN_INN) ? '客棧' : isReady ? '可啟動' : '';
    if (note) {
      const isInInn = sound.hasFlag(FairySound.FLAG_IN_INN);
      if (isInInn) drawPicture(graphics, skinUrl('cellTag'), 6, 5, 52, 24, { grid: skinGrid('cellTag') });
      const [x, y] = isInInn ? [32, 17] : [WIDTH / 2, HEIGHT - 22];
      const color = isInInn ? gold[100] : onPaper.warn;
      graphics.fillText(note, x, y, { font: 'body', size: 18, color, align: 'center', valign: 'middle' });
    }
    showRedDot(this, sound.hasFlag(FairySound.FLAG_READY), WIDTH - 16, 11);
  }
}
