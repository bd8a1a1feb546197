/*
 * Draws the Soundify pages of the player's own label: the front page, an artist, the label's
 * profile and a single release. Each page reads the label from the shared state when it renders
 * and gets its cards and rows from the pages module, so nothing is stored here. Tiles and rows
 * lead onward through openRelease and openArtist, and openTrack picks between those two. A release
 * carries its artist's name as plain text, which is why openArtist checks the roster before it
 * navigates.
 */
import type { ComponentChildren } from 'preact';
import { counted } from '../../../common/counted';
import { now } from '../../../core/clock';
import { formatNumber } from '../../../core/format';
import { open, showToast } from '../../../core/page';
import type { LabelRelease, OwnedLabel } from '../../../core/record/own-label';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Pill } from '../../../ui/pill';
import { SectionTitle } from '../../../ui/section-title';
import { SignButton } from '../../../ui/sign-button';
import { Switch } from '../../../ui/switch';
import { artistNamed } from '../inbox';
import { lblNum } from '../money-text';
import {
  allListeners,
  type LabelArtistCard,
  type LabelTrackRow,
  labelAlbums,
  lblArtistsForSoundify,
  lblPlayerArtistCard,
  lblTracksForSoundify,
  listenersOf,
  recentReleases,
  tracksBy,
} from '../pages';
import { choose } from '../settings';
import { lblTier, vibeOf } from '../standing';
import css from './label.module.css';
import { Logo, qualityTone, ReleasePlaque, Room } from './room';

/** By the clock of the phone. */
function greeting(): string {
  // getHours gives the local hour from 0 to 23, so 11:59 is still morning, 12:00 is afternoon and
  // 18:00 is evening. The hours after midnight count as morning too: at 2:30 the hour is 2, which
  // is below 12.
  const hour = new Date(now()).getHours();
  return hour < 12 ? 'Good morning' : hour < 18 ? 'Good afternoon' : 'Good evening';
}

const openRelease = (id: string) => open('label-release', { id });

/** The label's front page, in the manner of the streaming app. */
export function SoundifyHome() {
  const label = state.ownedLabel;
  if (!label) return null;
  // The same cards feed the shelf of artists and the sum of monthly listeners under the greeting,
  // so the two can't disagree.
  const artists = lblArtistsForSoundify(label);
  // Ten rows at most. When there are none, the page ends in the empty state instead of a heading
  // with no list.
  const tracks = lblTracksForSoundify(label).slice(0, 10);
  const recent = recentReleases(label);
  // toSorted makes a new array. Sorting in place would reorder the label's own releases, and the
  // New releases shelf depends on that order: it takes the last ten and turns them round, so that
  // the last one stored comes first.
  const popular = label.releases.toSorted((one, other) => other.totalStreams - one.totalStreams);
  return (
    <Room label={label} title="Soundify">
      <div class="flex items-center gap-3 pt-1">
        <p class="min-w-0 flex-1">
          <b class="figure block text-[26px]">{greeting()}</b>
          <span class="small mt-1.5 block">
            <bdi>{label.name}</bdi> • {sentence`${lblNum(allListeners(artists))} monthly listeners`}
          </span>
        </p>
        <button type="button" aria-label="Open label profile" onClick={() => open('label-profile')}>
          <Logo label={label} size={48} />
        </button>
      </div>
      {recent.length > 0 && (
        <div class="mt-4 grid grid-cols-2 gap-2">
          {recent.map(({ id, cover, title }) => (
            <button
              key={id}
              type="button"
              class="flex min-w-0 items-center gap-2.5 overflow-hidden rounded-[10px] bg-white/8 pe-2 text-start"
              onClick={() => openRelease(id)}
            >
              <Cover src={cover} size={52} radius={0} />
              <b dir="auto" class="line-clamp-2 text-[13px]">
                {title}
              </b>
            </button>
          ))}
        </div>
      )}
      <Shelf title="Your label’s artists">
        {artists.map((card) => (
          <ArtistTile key={card.name} card={card} />
        ))}
      </Shelf>
      <Shelf title="New releases">{label.releases.slice(-10).reverse().map(tile)}</Shelf>
      <Shelf title={sentence`Popular on ${label.name}`}>{popular.slice(0, 10).map(tile)}</Shelf>
      <Shelf title="Label Albums">{labelAlbums().map(albumTile)}</Shelf>
      {tracks.length > 0 ? (
        <>
          <SectionTitle title="Top tracks this week" />
          <Tracks rows={tracks} line={artistAndYou} figure={({ streams }) => lblNum(streams)} />
        </>
      ) : (
        <EmptyState icon="circle-play" title="No music on the label yet">
          Sign artists and release records to fill this page.
        </EmptyState>
      )}
    </Room>
  );
}

