import { useEffect, useState } from 'preact/hooks';
import { openPhoto, type Photo } from '../../platform/pictures';

/** The photo while its screen is there; nothing until it is decoded. */
export function useOpenPhoto(file: File, onFailure: (error: unknown) => void): Photo | null {
  const [photo, setPhoto] = useState<Photo | null>(null);
  useEffect(() => {
    let isLeft = false;
    const opening = openPhoto(file);
    opening.then(
      (opened) => !isLeft && setPhoto(opened),
      (error) => !isLeft && onFailure(error),
    );
    return () => {
      isLeft = true;
      opening.then(
        (opened) => opened.close(),
        () => {},
      );
    };
  }, [file]);
  return photo;
}
