/*
 * Draws the start page of Pulse: the hero cards, the shelf of playlists, and below them artists,
 * songs and albums from the charts. Taps lead to the pages through visit, to the pitch sheet
 * through open, or to a short message through hear. The hero cards are drawn by lot and kept while
 * the page is open, whereas the lists below read CHART_DATA at every drawing.
 */
import { useState } from 'preact/hooks';
import { CHART_DATA } from '../../core/chart-world';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { textOrName } from '../../i18n/in-language';
import { About } from '../../ui/about';
import { Cover } from '../../ui/cover';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { Shelf } from '../../ui/shelf';
import { otherTrack } from './catalogue';
import css from './for-you.module.css';
import { type HeroCard, hear, heroCards } from './hero-cards';
import { Card } from './pieces/card';
import { loudSize } from './pieces/loud-size';
import { Section } from './pieces/section';
import { CloseButton } from './pieces/top-bar';
import { TrackRow } from './pieces/track-row';
import { PULSE_PLAYLISTS, type PulsePlaylist } from './playlists.data';
import look from './pulse.module.css';
import { visit } from './way';

/**
 * Serves both the link beside the playlists and the banner at the end, and opens the sheet for
 * p_hits in both cases.
 */
const pitch = () => open('openPulsePitchModal', { playlistId: 'p_hits' });

/** What Pulse recommends: the industry, the curators' playlists, and the player in the middle of it. */
export const ForYouPage = () => (
  <>
    <header class={css.brand}>
      <h1 class={look.loud}>Pulse</h1>
      <CloseButton />
    </header>
    <Heroes />
    <Section title="Playlists" line="Get your music placed" action={['Pitch →', pitch]}>
      <Shelf items={PULSE_PLAYLISTS}>{(playlist) => <Poster key={playlist.id} playlist={playlist} />}</Shelf>
    </Section>
    <Below>
      <Others />
      <PitchBanner />
    </Below>
  </>
);

/** Drawn once for each visit: the page itself is drawn again after every change. */
function Heroes() {
  // Passes the function itself, so Preact calls it for the first drawing and keeps the result. The
  // cards would otherwise change under the player's finger, as some are picked at random. Each
  // badge occurs at most once among them, which lets it serve as the key.
  const [cards] = useState(heroCards);
  return (
    <div class="px-edge">
      <div class={`side-scroll ${css.hero}`}>
        {cards.map((card) => (
          <Hero key={card.badge} card={card} />
        ))}
      </div>
    </div>
  );
}

/**
 * The player's own card keeps the plain sticker and the others get the pink one. The line goes
 * through textOrName because it can be a phrase, such as “On the rise”, or the name of an artist.
 */
function Hero({ card: { badge, title, line, picture, onClick } }: { card: HeroCard }) {
  return (
    <button type="button" class={css.heroCard} onClick={onClick}>
      <Cover src={picture} size="100%" radius={0} />
      <PlayMark />
      <span class={`${css.badge} ${look.sticker} ${badge === 'YOUR ERA' ? '' : look.pink}`}>{badge}</span>
      <span
        dir="auto"
        class={`line-clamp-3 ${css.heroTitle} ${look.loud}`}
        style={{ fontSize: loudSize(title, 32, 268) }}
      >
        {title}
      </span>
      <span dir="auto" class="mt-1 block truncate font-[650] text-[15px]">
        {textOrName(line)}
      </span>
    </button>
  );
}

const PlayMark = () => (
  <span class={css.playMark}>
    <Icon name="play" />
  </span>
);

function Poster({ playlist: { id, name, desc, img, buzzReq } }: { playlist: PulsePlaylist }) {
  // Both limits belong to the lower step: 501 is red, 500 and 101 are amber, 100 and below are
  // turquoise. A playlist that asks for 0 is turquoise too and reads “Any buzz”.
  const colour = buzzReq > 500 ? '#ff0050' : buzzReq > 100 ? '#ffb020' : '#00f2ea';
  return (
    <button type="button" class={css.poster} onClick={() => visit('playlist', { id })}>
      <img class="fills-frame" src={img} alt="" draggable={false} />
      <PlayMark />
      <span class={css.asks}>
        <i style={{ background: colour }} />
        {buzzReq > 0 ? `${buzzReq} buzz` : 'Any buzz'}
      </span>
      <span class={css.name}>{name}</span>
      <span class="mt-1">{desc}</span>
    </button>
  );
}

/**
 * Shows what the charts hold at the moment; shorter lists simply give fewer entries. The artists
 * start with the second one, up to nine of them. The charts can contain the player's songs, but
 * otherTrack marks every song as someone else's, so isMine is set again from isPlayer. The figure
 * is the song's total streams and not its share on Pulse: a song with 1,000,000 streams would have
 * 150,000 plays there.
 */
function Others() {
  const { songs, albums, artists } = CHART_DATA;
  return (
    <>
      <Section title="Artists" line="People you might like">
        <Shelf items={artists.slice(1, 10)}>
          {(artist) => (
            <div key={artist.name} class={css.artist}>
              <Card title={artist.name} picture={artist.pic} round onClick={() => hear(artist)} />
              <button type="button" class={css.follow}>
                Follow
                <About>
                  <bdi>{artist.name}</bdi>
                </About>
              </button>
            </div>
          )}
        </Shelf>
      </Section>
      <Section
        title="Top Songs"
        line="Trending globally"
        action={['See all', () => visit('playlist', { id: 'p_hits' })]}
      >
        {songs.slice(0, 8).map((song, place) => (
          <TrackRow
            key={song.id}
            place={place + 1}
            track={{ ...otherTrack(song), isMine: Boolean(song.isPlayer) }}
            figure={formatCompact(song.streams)}
            hasDots
          />
        ))}
      </Section>
      <Section title="New Albums" line="Fresh drops">
        <Shelf items={albums.slice(0, 8)}>
          {({ id, title, artist, cover }) => (
            <Card
              key={id}
              title={title}
              line={artist}
              picture={cover}
              onClick={() => visit('album', { id: id ?? title })}
            />
          )}
        </Shelf>
      </Section>
    </>
  );
}

/** The way onto a playlist. */
const PitchBanner = () => (
  <div class={css.pitch}>
    <RowText onClick={pitch}>
      <b class="line-clamp-2">Get On A Playlist</b>
      <span class="mt-1 block font-[600] text-[13px] leading-snug">
        Pitch your music to Pulse curators for a chance to blow up
      </span>
    </RowText>
    <span class={css.now}>Pitch Now</span>
  </div>
);