/**
 * The children are typed as an array because the callers pass the result of a map, and its length
 * decides whether the shelf exists.
 */
function Shelf({ title, children }: { title: string; children: ComponentChildren[] }) {
  // The heading goes away together with the row, so callers can pass an empty list without
  // checking it first.
  if (children.length === 0) return null;
  return (
    <>
      <SectionTitle title={title} />
      <div class="side-scroll gap-3!">{children}</div>
    </>
  );
}

function openArtist(name: string): void {
  const label = state.ownedLabel;
  // The player isn't looked up on the roster, so their own name is compared first. Other names
  // must still be on the roster; a name from an old release that isn't there gets the message
  // instead of a page.
  if (name === state.name || (label && artistNamed(label, name))) open('label-artist-page', { name });
  else showToast('Not Found', 'That artist is no longer on the roster.', 'info');
}

/**
 * The ring round the picture marks the player among the artists.
 */
const ArtistTile = ({ card: { name, img, isPlayer } }: { card: LabelArtistCard }) => (
  <button type="button" class="w-[104px] shrink-0 text-center" onClick={() => openArtist(name)}>
    <Avatar name={name} picture={img} size={104} ring={isPlayer} />
    <b dir="auto" class="mt-2 block truncate text-[14px]">
      {name}
    </b>
    <span class="small">Artist</span>
  </button>
);

interface RecordTileProps {
  /**
   * May be null, and is handed to Cover as it is.
   */
  cover: string | null;
  title: string;
  /**
   * Left out for album tiles, which then have no second row of text at all.
   */
  line?: string;
  onClick: () => void;
}

/**
 * The cover takes the full width of the tile, so the 132 pixels set on the button decide the size
 * of both.
 */
const RecordTile = ({ cover, title, line, onClick }: RecordTileProps) => (
  <button type="button" class="w-[132px] shrink-0 text-start" onClick={onClick}>
    <Cover src={cover} size="100%" radius={10} />
    <b dir="auto" class="mt-2 block truncate text-[14px]">
      {title}
    </b>
    {line && <span class="small block truncate">{line}</span>}
  </button>
);

/**
 * Handed straight to map, so it sets the key itself. A release named "Dawn" with the format "EP"
 * by "Mara" gets the line "EP • Mara".
 */
const tile = ({ id, title, cover, formatName, artistName }: LabelRelease) => (
  <RecordTile
    key={id}
    cover={cover}
    title={title}
    line={`${formatName} • ${artistName}`}
    onClick={() => openRelease(id)}
  />
);

/**
 * These are the player's projects rather than releases of the label, so they open the project's
 * own page and don't go through openRelease.
 */
const albumTile = ({ id, title, coverArt }: Project) => (
  <RecordTile key={id} cover={coverArt} title={title} onClick={() => open('showProjectDetails', { id })} />
);

/** The player's own songs lead to their page from the front page only. */
const openTrack = ({ releaseId, artist }: LabelTrackRow) =>
  releaseId ? openRelease(releaseId) : openArtist(artist);

/**
 * Used on the front page, where the player's songs stand among those of the roster and need
 * telling apart.
 */
