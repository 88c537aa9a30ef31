import { skinUrl } from '@/component/layout/skins';
import { Dispatcher, drawPicture, Image, Sprite, stamp } from '@/engine';
import { RacePet } from '@/model/meta/festival/race/RacePet';
import { PetRaceBarView } from './PetRaceBarView';

const SIZE = 76;

/** A racing pet's head, marked while it is the chosen one. A tap raises "ON_CLICK_PET_HEAD". */
export class PetRaceHeadView extends Sprite {
  readonly bar = new PetRaceBarView();
  private readonly picked = new Image(skinUrl('cellPicked'));

  constructor(
    readonly pet: RacePet,
    /** What chooses it: the camera, or a skill. */
    private readonly flag = RacePet.FOLLOWED,
  ) {
    super();
    const { picked, bar } = this;
    this.size(SIZE, SIZE + 20);
    drawPicture(this.graphics, skinUrl('headFrame'), -4, -4, SIZE + 8, SIZE + 8);
    drawPicture(this.graphics, `ui/petrace/head_${pet.templateId}.png`, 2, 2, SIZE - 4, SIZE - 4);
    this.addChildren(picked, bar);
    picked.size(SIZE + 14, SIZE + 14).pos(-7, -7);
    bar.pos((SIZE - bar.width) / 2, SIZE + 7);
    pet.onFlagChange(this, this.mark);
    this.on('click', this, () => {
      stamp(this);
      Dispatcher.dispatch(this, 'ON_CLICK_PET_HEAD', pet);
    });
    this.mark();
  }

  /** In a popup the name stands where the track has the speed. */
  writeName(color: string): void {
    this.bar.visible = false;
    this.graphics.fillText(this.pet.getTemplate().name, SIZE / 2, SIZE + 18, {
      font: 'title',
      size: 22,
      color,
      align: 'center',
      valign: 'middle',
    });
  }

  private mark() {
    this.picked.visible = this.pet.hasFlag(this.flag);
  }
}
