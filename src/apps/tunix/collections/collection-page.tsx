/*
 * Draws the page for one collection of songs, named by a key such as `playlist:jazz`. The key is
 * looked up again on each render; one that finds nothing draws nothing, and the empty result goes
 * to the hook that leaves the page. What is found is spread into the inner page, which passes its
 * songs to the queue to browse, play or shuffle. The same key is what the library stores when the
 * page is saved.
 */
import { useLayoutEffect } from 'preact/hooks';
import { textOrName } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { BarButton, PictureBar } from '../../../ui/picture-bar';
import { NO_PICTURE } from '../pieces/cards';
import { Mosaic } from '../pieces/mosaic';
import { RoundButton } from '../pieces/round-button';
import { ROWS, Row } from '../pieces/row';
import { browse, openSong, play, shuffle } from '../queue';
import { type Pages, way } from '../way';
import { type Collection, collectionWith, isSaved, toggleSaved } from './collection';
import css from './collection.module.css';

/** A list of songs below a picture that takes more than half of the phone. */
export function CollectionPage({ of, onlyOn }: Pages['collection']) {
  const found = collectionWith(of, onlyOn);
  // Called before the return and also when something was found, since hooks must run in the same
  // order on every render.
  useLeaveIfGone(found);
  // The `key` makes a fresh page for another collection instead of reusing the old one with its
  // state. The spread reads the getters of albums and charts, so their songs are worked out here
  // and `Page` gets plain values.
  return found ? <Page key={of} saves={of} {...found} /> : null;
}

interface PageProps extends Collection {
  /** The key for the player's library. */
  saves: string;
}

function Page({
  saves,
  title,
  owner,
  line,
  colour,
  description,
  tracks,
  region,
  songId,
  back,
  ...rest
}: PageProps) {
  // Also when the player comes back from one of its songs. Only the visible page is drawn.
  useLayoutEffect(() => browse(tracks));
  // Shared by the star in the bar and the plus beside Play, so the two buttons can't disagree.
  const save = {
    label: 'Add to your library',
    isPressed: isSaved(saves),
    onClick: () => toggleSaved(saves),
  };
  // A title of 24 characters keeps the usual size class, and one of 25 gets `long`. Only charts
  // pass a rank, counted from 1: the song at place 0 shows 1.
  return (
    <div class={css.page} style={{ '--tint': colour }}>
      <PictureBar title={title} onBack={() => way.goToTab(back)}>
        <BarButton icon="far fa-star" {...save} />
      </PictureBar>
      <header class={css.hero}>
        {region ? (
          <Mosaic colour={colour} />
        ) : (
          <img class={css.picture} src={rest.picture || NO_PICTURE} alt="" draggable={false} />
        )}
        {songId !== undefined && (
          <button
            type="button"
            aria-label="Show the song as it plays"
            class={css.larger}
            onClick={() => openSong(songId)}
          >
            <Icon name="up-right-and-down-left-from-center" />
          </button>
        )}
        <h1 dir="auto" class={title.length > 24 ? css.long : ''}>
          {title}
        </h1>
        <p dir="auto" class={css.owner}>
          {textOrName(owner)}
        </p>
        <p class={css.line}>{line}</p>
      </header>
      <div class={css.controls}>
        <RoundButton label="Shuffle" icon="shuffle" onClick={() => shuffle(tracks)} />
        <button type="button" class={css.play} onClick={() => play(tracks)}>
          <Icon name="play" />
          Play
        </button>
        <RoundButton icon="plus" {...save} />
      </div>
      {description && (
        <p dir="auto" class={css.description}>
          {textOrName(description)}
        </p>
      )}
      {tracks.length === 0 ? (
        <p class={css.description}>No matching tracks available yet.</p>
      ) : (
        <LongList
          {...ROWS}
          items={tracks}
          above={520}
          keyOf={({ id }) => id}
          row={(track, place) => <Row track={track} rank={region && place + 1} />}
        />
      )}
    </div>
  );
}
