import { AddImageSection } from '@libs/ui/forms/FormKit';

import { useObservationForm, useValue } from '@/conservation/form/state/ObservationForm';
import { pickObservationPhoto } from '@/conservation/form/state/pickObservationPhoto';
import type { EditableImage, ListField } from '@/conservation/model/formValues';

/** The photos of one answer. Without `subType` those of the whole observation, the first of which date it. */
export const Photos = ({ subType }: { subType?: ListField }) => {
  const { kind, organization, isEditing, start, get, set } = useObservationForm();
  // Once saved, the photos of single answers show with the others too.
  const belongs = (image: EditableImage) =>
    subType ? image.subType === subType : !image.subType || !!image.uuid;
  const own = () => get().images.filter(belongs);
  const blankDate = () => (isEditing ? start.date : new Date());

  const add = async (isCamera: boolean) => {
    const setsDate = !subType && own().length <= 1;
    const photo = await pickObservationPhoto(isCamera, setsDate ? organization : undefined);
    if (!photo) return;
    set({ images: [...get().images, { uri: photo.uri, subType }] });
    if (setsDate) set({ date: photo.takenAt ?? blankDate() });
  };
  const change = (uri: string, changes: Partial<EditableImage>) =>
    set({
      images: get().images.map((image) =>
        belongs(image) && image.uri === uri ? { ...image, ...changes } : image,
      ),
    });
  const remove = (uri: string) => {
    change(uri, { removed: true });
    if (!subType && own().every(({ removed }) => removed)) set({ date: blankDate() });
  };

  return (
    <AddImageSection
      images={useValue('images').filter((image) => belongs(image) && !image.removed)}
      onAddPhoto={() => void add(false)}
      onTakePhoto={() => void add(true)}
      onRemoveImage={remove}
      onCaptionChange={(caption, uri) => change(uri, { caption })}
      textColor={kind.look.text}
      borderColor={kind.look.border}
    />
  );
};
