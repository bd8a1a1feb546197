import type { ComponentChildren } from 'preact';

interface NewPlaceProps {
  /** Where it stands now, from 0. Before anything has been moved, it is -1. */
  place: number;
  title: string | undefined;
  /** The part of the list, if there are several. */
  children?: ComponentChildren;
}

/** Stands beside a list in which rows can be moved. Eyes see where a row has gone, and this says it. */
export const NewPlace = ({ place, title, children }: NewPlaceProps) => (
  <p role="status" class="sr-only">
    {place >= 0 && (
      <>
        {children} <bdi>{`${place + 1}. ${title}`}</bdi>
      </>
    )}
  </p>
);
