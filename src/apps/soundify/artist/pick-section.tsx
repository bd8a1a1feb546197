/*
 * Draws the section for the one release that the player has pinned, and names its kind.
 * PickSection asks artistPick for it: a release goes to PickCard, null gives a button instead.
 * That button and the action in the heading both run choose, so they lead to the same page.
 */
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { Heading } from '../pieces/shelf';
import { getSoundifyProfilePic } from '../profile-picture';
import { follow, visit } from '../way';
import css from './artist.module.css';
import { artistPick } from './artist-pick';
import { MyPhoto } from './my-photo';
import type { Release } from './releases';

const choose = () => visit('artistPick');

/** The release that the artist recommends. */
export function PickSection() {
  // Null doesn't prove that nothing was pinned. If the pinned album has left state.projects,
  // artistPick gives null while hasPick stays true, and the button is shown again.
  const pick = artistPick();
  return (
    <section>
      <Heading action={['Change', choose]}>Artist pick</Heading>
      <div class="px-edge">
        {pick ? (
          <PickCard pick={pick} />
        ) : (
          <button type="button" class={css.noPick} onClick={choose}>
            <Icon name="thumbtack" />
            Pin a track or album
          </button>
        )}
      </div>
    </section>
  );
}

/**
 * Photo and name are the player's, cover and title the release's. The bdi keeps a name written
 * from right to left from disturbing the words before it.
 */
function PickCard({ pick }: { pick: Release }) {
  const photo = getSoundifyProfilePic();
  return (
    <div class={css.photoCard}>
      <MyPhoto />
      <span class={css.postedBy}>
        <Avatar name={state.name} picture={photo} size={22} />
        <span class="truncate">
          Posted by <bdi>{state.name}</bdi>
        </span>
      </span>
      <div class="mt-auto flex items-center gap-3">
        <Cover src={pick.work.coverArt} size={56} radius={4} />
        <RowText onClick={() => follow(pick.to)}>
          <span dir="auto" class="block truncate font-[700] text-[16px]">
            {pick.work.title}
          </span>
          <span class="block text-[13px] text-ink-2">{pickType(pick, 'Album Track')}</span>
        </RowText>
        <Icon name="chevron-right" class="text-[13px]" />
      </div>
    </div>
  );
}

/** A song that belongs to an album isn't called a single. */
export function pickType({ isAlbum, work }: Release, ofTrack: string): string {
  // With || an empty type also becomes 'Album', while 'EP' stays 'EP'. Albums ignore ofTrack.
  if (isAlbum) return work.type || 'Album';
  return work.project ? ofTrack : 'Single';
}
