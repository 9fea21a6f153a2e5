import type { DocumentNode } from '@apollo/client';
import type { useSaveRecord } from '@libs/common/app/useSaveRecord';
import type { NewUpload } from '@libs/data-access/uploads/uploadItem';
import type { ButtonVariant } from '@libs/ui/buttonLooks';
import type { MaterialCommunityIconName } from '@libs/ui/icons';
import type { TokenName } from '@libs/ui/theme/tokens';

import type { FieldErrors, FormParams, ListField, ObservationValues } from '@/conservation/model/formValues';
import type { Organization } from '@/conservation/model/observation';
import type { SelectorRoute } from '@/conservation/model/routes';

/** A screen for one answer with several choices. */
export interface Selector {
  route: SelectorRoute;
  title: string;
  field: ListField;
  options: readonly string[];
  /** Over the free text. */
  notesLabel: string;
  pictures?: Record<string, MaterialCommunityIconName>;
}

/** A place where a programme takes its samples. */
export interface Site {
  code?: string;
  /** What the user knows it by. */
  name?: string;
  latitude: string;
  longitude: string;
}

export interface Sites {
  index: string;
  /** From a hit of the index or the properties of a tile's feature, which have the same fields. */
  read: (record: Record<string, unknown>) => Site & { title?: string; detail?: string };
  inForm: (values: ObservationValues) => Site;
  toForm: (site: Site) => Partial<ObservationValues>;
}

/** Where a part is missing, the kit's own colours hold. */
interface Look {
  tint: TokenName;
  button: ButtonVariant;
  quietButton: ButtonVariant;
  tick?: TokenName;
  /** Classes. */
  text?: string;
  border?: string;
  chosenTile?: string;
  onChosenTile?: string;
}

type Save = ReturnType<typeof useSaveRecord>['save'];

export interface Submission {
  save: Save;
  uuid: string;
  values: ObservationValues;
  /** As the form opened. */
  start: ObservationValues;
  params: FormParams;
  options: Omit<NonNullable<Parameters<Save>[2]>, 'before'>;
}

/** All in which the three forms differ, but for the order of their pages. */
export interface FormKind {
  entity: NewUpload['entity'];
  listRoute: 'ObservationsList' | 'ZuzIzodOrezedadList';
  listQuery: DocumentNode;
  savedBy: Organization;
  /** Nobody where giving up isn't counted. */
  cancelledBy: (isEditing: boolean) => Organization | undefined;
  look: Look;
  editPlaceLabel: string;
  /** What a list's row reads before anything is chosen. */
  noAnswerText: string;
  selectors: Selector[];
  sites: Sites;
  start: (params: FormParams) => ObservationValues;
  validate: (values: ObservationValues, params: FormParams) => FieldErrors;
  send: (submission: Submission) => ReturnType<Save>;
}
