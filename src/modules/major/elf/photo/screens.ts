import { ElfPhotoInfoCmd } from '@/modules/major/commands';
import { PlainMediator, page, popup, registerScreens } from '@/view';
import { ElfPhotoInfoView } from './ElfPhotoInfoView';

import { ElfPhotoView } from './ElfPhotoView';
import { ElfPhotoViewMediator } from './ElfPhotoViewMediator';

registerScreens([
  page(1900106, () => new ElfPhotoViewMediator(new ElfPhotoView())),
  popup(ElfPhotoInfoCmd, PlainMediator, (templateId) => new ElfPhotoInfoView(templateId)),
]);
