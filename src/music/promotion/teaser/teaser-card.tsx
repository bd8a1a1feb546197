/*
 * Lets the player look at a teaser and post it with one button. The card finds the song by its id,
 * draws the given text with the player's name and the song's cover, and hands the same text on to
 * postTeaser. It picks no text itself, so drawing it again can't change the wording.
 */
import { handleOf } from '../../../common/accounts';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { eachTextOrName } from '../../../i18n/in-language';
import { closeModal } from '../../../shell/overlays/modal';
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { MainButton } from '../../../ui/main-button';
import { livingSong } from '../../catalog/find';
import { postTeaser } from './teaser';
import css from './teaser.module.css';

/** A preview of the post, before the player pays for it. */
export function TeaserCard({ id, text }: { id: number; text: string }) {
  const song = livingSong(id);
  // Without a living song for this id, the card stays empty and nothing can be paid.
  if (!song) return null;
  const name = getPlayerPlatformName();
  const post = () => {
    // Posting comes first: if it throws, the card stays open.
    postTeaser(song, text);
    closeModal();
  };
  // The price on the button is fixed text and has to match TEASER_PRICE.
  return (
    <div class="text-ink">
      <article class={css.post}>
        <header class="flex items-center gap-2.5">
          <Avatar name={name} picture={getPlayerPlatformAvatar()} size={38} />
          <p class="min-w-0">
            <b dir="auto" class="block truncate">
              {name}
            </b>
            <span class="small block truncate">@{handleOf(name)}</span>
          </p>
        </header>
        <p dir="auto" class="mt-2.5 break-words italic">
          {eachTextOrName(text)}
        </p>
        <div class={css.cover}>
          <Cover src={song.coverArt} size="100%" radius={0} />
          <span>Snippet / Teaser</span>
        </div>
      </article>
      <div class="mt-3">
        <MainButton onClick={post}>Post Chirp Teaser (-15 NRG, -$500)</MainButton>
      </div>
    </div>
  );
}
