import { inLanguage } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { LongList } from '../../../ui/long-list';
import { visitProfile } from '../go-to';
import { AccountPicture } from '../pieces/account-picture';
import { ScrollingPage } from '../pieces/chirp-page';
import { Notice } from '../pieces/notice';
import { PageHeader } from '../pieces/page-header';
import { Tick } from '../pieces/tick';
import { accountOf, isPlayersHandle } from './account';
import { isFollowed, toggleXFollow } from './follow';
import { followedByPlayer, type PeopleKind } from './people';
import css from './people.module.css';

const NOBODY: Record<PeopleKind, string> = {
  followers: 'No famous person following.',
  following: 'Not following anyone yet.',
};

export interface PeopleProps {
  kind: PeopleKind;
  /** The account whose followers or followed accounts are listed. */
  handle: string;
  /** Famous artists that the game has added to the list. */
  famous: readonly string[];
}

/** The followers of an account, or the accounts that it follows. */
export function PeopleView({ kind, handle, famous }: PeopleProps) {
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
      <PageHeader title={title} way={{ icon: 'back', label: 'Back', onClick: goBack }} />
      {people.length === 0 ? (
        <Notice title={NOBODY[kind]} />
      ) : (
        <LongList
          items={people}
          rowHeight={66}
          keyOf={(person) => person}
          row={(person) => <Person spelling={person} />}
        />
      )}
    </ScrollingPage>
  );
}

function Person({ spelling }: { spelling: string }) {
  const { name, handle, picture, tick, isPlayer } = accountOf(spelling);
  const isOn = isFollowed(handle);
  return (
    <div class={css.person}>
      <button type="button" class={css.who} onClick={() => visitProfile(handle)}>
        <AccountPicture name={name} picture={picture} size={46} tick={tick} />
        <span class="min-w-0">
          <span class={css.name}>
            <b dir="auto" class="truncate">
              {name}
            </b>{' '}
            <Tick kind={tick} />
          </span>
          <span class={css.handle}>@{handle}</span>
        </span>
      </button>
      {!isPlayer && (
        <button
          type="button"
          aria-label={`${inLanguage(isOn ? 'Following' : 'Follow')} ${name}`}
          class={isOn ? css.followed : css.follow}
          onClick={() => toggleXFollow(handle)}
        >
          {isOn ? 'Following' : 'Follow'}
        </button>
      )}
    </div>
  );
}
