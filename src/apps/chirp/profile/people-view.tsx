/*
 * Lists the people around an account, each row resolved from a plain handle or name by Person. The
 * accounts that the player follows come from the state, while the other lists are random picks of
 * famous artists. Such a pick is kept in component state, since a new one on every redraw would
 * shuffle the rows, and it is replaced when a follow button in a row is tapped.
 */
import { useState } from 'preact/hooks';
import { goBack } from '../../../shell/router/path';
import { LongList } from '../../../ui/long-list';
import { ScrollingPage } from '../pieces/chirp-page';
import { Notice } from '../pieces/notice';
import { PageHeader } from '../pieces/page-header';
import { isPlayersHandle } from './account';
import { followedByPlayer } from './follow';
import { famousPeople, type PeopleKind } from './people';
import { Person } from './person';

const NOBODY: Record<PeopleKind, string> = {
  followers: 'No famous person following.',
  following: 'Not following anyone yet.',
};

export interface PeopleProps {
  kind: PeopleKind;
  /** The account whose followers or followed accounts are listed. */
  handle: string;
}

/** The followers of an account, or the accounts that it follows. */
export function PeopleView({ kind, handle }: PeopleProps) {
  // Others are there each time that the list is drawn.
  const [famous, setFamous] = useState(() => famousPeople(kind));
  // Only the player's own followed accounts are recorded. The player's followers are a random pick
  // too.
  const isOwn = kind === 'following' && isPlayersHandle(handle);
  const people = isOwn ? followedByPlayer() : famous;
  const title = (
    <div>
      <p>@{handle}</p>
      <h1>{kind === 'following' ? 'Following' : 'Followers'}</h1>
    </div>
  );
  return (
    <ScrollingPage>
      <PageHeader title={title} way={{ label: 'Back', onClick: goBack }} />
      {people.length === 0 ? (
        <Notice title={NOBODY[kind]} />
      ) : (
        <LongList
          items={people}
          rowHeight={66}
          keyOf={(person) => person}
          row={(person) => <Person spelling={person} onFollow={() => setFamous(famousPeople(kind))} />}
        />
      )}
    </ScrollingPage>
  );
}