const artistAndYou = ({ artist, isPlayer }: LabelTrackRow) => (isPlayer ? `${artist} • you` : artist);

interface TracksProps {
  /**
   * Numbered from 1 in the order given; the list neither sorts nor shortens them, so callers do
   * that beforehand.
   */
  rows: readonly LabelTrackRow[];
  /** What stands below the title, and at the end of the row. */
  line?: (row: LabelTrackRow) => string;
  /**
   * Gets the whole row and returns finished text, so each page picks its own number format.
   */
  figure?: (row: LabelTrackRow) => string;
  /** Only tracks of the label's releases lead somewhere. */
  ofLabel?: boolean;
}

const Tracks = ({ rows, line, figure, ofLabel }: TracksProps) => (
  <ol class="divide-y divide-line">
    {rows.map((row, place) => {
      // A row with a release can be opened everywhere. A row without one can be opened only where
      // ofLabel is missing, and openTrack then leads to the artist. With ofLabel set, the same row
      // is plain text.
      const isOpen = Boolean(row.releaseId) || !ofLabel;
      // A row that leads nowhere becomes a div, so it takes no keyboard focus and isn't announced
      // as a button. The type and the click handler are dropped along with it.
      const Row = isOpen ? 'button' : 'div';
      // The key ends in the place because the release id can be missing and titles can repeat. Two
      // tracks named "Intro" without a release get " Intro 0" and " Intro 1". A row that changes
      // place is therefore built anew.
      return (
        <li key={`${row.releaseId ?? ''} ${row.title} ${place}`}>
          <Row
            type={isOpen ? 'button' : undefined}
            class="flex min-h-15 w-full items-center gap-3 py-2 text-start"
            onClick={isOpen ? () => openTrack(row) : undefined}
          >
            <span class="w-5 shrink-0 text-center text-ink-3">{place + 1}</span>
            <Cover src={row.cover} size={44} />
            <span class="min-w-0 flex-1">
              <b dir="auto" class="block truncate">
                {row.title}
              </b>
              {line && <span class="small block truncate">{line(row)}</span>}
            </span>
            {figure && <span class="small shrink-0">{figure(row)}</span>}
          </Row>
        </li>
      );
    })}
  </ol>
);

/**
 * Shared by the Shuffle and Play buttons of the artist page.
 */
const tellShuffle = (name: string) => showToast('Now Playing', sentence`Shuffling ${name}.`, 'info');

