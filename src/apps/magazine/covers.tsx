/*
 * Draws magazine covers: those of the player and those with another artist. Both lay the same
 * lettering over a picture and leave its size to the stylesheet, which gets the letter counts as
 * `--letters`.
 */
import type { ChartArtist } from '../../core/record/chart';
import type { MagazineIssue } from '../../core/record/press';
import { state } from '../../core/state';
import css from './covers.module.css';
import type { Publication } from './publications.data';

/**
 * Just the fields that drawing needs, so that the creator can also show a draft that is not an
 * issue yet. It passes no `masthead`, and therefore gets the lettering.
 */
type Printed = Pick<MagazineIssue, 'cover' | 'publication' | 'masthead'>;

/** An issue of a magazine. On a plain photo, the names of the magazine and the artist are laid over it. */
export function IssueCover({ issue, isLazy }: { issue: Printed; isLazy?: boolean }) {
  const { cover, masthead, publication } = issue;
  const name = publication || 'MAGAZINE';
  // Without a picture there is nothing to lay letters on, so the name of the magazine alone fills
  // the cover.
  if (!cover) return <span class={`${css.cover} ${css.blank}`}>{name}</span>;
  return (
    <span class={css.cover}>
      <img src={cover} alt="" loading={isLazy ? 'lazy' : 'eager'} decoding="async" draggable={false} />
      {!masthead && <Lettering name={name} artist={state.name} />}
    </span>
  );
}

/** A cover with another artist. */
export function RivalCover({ publication, star }: { publication: Publication; star?: ChartArtist }) {
  // Without a star, the cover is still drawn in the magazine's own colours, with its name and an
  // empty artist line.
  const { name, paper, ink } = publication;
  return (
    <span class={`${css.cover} ${css.rival}`} style={{ '--paper': paper, '--ink': ink }}>
      {star?.pic && <img src={star.pic} alt="" loading="lazy" decoding="async" draggable={false} />}
      <Lettering name={name} artist={star?.name ?? ''} line={star && `No. ${star.rank} on the Artist 100`} />
    </span>
  );
}

function Lettering({ name, artist, line }: { name: string; artist: string; line?: string }) {
  // The artist's name can wrap at spaces and hyphens, so its longest part counts, not its whole
  // length. "Anna-Lena Moon" gives 4, 4 and 4, so 4. An empty name gives 0.
  const longest = Math.max(...artist.split(/[\s-]/).map((word) => word.length));
  return (
    <>
      <b class={css.masthead} style={{ '--letters': name.length }}>
        {name}
      </b>
      <span class={css.foot}>
        <b dir="auto" class="line-clamp-3" style={{ '--letters': longest }}>
          {artist}
        </b>
        {line && <span>{line}</span>}
      </span>
    </>
  );
}
