import { FarmerCareer } from './FarmerCareer';

/** The careers: fishing, hunting and farming. Each has a class of its own, which stands on the one before it. */
export class CareerService extends FarmerCareer {}