/** An artist of the label, or the player as its founder. */
export function LabelArtistPage({ name }: { name: string }) {
  const label = state.ownedLabel;
  if (!label) return null;
  // Whoever bears the player's name is treated as the player, whether or not the roster also has
  // that name. This choice decides the card, the ring, the founder line and which sections appear
  // below.
  const isPlayer = name === state.name;
  const artist = artistNamed(label, name);
  // An artist can leave the roster while a link to the page remains, so a missing one is an
  // ordinary case here. The room is still drawn, with the name as its title.
  if (!isPlayer && !artist) {
    return (
      <Room label={label} title={<bdi>{name}</bdi>}>
        <EmptyState icon="door-open" title="That artist is no longer on the roster." />
      </Room>
    );
  }
  // The assertion holds because the return above has already dealt with a name that is neither the
  // player's nor on the roster. Weakening that check would let undefined through to about.img and
  // about.bio.
  const about = isPlayer ? lblPlayerArtistCard(label) : artist!;
  // The first five in the order that tracksBy returns; nothing is sorted here.
  const popular = tracksBy(label, name).slice(0, 5);
  // filter has already made a new array, so reversing it in place leaves the label's releases
  // alone. The last one stored comes first. Only the Discography shelf uses the result, and that
  // shelf is left out for the player.
  const records = label.releases.filter((each) => each.artistName === name).reverse();
  return (
    <Room label={label} title={<bdi>{name}</bdi>}>
      <div class="flex flex-col items-center gap-2 pt-2 text-center">
        <Avatar name={name} picture={about.img} size={188} ring={isPlayer} />
        {isPlayer && <p class={`label ${css.accent} mt-2`}>Label Founder</p>}
        <h2 dir="auto" class="figure mt-2 max-w-full break-words text-[32px]">
          {name}
        </h2>
        <p class="small">{sentence`${formatNumber(listenersOf(about))} monthly listeners`}</p>
        <div class="mt-2 flex items-center gap-4">
          <SignButton
            icon="shuffle"
            label="Shuffle"
            class="text-[20px] text-ink-2"
            onClick={() => tellShuffle(name)}
          />
          <SignButton
            icon="play"
            label="Play"
            class={`${css.go} size-14 rounded-full text-[20px]`}
            onClick={() => tellShuffle(name)}
          />
        </div>
      </div>
      <SectionTitle title="Popular" />
      {popular.length > 0 ? (
        <Tracks rows={popular} figure={({ streams }) => formatNumber(streams)} ofLabel />
      ) : (
        <p class="small">No tracks released yet.</p>
      )}
      {!isPlayer && <Shelf title="Discography">{records.map(tile)}</Shelf>}
      <SectionTitle title="About" />
      <div class="flex items-center gap-4">
        <Avatar name={name} picture={about.img} size={96} />
        <p>
          <b class="figure block text-[26px]">{lblNum(listenersOf(about))}</b>
          <span class="small">monthly listeners</span>
        </p>
      </div>
      <p class="mt-3 text-ink-2">{about.bio}</p>
      {artist && !isPlayer && (
        <p class="mt-3 flex flex-wrap gap-2">
          <Pill>{artist.genre}</Pill>
          <Pill>{sentence`Talent ${artist.talent}`}</Pill>
          <Pill>{counted(artist.releaseCount, 'release')}</Pill>
        </p>
      )}
    </Room>
  );
}

/** The label itself. */
export function LabelProfile() {
  const label = state.ownedLabel;
  if (!label) return null;
  const { name, logoImage, releases, roster, foundedWeek, genre, reputation, showOwnMusic, tagline } = label;
  // The cards serve both the listener total in the banner and the grid of artists further down, so
  // one follows from the other.
  const artists = lblArtistsForSoundify(label);
  // Shown with ofLabel, unlike the list on the front page: a track without a release of the label
  // stays plain text here.
  const tracks = lblTracksForSoundify(label).slice(0, 5);
  // Keep the name as it is written until the About text is built. The test that picks "an" or "a"
  // looks for a capital vowel, so it has to see the name before toLowerCase. "Indie" would give
  // "an indie operation", "Major" would give "a major operation".
  const tier = lblTier(reputation).name;
  // Only a roster of exactly one takes the singular; an empty roster reads "0 artists".
  const under = roster.length === 1 ? '1 artist' : sentence`${roster.length} artists`;
  return (
    <Room label={label} title={<bdi>{name}</bdi>}>
      <div class={`${css.banner} flex flex-col items-center justify-end gap-2 text-center`}>
        {logoImage && <img class="fills-frame" src={logoImage} alt="" />}
        <p class={`label ${css.accent}`}>{sentence`${tier} Label`}</p>
        <h2 dir="auto" class="figure max-w-full break-words text-[32px]">
          {name}
        </h2>
        {tagline && <p dir="auto">{tagline}</p>}
        <p class="small">{sentence`${formatNumber(allListeners(artists))} monthly listeners • ${counted(releases.length, 'release')}`}</p>
      </div>
      <Include label={label} isOn={showOwnMusic} />
      {tracks.length > 0 && (
        <>
          <SectionTitle title="Popular" />
          <Tracks
            rows={tracks}
            line={({ artist, streams }) => `${artist} • ${formatNumber(streams)}`}
            ofLabel
          />
        </>
      )}
      {artists.length > 0 && (
        <>
          <SectionTitle title="Artists" />
          <div class="grid grid-cols-3 gap-x-2 gap-y-4">
            {artists.map((card) => (
              <button
                key={card.name}
                type="button"
                class="flex min-w-0 flex-col items-center"
                onClick={() => openArtist(card.name)}
              >
                <Avatar name={card.name} picture={card.img} size={92} ring={card.isPlayer} />
                <b dir="auto" class="mt-2 block w-full truncate text-[13px]">
                  {card.name}
                </b>
                <span class="small">{lblNum(card.monthly)}</span>
              </button>
            ))}
          </div>
        </>
      )}
      <SectionTitle title="About" />
      <p class="text-ink-2">
        {sentence`Founded in week ${foundedWeek} with a focus on ${genre}. ${vibeOf(label).desc} Currently ${/^[AEIOU]/.test(tier) ? 'an' : 'a'} ${tier.toLowerCase()} operation with ${under} under contract.`}
      </p>
    </Room>
  );
}

