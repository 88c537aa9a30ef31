import { page, popup, registerScreens } from '@/view';
import {
  FarmerCmd,
  FarmerLevelAwardCmd,
  FarmerUnlockCmd,
  FarmLogCmd,
  FarmPlantPhotoDetailCmd,
  FarmSellCmd,
} from '../../commands';
import { CareerLevelAwardView } from '../CareerLevelAwardView';
import { CareerLevelAwardViewMediator } from '../CareerLevelAwardViewMediator';
import { CareerLogView } from '../CareerLogView';
import { CareerLogViewMediator } from '../CareerLogViewMediator';
import { CareerPhotoView } from '../CareerPhotoView';
import { CareerPhotoViewMediator } from '../CareerPhotoViewMediator';
import { CareerSellView } from '../CareerSellView';
import { FarmerInfoView } from './FarmerInfoView';
import { FarmerInfoViewMediator } from './FarmerInfoViewMediator';
import { FarmerUnlockView } from './FarmerUnlockView';
import { FarmerUnlockViewMediator } from './FarmerUnlockViewMediator';
import { FarmerView } from './FarmerView';
import { FarmerViewMediator } from './FarmerViewMediator';
import { FarmLogView } from './FarmLogView';
import { FarmLogViewMediator } from './FarmLogViewMediator';
import { FarmPlantPhotoDetailView } from './FarmPlantPhotoDetailView';
import { FarmPlantPhotoDetailViewMediator } from './FarmPlantPhotoDetailViewMediator';
import { FARM_SALE, FarmSellViewMediator } from './FarmSellViewMediator';
import { FARMER } from './farmer';
import { FarmerGroundView } from './ground/FarmerGroundView';
import { FarmerGroundViewMediator } from './ground/FarmerGroundViewMediator';

registerScreens([
  popup(FarmerCmd, FarmerViewMediator, (feature) => new FarmerView(feature)),
  popup(FarmerLevelAwardCmd, CareerLevelAwardViewMediator, () => new CareerLevelAwardView(FARMER)),
  popup(FarmerUnlockCmd, FarmerUnlockViewMediator, (land) => new FarmerUnlockView(land)),
  popup(FarmLogCmd, FarmLogViewMediator, () => new FarmLogView()),
  popup(FarmPlantPhotoDetailCmd, FarmPlantPhotoDetailViewMediator, (item) => new FarmPlantPhotoDetailView(item)),
  popup(FarmSellCmd, FarmSellViewMediator, () => new CareerSellView(FARM_SALE)),
  page(1003060301, () => new FarmerInfoViewMediator(new FarmerInfoView())),
  page(1003060302, () => new FarmerGroundViewMediator(new FarmerGroundView())),
  page(1003060303, () => new CareerPhotoViewMediator(new CareerPhotoView(FARMER))),
  page(1003060304, () => new CareerLogViewMediator(new CareerLogView(FARMER))),
]);
