import { tour } from './tour';

await tour(5);
