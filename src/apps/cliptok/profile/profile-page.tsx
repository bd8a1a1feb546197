/*
 * Draws the player's own page: name and counts at the top, then the content of one of three tabs.
 * The chosen tab is kept in `currentTab`, outside the component, and a change of it redraws the
 * page. The rest is read from the career at each draw. The page itself changes nothing in the
 * career: its buttons open the menu, the bio card, the insights of a clip, or another screen by
 * its name.
 */
import { clipTokFollowers } from '../../../common/clip-followers';
import { formatCompact } from '../../../core/format';
import { live } from '../../../core/live';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { About } from '../../../ui/about';
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SignButton } from '../../../ui/sign-button';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { bioOf, handle, isVerified, likesOfAll, soundCounter } from '../account';
import { AppPage } from '../pieces/app-page';
import { Verified } from '../pieces/verified';
import { openTikTokEditBio } from './edit-profile';
import { openClipInsights } from './insights';
import { openCliptokMenu } from './menu';
import css from './profile.module.css';

/**
 * One of these is chosen at any time, and its content is the only one drawn below the tabs.
 */
type Tab = 'music' | 'videos' | 'liked';

/** Kept until the game is closed, also when the app is closed or another career is opened. */
const currentTab = live<Tab>('videos');

/**
 * Pairs each tab with its icon, in the order on the screen. The first word is also the label that
 * a screen reader speaks, since the button shows no text. A tab that is added here needs its own
 * branch at the end of `ProfilePage` too, or the space below the tabs stays empty.
 */
const TABS: readonly (readonly [Tab, string])[] = [
  ['music', 'music'],
  ['videos', 'table-cells'],
  ['liked', 'heart'],
];

/** In letters. Longer names are set smaller. */
const LONG_NAME = 24;

/** The player's profile with their clips, and with their songs as sounds. */
export function ProfilePage() {
  // Ties the page to `currentTab`. A tap only sets the new value; the redraw that follows moves
  // `aria-selected` and swaps the content together.
  const tab = useLive(currentTab);
  // An empty bio leaves out its whole paragraph, so no gap remains above the tabs.
  const bio = bioOf();
  // A name of 24 letters keeps the normal size, and one of 25 gets the smaller one. `bdi` keeps a
  // name or handle in a right-to-left script from rearranging the text next to it. "Following" is
  // the same 14 in every career, while followers and likes are worked out at each draw.
  return (
    <AppPage>
      <ScreenHeader
        title=""
        trailing={
          <>
            <SignButton icon="share" label="Share" class="text-[18px] text-ink" />
            <SignButton
              icon="bars"
              label="More"
              class="-mr-3 -ml-2 text-[18px] text-ink"
              onClick={openCliptokMenu}
            />
          </>
        }
      />
      <section class={css.artist}>
        <Avatar
          name={getPlayerPlatformName()}
          picture={getPlayerPlatformAvatar()}
          size={76}
          class={css.face}
        />
        <div class="min-w-0">
          <h1
            class={`line-clamp-3 ${css.name} ${getPlayerPlatformName().length > LONG_NAME ? css.isLong : ''}`}
          >
            <bdi>{getPlayerPlatformName()}</bdi>
            {isVerified() && <Verified />}
          </h1>
          <p class="small mt-1.5 [overflow-wrap:anywhere]">
            <bdi>{handle()}</bdi> · {state.genre || 'Artist'}
          </p>
        </div>
      </section>
      <dl class={css.counts}>
        {(
          [
            ['Following', 14],
            ['Followers', clipTokFollowers()],
            ['Likes', likesOfAll()],
          ] as const
        ).map(([name, figure]) => (
          <div key={name}>
            <dd class="figure">{formatCompact(figure)}</dd>
            <dt class="small">{name}</dt>
          </div>
        ))}
      </dl>
      <div class="mt-4 flex gap-2">
        <button type="button" class={css.edit} onClick={openTikTokEditBio}>
          <Icon name="pen" />
          Edit profile
        </button>
        <button type="button" aria-label="Create" class={css.plus} onClick={() => open('openTikTokCreation')}>
          <Icon name="plus" />
        </button>
      </div>
      {bio && (
        <p dir="auto" class={css.bio}>
          {bio}
        </p>
      )}
      <div role="tablist" aria-label="Profile" class={css.tabs}>
        {TABS.map(([id, icon]) => (
          <button
            key={id}
            type="button"
            role="tab"
            aria-label={id}
            aria-selected={id === tab}
            onClick={() => currentTab.set(id)}
          >
            <Icon name={icon} />
          </button>
        ))}
      </div>
      {tab === 'music' && <Sounds />}
      {tab === 'videos' && <Videos />}
      {tab === 'liked' && (
        <EmptyState icon="lock" title="Liked videos are private">
          Only you can see videos you have liked.
        </EmptyState>
      )}
    </AppPage>
  );
}

