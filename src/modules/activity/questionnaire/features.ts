/*
 * Maps feature 31002 to the command that opens the questionnaire.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { QuestionnaireCmd } from '../commands';

export const features: FeatureTable = {
  31002: () => QuestionnaireCmd.start(),
};
