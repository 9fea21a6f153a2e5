import { wayTo } from '@libs/common/app/wayTo';

import { type PhotoSubmissionSource, usePhotoSubmissions } from './PhotoSubmissions';

/** Opens the form for photos of a water or a place. Undefined where there is no such form. */
export const useContributePhotos = () => {
  const { setSourceData } = usePhotoSubmissions();
  const openForm = wayTo('ContributePhoto');
  return (
    openForm &&
    ((source: PhotoSubmissionSource) => {
      setSourceData(source);
      openForm();
    })
  );
};
