import { ElfPhotoInfoCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { ElfPhotoInfoView } from './ElfPhotoInfoView';
import { ElfPhotoInfoViewMediator } from './ElfPhotoInfoViewMediator';
import { ElfPhotoView } from './ElfPhotoView';
import { ElfPhotoViewMediator } from './ElfPhotoViewMediator';

registerScreens([
  page(1900106, () => new ElfPhotoViewMediator(new ElfPhotoView())),
  popup(ElfPhotoInfoCmd, ElfPhotoInfoViewMediator, (templateId) => new ElfPhotoInfoView(templateId)),
]);
