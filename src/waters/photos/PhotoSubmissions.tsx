import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

/** The water or the place that photos are for. */
export interface PhotoSubmissionSource {
  type: 'BodyOfWater' | 'PointOfInterest';
  /** Whose pictures they become; without it nothing can be sent. */
  uuid?: string;
  id?: number | string;
  name?: string;
  poiType?: string;
}

interface PhotoSubmissions {
  /** The last one set: none before the first contribution. */
  sourceData?: PhotoSubmissionSource;
  setSourceData: (source: PhotoSubmissionSource) => void;
}

export const PhotoSubmissionsContext = createContext<PhotoSubmissions>({ setSourceData: () => undefined });

export const PhotoSubmissionsProvider = ({ children }: { children: ReactNode }) => {
  const [sourceData, setSourceData] = useState<PhotoSubmissionSource>();
  const value = useMemo(() => ({ sourceData, setSourceData }), [sourceData]);
  return <PhotoSubmissionsContext value={value}>{children}</PhotoSubmissionsContext>;
};

export const usePhotoSubmissions = () => useContext(PhotoSubmissionsContext);
