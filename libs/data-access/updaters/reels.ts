import { CREATE_RIVANET_REELS_SUBMISSION, UPDATE_RIVANET_REELS_SUBMISSION } from '../operations/reels';
import { journalled } from './types';

export const CreateRivanetReelSubmission = journalled(
  'RIVANET_REEL_SUBMISSION',
  CREATE_RIVANET_REELS_SUBMISSION,
);
export const UpdateRivanetReelSubmission = journalled('VUDE_REEL', UPDATE_RIVANET_REELS_SUBMISSION);
