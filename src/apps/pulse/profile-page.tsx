/*
 * Draws the player's own page on Pulse, from the portrait and figures down to singles, albums and
 * videos. `profileFacts` works out the lists and numbers from the career, and the page only lays
 * them out, leaving out each section that would be empty. The newest release feeds both the play
 * button and its own section. Taps on music go through `visit` to the page of that song or album.
 */
import { formatCompact, formatNumber } from '../../core/format';
import { showToast } from '../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Cover, FALLBACK_COVER } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { PictureBar } from '../../ui/picture-bar';
import { RowText } from '../../ui/row-text';
import { Shelf } from '../../ui/shelf';
import { WideButton } from '../../ui/wide-button';
import { myTrack } from './catalogue';
import { Card } from './pieces/card';
import { loudSize } from './pieces/loud-size';
import { Section } from './pieces/section';
import { CloseButton } from './pieces/top-bar';
import { TRACKS, TrackRow } from './pieces/track-row';
import css from './profile.module.css';
import { profileFacts } from './profile-facts';
import look from './pulse.module.css';
import { visit } from './way';

/** The player as their young fans see them. */
export function ProfilePage() {
  // Worked out anew on each render. `latest` is the newer of the newest single and the newest
  // album, and undefined if there is neither: then PLAY MUSIC does nothing and the empty state
  // appears at the bottom. `listeners` are 35% of the streams, rounded down, so 1,000 streams make
  // 350. `hasMark` takes both a million fans and 1,000 buzz, and adds only the icon to the
  // sticker.
  const { singles, albums, latest, listeners, streams, followers, hasMark } = profileFacts();
  // Its length sets the size of the headline, which starts from 56. A name of one word with 11
  // letters gets 324 / 11, rounded down to 29, so that the word isn't broken. Short words keep 56
  // up to 20 characters in all, and 42 from 21 to 36.
  const name = getPlayerPlatformName();
  // `||` also replaces an empty string, so both images below have a source. The same picture
  // serves as backdrop and portrait.
  const picture = getPlayerPlatformAvatar() || FALLBACK_COVER;
  // `as const` keeps each entry a pair of label and number. Otherwise `amount` would also have the
  // type of the label, and `formatCompact` couldn't take it.
  const figures = [
    ['Listeners', listeners],
    ['Streams', streams],
    ['Followers', followers],
  ] as const;
  return (
    <>
      <PictureBar title={name} way={false} class={css.bar}>
        <CloseButton />
      </PictureBar>
      <header class={css.head}>
        <img src={picture} alt="" draggable={false} class={`picture-glow ${css.backdrop}`} />
        <img src={picture} alt="" draggable={false} class={css.portrait} />
        <span class={look.sticker}>Verified Artist {hasMark && <Icon name="circle-check" />}</span>
        <h1 dir="auto" class={`${look.loud} ${css.name}`} style={{ fontSize: loudSize(name, 56) }}>
          {name}
        </h1>
      </header>
      <dl class={css.figures}>
        {figures.map(([label, amount]) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd>{formatCompact(amount)}</dd>
          </div>
        ))}
      </dl>
      <div class={css.buttons}>
        <WideButton
          look={look.button!}
          icon="play"
          onClick={() => latest && visit(latest.page, { id: latest.id })}
        >
          PLAY MUSIC
        </WideButton>
        <WideButton look={look.plain!}>Follow</WideButton>
      </div>
      {latest && (
        <Section title="Latest Release">
          <div class={css.latest}>
            <Cover src={latest.coverArt} size={128} radius={0} />
            <RowText onClick={() => visit(latest.page, { id: latest.id })}>
              <span class={`${look.sticker} ${look.pink}`}>{latest.type}</span>
              <b dir="auto" class="mt-2 line-clamp-3 break-words font-[800] text-[20px] leading-tight">
                {latest.title}
              </b>
              <span class="mt-1 block text-ink-2 text-small">
                {sentence`${formatCompact(latest.plays)} Pulse Streams`}
              </span>
            </RowText>
          </div>
        </Section>
      )}
      <Below>
        {singles.length > 0 && (
          <Section title="Popular Tracks">
            <LongList
              items={singles}
              {...TRACKS}
              label="Popular Tracks"
              keyOf={({ id }) => id}
              row={(song) => {
                // Rows come in the order of `profileFacts`, newest first, whatever the heading
                // says about popularity. The plays stand below the title in full instead of at the
                // end of the row.
                const track = myTrack(song);
                // `isMine` is switched off because the whole list is the player's, and the
                // highlight would be on every row. `figure` is an empty string on purpose:
                // `TrackRow` falls back to the compact plays only if it is missing, so leaving it
                // out would show the number twice.
                return (
                  <TrackRow
                    track={{ ...track, isMine: false }}
                    line={sentence`${formatNumber(track.plays)} Plays`}
                    figure=""
                  />
                );
              }}
            />
          </Section>
        )}
        {albums.length > 0 && (
          <Section title="Albums & EPs">
            <Shelf items={albums}>
              {({ id, title, type, coverArt }) => (
                <Card
                  key={id}
                  title={title}
                  badge={type}
                  line={state.name}
                  picture={coverArt}
                  onClick={() => visit('album', { id })}
                />
              )}
            </Shelf>
          </Section>
        )}
        <Videos />
        {!latest && (
          <div class="px-edge pt-8">
            <EmptyState isFramed icon="compact-disc" title="Discography Empty">
              <p>Release music in the Studio to feature it on Pulse.</p>
            </EmptyState>
          </div>
        )}
      </Below>
    </>
  );
}

/**
 * Videos have no page of their own here, so a tap only shows a toast with the title. A video
 * without a cover gets the fallback picture, and one without a duration shows 3:45.
 */
function Videos() {
  const { videos } = state;
  // Leaves out the heading, too, not just the shelf. Videos don't count as a release, so they can
  // stand above the empty state.
  if (videos.length === 0) return null;
  return (
    <Section title="Music Videos">
      <Shelf items={videos}>
        {({ id, title, cover, duration, views }) => (
          <button key={id} type="button" class={css.video} onClick={() => showToast('Video', title, 'info')}>
            <span>
              <img src={cover || FALLBACK_COVER} alt="" draggable={false} loading="lazy" />
              <span class={css.length}>{duration || '3:45'}</span>
            </span>
            <b dir="auto" class="mt-2 line-clamp-2 break-words text-[15px]">
              {title}
            </b>
            <span class="text-ink-2">{sentence`${formatCompact(views)} Views`}</span>
          </button>
        )}
      </Shelf>
    </Section>
  );
}
