// The services that the first scene does without. They come once it is whole, or with whatever needs one of them sooner.
import { Facade, Service } from '@/core/mvc';
import * as services from '@/model/service/services';

for (const service of Object.values(services)) Facade.getService<Service>(service);
Service.deliverKept();
