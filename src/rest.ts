// What the first scene does without: most services, and the base of all screens with tabs. It comes some seconds after the player's
// data, or with whatever needs any of it sooner.
import { laterServices } from '@/core/mvc/scripts';
import * as services from '@/model/service/services';

export { AbstractFullTabPopup, AbstractFullTabPopupMediator } from '@/component';

laterServices.push(...Object.values(services));
