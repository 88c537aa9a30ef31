import type { Feature } from '@/model/meta/feature/Feature';
import type { WarriorPhoto } from './WarriorPhoto';

/** Opens an entry of the handbook. The player pages on through those of the element; 0 stands for all. */
export class WarriorPhotoInfoContext {
  constructor(
    readonly photo: WarriorPhoto,
    readonly feature: Feature | null = null,
    readonly element = 0,
  ) {}
}
