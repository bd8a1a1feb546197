/*
 * Lists the records pressed from one album, with the newest as a large picture on top. The album's
 * id leads to its editions, and the rows pass the id of an edition on to the screen that shows it.
 * Nothing is changed here: a new pressing starts in the studio, which gets the album's id.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { Cover } from '../../../ui/cover';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { RowText } from '../../../ui/row-text';
import { inWholeDollars } from '../money';
import { DiscPreview } from './disc-preview';
import { copiesSold, type Edition, editionsOf } from './editions';
import css from './vinyl.module.css';
import { pressAnother } from './visit';

/** All records of an album. */
export function EditionsView({ id }: { id: Project['id'] }) {
  // The album supplies the line in the header and a spare cover. The editions are found by the id
  // alone, so they are listed even when the album isn't found.
  const album = projectWith(id);
  const editions = editionsOf({ id });
  // The first of the list is the newest, which holds as long as the list comes in that order. An
  // album without records leaves this undefined: the large picture is left out, the card says "0
  // editions" and the button to press one remains.
  const [newest] = editions;
  // Shared by the large picture and the rows, so that a record looks the same in both.
  const cover = (item: Edition) => item.designImg ?? album?.coverArt ?? null;
  return (
    <Page title="Vinyl Studio" line={<bdi>{album?.title}</bdi>}>
      {newest && (
        <DiscPreview
          type={newest.vinylData.editionType ?? 'Standard Black'}
          colour={newest.vinylData.discColor ?? newest.vinylColor}
          cover={cover(newest)}
          name={newest.vinylData.editionName || newest.name}
          editionNumber={newest.vinylData.editionNumber}
        />
      )}
      <section class="card">
        <p class="label">Physical catalog</p>
        <h2 class="title mt-1">{editions.length === 1 ? '1 edition' : `${editions.length} editions`}</h2>
        <p class="small mt-1 mb-3">
          Every pressing keeps its own artwork, inventory, release week, bonus tracks, revenue and collector
          value.
        </p>
        <MainButton onClick={() => pressAnother(id)}>Create another pressing</MainButton>
      </section>
      <ul class="mt-3 grid grid-cols-1 gap-2">
        {editions.map((item) => (
          <li key={item.id} class={css.row}>
            <Cover src={cover(item)} size={56} radius={4} />
            <RowText onClick={() => open('openVinylEdition', { id: item.id })}>
              <b dir="auto" class="line-clamp-2">
                {item.vinylData.editionName || item.name}
              </b>
              <span class="small block">
                {item.vinylData.editionType || 'Vinyl'} ·{' '}
                {item.status === 'preorder' ? 'Pre-order' : inSense('Available', 'on sale')}
              </span>
              <span class="small block">
                {sentence`${formatCompact(copiesSold(item))} sold · ${formatCompact(count(item.stock))} in stock · ${inWholeDollars(item.revenue)} revenue`}
              </span>
            </RowText>
          </li>
        ))}
      </ul>
    </Page>
  );
}
