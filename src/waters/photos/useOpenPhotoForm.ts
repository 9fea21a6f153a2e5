import { navigate } from '@libs/common/app/navigationRef';

import { type PhotoSubmissionSource, usePhotoSubmissions } from './PhotoSubmissions';

/** Opens the form for photos of a water or a place. */
export const useOpenPhotoForm = () => {
  const { setSourceData } = usePhotoSubmissions();
  return (source: PhotoSubmissionSource) => {
    setSourceData(source);
    navigate('ContributePhoto');
  };
};