/**
 * The switch keeps no state of its own. It shows the label's showOwnMusic and hands the new value
 * to choose under that same key, so the setting lives in one place.
 */
const Include = ({ label, isOn }: { label: OwnedLabel; isOn: boolean }) => (
  <section class={`${css.panel} mt-4 flex items-center gap-4`}>
    <p class="min-w-0 flex-1">
      <b class="block">Include my own music</b>
      <span class="small">Your catalogue counts toward these numbers.</span>
    </p>
    <Switch
      isOn={isOn}
      label="Include my own music"
      onChange={(next) => choose(label, 'showOwnMusic', next)}
    />
  </section>
);

/** A record of the label with its tracks. */
export function LabelReleasePage({ id }: { id: string }) {
  const label = state.ownedLabel;
  // The optional chaining covers a career without a label, in which case release is undefined as
  // well and the next line handles both.
  const release = label?.releases.find((each) => each.id === id);
  // An unknown id still gets the room with its title, only with nothing inside, whereas the other
  // three pages return null when there is no label.
  if (!label || !release) return <Room label={label} title="Soundify" children={null} />;
  // The track count in the small line comes from tracks, while the rows below come from trackList.
  // They are separate fields, so code that changes one has to keep the other in step.
  const {
    title,
    cover,
    artistName,
    artistImg,
    formatName,
    tracks,
    week,
    quality,
    debutStreams,
    totalStreams,
  } = release;
  // The artist's button goes through openArtist, so the release of someone who has left still
  // opens and only the tap on the name ends in a message. The track rows use their place as key
  // because titles may repeat.
  return (
    <Room label={label} title={asNamed(title)}>
      <div class="flex flex-col items-center gap-3 pt-2 text-center">
        <Cover src={cover} size={232} radius={14} />
        <h2 dir="auto" class="figure mt-1 max-w-full break-words text-[27px]">
          {title}
        </h2>
        <button
          type="button"
          class="flex min-h-11 items-center gap-2.5"
          onClick={() => openArtist(artistName)}
        >
          <Avatar name={artistName} picture={artistImg} size={28} />
          <b>{artistName}</b>
        </button>
        <p class="small">{sentence`${formatName} • ${counted(tracks, 'track')} • Week ${week}`}</p>
        <ReleasePlaque release={release} />
      </div>
      <div class="mt-4 grid grid-cols-3 gap-2">
        <FigureTile label="Quality" figure={quality} tone={qualityTone(quality)} />
        <FigureTile label="First week" figure={lblNum(debutStreams)} />
        <FigureTile label="Total" figure={lblNum(totalStreams)} />
      </div>
      <ol class="mt-4 divide-y divide-line">
        {release.trackList.map((track, place) => (
          <li key={place} class="flex min-h-14 items-center gap-3 py-2">
            <span class="w-5 shrink-0 text-center text-ink-3">{place + 1}</span>
            <p class="min-w-0 flex-1">
              <b dir="auto" class="block truncate">
                {track.title}
              </b>
              <span class="small block truncate">{artistName}</span>
            </p>
            <span class="small">{formatNumber(track.streams)}</span>
          </li>
        ))}
      </ol>
    </Room>
  );
}