/**
 * The songs as sounds. Each row tells how many videos use the song and has a button that promotes
 * it.
 */
function Sounds() {
  const songs = releasedSongs();
  // Returns before the counter is made, as there would be no song to ask it about.
  if (songs.length === 0) {
    return (
      <EmptyState icon="music" title="No original sounds yet">
        Release music in the Studio to add sounds to ClipTok.
      </EmptyState>
    );
  }
  // Made once for each draw and then asked by every row. Inside `row`, a new counter would be made
  // for each song.
  const usesOf = soundCounter();
  // `SONG_ROWS` is spread before `keyOf`, `label`, `above` and `row`, so the values given here win
  // if both have the same name. "Promote" is the same word in every row, so `About` adds the title
  // of the song to it.
  return (
    <LongList
      items={songs}
      {...SONG_ROWS}
      keyOf={({ id }) => id}
      label="Your sounds"
      above={230}
      row={(song) => (
        <SongRow
          title={song.title}
          cover={song.coverArt}
          line={sentence`${getPlayerPlatformName()} · ${formatCompact(usesOf(song))} videos`}
          trailing={
            <button
              type="button"
              class={css.promote}
              onClick={() => open('openSongPitchModal', { id: song.id })}
            >
              Promote
              <About>
                <bdi>{song.title}</bdi>
              </About>
            </button>
          }
        />
      )}
    />
  );
}

/** The grid only shows the newest clips. */
const IN_GRID = 90;
/** These many fill the screen. They are drawn first, so that the profile opens at once. */
const ON_ONE_PHONE = 12;

/**
 * The clips as a grid of covers with their views. A tap opens the insights of the clip and doesn't
 * play it at once.
 */
function Videos() {
  // Takes the front of the list, so it relies on the career keeping the newest clips first. Of 120
  // clips, the last 30 are left out of the grid, but they stay in the career, because `slice`
  // copies.
  const clips = state.tiktokVideos.slice(0, IN_GRID);
  // The grid holds up to 90 clips, but `Growing` is told that 12 fill the phone, so the others can
  // follow later. The keys are the ids of the clips and not their places: a new clip at the front
  // moves every place by one, but no id.
  return (
    <>
      <h2 class={css.heading}>
        <Icon name="clapperboard" />
        Your Videos
      </h2>
      {clips.length === 0 ? (
        <EmptyState icon="clapperboard" title="Post your first ClipTok">
          Your videos will appear here after you publish.
          <div class="w-[200px]">
            <MainButton onClick={() => open('openTikTokCreation')}>Create video</MainButton>
          </div>
        </EmptyState>
      ) : (
        <div class={css.grid}>
          <Growing onePhone={ON_ONE_PHONE}>
            {clips.map((clip) => (
              <button key={clip.id} type="button" class={css.cell} onClick={() => openClipInsights(clip)}>
                <Cover src={clip.cover} size="100%" radius={0} class={css.still} />
                <span class={css.views}>
                  <Icon name="play" />
                  {formatCompact(count(clip.views))}
                  <span class="sr-only"> views</span>
                </span>
              </button>
            ))}
          </Growing>
        </div>
      )}
    </>
  );
}
