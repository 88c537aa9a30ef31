import { AbstractPopupMediator } from '@/view';
import type { ElfPhotoInfoView } from './ElfPhotoInfoView';

export class ElfPhotoInfoViewMediator extends AbstractPopupMediator<ElfPhotoInfoView> {}
