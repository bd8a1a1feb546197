import { useEffect, useState } from 'preact/hooks';
import { openPhoto, type Photo } from '../../platform/pictures';

/** The open photo, or undefined while it is being decoded. It is closed with the screen. */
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
