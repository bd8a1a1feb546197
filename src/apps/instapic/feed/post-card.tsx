/*
 * Draws the posts of the home feed. OwnCard and OthersCard turn two different kinds of post into
 * the same props, and Card lays them out without knowing whose post it is. A card changes nothing
 * in the stored post: a tap on the heart lives in the component, and the other reactions are
 * worked out from the likes.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { handleOf } from '../../../common/accounts';
import { captionOf } from '../../../common/posts';
import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { getPlayerPlatformName } from '../../../core/player-profile';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';
import { asNamed, inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { Icon } from '../../../ui/icon';
import { SignButton } from '../../../ui/sign-button';
import { Face } from '../pieces/face';
import { Photos } from '../pieces/photos';
import css from '../pieces/post.module.css';
import print from '../pieces/print.module.css';
import { Seal } from '../pieces/seal';
import { isMagazine, isPrinted, photosOf } from '../post-facts';
import { openPostOptions } from '../profile/options-sheet';
import type { OthersPost } from './others';

/** The feed joins the words of a name. The player's own profile writes "_" between them. */
const joined = (name: string): string => handleOf(name).toLowerCase();

/** A post of the player in the home feed. */
export function OwnCard({ post }: { post: InstapicPost }) {
  // This handle comes from the platform name, while the line about the song credits state.name, so
  // the two can differ on one card.
  const handle = joined(getPlayerPlatformName());
  return (
    <Card
      handle={handle}
      isVerified={state.instapicVerified}
      face={<Face size={34} ring="story" />}
      sound={soundOf(post, handle)}
      options={
        <SignButton
          icon="ellipsis"
          label="Post options"
          class="-mr-2.5 text-ink-2"
          onClick={() => openPostOptions(post.id)}
        />
      }
      photos={<Photos photos={photosOf(post)} isWhole={isPrinted(post)} cut={isMagazine(post) ? 3 / 4 : 1} />}
      likes={count(post.likes)}
      isHidden={post.igHideLikes}
      caption={captionOf(post)}
      week={post.week}
    />
  );
}

/**
 * Tries three sources in turn: the song in the catalog, then the title stored with the post, then
 * "Original audio" under the handle. A post whose song can't be found therefore still shows its
 * stored title, credited to the player if no artist was stored.
 */
function soundOf({ audioSongId, audioTitle, audioArtist }: InstapicPost, handle: string): string {
  // The loose comparison catches both null and undefined, yet lets an id of 0 through to the
  // lookup.
  const song = audioSongId == null ? undefined : songWith(audioSongId);
  if (song) return `${song.title} · ${state.name}`;
  return audioTitle
    ? `${audioTitle} · ${audioArtist || state.name}`
    : inLanguage(sentence`${asNamed(handle)} · Original audio`);
}

/** A post by another artist. */
export function OthersCard({ post }: { post: OthersPost }) {
  // These values were drawn at random by someOthers, so the card has no stored post behind it and
  // nothing to offer in a menu.
  const { artist, face, isVerified, img, likes, week } = post;
  const handle = joined(artist);
  return (
    <Card
      handle={handle}
      isVerified={isVerified}
      face={<Face name={artist} picture={face} size={34} ring="story" />}
      sound={inLanguage(sentence`${asNamed(handle)} · Original audio`)}
      options={
        <span class="sign-button -mr-2.5 text-ink-2" aria-hidden="true">
          <Icon name="ellipsis" />
        </span>
      }
      photos={<Photos photos={[img]} cut={1} />}
      likes={likes}
      caption="Living my best life! ✨ #music #vibes"
      week={week}
    />
  );
}

/**
 * What both kinds of post are reduced to. Parts that differ in more than their text are passed as
 * ready elements.
 */
interface CardProps {
  handle: string;
  isVerified?: boolean;
  face: ComponentChildren;
  /** The line about the song. */
  sound: string;
  /**
   * A working button on the player's posts, but a mere icon, hidden from screen readers, on those
   * of others.
   */
  options: ComponentChildren;
  photos: ComponentChildren;
  /**
   * The stored number, without the player's own like. Comments, reposts and shares are divided
   * from it and rounded down, but show at least 1: 600 likes give 20, 24 and 6.
   */
  likes: number;
  /**
   * Replaces the number beside the heart with "Hidden" and drops it from the button's label as
   * well.
   */
  isHidden?: boolean;
  caption: string;
  /**
   * The week of the post, not its age. A 0 is shown as "Recently" instead of going through
   * timeAgo.
   */
  week: number;
}

function Card(props: CardProps) {
  const { handle, isVerified, face, sound, options, photos, likes, isHidden, caption, week } = props;
  return (
    <article class={css.post}>
      <header class={css.head}>
        {face}
        <div class="min-w-0 flex-1 leading-tight">
          <p class="flex items-center gap-1 font-[680] text-[14px]">
            <bdi class="truncate">{handle}</bdi>
            {isVerified && <Seal />}
          </p>
          <span dir="auto" class={`truncate ${css.sound}`}>
            <Icon name="music" class="text-[10px]" /> {sound}
          </span>
        </div>
        {options}
      </header>
      <div class={print.print}>
        {photos}
        <div class={css.actions}>
          <Like likes={likes} isHidden={isHidden} />
          <Reaction name="Comments" icon="far fa-comment" people={likes / 30} />
          <Reaction name="Reposts" icon="retweet" people={likes / 25} />
          <Reaction name="Shares" icon="far fa-paper-plane" people={likes / 90} />
          <span aria-hidden="true" class={css.save}>
            <Icon name="far fa-bookmark" />
          </span>
        </div>
        <div class={css.caption}>
          <b>
            <bdi>{handle}</bdi>
          </b>{' '}
          <span dir="auto">{caption}</span>
          <span class={css.age}>{week ? timeAgo(week) : 'Recently'}</span>
        </div>
      </div>
    </article>
  );
}

/** The like button. The player's own like is not stored. */
function Like({ likes, isHidden }: { likes: number; isHidden?: boolean }) {
  // Belongs to this one mounted button, so the like is gone once the card is removed and drawn
  // anew.
  const [isLiked, like] = useState(false);
  // The player's like is added for display alone; a second tap takes it off again.
  const shown = formatCompact(likes + (isLiked ? 1 : 0));
  return (
    <button
      type="button"
      aria-label={isHidden ? 'Like' : `Like, ${shown}`}
      aria-pressed={isLiked}
      class={css.like}
      onClick={() => like(!isLiked)}
    >
      <Icon name={isLiked ? 'fas fa-heart' : 'far fa-heart'} />
      {isHidden ? 'Hidden' : shown}
    </button>
  );
}

/** The feed works these out from the likes. */
const Reaction = ({ name, icon, people }: { name: string; icon: string; people: number }) => (
  <span>
    <Icon name={icon} label={name} /> {formatCompact(Math.max(1, Math.floor(people)))}
  </span>
);
