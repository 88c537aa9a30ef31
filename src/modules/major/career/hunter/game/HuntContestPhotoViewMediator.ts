import { ContestPhotoViewMediator } from '../../ContestPhotoViewMediator';

export class HuntContestPhotoViewMediator extends ContestPhotoViewMediator {}
