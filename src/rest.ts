// The services that the first scene does without. They come some seconds after the player's data, or with whatever needs one of them sooner.
import { Facade, type Service } from '@/core/mvc';
import * as services from '@/model/service/services';

for (const service of Object.values(services)) Facade.getService<Service>(service);
