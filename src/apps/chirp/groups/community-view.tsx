/*
 * Draws the page of one community: cover, buttons and posts, for the player's own as well as for
 * listed ones. The id decides which it is, and with that whether the visitor gets the owner's
 * buttons and may ban members, or can join and leave. The page doesn't add posts itself;
 * openCommunityDetail calls fillCommunity before it switches here.
 */
import { handleOf } from '../../../common/accounts';
import { formatCompact } from '../../../core/format';
import { getPlayerPlatformName } from '../../../core/player-profile';
import type { CommunityPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { getRandomLocalPFP } from '../../../data/pictures';
import { asNamed } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { Growing } from '../../../ui/growing';
import { PictureBar } from '../../../ui/picture-bar';
import { AccountPicture, PlayerPicture } from '../pieces/account-picture';
import { ScrollingPage } from '../pieces/chirp-page';
import { Counts } from '../pieces/counts';
import { PillButton } from '../pieces/pill-button';
import { type Community, communityOf, isJoined, OWN, toggleJoinCommunity } from './community';
import css from './groups.module.css';
import { banUser } from './own-community';
import { OwnerButtons } from './owner-buttons';

export function CommunityView({ id }: { id: string }) {
  const community = communityOf(id);
  // There is nothing to draw for an unknown id, or for the player's own id while they have no
  // community.
  if (!community) return null;
  // Banning needs both this and a post that isn't by the admin, so the owner gets no button to ban
  // themselves.
  const isOwn = id === OWN;
  return (
    <ScrollingPage>
      <PictureBar title={asNamed(community.name)} onBack={goBack} />
      <Cover community={community} />
      <div class={css.doings}>
        {isOwn ? (
          <OwnerButtons />
        ) : (
          <PillButton quiet={isJoined(id)} onClick={() => toggleJoinCommunity(id)}>
            {isJoined(id) ? 'Leave Community' : 'Join Community'}
          </PillButton>
        )}
      </div>
      <ul>
        <Growing onePhone={7}>
          {community.posts.map((post, place) => (
            <Post key={place} post={post} canBan={isOwn && !post.isAdmin} />
          ))}
        </Growing>
      </ul>
      <p class={css.end}>You're all caught up ✓</p>
    </ScrollingPage>
  );
}

function Cover({ community: { id, name, img, members } }: { community: Community }) {
  const isOwn = id === OWN;
  // Three outcomes: OWNER for the player's own community, MEMBER for a listed one they have
  // joined, and false otherwise, which draws no tag.
  const tag = isOwn ? 'OWNER' : isJoined(id) && 'MEMBER';
  return (
    <header class={css.cover}>
      <img src={img} alt="" class={`fills-frame ${css.backdrop}`} />
      {tag && <span class={css.tag}>{tag}</span>}
      <h1 dir="auto">{name}</h1>
      <p>{formatCompact(members)} members</p>
    </header>
  );
}

/** The owner's posts show their current name and picture. */
function Post({ post, canBan }: { post: CommunityPost; canBan: boolean }) {
  // Comments aren't stored with a post. Their number is derived from the likes, one for every
  // eight, rounded down: 617 likes give 77 comments, and 7 likes give none. A post from an older
  // career may have an empty pfp; it then asks for a picture again whenever it is drawn.
  const { user, handle, text, likes, isAdmin, pfp } = post;
  return (
    <li class={css.post}>
      {isAdmin ? (
        <PlayerPicture size={42} />
      ) : (
        <AccountPicture name={user} picture={pfp || getRandomLocalPFP()} />
      )}
      <div class="min-w-0 flex-1">
        <p class={css.author}>
          <b dir="auto" class="truncate">
            {isAdmin ? getPlayerPlatformName() : user}
          </b>
          {isAdmin && <span class={css.tag}>ADMIN</span>}
          <span class="truncate">@{isAdmin ? handleOf(state.name) : handle}</span>
        </p>
        <p dir="auto" class={css.said}>
          {text}
        </p>
        <Counts
          of={[
            ['heart', 'Likes', likes],
            ['comment', 'Comments', Math.floor(likes / 8)],
          ]}
        />
      </div>
      {canBan && (
        <button type="button" aria-label={`Ban ${user}`} class={css.ban} onClick={() => banUser(user)}>
          Ban
        </button>
      )}
    </li>
  );
}
