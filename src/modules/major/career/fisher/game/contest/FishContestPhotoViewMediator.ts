import { ContestPhotoViewMediator } from '../../../ContestPhotoViewMediator';

export class FishContestPhotoViewMediator extends ContestPhotoViewMediator {}
