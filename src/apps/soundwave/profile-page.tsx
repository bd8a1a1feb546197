/*
 * Draws the player's profile: banner, name and followers, the most streamed songs and the released
 * albums. The songs are sorted once; the whole list goes to the play buttons, and its first few
 * become rows. Everything is read from the career while rendering, so a new banner appears when
 * `scPickBanner` has stored it and calls `updateUI`. See All and the albums lead to other pages,
 * while Follow, Message, Cast and Options only answer with a toast.
 */
import { formatCompact } from '../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { closeApp } from '../../shell/phone/open-app';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { BarButton, PictureBar } from '../../ui/picture-bar';
import { Shelf } from '../../ui/shelf';
import { textSize } from '../../ui/text-size';
import { scPickBanner } from './banner';
import { PlayList, Round, say } from './buttons';
import { followedHere, followersHere, mostPlayedFirst } from './plays';
import css from './profile.module.css';
import look from './soundwave.module.css';
import { TrackRow } from './track-row';
import { BARS, HEIGHT, shapeOf, waveOf } from './wave';
import { visit } from './way';

/**
 * How many songs are listed before See All.
 */
const TOP = 3;

export function ProfilePage() {
  const name = getPlayerPlatformName();
  // Sorted by all streams of a song, not by its plays on SoundWave. Play starts with the first of
  // them, and Shuffle may also pick one that has no row here.
  const songs = mostPlayedFirst();
  // With fewer songs than that, `slice` returns those there are; with none, the empty state takes
  // the place of the rows.
  const top = songs.slice(0, TOP);
  // Both figures follow from the fans: 1,250 of them make 1,000 followers and 2 followed, and a
  // player without fans has 0 of each. Names of more than 20 characters are set at 42 instead of
  // 58, and a career without a country shows "Global".
  return (
    <>
      <PictureBar title={name} onBack={closeApp}>
        <BarButton label="Cast" icon="tv" onClick={() => say('Cast')} />
        <BarButton label="Options" icon="ellipsis" onClick={() => say('Options')} />
      </PictureBar>
      <Banner />
      <div class={css.who}>
        <Avatar name={name} picture={getPlayerPlatformAvatar()} size={104} />
        <h1 dir="auto" class={`mt-3 ${look.name}`} style={{ fontSize: textSize(name.length > 20 ? 42 : 58) }}>
          {name} <Icon name="circle-check" class="align-[0.12em] text-(--app) text-[22px]" />
        </h1>
        <p class="mt-2 text-ink-2">{state.country || 'Global'}</p>
        <p class="mt-0.5">
          <b>{formatCompact(followersHere())}</b> Followers · <b>{followedHere()}</b> Following
        </p>
        <div class="mt-4 flex items-center gap-1">
          <button type="button" class={css.follow} onClick={() => say(sentence`Following ${state.name} ✓`)}>
            Follow
          </button>
          <Round label="Message" icon="envelope" onClick={() => say('Message sent')} />
          <span class="flex-1" />
          <PlayList songs={songs} />
        </div>
      </div>
      <div class={css.heading}>
        <h2 class={look.name}>Top tracks</h2>
        <button type="button" class={`finger ${look.orange}`} onClick={() => visit('tracks')}>
          See All
        </button>
      </div>
      {top.map((song) => (
        <TrackRow key={song.id} song={song} />
      ))}
      {top.length === 0 && (
        <EmptyState icon="cloud-arrow-up" title="No tracks yet">
          <p>Release music to see it here.</p>
        </EmptyState>
      )}
      <Albums />
    </>
  );
}

/**
 * The whole banner is one button, so a picture that is already there can be replaced by tapping
 * it. Until there is one, a wave fills the space, made from the length of the player's name
 * because no song's id is at hand. If no image comes back from the choice, `scPickBanner` returns
 * early and the banner stays as it was.
 */
const Banner = () => (
  <div class={css.banner}>
    <button type="button" aria-label="Set banner" class={css.choose} onClick={() => void scPickBanner()}>
      {state.scBanner ? (
        <img src={state.scBanner} alt="" draggable={false} />
      ) : (
        <span class={css.empty}>
          <svg
            viewBox={`0 0 ${BARS} ${HEIGHT}`}
            preserveAspectRatio="none"
            fill="currentColor"
            aria-hidden="true"
          >
            <path d={shapeOf(waveOf(state.name.length), 0, BARS)} />
          </svg>
          <span>
            <Icon name="image" /> Tap to set banner
          </span>
        </span>
      )}
    </button>
  </div>
);

function Albums() {
  // Unreleased projects are left out, and the others keep the order they have in the career.
  // `filter` makes a new list, so the career's own isn't touched.
  const albums = state.projects.filter(isReleased);
  // The heading stays even without albums, with a line below it that says so. A tap hands over
  // only the id, and the album's page looks the project up again. A missing type reads as "Album",
  // which goes through `inLanguage` like the others.
  return (
    <section>
      <div class={css.heading}>
        <h2 class={look.name}>Albums</h2>
      </div>
      {albums.length === 0 && <p class="px-edge py-3 text-ink-2">No albums yet</p>}
      <Shelf items={albums} class="gap-3.5">
        {(album) => (
          <button
            key={album.id}
            type="button"
            class={css.album}
            onClick={() => visit('album', { id: album.id })}
          >
            <Cover src={album.coverArt} size="100%" radius={0} />
            <b dir="auto" class="mt-2 line-clamp-2 break-words font-[700] leading-tight">
              {album.title}
            </b>
            <span dir="auto" class="mt-0.5 block truncate text-[13px] text-ink-2">
              {inLanguage(album.type || 'Album')} · {state.name}
            </span>
          </button>
        )}
      </Shelf>
    </section>
  );
}
