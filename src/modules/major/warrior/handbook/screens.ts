import type { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import { page, popup, registerScreens } from '@/view';
import { WarriorPhotoInfoCmd } from '../../commands';
import { PhotoInfoView } from './PhotoInfoView';
import { PhotoInfoViewMediator } from './PhotoInfoViewMediator';
import { WarriorPhotoInfoView } from './WarriorPhotoInfoView';
import { WarriorPhotoInfoViewMediator } from './WarriorPhotoInfoViewMediator';
import { WarriorPhotoListView } from './WarriorPhotoListView';
import { WarriorPhotoListViewMediator } from './WarriorPhotoListViewMediator';

registerScreens([
  page(100403, () => new WarriorPhotoListViewMediator(new WarriorPhotoListView())),
  popup(WarriorPhotoInfoCmd, WarriorPhotoInfoViewMediator, (context) => new WarriorPhotoInfoView(context)),
  page(
    10040301,
    ({ photo, element }: WarriorPhotoInfoContext) => new PhotoInfoViewMediator(new PhotoInfoView(photo, element)),
  ),
]);
