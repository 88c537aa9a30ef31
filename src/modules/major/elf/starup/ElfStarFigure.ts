import { ink } from '@/component/layout/tokens';
import { Image, Label, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ElfFigure } from '../ElfFigure';
import { ElfStarsView } from '../ElfStarsView';

const WIDTH = 260;
const FIGURE = 250;

/** A spirit on its pedestal as it is at one star. Its own point is where it stands. */
export class ElfStarFigure extends View {
  private readonly figure: ElfFigure;
  private readonly starView = new ElfStarsView({ centerX: 0, y: 82 });
  private readonly nameLabel = new Label();

  constructor(phase = 0) {
    super();
    this.size(WIDTH, 0).pivot(WIDTH / 2, 0).mouseEnabled = false;
    this.addChild(new Image('ui/elf/position_bg.png')).size(240, 120).pos(10, -50);
    this.figure = this.addChild(new ElfFigure(FIGURE, phase)).pos(WIDTH / 2, 4);
    this.addChildren(this.starView, this.nameLabel);
    Object.assign(this.nameLabel, { font: 'title', fontSize: 28, stroke: 5, strokeColor: ink[900], centerX: 0, y: 44 });
  }

  /** Star 0 shows no stars. */
  setData(elf: Item, star: number): void {
    this.figure.show(elf.getElfTemplate());
    this.starView.setStar(star, star && GameData.elfData.getElfMaxStar(elf.templateId));
    this.nameLabel.text = elf.template.name;
    this.nameLabel.color = elf.template.getHexColor();
  }
}
