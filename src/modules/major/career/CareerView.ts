import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import type { CareerData } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './CareerView.layout';
import { CareerViewItem } from './CareerViewItem';

/** The bars at the head and the foot. */
const FRAME = 204;

export interface CareerView extends Named<typeof layout> {}

/** What the player can do beside fighting: a painting for each career. */
export class CareerView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    new ListEntrance(this.careerList, 'slide');
    this.setData(GameData.careerData);
  }

  override layout(): void {
    super.layout();
    const height = Math.floor((ClientConfig.height - FRAME) / 3 - this.careerList.spaceY);
    this.careerList.itemRender = class extends CareerViewItem {
      constructor() {
        super();
        this.height = height;
      }
    };
  }

  setData({ careerMap }: CareerData): void {
    this.careerList.array = Object.values(careerMap).filter((career) => career.getTemplate());
  }
}
