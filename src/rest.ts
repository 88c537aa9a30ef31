// The services that the first scene does without. They come some seconds after the player's data, or with whatever needs one of them sooner.
import { laterServices } from '@/core/mvc/scripts';
import * as services from '@/model/service/services';

laterServices.push(...Object.values(services));
